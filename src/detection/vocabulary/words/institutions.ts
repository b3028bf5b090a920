/*
 * Lists, for eight languages, how public bodies are named and what may follow such a name. Nothing
 * is matched here: each language is one record of prepositions, phrase patterns and sometimes
 * places, and the records leave together as one array. Control over the place lies with the
 * phrase, whose `place` says whether the prepositions, the list of places or neither comes into
 * play. Polish builds many phrases from shared endings, while the other languages spell theirs
 * out. First words of two-part places are kept apart from the languages, as one set.
 */
import { wordSet } from '../../word-set';

/*
 * Names of public bodies, which are not personal data. A phrase is a pattern over small letters without diacritics
 * (Cyrillic й is written и). "place" says what may follow it: nothing at all ("none"), the bare name of a known place
 * ("bare"), and for all others only places behind a preposition, as in "Sąd Rejonowy w Nowym Sączu".
 */

interface Institution {
  /**
   * Source text of a regular expression, with no anchors. Some phrases have alternatives at the
   * top level, so wrap one in a group before adding anything around it: `^zus|krus|nfz|nbp$` would
   * tie only "zus" to the start and "nbp" to the end. Short endings often stand before longer
   * ones, so a boundary must follow, or "rejonowym" stops at "rejonowy". Groups here are all
   * `(?:...)`; a capturing one would shift the numbers of groups in a larger pattern.
   */
  readonly phrase: string;
  /**
   * Leaving this out is not the same as "none": it is the case in which a preposition must lead to
   * the place. "bare" draws on `places`, so a language that starts to use it needs that list too.
   * At present these are Polish and German.
   */
  readonly place?: 'none' | 'bare';
}

/**
 * What one language contributes. The entries of `preps` are plain text and not patterns: "г." and
 * "м." end in a real dot, which would match any sign if it went into a regular expression
 * unescaped.
 */
export interface InstitutionData {
  /** Prepositions that lead to a place. */
  readonly preps: readonly string[];
  /** Places that may follow a "bare" phrase. */
  readonly places?: readonly string[];
  /**
   * Where one phrase begins another, the fuller one stands first. An alternation takes the first
   * branch that fits, so with plain "urzad" ahead, "urzad stanu cywilnego" would end after one
   * word and also get the "none" of the short entry, although a place may follow the long one.
   * Keep this order when adding phrases.
   */
  readonly institutions: readonly Institution[];
}

/**
 * "sąd" in its cases, singular and plural, after the diacritics are gone: "sad" + "zie" gives
 * "sadzie", "sad" + "ow" gives "sadow". The ending is optional because the nominative has none.
 */
const polishCourt = 'sad(?:u|zie|em|owi|y|ow)?';
/**
 * Endings only, to be put behind a stem: "rejonow" + "ego" gives "rejonowego". One of them is
 * required, so the stem alone does not match. Stems in "k" take "i" instead of "y", which is why
 * "polski" is written out below with endings of its own.
 */
const polishMasculine = '(?:y|ego|ym|emu)';
/**
 * Feminine endings for the same kind of stem. The optional "i" serves stems in "k": "rejonow" +
 * "ej", but "miejsk" + "iej". Without diacritics "ą" is "a" as well, so "a" covers "rejonowa" and
 * "rejonową".
 */
const polishFeminine = '(?:a|i?ej|e)';
/**
 * A whole word and not just an ending, unlike the two above. Its stem ends in "k", so
 * `polishMasculine` would build "wojewodzky" and miss "wojewodzki".
 */
const polishVoivodeship = 'wojewodzk(?:i|iego|im|iemu)';

/**
 * Places are listed in each case that can follow, since Polish declines them: "sad okregowy
 * warszawa", but "prezydent" aside, "gminy lodzi" or "wojewodztwa mazowieckiego". Letters are
 * folded here too, "ł" to "l", which Unicode decomposition alone does not do. A region with a
 * hyphen is entered as two words, "warminsko" and "mazurskie".
 */
