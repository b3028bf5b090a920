import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const polish = createEchoStrategy({
  language: 'pl',
  strict: false,
  minStemLength: 4,
  endings: wordSet(`
    a owi em iem u ie e y i o owie ów om ami ach ę ą
    iego iemu im ich imi iej ego emu ym ych ymi ej
  `),
  ownEndings: wordSet('ów ej iej'),
  fleetingVowel: /e(?=[ckl]$)/,
  commonBeginnings: wordSet('mart mark stat post plot walk mord wart'),
  commonWords: wordSet(`
    dobry dobra bardzo daleko stary stara nowy nowa nowe mały mała wielki wielka długi długa krótki krótka wysoki wysoka
    niski nisko cichy cicha wolny wolna prosty prosta sucha główny główna górny górna dolny dolna boczny boczna czarny
    czarna biały biała zielony zielona złoty złota czerwony czerwona słoneczny słoneczna gorąco szkolny szkolna szkoła
    polny polna pole polski polska leśny leśna ogrodowy ogrodowa ogród lipowy lipowa kościelny kościelna kościół
    kolejowy kolejowa sportowy sportowa przemysłowy przemysłowa handlowy handlowa targowy targowa targ rynek wiejski
    wiejska wieś wodny wodna woda mostowy mostowa dworcowy dworcowa dworzec dwór kwiatowy kwiatowa parkowy parkowa park
    spacerowy spacerowa sądowy sądowa wojskowy wojskowa wojsko narodowy narodowa wolność niepodległość zwycięstwo
    konstytucja armia rzeczpospolita ulica aleja osiedle plac miasto miejscowość gmina powiat województwo dzielnica
    budynek blok mieszkanie lokal klatka piętro poczta skrytka skała kamień krzyż brzeg staw koło góra łódź świat
    świecie strona linia central most styczeń luty marzec kwiecień maja czerwiec lipiec sierpień wrzesień październik
    listopad grudzień poniedziałek wtorek środa środek czwartek piątek sobota niedziela wójt sołtys dziedzic oskar urban
    rola wola wiara nadzieja policja książka książki książę kawa skóra noga chmura musiał przybył czekaj konieczny
    konieczna zając czech niemiec polak marka walcz pisz łask skok sława żarów gniew przemyśl ręcznik plany prawo sprawa
    umowa tychy bardo police dale stronie góry czyż warszawa kraków wrocław poznań gdańsk szczecin bydgoszcz lublin
    białystok katowice gdynia częstochowa radom toruń kielce rzeszów olsztyn opole gliwice sosnowiec
  `),
});
