/*
 * Supplies the German word data for telling people's names from the words around them, as one
 * constant object with no logic of its own. The lists are built by wordSet once, when the module
 * is first loaded, and importers then share the same object. They come in two kinds: whole words
 * that stand near a name or speak against one, and endings meant for the tail of a longer word.
 * The Czech and Slovak table and the English one have the same shape but no roleEndings, so code
 * that takes a Vocabulary must cope without that list.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * Entries are lower case, parted by spaces or line breaks, and a star comes last in its entry.
 * Text between the backticks is passed on as it stands, so a remark typed in there would reach
 * wordSet as further words. Umlauts break a shared stem, hence arzt beside ärztin and sohn beside
 * söhne; verkaeufer* stands beside verkäufer* for the spelling without umlaut. roles also holds
 * greetings such as hallo and lieber, which come before a name too. Endings overlap:
 * "Projektleiter" ends in leiter from roleEndings but also in er from surnameEndings, and nothing
 * here says which one wins.
 */
export const german: Vocabulary = {
  titles: wordSet(`
    gez herr herrn herren frau fr hr hrn frl dr prof professor professorin ra rain rechtsanwalt rechtsanwältin rechtsanwälte notar notarin
    richter richterin dipl ing mag pfarrer pfarrerin familie eheleute ehepaar erbengemeinschaft geschwister hofrat
    medizinalrat tä zä fä oa oä prim primar primaria primarius doktor univ doz lic mmag ddr pater frater
  `),
  parties: wordSet(`
    kläger* beklagt* antragsteller* antragsgegner* beschuldigt* angeklagt* zeuge* zeugin* sachverständig* mieter*
    vermieter* verkäufer* käufer* gläubiger* schuldner* auftraggeber* auftragnehmer* arbeitgeber*
    arbeitnehmer* mandant* versicherte* geschädigt* erblasser* patient* darlehensgeber* darlehensnehmer* kreditgeber*
    kreditnehmer* lizenzgeber* lizenznehmer* besteller* pächter* verpächter* nebenkläger* privatkläger*
    berufungskläger* versicherungsnehmer* versicherer* beschwerdeführer* streithelfer* bauherr* unternehmer*
    lieferant* eigentümer* zedent* zessionar* beschenkte* leasinggeber* leasingnehmer* verkaeufer* glaeubiger*
    bevollmaechtigt*
  `),
  roles: wordSet(`
    gutachter* prozessbevollmächtigt* bevollmächtigt* verfahrensbeiständ* verfahrensbeistand betreuer* vormund erbe*
    erbin* vorsitzend* beisitzer* schriftführer* kassenwart* protokollführer* geschäftsführer* vorstand*
    abteilungsleiter* leiter* leiterin chef* sekretär* buchhalter* kollege* kollegin* mitarbeiter* azubi* hausmeister*
    hausverwalter* verwalter* makler* handwerker* klempner* elektriker* dachdecker* mechaniker* fahrer* bote* händler*
    getränkehändler* nachbar* nachbarin* freund* freundin* bekannte* mitbewohner* lehrer* erzieher* trainer* schülerin
    student* ärztin arzt hausarzt hausärztin chefarzt chefärztin oberarzt oberärztin stationsarzt stationsärztin
    assistenzarzt assistenzärztin zahnarzt operateur* schwester pfleger* krankenschwester pflegerin hebamme therapeut*
    physiotherapeut* ergotherapeut* psycholog* apotheker* sozialarbeiter* polizist* kommissar* polizeimeister*
    bürgermeister* ehemann ehefrau ehegatte* gatte* gattin witwe witwer mann sohn sohnes söhne tochter töchter bruder
    brüder mutter vater mama papa oma opa großmutter großvater enkel enkelin tante onkel neffe neffen nichte cousin
    cousine schwager schwägerin schwiegersohn schwiegertochter schwiegermutter schwiegervater lebensgefährt*
    lebenspartner* verlobte* kind kindes kinder kindesmutter kindesvater liebe lieber hallo hi moin servus namens gez
    bürge bürgin
    anwesend* abwesend* entschuldigt* teilnehmer* teilnehmend*
    nichten tanten cousins cousinen schwestern enkelkinder eltern großeltern
    kindern söhnen töchtern brüdern enkeln bruders vaters mannes onkels enkels schwagers großvaters
    lernende* lehrling* auszubildende* praktikant* aushilfe* chefin vorgesetzte* teamleiter* bereichsleiter*
    gruppenleiter* schichtleiter* filialleiter* betriebsleiter* bauleiter* projektleiter* heimleiter* schulleiter*
    marktleiter* stationsleit* wohnbereichsleit* pflegedienstleit* teamleitung praxisanleiter* rektor* konrektor*
    klassenlehrer* fachlehrer* klassenleiter* referendar* schulsozialarbeiter* schulbegleiter* integrationshelfer*
    beratungslehrer* mitschüler* klassenkamerad* klassensprecher* tutor* dozent*
    facharzt fachärztin kinderarzt kinderärztin frauenarzt frauenärztin notarzt notärztin bereitschaftsarzt
    bereitschaftsärztin betriebsarzt betriebsärztin amtsarzt amtsärztin augenarzt augenärztin zahnärztin tierarzt
    tierärztin belegarzt chirurg* anästhesist* kardiolog* neurolog* psychiater* psychotherapeut* logopäd* orthopäd*
    internist* gynäkolog* urolog* radiolog* hautarzt hautärztin onkolog* arzthelfer* krankenpfleger* altenpfleger*
    pflegekraft pflegefachfrau pflegefachmann pflegehelfer* nachtschwester nachtwache alltagsbegleiter* sanitäter*
    rettungssanitäter* notfallsanitäter* wundmanager* case-manager* podolog* diätassistent* heilerziehungspfleger*
    rechtsanwaltsfachangestellte* verteidiger* pflichtverteidiger* insolvenzverwalter* gerichtsvollzieher* staatsanwalt
    staatsanwältin oberstaatsanwalt oberstaatsanwältin rechtspfleger* urkundsbeamt* dolmetscher* verdächtig*
    tatverdächtig* täter* opfer anzeigeerstatter* nachlasspfleger* berufsbetreuer* betreuerin verfahrenspfleger*
    umgangspfleger* ergänzungspfleger* mediator* beamt* polizeibeamt* kriminalkommissar* polizeiobermeister*
    polizeihauptmeister* polizeikommissar* oberkommissar* hauptkommissar* inspektor* gruppeninspektor* revierinspektor*
    bezirksinspektor* wachtmeister*
    sachbearbeiter* referent* personalleiter* betriebsrat betriebsrätin assistent* disponent* lagerist* monteur*
    installateur* vorarbeiter* polier architekt* statiker* ingenieur* steuerberater* berater* kundenberater* vertreter*
    administrator* entwickler* ansprechpartner* kontaktperson fahrlehrer* busfahrer* taxifahrer* zusteller*
    briefträger* postbote* hauswart* abwart* hausverwalterin heizungsbauer* reinigungskraft putzfrau haushaltshilfe
    exmann exfrau ex-mann ex-frau exfreund* ex-freund* papi mami mutti vati omi opi uroma uropa
    stiefvater stiefmutter stiefsohn stieftochter stiefbruder stiefschwester halbbruder halbschwester pflegemutter
    pflegevater pflegesohn pflegetochter pflegekind* patenonkel patentante patenkind götti gotti großtante großonkel
    urgroßmutter urgroßvater partner* ehepartner* zwillingsbruder zwillingsschwester zwilling* baby säugling enkelsohn
    enkeltochter urenkel* schwägerinnen schwiegereltern untermieter* vormieter* nachmieter* hauptmieter* hausbesitzer*
    bewohner* klient* kumpel kumpels mitpatient* bettnachbar* zimmernachbar* babysitter* tagesmutter
    kassier kassierin kassiererin kassenprüfer* schriftwart* obmann obfrau präsident* vizepräsident* aktuar* beirat
    jugendwart* platzwart* übungsleiter* protokollant* pastor* kaplan diakon* vikar* küster* mesner*
  `),
  common: wordSet(`
    klammer*
    allen solange darin german kapitel* anhang anhangs anhänge tabelle* abschnitt*
    der die das den dem des ein eine einen einem einer eines und oder aber denn weil da dass wenn als ob obwohl nach vor bei
    mit ohne für gegen von vom zu zum zur im in am an auf aus über unter durch um bis seit wegen während trotz zwischen
    hinter neben er sie es wir ihr ihnen ihre ihren ihrem ihrer ihres unterschrift* sein seine seinen seiner mein meine meiner meinen unser unsere
    dein deine deiner dieser diese dieses jener jede jeder jedes alle beide viele einige kein keine nicht auch nur noch
    schon dann dort hier heute gestern morgen später jetzt bisher außerdem zudem jedoch daher deshalb inzwischen
    laut gemäß hiermit ich du man wer was wo wie warum bitte danke vielen dank ist war sind waren hat haben hatte wird wurde
    kann soll nächste nächster nächsten letzte letzten erste erster ersten zweite zweiter zweiten dritte dritter
    gericht* amtsgericht* landgericht* oberlandesgericht* bundesgerichtshof verwaltungsgericht* sozialgericht*
    arbeitsgericht* familiengericht* staatsanwaltschaft* polizei* jugendamt* finanzamt* standesamt* sozialamt* amt amtes
    stadt* gemeinde* landkreis* land landes bund bundes bundesrepublik deutschland deutsche deutscher deutschen europäisch*
    rechtsstreit* rechtssache familiensache strafsache namen volkes urteil* beschluss* tatbestand entscheidungsgründe gründe
    klage* antrag* berufung* verhandlung* aktenzeichen geschäftsnummer az paragraph absatz satz artikel gesetz* verordnung*
    vertrag* kaufvertrag mietvertrag arbeitsvertrag vereinbarung* anlage* rechnung* mahnung* kündigung* betreff datum seite
    gmbh mbh ug ag kg ohg gbr ev verein* gesellschaft* firma* bank* sparkasse* versicherung* krankenkasse* techniker
    deutsche post bahn telekom stadtwerke
    klinik* klinikum krankenhaus* praxis* abteilung* station* innere medizin chirurgie orthopädie kardiologie neurologie
    arztbrief entlassungsbrief diagnose* anamnese befund* verlauf therapie* medikation* labor* empfehlung* zusammenfassung
    universität* hochschule* schule gymnasium kindergarten kita kirche* bahnhof* flughafen rathaus markt platz straße* weg
    allee ring bad sankt st neue neuer neues alte alter altes große großer kleine kleiner obere untere nord süd ost west
    montag* dienstag* mittwoch* donnerstag* freitag* samstag* sonntag* januar februar märz april mai juni juli august
    september oktober november dezember ostern weihnachten pfingsten uhr euro
    sehr geehrte geehrter geehrten damen freundlichen freundliche grüßen grüße gruß herzliche herzlichen viele beste
    kollegialen hochachtungsvoll
    fragen rückfragen fall art hinweis nummer telefon handy fax internet email konto
    kunde kunden kundin auftragsverarbeiter* verantwortliche* dienstleister* empfänger* anbieter* nutzer* vertragspartner*
    abholung akku allergie anruf anrufe apotheke atmung attest aufzug auge augen ausgang ausweis balkon batterie bauch
    bein beine bereich besteck bett bild bilder blut brille brot bruch büro bus café computer decke delir demenz ding
    dinge drucker durchfall durst ecke eimer eingang einkauf einzahlung eis energie ergebnis erkältung ersatz essen
    etage fach fahrrad fahrt farbe feier fernseher feuer film finger flasche fleisch flug flur form frühstück garage
    garten gebäude gebiss geburtstag gefühl gegend gehweg geschenk geschirr gesicht getränk getränke gewinn gips glas
    glück grippe gutschein haar haare hals hände handtuch haut heft heizkörper hemd herz himmel hitze hörgerät hose
    hosen hund hunde husten idee impfung infekt infusion insel jacke kabel kaffee kälte karton katheter katze kaution
    kissen kiste kleingeld kredit krücken küche kuchen kühlschrank ladegerät lampe laptop leben lebensmittel lied lift
    linie löffel lohn lust magen mappe marke maske matratze medikament medikamente meer menge milch mittag mitte möbel
    moment motor mühe müll mund musik muskel mut narbe nase natur niere obst ofen ohr ohren ort papier parkplatz pass
    pause pfand pfanne pferd pflaster pizza plan preis prothese quittung rabatt radio rand ratenzahlung regal regel
    reihe reis reise rest rezept rezepte richtung rohr rollator rolle rollen rollstuhl rücken ruhe saft salat schach
    schal schatten schirm schlaf schmuck schrank schreibtisch schritt schritte schublade schuhe schulden schulter
    schwimmbad schwindel seife seil sekt sitz socken sofa sonne spaß spiel spielzeug sport sprache spritze steckdose
    stempel steuer stift stimme stoff strand stress strom stück stücke stuhl stuhlgang sturz sturzgefahr suppe tablett
    tafel tage tasse tee teller teppich testament ticket tier tiere tisch topf traum treppe trinkgeld trost tüte
    übelkeit übung umsatz umschlag umzug urin verband verlust verzug vollmacht vorhang wand wäsche welt werkzeug wetter
    windel windeln wohnung wort worte wunsch wut zähne zaun zelt zettel ziel zigarette zigaretten zinsen zug zukunft
  `),
  org: wordSet('gmbh ag kg ug ohg gbr firma gesellschaft verein bank sparkasse versicherung stadtwerke klinik hotel'),
  surnameEndings: wordSet(`
    meyer meier maier er mann berg bach stein feld hoff hof dorf ke ow ing sen ßen ert hardt ler ner tz ch wald brock nagel apfel haupt kopf bein ić ski czyk wicz oğlu enko poulos akis escu
  `),
  roleEndings: wordSet(`
    erin erinnen ärin istin entin antin orin login eurin ärztin anwältin leiter lehrer pfleger helfer führer betreuer
    berater prüfer vertreter verwalter beamter beamte kommissar inspektor sekretär techniker trainer sprecher arzt anwalt
    beauftragter beauftragte kollege schwester mutter vater bruder sohn tochter onkel tante freund partner wart kraft kräfte richter richterin schreiber schreiberin beistand beiständin präsident präsidentin
    
  `),
  nounEndings: wordSet(`
    ung ungen heit heiten keit keiten schaft schaften tion tionen sion sionen tät täten ismus nis nisse nissen ologie
    gänge käufe läufe züge schläge stände wände sätze plätze märkte stücke dinge schilder bilder lieder bücher räder
    häuser wörter bänder güter felder sachen waren essen kater klinikum klinik zentrum institut nr datei dateien nummer nummern liste listen bericht berichte gespräch gespräche termin termine zeit zeiten dienst
    dienste antrag anträge vertrag verträge kosten geld gelder ämter kasse kassen scheine karte karten räume woche wochen
    monat monate monaten jahr jahre jahren stunde stunden minute minuten stelle stellen mittel gesetz gesetze programm
    programme fehler system systeme modus benutzer name namen werte zeichen befehl befehle fenster seite seiten konto
    konten betrag beträge summe summen frist fristen gründe sache sachen fälle punkt punkte frage fragen antwort antworten
    schreiben briefe mail mails formular formulare unterlagen anlage anlagen protokoll protokolle befund befunde diagnose
    diagnosen wunde wunden schmerz schmerzen fieber gewicht größe betten tür türen miete mieten wasser gerät geräte
    maschine maschinen schlüssel fahrzeug fahrzeuge unfall schaden schäden versicherte polizei feuerwehr schulen klasse
    klassen unterricht noten ferien familien treffen beschluss beschlüsse verein vereine mitglied mitglieder wahlen spende
    spenden arbeit arbeiten betrieb betriebe projekt projekte produkt produkte ware waren angebot angebote auftrag
    aufträge besuch besuche versuch versuche vorschlag vorschläge hilfe pflege krankenhaus wochenende tabletten tropfen
    salbe sprechstunde abteilungen gruppe gruppen kontrolle kontrollen adresse adressen bescheid bescheide urlaub
    teil teile teilen start neustart problem probleme dokument dokumente text texte paket pakete ordner speicher verbindungen server rechner
  `),
};