const polish: InstitutionData = {
  preps: ['w', 'we', 'na', 'dla'],
  places: [
    ...wordSet(`
      warszawa warszawy warszawie krakow krakowa krakowie lodz lodzi wroclaw wroclawia wroclawiu
      poznan poznania poznaniu gdansk gdanska gdansku szczecin szczecina szczecinie bydgoszcz bydgoszczy
      lublin lublina lublinie bialystok bialegostoku bialymstoku katowice katowic katowicach gdynia gdyni
      czestochowa czestochowy czestochowie radom radomia radomiu torun torunia toruniu
      kielce kielc kielcach rzeszow rzeszowa rzeszowie olsztyn olsztyna olsztynie plock plocka plocku
      opole opola opolu gliwice gliwicach warminsko mazurskie mazurskiego mazowieckie mazowieckiego malopolskie malopolskiego
      slaskie slaskiego dolnoslaskie dolnoslaskiego wielkopolskie wielkopolskiego
      zachodniopomorskie zachodniopomorskiego pomorskie pomorskiego podlaskie podlaskiego lodzkie lodzkiego
      podkarpackie podkarpackiego lubuskie lubuskiego lubelskie lubelskiego opolskie opolskiego
      swietokrzyskie swietokrzyskiego
    `),
  ],
  institutions: [
    {
      phrase: `${polishCourt} (?:(?:najwyzsz|okregow|rejonow|apelacyjn|administracyjn)${polishMasculine}|${polishVoivodeship})`,
      place: 'bare',
    },
    {
      phrase: `(?:naczeln${polishMasculine}|${polishVoivodeship}) ${polishCourt} administracyjn${polishMasculine}`,
    },
    { phrase: polishCourt },
    { phrase: `trybunal(?:u|em|owi|e)? (?:konstytucyjn${polishMasculine}|stanu)`, place: 'none' },
    {
      phrase: `prokuratur(?:a|y|ze|e) (?:rejonow|okregow|apelacyjn|krajow)${polishFeminine}`,
      place: 'bare',
    },
    { phrase: 'prokuratur(?:a|y|ze|e)' },
    { phrase: `prokurator(?:a|owi|em)? generaln${polishMasculine}`, place: 'none' },
    { phrase: 'zus|krus|nfz|nbp', place: 'none' },
    { phrase: 'zaklad(?:u|zie|em)? ubezpieczen spolecznych', place: 'none' },
    { phrase: 'kas(?:a|y|ie|e) rolniczego ubezpieczenia spolecznego', place: 'none' },
    { phrase: `narodow${polishMasculine} fundusz(?:u|owi|em)? zdrowia`, place: 'none' },
    { phrase: `narodow${polishMasculine} bank(?:u|owi|iem)? polski(?:ego|emu|m)?`, place: 'none' },
    { phrase: 'krajow(?:y|ego|ym) rejestr(?:u|em)? sadow(?:y|ego|ym)', place: 'none' },
    { phrase: 'krajow(?:a|ej) rad(?:a|y|zie|e) sadownictwa', place: 'none' },
    { phrase: 'urzad(?:u|zie|em|owi)? skarbow(?:y|ego|ym|emu)', place: 'bare' },
    {
      phrase:
        'urzad(?:u|zie|em|owi)? (?:miasta|miejski|miejskiego|gminy|wojewodzki|wojewodzkiego|marszalkowski|marszalkowskiego)',
      place: 'bare',
    },
    {
      phrase:
        'urzad(?:u|zie|em|owi)? (?:stanu cywilnego|celn(?:y|ego)|statystyczn(?:y|ego)|patentow(?:y|ego)|pracy|ochrony konkurencji i konsumentow)',
    },
    { phrase: 'urzad(?:u|zie|em|owi)?', place: 'none' },
    {
      phrase:
        'ministerstw(?:o|a|u|em) (?:sprawiedliwosci|finansow|zdrowia|obrony narodowej|edukacji(?: narodowej)?|spraw wewnetrznych(?: i administracji)?|spraw zagranicznych|infrastruktury|rozwoju(?: i technologii)?|klimatu(?: i srodowiska)?|srodowiska|rolnictwa(?: i rozwoju wsi)?|funduszy i polityki regionalnej|aktywow panstwowych|cyfryzacji|nauki(?: i szkolnictwa wyzszego)?|kultury(?: i dziedzictwa narodowego)?|sportu(?: i turystyki)?|rodziny i polityki spolecznej|pracy)',
      place: 'none',
    },
    { phrase: 'ministerstw(?:o|a|u|em|ie)', place: 'none' },
    { phrase: 'starostw(?:o|a|u|em|ie)(?: powiatow(?:e|ego|emu|ym))?', place: 'bare' },
    { phrase: 'gmin(?:a|y|ie|e)', place: 'bare' },
    { phrase: 'powiat(?:u|em|owi)?', place: 'bare' },
    { phrase: 'wojewodztw(?:o|a|u|em|ie)', place: 'bare' },
    { phrase: 'rad(?:a|y|zie|e) (?:miasta|miejsk(?:a|iej)|gminy|powiatu)' },
    { phrase: 'sejm(?:u|em|owi|ie)?|senat(?:u|em|owi)?', place: 'none' },
    { phrase: 'policj(?:a|i|e)', place: 'none' },
    { phrase: `komend(?:a|y|zie|e) (?:(?:wojewodzk|powiatow|miejsk|stoleczn|glown)${polishFeminine}) policji` },
    { phrase: 'straz(?:y)? (?:miejsk(?:a|iej)|gminn(?:a|ej)|pozarn(?:a|ej))' },
    {
      phrase:
        'izb(?:a|y|ie|e) (?:skarbow(?:a|ej)|administracji skarbowej|adwokack(?:a|iej)|radcow prawnych|notarialn(?:a|ej)|lekarsk(?:a|iej))',
    },
    { phrase: 'skarb(?:u|owi|em)? panstwa', place: 'none' },
  ],
};

