/** What is said of people alone. Patterns for the text right before a name, up to a blank, and right behind it. */
export interface NameCues {
  readonly before: RegExp;
  /**
   * Starts with ^ at the first character behind the name, so each alternative brings its own
   * blank, comma or apostrophe. A letter may not follow a listed word, or " sentiment" would count
   * as " sent". Ages are cues too: in English " (34F)" matches as blank, bracket, digits and a
   * letter for the sex, and so does ", 34 years old". Unlike the patterns for the text in front,
   * these have no i flag, so a verb in capitals is no cue.
   */
  readonly behind: RegExp;
  /** What is said of people above all: in a language that gives every noun a capital, it tells a surname as well. */
  readonly says?: RegExp;
  /** What ends only ordinary words. */
  readonly ordinary: RegExp;
  /** Behind it stands no name, in small letters: "each Contributor". */
  readonly determiner: RegExp;
  /** "en", "de", folded: behind these stand places as well. Behind any other small word, a listed family name is a person's. */
  readonly places?: RegExp;
  /** What is named after people: "Hospital Gregorio Marañón". */
  readonly namedAfter?: RegExp;
  /** The listed family names are no ordinary words, so one may begin a sentence. */
  readonly sureSurnames?: boolean;
}

/**
 * Spliced into the English pattern for what stands behind a name, after "'s " and at most one more
 * word in small letters: "'s mother" and "'s older sister" match, "'s very old mother" doesn't.
 * Short entries may stand before longer ones, because the pattern forbids a letter behind the
 * word: at "grandma" the entry "gran" is tried first, fails on the "d", and the search goes on to
 * "grandma". The same rule keeps "son" out of "song". Write entries in small letters, as the
 * pattern minds case.
 */
const kin =
  'mum|mam|mom|dad|mother|father|parents|husband|wife|partner|boyfriend|girlfriend|ex|brother|sister|sibling|son|daughter|child|children|kids|baby|nan|gran|grandma|grandmother|grandad|grandfather|uncle|aunt|auntie|cousin|niece|nephew|family|friend|mate|boss|line manager|solicitor|lawyer|doctor|gp|teacher|carer|neighbour|neighbor|landlord';
/**
 * Read in the same place as kin and under the same rules, so "'s car" and "'s new phone" tell a
 * person, while "'s care" doesn't, since a letter follows "car". Some entries are longer than one
 * word on purpose of the match: "'s account of the evening" is a cue, but "'s account" alone
 * isn't, and "'s email" needs "address" behind it. Shortening such an entry would widen the rule
 * to things that firms have as well. Both strings are bare alternatives without brackets, so any
 * other pattern that takes them must put its own group around them.
 */
const belongings =
  'phone|mobile|iphone|ipad|laptop|desk|car|van|house|flat|place|garage|garden|bedroom|room|bed|birthday|funeral|wedding|death|illness|injuries|behaviour|behavior|mood|condition|medication|school|class|dog|cat|handwriting|signature|salary|passport|diagnosis|surgery|absence|email address|surname|statement|evidence|version|story|account of';

/** "Escuela Primaria General", before a name */
const namedAfter = (houses: string) =>
  new RegExp(
    `(?<!\\p{L})(?:${houses})(?: (?:de|d[ao]s?|del|general|gral\\.|primaria|municipal|estadual|públic[oa]|universitari[oa]|dr\\.|doctor|doutor|prof\\.|lic\\.))* ["“«]?$`,
    'iu',
  );

