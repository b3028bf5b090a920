/*
 * Describes how Polish names bend and which words look like names, and builds one strategy from
 * that at load time. Two of the fields work as a chain: fleetingVowel finds the vowel that drops
 * out before an ending, and softened maps the last consonants of a stem to what they become. Thus
 * "kwiecien" without the matched "ie" is "kwiecn", and cn to tni gives "kwietni", the start of
 * kwietnia. In the same way "grudzien" leads over "grudzn" to "grudni", and "kociol" over "kocl"
 * to "kotl". The rest is word lists and pairs of endings.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * Each row of genders sets a man's endings against a woman's on the same stem: Kowalski and
 * Kowalska share "Kowal" and differ in ski and ska. Plain y is not set against a, because these
 * also mark two cases of one name, Sikora and Sikory; that contrast stands only after n and ł. The
 * fleetingVowel pattern is written for plain letters: it takes "e" from "marek", "ze" from
 * "marzec" and "io" from "koziol", but would miss a word still ending in ł. The word lists go by
 * form: stary is in alsoNames, stara in neverNames.
 */
export const polish = createEchoStrategy({
  language: 'pl',
  strict: false,
  minStemLength: 4,
  endings: wordSet(`
    a owa owej ową owi em iem u ie e y i o owie ów om ami ach ę ą
    iego iemu im ich imi iej ego emu ym ych ymi ej
  `),
  ownEndings: wordSet('ów ej iej'),
  fleetingVowel: /(?:i|(?<=r)z)?e(?=[cklnw]$)|(?<=[zc])io(?=l$)/,
  commonBeginnings: wordSet('mart mark stat post plot walk mord wart'),
  softened: {
    k: 'c',
    g: 'dz',
    r: 'rz',
    t: 'ci',
    d: 'dzi',
    n: 'ni',
    s: 'si',
    cn: 'tni',
    dzn: 'dni',
    cl: 'tl',
    ab: 'ebi',
  },
  genders: [
    [new Set(['', ...wordSet('a owi em u ie')]), wordSet('owa owej ową')], // Mr Nowak and "Nowakowa"
    [wordSet('ski skiego skiemu skim'), wordSet('ska skiej ską')],
    [wordSet('cki ckiego ckiemu ckim'), wordSet('cka ckiej cką')],
    [wordSet('ny ły'), wordSet('na ła')],
    [wordSet('y ego emu ym'), wordSet('ej')],
    [wordSet('ego emu ym'), wordSet('a ą')],
  ],
  peopleDo: wordSet(`
    zezna* oświadcz* powiedzi* mówi* podpisa* twierdz* wni* zapłaci* odpowiedzi* potwierdz* zaprzecz* przyzna* zgodzi*
    żąda* wyjaśni* stwierdz* napisa* zadzwoni* zleci* przyszedł przyszła przyszli wyszedł wyszła poszedł poszła
    pojechał* przyjechał* wyjechał* wrócił* zadzwonił* dzwonił* odebrał* mówił* odmówił* odmawia poprosił* prosił*
    prosi zapytał* pytał* obiecał* obieca* obiecuje chciał* chce wie wiedział* pamięta* myśl* uważa* sądzi płacz*
    płakał* śpi spał* zasnął zasnęła obudził* pije pił* wypił* je jadł* zjadł* mieszka* pracuj* pracował* choruj*
    leczy skarży skarżył* czuje cierpi lubi* kocha* boi stawił* spóźnił* spotkał* widział* zobaczył* słyszał*
    usłyszał* krzycz* krzyknął krzyknęła uderzył* pobił* ukradł* zabrał* oddał* pożyczył* kupił* sprzedał* wysłał*
    napisał* odpisał* zostawił* znalazł* pomógł pomogła pomaga* opiekuj* wychowuj* ożenił* zaproponował* proponuj*
    zauważył* dodał* dodaje wyraził* wnosił* wniosła przedstawił* zgłosił* zgłasza* dostarczył* odpowiedzia* rozmawia*
    rozmawiał* pokazał* przekazał* podał* przyniósł przyniosła zaprosił* umówił* obecał* krytykuj* upomina* prowadził*
    przejął przejęła
  `),
  neverNames: wordSet(`
    dobry dobra bardzo daleko stara nowy nowa nowe wielka długa krótka wysoka nisko prosta sucha główny główna górny
    górna dolny dolna boczny boczna zielony zielona złota czerwony czerwona słoneczny słoneczna szkolny szkolna szkoła
    polny polna pole polski polska leśny leśna ogrodowy ogrodowa ogród lipowy lipowa kościelny kościelna kościół
    kolejowy kolejowa sportowy sportowa przemysłowy przemysłowa handlowy handlowa targowy targowa targ rynek wiejski
    wiejska wieś wodny wodna mostowy mostowa dworcowy dworcowa dworzec kwiatowy kwiatowa parkowy parkowa park spacerowy
    spacerowa sądowy sądowa wojskowy wojskowa wojsko narodowy narodowa wolność niepodległość zwycięstwo konstytucja
    armia rzeczpospolita ulica aleja osiedle plac miasto miejscowość gmina powiat województwo dzielnica budynek blok
    mieszkanie lokal klatka piętro poczta skrytka skała brzeg staw koło łódź świat świecie strona linia central most
    poniedziałek wtorek środek czwartek wola policja książka książki książę marka walcz pisz łask żarów gniew przemyśl
    ręcznik plany prawo sprawa umowa tychy bardo police dale stronie góry warszawa kraków wrocław poznań gdańsk
    szczecin bydgoszcz lublin białystok katowice gdynia częstochowa radom toruń kielce rzeszów olsztyn opole gliwice
    sosnowiec
  `),
  alsoNames: wordSet(`
    stary mały mała wielki długi krótki wysoki niski cichy cicha wolny wolna prosty czarny czarna biały biała złoty
    gorąco woda dwór kamień krzyż góra styczeń luty marzec kwiecień maja czerwiec lipiec sierpień wrzesień październik
    listopad grudzień środa piątek sobota niedziela wójt sołtys dziedzic oskar urban rola wiara nadzieja kawa skóra
    noga chmura musiał przybył czekaj konieczny konieczna zając czech niemiec polak skok sława czyż wilk lis kot baran
    sikora mróz kos wróbel gołąb sowa zima lato kozioł koza bąk słowik szpak kruk kowal król krawiec młynarz szewc
    kucharz pająk żak rak ryba sroka kaczka kogut kura wrona karp kłos młot siwy rudy głowa broda wąs serce piekarz
    stolarz rybak biskup papież cesarz żuk komar mucha motyl jeleń sarna łoś turek szwed litwin buk dąb jawor lipa
    kalina malina jagoda róża cebula kapusta groch pietruszka żaba bocian jastrząb orzeł sokół góral wojna gwiazda las
    kosa sierp kolano ręka ucho kwiatek liść korzeń dziadek wnuk zięba gruby wesoły łysy krzywy suchy kula
  `),
});