/**
 * The optional "the " makes the article part of the match. An "of" that belongs to the name stands
 * inside the phrase, as in "ministry of justice", which then takes no place. "district court in
 * Leeds" may keep its place because that phrase leaves `place` out, whereas plain "court" is
 * "none" and ends at the word.
 */
const english: InstitutionData = {
  preps: ['of', 'in', 'for'],
  institutions: [
    {
      phrase:
        '(?:the )?(?:supreme|high|district|county|circuit|crown|family|civil|criminal|commercial|federal|constitutional|international|european|city|magistrates|small claims|employment|appeal|appeals) courts?',
    },
    { phrase: '(?:the )?courts? of (?:appeals?|justice|session|human rights)' },
    { phrase: '(?:the )?(?:employment|upper|first-tier|special) tribunal' },
    { phrase: '(?:the )?tribunal', place: 'none' },
    { phrase: '(?:the )?court', place: 'none' },
    {
      phrase:
        '(?:the )?(?:ministry|department) (?:of|for) (?:justice|defen[cs]e|health|education|finance|transport|labou?r|state|agriculture|energy|foreign affairs|the interior|the treasury|work and pensions)',
      place: 'none',
    },
    { phrase: '(?:the )?(?:home|foreign|cabinet) office', place: 'none' },
    { phrase: '(?:the )?(?:police|metropolitan police)(?: service| department| force)?', place: 'none' },
    {
      phrase: '(?:the )?(?:tax|revenue|land registry|patent|trademark|probate|post|passport) office',
    },
    {
      phrase:
        '(?:the )?(?:parliament|house of (?:commons|lords|representatives)|senate|congress|hm revenue and customs|crown prosecution service|companies house)',
      place: 'none',
    },
    { phrase: '(?:the )?(?:city|town|county|borough|district|parish) council' },
  ],
};

/**
 * Compounds are one word, so the first parts are joined without a blank: "amts" + "gericht" + "s"
 * gives "amtsgerichts", and "general" + "staats" + "anwaltschaft" works the same way with both
 * parts optional. Places need one form each, as their names do not change after these words.
 * Districts of Berlin are among them because courts there bear their names, as in "Amtsgericht
 * Charlottenburg".
 */