/** By language. A name that they tell is found wherever else it stands. */
export const nameCues: Readonly<Record<string, NameCues>> = {
  en: {
    before: new RegExp(
      `(?<!\\p{L})(?:${[
        'told|asked|asking|ask|rang|phoned|texted|emailed|e-mailed|messaged|thanked|interviewed|married|met|reminded|informed|warned|invited|visited|collected|grabbed|hugged',
        '(?:sp[eo]ak|spoke|spoken|speaking|talk|talked|talking|chat|chatted|chatting|word|meeting|met|lunch|coffee|conversation|discussion|row|argument|appointment|contact|call|text|email|letter|message|voicemail|visit|statement|referral|note|reply) (?:to|with|from|by)',
        '(?:seen|reviewed|examined|assessed|interviewed|accompanied|assisted|represented|chaired|witnessed|completed|reported|drafted|dictated|treated|taught|looked after|cared for|supervised|driven|collected|signed|written|taken) by',
        '(?:lives?|lived|living|stay|stays|stayed|staying|moved in|went|shares?|sharing) with',
        '(?:call|calls|called) (?:him|her|them|me)|known as|knows? (?:him|her) as|nicknamed|a\\.?k\\.?a\\.?|goes by|prefers|prefers to be called',
        'belongs? to|in the name of|in memory of|on behalf of|care of|c/o|w/',
      ].join('|')}) $`,
      'iu',
    ),
    behind: new RegExp(
      `^(?:['’]s (?:\\p{Ll}+ )?(?:${kin}|${belongings})(?!\\p{L})| (?:says|said|told|asked|replied|answered|admitted|denied|insisted|complained|apologi[sz]ed|refused|rang|phoned|texted|emailed|thinks|thought|believes|remembers|recalled|recalls|wants|wanted|feels|felt|went|came|brought|picked|drove|lives|lived|works|worked|died|cried|shouted|laughed|smiled|arrived|agreed|confirmed|explained|promised|sent|took|will (?:ask|call|ring|phone|email|bring|collect|pick|speak|talk)|(?:is|was) (?:happy|upset|worried|anxious|angry|pregnant|ill|unwell|poorly|off sick|on leave|aware|born|aged|\\d)|(?:has|had) (?:agreed|asked|told|said|been (?:told|asked|ill|unwell)))(?!\\p{L})|,? \\(?(?:aged \\d|\\d{1,3} ?(?:[MF](?!\\p{L})|y/?o(?!\\p{L})|yrs?(?!\\p{L})|years old))|, \\d{2}, )`,
      'u',
    ),
    ordinary:
      /(?:tions?|sions?|ments?|olog(?:y|ists?)|ness|it(?:y|ies)|isms?|ances?|ences?|ics|graphy|therapy|ships?|hood|ally|ably|ously|ively|iatry|scopy|ectomy|plasty|ware|ables?|ibles?|ful|less)$/u,
    determiner: /^(?:an?|the|each|every|any|such|this|no|another|some|your|its|other|particular)$/u,
  },
  es: {
    before: new RegExp(
      `(?<!\\p{L})(?:${[
        '(?:llam|avis|pregunt|visit|acompañ|ayud|cuid|abraz|bes|insult|amenaz|golpe|invit|felicit|entrevist|peg|grit|extrañ|recog|conoc|agred|despert|bañ|cont|escrib|denunci|vi|dec|dij|ped|pid)(?:\\p{L}{1,8})? a',
        '(?:dile|díselo|avisa|avísale|pregúntale|llámale|llama|dale|dáselo|pídele|pídeselo|mándale|entregar|gracias|saludos|recuerdos|besos|hola) a',
        '(?:habl|qued|reun|viv|convers|discut|cas|sal|jueg|jug|coincid|pele|trabaj|convivi|entrevist|chate|com[eií]|cen[aeéó])\\p{L}{0,8} con|(?:cita|reunión|llamada|conversación|charla|entrevista|discusión|relación|comida|videollamada) con|junto a|junto con|al lado de',
        '(?:firmad|atendid|vist|examinad|operad|redactad|acompañad|valorad|dirigid|suscrit|cuidad|representad|asistid|entrevistad|remitid|derivad|tratad|escrit|realizad|presentad|conducid|avisad|contratad|agredid)[oa]s? por',
        '(?:se llama|me llamo|le llaman|le dicen|alias|apodad[oa]|conocid[oa] como|responde por|pregunta por|preguntar por|preguntó por)',
        '(?:a nombre|en nombre|de parte|por parte|en memoria|a cargo|en presencia|en ausencia|a casa|la casa|el piso|el coche|el móvil|el portátil|el ordenador|la habitación|el cuarto|la cama|la mesa|el perro|la firma|la ficha|la declaración|el testimonio|la versión|el relato|la custodia|el cumple|el cumpleaños|la boda|el funeral|el entierro|la muerte|el fallecimiento|el despido|la baja|la nómina|el sueldo|el currículum|la conducta|el comportamiento|la salud|la medicación|los padres|la madre|el padre|la mamá|el papá|la hija|el hijo|los hijos|la familia|la mujer|el marido|la pareja|la hermana|el hermano|la abuela|el abuelo|el ex|la ex|la novia|el novio|la vecina|el vecino|los amigos|la profe|la tutora|el tutor|el abogado|la abogada) de',
      ].join('|')}) $`,
      'iu',
    ),
    behind:
      /^(?: (?:dice|dijo|cuenta|contó|comenta|comentó|pregunta|preguntó|respondió|contesta|contestó|pidió|quiere|quería|sabe|sabía|cree|piensa|recuerda|reconoce|niega|negó|afirma|afirmó|asegura|insiste|insistió|explicó|llamó|vino|viene|vuelve|volvió|vive|vivía|trabaja|trabajaba|estudia|nació|murió|falleció|lloró|llora|gritó|duerme|come|escribió|toca la|y yo|(?:se|no|me|le|les|nos|te|ya|lo|la|también|siempre|nunca)(?: (?:se|me|le|nos|lo|la|ha|había))? (?:quej|fue|va|puso|neg|cas|separ|enfad|levant|puede|quier|sab|vin|vien|contest|duerm|com|dij|dic|llam|cont|pid|escrib|mand|trajo|dio|pas|ayud|avis|deb|qued|lleg|dicho|llamado|pedido|venido)\p{L}*|(?:ha|había) (?:dicho|llamado|pedido|venido|ido|faltado|escrito|contado|avisado|preguntado|traído|dormido|comido)|está (?:de baja|embarazada|enferm[oa]|muy|mejor|peor|preocupad[oa]|nervios[oa]|en cama|ingresad[oa]))(?!\p{L})|,? \(?(?:de )?\d{1,3} ?(?:años|a\.?|añitos|meses)(?!\p{L}))/u,
    ordinary:
      /(?:ci[oó]n|ciones|si[oó]n|siones|mientos?|dad|dades|tad|mente|log[ií]a|grafia|scopia|ismo|ncias?|ajes?|eria|torio|encial?|ectomia|plastia|terapia|ibles?|ables?)$/u,
    determiner:
      /^(?:el|los|las|una?|unos|unas|cada|est[ea]|est[oa]s|es[ea]|es[oa]s|algun|alguna|ningun|ninguna|nuestr[oa]|dich[oa]|otr[oa])$/u,
    places: /^(?:en|de|del|desde|hacia|hasta|a|para|por|entre)$/u,
    namedAfter: namedAfter(
      'calle|avenida|plaza|paseo|glorieta|escuela|colegio|instituto|ies|ceip|hospital|clínica|sanatorio|biblioteca|estadio|teatro|auditorio|polideportivo|aeropuerto|estación|metro|premio|ley|fundación|universidad|borrasca|huracán|tormenta|barco|buque',
    ),
  },
  pt: {
    before: new RegExp(
      `(?<!\\p{L})(?:${[
        '(?:avis|pergunt|visit|acompanh|ajud|cuid|abraç|beij|insult|ameaç|convid|entrevist|bat|grit|busc|conhec|agred|acord|contou|cont|escrev|denunci|vi|diss|diz|ped|pediu|lig|telefon|fal)(?:\\p{L}{1,8})? (?:a|o|ao|à|para a|para o|pra|pro|com a|com o|com)',
        '(?:obrigad[oa]|recado|bilhete|abraço|beijo|beijinhos|parabéns|entregar|entregue|dar) (?:a|ao|à|para a|para o|pra|pro)',
        '(?:viv|mor|reuni|convers|discut|cas|namor|brinc|trabalh|jant|almoç|conviv|sa[íi]|estive|esteve|fic)\\p{L}{0,8} com(?: [oa])?|(?:consulta|reunião|chamada|conversa|entrevista|discussão|relação|almoço) com(?: [oa])?|junto (?:com|d)(?: ?[oa])?|ao lado d[eoa]',
        '(?:assinad|atendid|vist|examinad|operad|redigid|acompanhad|avaliad|dirigid|subscrit|cuidad|representad|assistid|entrevistad|encaminhad|referenciad|tratad|escrit|realizad|apresentad|conduzid|avisad|contratad|agredid|feit)[oa]s? (?:por|pel[oa])',
        '(?:chama-se|se chama|me chamo|chamo-me|apelidad[oa] de|vulgo|conhecid[oa] (?:como|por)|atende por|perguntou pel[oa]|perguntar pel[oa])',
        '(?:em nome|da parte|por parte|em memória|a cargo|na presença|na ausência|a casa|o carro|o telemóvel|o celular|o computador|o quarto|a cama|a mesa|o cão|o cachorro|a assinatura|a ficha|o depoimento|a versão|o relato|a guarda|o aniversário|o casamento|o funeral|o enterro|a morte|o falecimento|a demissão|o despedimento|a baixa|o salário|o currículo|o comportamento|a saúde|a medicação|os pais|a mãe|o pai|a filha|o filho|os filhos|a família|a mulher|o marido|a esposa|a irmã|o irmão|a avó|o avô|o ex|a ex|ex|a namorada|o namorado|a vizinha|o vizinho|os amigos|a professora|o advogado|a advogada|o tel|o telefone|o número) d[eoa]',
      ].join('|')}) $`,
      'iu',
    ),
    behind:
      /^(?: (?:diz|disse|conta|contou|comenta|comentou|pergunta|perguntou|respondeu|pediu|quer|queria|sabe|sabia|acha|achou|pensa|lembra|lembrou|reconhece|nega|negou|afirma|afirmou|garante|insiste|insistiu|explicou|ligou|veio|vem|volta|voltou|mora|morava|vive|vivia|trabalha|trabalhava|estuda|nasceu|morreu|faleceu|chorou|chora|gritou|dorme|come|escreveu|e eu|(?:se|não|me|lhe|nos|te|já|também|sempre|nunca)(?: (?:se|me|lhe|nos))? (?:queix|foi|vai|pôs|neg|cas|separ|zang|levant|pod|quer|quis|sab|veio|vem|respond|dorm|com|diss|diz|lig|cont|ped|escrev|mand|trouxe|deu|pass|ajud|avis|dev|fic|cheg)\p{L}*|está (?:de baixa|grávida|doente|muito|melhor|pior|preocupad[oa]|nervos[oa]|internad[oa]|na cama)|vc|você)(?!\p{L})|,? \(?(?:de )?\d{1,3} ?(?:anos|a\.?|aninhos|meses)(?!\p{L}))/u,
    ordinary:
      /(?:[cs]ao|[cs]oes|mentos?|dades?|mente|logia|grafia|scopia|ismo|ncias?|agem|agens|aria|torio|ectomia|plastia|terapia|iveis|ivel|avel|aveis)$/u,
    determiner:
      /^(?:os|as|uma?|uns|umas|cada|est[ea]|est[ea]s|ess[ea]|ess[ea]s|algum|alguma|nenhum|nenhuma|noss[oa]|outr[oa]|referid[oa])$/u,
    places: /^(?:em|de|desde|ate|para|por|entre|n[oa]s?|d[oa]s?|ao|a)$/u,
    namedAfter: namedAfter(
      'rua|avenida|praça|largo|alameda|travessa|rodovia|viaduto|escola|colégio|instituto|agrupamento|hospital|maternidade|clínica|upa|ubs|biblioteca|estádio|teatro|aeroporto|estação|metrô|metro|prémio|prêmio|lei|fundação|universidade|tempestade|furacão|navio',
    ),
  },
  fr: {
    before: new RegExp(
      `(?<!\\p{L})(?:${[
        '(?:(?:r?appel|préven|préviens|croisé|rencontr|connai|frapp|insult|menac|agress|aid|accompagn|emmen|ramen|récupér|embrass|remerci|remplac|contact|interrog|félicit|consult|épous|quitt|soign|entendu|invit|relanc)\\p{L}{0,6}|vu|vois|voir|revu|revoir|chercher|garder|contre|merci|bonjour|salut|coucou|bonsoir|désolée?|bisous|dis) ',
        '(?:parl|discut|téléphon|écri|demand|dit|dis|répond|donn|remi|envoy|prêt|confi|transmi|signal|annonc|expliqu|dépos|appartien)\\p{L}{0,6} (?:ça |cela )?(?:à|avec) ',
        '(?:vi[st]|vivai[st]|habit\\p{L}{0,4}|mariée?|pacsée?|rendez-vous|rdv|entretien|réunion|appel|contact|relations?|dispute|conflit|altercation|accord|travaill\\p{L}{0,4}|parti(?:e|s)?|venue?s?|arrivée?s?|restée?s?|seule?|mangé|dîner|déjeuner|jou\\p{L}{1,4}|vois ça|voir ça|sort|sortie?|couple|binôme|ensemble) avec ',
        '(?:sign|rédig|établ|v|reç|examin|opér|accompagn|représent|assist|suiv|adress|présid|condui|dépos|envoy|écri|dict|tap|rel|valid|réalis|effectu|remplac|aid|soign|frapp|agress|menac|insult|prescri|demand|propos|appel|confirm|transm|anim|encadr|héberg|embauch|licenci|convoqu|contact|command|vend|fai|pay|relev|constat)(?:é|i|u|it|is|t)e?s? par ',
        "(?:s'appel(?:le|ait)|m'appelle|se nomme|prénommée?|surnommée?|alias|connue? sous le nom de) ",
        '(?:dort|habit\\p{L}{0,4}|vi[ts]|vivait|hébergée?|loge|retournée?|rentrée?|passe|passée?|allée?|va|vais) chez ',
        "(?:au nom|de la part|à l'attention|en mémoire|en présence|en l'absence|à la place|à côté|auprès|la mère|le père|les parents|la maman|le papa|la fille|le fils|les enfants|la femme|le mari|l'ex|l'épouse|l'époux|la sœur|le frère|la copine|le copain|la compagne|le compagnon|l'amie?|la tante|l'oncle|la grand-mère|le grand-père|la nièce|le neveu|le chien|la voiture|le téléphone|le portable|le sac|la chambre|le lit|la maison|l'appart|l'appartement|le bureau|le casier|la signature|la déclaration|la version|le témoignage|les propos|l'anniversaire|l'anniv|le mariage|les obsèques|l'enterrement|le décès|la mort|la licence|la garde|le comportement|le salaire|la santé|le numéro|le num|le mail|l'avis|le départ|l'arrivée|le retour|l'absence|le pot|la candidature|la prise en charge|la toilette|le traitement|l'état|la famille|le tour) (?:de |d['’])",
      ].join('|')})$`,
      'iu',
    ),
    behind:
      /^(?: (?:dit|disait|affirme|explique|raconte|répond|répondait|demande|refuse|accepte|confirme|conteste|nie|reconnaît|pense|croit|veut|voulait|peut|pourra|sait|savait|habite|habitait|travaille|travaillait|vit|vivait|pleure|pleurait|crie|dort|mange|boit|tousse|rappelle|rappellera|arrive|arrivera|vient|viendra|apporte|ramène|récupère|passe|passera|paie|signe|remplace|propose|signale|précise|souhaite|tu (?:peux|as|es|viens|veux|sais|pourrais)|et moi|(?:s['’]|se |m['’]|me |t['’]|te |lui |nous |vous |ne |n['’]|y )\p{L}+|a (?:dit|demandé|appelé|refusé|accepté|répondu|vu|fait|pris|pleuré|crié|vomi|mangé|dormi|téléphoné|écrit|envoyé|signé|payé|prévenu|confirmé|expliqué|raconté|oublié|perdu|eu|été|voulu|proposé|la |le |un |une |mal |de la )|(?:est|était|sera) (?:née?|morte?|venue?|partie?|arrivée?|rentrée?|absente?|malade|enceinte|tombée?|inquiète?|là|en arrêt|en congés?|d['’]accord|très|trop|au courant))(?!\p{L})|,? \(?\d{1,3} ?ans(?!\p{L}))/u,
    ordinary:
      /(?:tions?|sions?|ments?|logies?|logues?|ites?|ismes?|istes?|ances?|ences?|iques?|scopie|graphie|therapie|ectomie|plastie|ables?|ibles?|euses?|rices?)$/u,
    determiner:
      /^(?:les|une?|ces?|cet|cette|chaque|toute?|aucune?|notre|nos|votre|vos|leurs?|mon|ma|mes|ton|ta|tes|son|sa|ses|aux?|autres?|quelques?|plusieurs)$/u,
    places: /^(?:a|en|au|vers|depuis|entre|jusqu|sur|dans|sous|via)$/u,
    namedAfter: namedAfter(
      'place|avenue|boulevard|quai|pont|lycée|collège|école|hôpital|clinique|gare|station|stade|gymnase|médiathèque|bibliothèque|théâtre|fondation|université|prix',
    ),
    sureSurnames: true,
  },
  it: {
    before: new RegExp(
      `(?<!\\p{L})(?:${[
        '(?:(?:chiam|avvis|incontr|accompagn|aiut|salut|ringrazi|conosc|invit|minacci|insult|picchi|colp|spos|interrog|contatt|ascolt|sostitu|sent|cerc|abbracci)\\p{L}{1,7}|visto|vista|vedere|vedo|trovato|trovata|portato|portata|contro|ciao|grazie|buongiorno|buonasera|scusa|scusami|auguri|baci|dai|senti)(?: anche)? ',
        '(?:davanti|insieme|accanto|vicino|di fronte|intorno) a ',
        '(?:parl|discu|telefon|scri|chie|dett|dic|dir|rispo|dat|da[ir]|consegn|mand|invi|rifer|spieg|prest|lasci|chiam|avvis|appart|affid|regal|vend)\\p{L}{0,8} (?:ad?|con) ',
        '(?:viv|abit|conviv|sposat|fidanzat|litig|uscit|venut|arrivat|lavor|gioc|and|sta|rest|part|torn|vad|v)\\p{L}{0,6} con |(?:appuntamento|riunione|colloquio|incontro|contatto|contatti|rapporti|rapporto|insieme|sol[oa]|discussione|lite|accordo|coppia|relazione) (?:ad?|con) ',
        '(?:firmat|redatt|accompagnat|assistit|rappresentat|seguit|visitat|operat|inviat|presentat|presiedut|condott|curat|aggredit|minacciat|picchiat|colpit|chiamat|avvisat|sostituit|prescritt|scritt|dettat|ospitat|assunt|convocat|contattat|richiest|propost|fatt|consegnat|vendut|pagat|segnalat|riferit|confermat|letto|vist|guidat|tenut)[oaie] (?:da|dal|dalla) ',
        '(?:si chiama(?:va)?|mi chiamo|soprannominat[oa]|alias|di nome|dett[oa]) ',
        "(?:a nome|per conto|da parte|in memoria|in presenza|in assenza|al posto|accanto a|vicino a|a casa|la madre|il padre|i genitori|la mamma|il papà|la figlia|il figlio|i figli|la moglie|il marito|l'ex|la sorella|il fratello|la fidanzata|il fidanzato|la compagna|il compagno|il moroso|la morosa|l'amic[oa]|la zia|lo zio|la nonna|il nonno|la nipote|il nipote|il cane|la macchina|l'auto|il telefono|il cellulare|la borsa|la stanza|la camera|il letto|la casa|l'appartamento|la scheda|la firma|la dichiarazione|la versione|la testimonianza|le parole|il compleanno|il matrimonio|il funerale|il decesso|la morte|la scomparsa|il comportamento|lo stipendio|la salute|il posto|il numero|la mail|il parere|la partenza|l'arrivo|il ritorno|l'assenza|la custodia|l'affido|la terapia|le condizioni|la famiglia|il turno) (?:di |del |della |d['’])",
      ].join('|')})$`,
      'iu',
    ),
    behind:
      /^(?: (?:dice|disse|diceva|risponde|rispose|chiede|chiese|chiama|chiamerà|vuole|voleva|può|potrà|sa|sapeva|pensa|crede|vive|viveva|abita|abitava|lavora|lavorava|piange|piangeva|dorme|mangia|beve|rifiuta|accetta|conferma|nega|ammette|ricorda|sostiene|propone|lamenta|disturba|porta|porterà|viene|verrà|va|prende|passa|paga|firma|sostituisce|riferisce|dichiara|segnala|precisa|(?:mi|ci|ti|vi|si|non|ne|se) \p{L}+|e io|tu (?:puoi|hai|sei|vieni|vuoi|sai)|puoi|hai|ha (?:detto|chiesto|chiamato|rifiutato|accettato|risposto|visto|fatto|preso|pianto|urlato|vomitato|mangiato|dormito|telefonato|scritto|mandato|firmato|pagato|avvisato|confermato|spiegato|raccontato|dimenticato|perso|avuto|voluto|proposto|la |il |un |una |male |\d)|(?:è|era|sarà) (?:nat[oa]|mort[oa]|venut[oa]|andat[oa]|arrivat[oa]|cadut[oa]|tornat[oa]|uscit[oa]|sces[oa]|assente|malat[oa]|incinta|preoccupat[oa]|in malattia|in ferie|d['’]accordo|molto|sempre|qui|lì))(?!\p{L})|,? \(?(?:di )?(?:anni \d|\d{1,3} ?(?:anni|aa)(?!\p{L})))/u,
    ordinary:
      /(?:zion[ei]|sion[ei]|ment[oi]|[ilo]ita|logi[ae]|grafi[ae]|scopi[ae]|terapi[ae]|ism[oi]|anz[ae]|enz[ae]|bil[ei]|tomia|plastica)$/u,
    determiner:
      /^(?:gli|un|uno|una|ogni|quest[oaei]|quell[oaei]|quel|quei|alcun[oaie]?|nessun[oa]?|nostr[oaie]|vostr[oaie]|altr[oaie]|tale|tali|suo|sua|suoi|sue|mio|mia|miei|mie)$/u,
    places: /^(?:ad?|in|per|verso|tra|fra|sul?|nel|via)$/u,
    sureSurnames: true,
  },
  de: {
    before: new RegExp(
      `(?<!\\p{L})(?:${[
        'mit|bei|von|für|an|gegen|ohne|neben|gegenüber|dass|weil|wenn|ob|bevor|nachdem|während|und|oder|auch|nur|wie|heißt|heisst|hieß|hiess|genannt|gerufen|alias',
        'frag|frage|fragt|fragte|fragen|ruf|rufe|rief|grüß|grüße|danke|besuch|besuche|besuchte|besuchen|kennt|kannte|kenne|traf|treffe|trifft|treffen|sah|sehe|sieht|hol|hole|holt|holte|weckte|informiert|informierte',
        'verständigt|verständigte|bat|bitte|bittet|erinnert|sag|sage|sagt|sagte|gib|gibt|gab|schick|schickt|schickte|schreib|schreibt|schrieb|hilft|half|vertritt|ersetzt|liebt|schlug|beleidigte|bedroht|bedrohte|hat|hatte|ist|war|will|wollte|kann|soll|sollte|wird|möchte|kommt|kam|geht|ging|musste|muss',
      ].join('|')}) $`,
      'iu',
    ),
    behind:
      /^(?: (?:sagt|sagte|meint|meinte|fragt|fragte|erzählt|erzählte|antwortet|antwortete|ruft|rief|weint|weinte|lacht|lachte|schläft|schlief|isst|trinkt|wohnt|wohnte|lebt|lebte|arbeitet|arbeitete|möchte|will|wollte|weiß|wusste|glaubt|glaubte|denkt|hofft|hat|hatte|ist|war|kann|konnte|soll|sollte|muss|musste|darf|durfte|wird|wurde|kommt|kam|geht|ging|bekommt|bekam|bringt|brachte|holt|holte|nimmt|nahm|schickt|schrieb|spielt|spielte|besucht|besuchte|fehlt|fehlte|hilft|half|übernimmt|vertritt|springt|kennt|kannte|braucht|und ich|dir|Bescheid)(?!\p{L})| \(?\d{1,2}(?: J(?:ahre|\.)?)?[,)])/u,
    says: /^ (?:sagt|sagte|meint|meinte|erzählt|erzählte|antwortet|antwortete|schreibt|schrieb|lacht|lachte|lachen|weint|weinte|behauptet|behauptete|entschuldigt|entschuldigte|ruft|fragt|fragte)(?!\p{L})/u,
    ordinary: /(?:ung|heit|keit|schaft|tion|taet|tat|ismus|nis|tum|ling|ment|ik|ie|ei|ur|enz|anz)(?:en|e|s)?$/u,
    determiner:
      /^(?:der|die|das|den|dem|des|eine?|eine[nmrs]|keine?|keine[nmrs]|diese[nmrs]?|jede[nmrs]?|welche[nmrs]?|manche[nmrs]?|solche[nmrs]?|im|am|zum|zur|vom|beim|ins|ans|aufs|unsere?|unsere[nmrs]|euer|eure[nmrs]?|viele[nr]?|mehr|weniger|alle[nr]?|einige[nr]?|mehrere[nr]?|beide[nr]?|\p{Ll}+(?:es|em))$/u,
  },
  nl: {
    before: new RegExp(
      `(?<!\\p{L})(?:${[
        '\\p{L}{2,20}(?:houder|werker|werkster|meter|leider|leidster|eur|euse|arts|kracht|hulp|coach|maker|loog|loge|iste|aris|ant|verzorger|beheerder|medewerker)',
        'heet|heette|ene|genaamd|genoemd|alias|namens|(?:gesproken|getrouwd|samen|ruzie|gesprek|gebeld|gepraat|overleg|overlegd|afspraak|woont|woonde|leeft|speelt|praat|praten|spreken|spreek|sprak|contact|bevriend|gesprekken|hulp|mail|bericht|brief|groeten|groetjes|bezoek) (?:met|bij|van|aan|door)',
        'vraag|vraagt|vroeg|gevraagd|bel|bellen|belt|belde|gebeld|bedankt|dank|bezoek|bezocht|ken|kent|kende|zag|zie|ziet|ontmoette|haalt|haalde|help|helpt|hielp|informeerde|zeg|zegt|zei|geef|geeft|gaf|stuur|stuurde|schreef|waarschuwde|wekte|sloeg|bedreigde',
      ].join('|')}) $`,
      'iu',
    ),
    behind:
      /^(?: (?:zegt|zei|vindt|vond|vraagt|vroeg|vertelt|vertelde|antwoordt|antwoordde|belt|belde|huilt|huilde|lacht|lachte|slaapt|sliep|eet|at|woont|woonde|leeft|werkt|werkte|wil|wilde|wist|denkt|dacht|hoopt|kwam|ging|bracht|haalde|speelde|hielp|kende|regelt|meldt|meldde|heeft (?:gebeld|gezegd|gevraagd|verteld)|en ik|jij|je)(?!\p{L})|,? \(?\d{1,3}(?: jaar| jr| mnd)?[,)])/u,
    ordinary: /(?:ing|heid|schap|tie|iteit|isme|nis|dom|ment|logie|grafie|scopie|therapie)(?:en|s)?$/u,
    determiner:
      /^(?:de|het|een|geen|deze|dit|die|dat|elke?|ieder|iedere|welke?|onze?|jullie|hun|uw|alle|veel|andere?)$/u,
  },
};