const german: InstitutionData = {
  preps: ['in', 'für', 'am'],
  places: [
    ...wordSet(`
      berlin hamburg münchen köln frankfurt stuttgart düsseldorf leipzig dortmund essen bremen dresden hannover
      nürnberg duisburg bochum wuppertal bielefeld bonn münster mannheim karlsruhe augsburg wiesbaden
      mönchengladbach gelsenkirchen aachen braunschweig kiel chemnitz halle magdeburg freiburg krefeld mainz lübeck
      erfurt rostock kassel potsdam saarbrücken charlottenburg wedding spandau neukölln
      bayern sachsen thüringen hessen brandenburg
    `),
  ],
  institutions: [
    {
      phrase:
        '(?:amts|land|oberlandes|verwaltungs|oberverwaltungs|finanz|sozial|landessozial|arbeits|landesarbeits|kammer)gericht(?:s|es|e)?|(?:bundes(?:verfassungs|arbeits|sozial|verwaltungs)gericht|bundesgerichtshof|bundesfinanzhof)(?:s|es)?|gericht(?:s|es|e)?',
      place: 'bare',
    },
    { phrase: '(?:general|bundes)?(?:staats)?anwaltschaft(?:en)?', place: 'bare' },
    { phrase: 'auswartiges amt', place: 'none' },
    {
      phrase:
        'bundesministerium (?:der justiz|der finanzen|der verteidigung|des innern|fur gesundheit|fur bildung und forschung|fur arbeit und soziales|fur wirtschaft und klimaschutz|fur verkehr)',
      place: 'none',
    },
    { phrase: '(?:bundes)?ministerium', place: 'none' },
    {
      phrase:
        '(?:finanz|standes|ordnungs|jugend|sozial|einwohnermelde|grundbuch|landrats|gesundheits)amt(?:s|es|e)?|auslanderbehorde',
      place: 'bare',
    },
    { phrase: 'polizei(?:prasidium)?', place: 'bare' },
    { phrase: 'stadt|gemeinde|landkreis|kreis|rathaus|jobcenter|handelsregister', place: 'bare' },
    { phrase: 'freistaat (?:bayern|sachsen|thuringen)|bundesrepublik deutschland', place: 'none' },
    { phrase: 'bundesagentur fur arbeit|deutsche rentenversicherung(?: bund)?', place: 'none' },
  ],
};

/**
 * The qualifier of "tribunal" is optional, which keeps "de" free for a place: in "tribunal de
 * commerce" the group takes "de commerce", but in "tribunal de paris" it fits nothing, and "de" is
 * left as the preposition. Apostrophes are the straight sign, so a curly one must be folded before
 * these phrases can match. "d'" joins its place without a blank.
 */
const french: InstitutionData = {
  preps: ['de', 'du', 'des', 'a', 'au', "d'"],
  institutions: [
    {
      phrase:
        "(?:la )?cour (?:d'appel|de cassation|d'assises|des comptes|administrative d'appel|europeenne des droits de l'homme)",
    },
    {
      phrase:
        "(?:le )?tribunal(?: (?:judiciaire|administratif|correctionnel|de commerce|de grande instance|d'instance|de proximite|de police|pour enfants))?|conseil de prud'hommes",
    },
    { phrase: "conseil (?:d'etat|constitutionnel)|assemblee nationale|senat", place: 'none' },
    {
      phrase:
        "ministere (?:de la justice|de l'economie|de l'interieur|des armees|de l'education nationale|de la sante|des affaires etrangeres|du travail|de la culture|de l'agriculture|de la transition ecologique|des finances)",
      place: 'none',
    },
    { phrase: 'ministere', place: 'none' },
    { phrase: 'prefecture de police' },
    { phrase: '(?:sous-)?prefecture|mairie|commissariat(?: de police)?|gendarmerie(?: nationale)?' },
    {
      phrase: 'tresor public|republique francaise|administration fiscale|direction generale des finances publiques',
      place: 'none',
    },
    { phrase: '(?:centre|service) des impots' },
  ],
};

/**
 * Adjectives fall into two groups by their endings: soft "okresn" + "iho" and hard "krajsk" +
 * "eho". A second, soft adjective may follow, so "nejvyssi spravni soud" is one match: "nejvyssi",
 * then "spravni ", then "soud".
 */
const czech: InstitutionData = {
  preps: ['v', 've', 'pro'],
  institutions: [
    {
      phrase:
        '(?:(?:okresn|obvodn|vrchn|ustavn|nejvyss|spravn)(?:i|iho|im|imu)|(?:krajsk|mestsk)(?:y|eho|ym|emu)) (?:(?:okresn|obvodn|vrchn|ustavn|nejvyss|spravn)(?:i|iho|im|imu) )?soud(?:u|em|e)?',
    },
    { phrase: 'soud(?:u|em|e)?' },
    {
      phrase:
        'ministerstv(?:o|a|u|em) (?:spravedlnosti|financi|vnitra|zdravotnictvi|obrany|zahranicnich veci|dopravy|zivotniho prostredi|kultury|zemedelstvi|prumyslu a obchodu|prace a socialnich veci)',
      place: 'none',
    },
    { phrase: 'ministerstv(?:o|a|u|em)', place: 'none' },
    { phrase: '(?:financn|katastraln)(?:i|iho|im) urad(?:u|em|e)?' },
    { phrase: 'urad(?:u|em|e)?', place: 'none' },
    { phrase: 'statni zastupitelstvi' },
    { phrase: 'polici(?:e|i)(?: ceske republiky)?', place: 'none' },
    {
      phrase: 'cesk(?:a|e) (?:republi(?:ka|ky|ce|ku)|narodni bank(?:a|y)|sprav(?:a|y) socialniho zabezpeceni)',
      place: 'none',
    },
  ],
};

/**
 * Close to Czech but not interchangeable with it: the court is "sud" instead of "soud", and
 * "okresn" takes hard endings here, "okresneho sudu" against Czech "okresniho soudu". Only
 * "najvyss" keeps the soft ones.
 */
const slovak: InstitutionData = {
  preps: ['v', 'vo', 'pre'],
  institutions: [
    {
      phrase: '(?:(?:okresn|krajsk|ustavn|mestsk|spravn)(?:y|eho|ym|emu)|najvyss(?:i|ieho|im|iemu)) sud(?:u|om|e)?',
    },
    { phrase: 'sud(?:u|om|e)?' },
    {
      phrase:
        'ministerstv(?:o|a|u|om) (?:financii|spravodlivosti|vnutra|zdravotnictva|obrany|zahranicnych veci|dopravy|zivotneho prostredia|kultury)',
      place: 'none',
    },
    { phrase: 'ministerstv(?:o|a|u|om)', place: 'none' },
    { phrase: '(?:danov|okresn|mestsk|obecn|coln)(?:y|eho|ym|emu) urad(?:u|om|e)?' },
    { phrase: 'urad(?:u|om|e)?', place: 'none' },
    { phrase: 'prokuratur(?:a|y|e)' },
    { phrase: 'polici(?:a|e|i|ou)|policajn(?:y|eho) zbor(?:u)?', place: 'none' },
    {
      phrase:
        'slovensk(?:a|ej) republi(?:ka|ky|ke)|socialn(?:a|ej) poistovn(?:a|e|i)|narodn(?:a|ej) bank(?:a|y|e) slovenska',
      place: 'none',
    },
  ],
};

/**
 * Each adjective carries its own blank inside the repeated group, so one or two of them can
 * precede the noun: "федерального арбитражного суда" is "федеральн" + "ого ", "арбитражн" + "ого
 * ", "суд" + "а". Among `preps` are "г." and "города", which are words for a town and lead to its
 * name just as a preposition does.
 */
const russian: InstitutionData = {
  preps: ['в', 'во', 'по', 'г.', 'города'],
  institutions: [
    {
      phrase:
        '(?:(?:арбитражн|районн|городск|верховн|мирово|окружн|апелляционн|кассационн|конституционн|межрайонн|областн|краев|федеральн|гарнизонн|административн)(?:ый|ого|ому|ым|ом|ой|ая|ое|й) ){1,2}суд(?:а|у|ом|е|ы)?',
    },
    { phrase: 'суд(?:а|у|ом|е|ы|ов)?' },
    { phrase: 'прокуратур(?:а|ы|е|у|ой)' },
    {
      phrase:
        'министерств(?:о|а|у|ом|е) (?:юстиции|финансов|обороны|внутренних дел|иностранных дел|здравоохранения|просвещения|транспорта|культуры|экономического развития)',
      place: 'none',
    },
    { phrase: 'министерств(?:о|а|у|ом|е)', place: 'none' },
    { phrase: 'налогов(?:ая|ой|ую) (?:инспекци|служб)(?:я|и|ю|ей|а|ы|у|ой)' },
    { phrase: 'фнс|пфр|фсс|мвд|фссп|росреестр|мфц', place: 'none' },
    {
      phrase:
        'полици(?:я|и|ю|ей)|следственн(?:ый|ого|ому|ым) комитет(?:а|у|ом)?|центральн(?:ый|ого|ому|ым) банк(?:а|у|ом)?',
      place: 'none',
    },
    { phrase: 'администраци(?:я|и|ю|ей)|мэри(?:я|и|ю|ей)' },
    {
      phrase: 'пенсионн(?:ый|ого|ым) фонд(?:а|у|ом)?|служб(?:а|ы|е|у) судебных приставов',
      place: 'none',
    },
  ],
};

/**
 * Up to three adjectives may precede the court, one more than in Russian: "окружного
 * адміністративного суду" uses two. "м." and "міста" announce a town here. The apostrophe in
 * "здоров'я" is the straight one.
 */
const ukrainian: InstitutionData = {
  preps: ['в', 'у', 'по', 'м.', 'міста'],
  institutions: [
    {
      phrase:
        '(?:(?:районн|міськ|міськрайонн|окружн|апеляційн|касаційн|верховн|конституційн|господарськ|адміністративн)(?:ий|ого|ому|им) ){1,3}суд(?:у|ом|і|и|ів)?',
    },
    { phrase: 'суд(?:у|ом|і|и|ів)?' },
    { phrase: 'прокуратур(?:а|и|і|у|ою)' },
    {
      phrase:
        "міністерств(?:о|а|у|ом|і) (?:юстиції|фінансів|оборони|внутрішніх справ|закордонних справ|охорони здоров'я|освіти і науки|культури|економіки|інфраструктури)",
      place: 'none',
    },
    { phrase: 'міністерств(?:о|а|у|ом|і)', place: 'none' },
    { phrase: 'податков(?:а|ої|у) (?:інспекці|служб)(?:я|ї|ю|єю|а|и|у|ою)' },
    { phrase: 'дпс|мвс|пфу|сбу|набу|дбр|цнап', place: 'none' },
    {
      phrase:
        'пенсійн(?:ий|ого|им) фонд(?:у|ом)?|національн(?:а|ої|у) поліці(?:я|ї|ю|єю)|поліці(?:я|ї|ю|єю)|кабінет(?:у|ом)? міністрів',
      place: 'none',
    },
    { phrase: '(?:міськ|сільськ|селищн|районн|обласн|верховн)(?:а|ої|у|ою) рад(?:а|и|і|у|ою)' },
    { phrase: 'адміністраці(?:я|ї|ю|єю)' },
    { phrase: 'виконавч(?:а|ої|у) служб(?:а|и|і|у|ою)', place: 'none' },
  ],
};

/**
 * A language takes effect only once it is in this array. The records carry no language tag, and
 * they overlap: "senat" is in the Polish and the French one, "прокуратура" in the Russian and the
 * Ukrainian one, so the same words can match under more than one record.
 */
export const institutionData = [polish, english, german, french, czech, slovak, russian, ukrainian];

/** First words of places with two: "San Francisco", "Nowym Sączu". */
export const placeNameStarters = wordSet(`
  nowy nowa nowe nowym nowej nowego stary stara stare starym starej zielona zielonej jelenia jeleniej biala bialej
  dabrowa dabrowie gora gorze gorzow gorzowie ostrow ostrowie piotrkow piotrkowie san santa saint sankt los las new bad
`);
