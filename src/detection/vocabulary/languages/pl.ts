/*
 * Polish words that keep litigants, relatives, offices and ordinary sentence openers from passing
 * for names, reached through `lexicon.ts` under the code `pl`. Polish declines its nouns, so the
 * lists have to cover case forms and not just the dictionary form, either by a star or by writing
 * the forms out. `lexiconFor` copies `common` and `org` into new sets together with the shared
 * words, so an addition here never leaks into another language. Whatever stands between the
 * backticks belongs to the string: a comment written there would become words of the list.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * A star adds letters but can't change the stem: `adwokat*` reaches "adwokatowi" (three more), yet
 * "adwokaci" needs its own entry, as "małżonek" does beside `małżonk*`. It also stops at four
 * letters, so `bank*` takes "bankowej" but not "bankowego". The forms of "pan" are written out
 * because `pan*` would catch the surname Panek. One word can fall under two lists:
 * "pożyczkobiorca" fits both `pożyczkobiorc*` in `parties` and `pożyczkobior*` in `roles`.
 * `surnameEndings` pairs men's and women's forms such as `ski` and `ska`, but has no case endings:
 * "Kowalskiego" as it stands fits none of them.
 */
export const polish: Vocabulary = {
  titles: wordSet(`
    adwokat* adwokaci adw aplikant* asesor* dr doktor* hab doc docent* prof profesor* mgr magister* inż inżynier* lek
    med
    mecenas* mec notariusz* radca radcy radcę radcą prokurator* prok sędzi* ssr sso ssa komornik* komornicy komisarz*
    kom insp
    asp sierż kpr por ppor kpt mjr ppłk płk gen ks ksiądz księdza księdzu bp p pan pana panu panem panie pani panią
    państwo państwa państwu państwem pr rodzin*
  `),
  parties: wordSet(`
    powod* powód powódk* pozwan* wnioskodawc* uczestni* świadek świadk* oskarżon* oskarżyciel* obwinion* podejrzan*
    pokrzywdzon* poszkodowan* pełnomocnik* skarżąc* apelując* spadkodawc* spadkobierc* testator* sprzedając* kupując*
    nabywc* zbywc* wykonawc* zamawiając* zleceniodawc* zleceniobiorc* pożyczkobiorc* pożyczkodawc* kredytobiorc*
    poręczyciel* dłużnik* dłużniczk* wierzyciel* najemc* najemczyni* wynajmując* dzierżawc* ubezpieczon*
    ubezpieczając* pracodawc* pracownik* pracownic* pracownicy klient* klienc* pacjent* wydzierżawiając* licencjodawc*
    licencjobiorc* usługodawc* usługobiorc* darczyńc* obdarowan* podwykonawc* mocodawc* zapisobierc* użyczając*
    przewoźni* spedytor* dostawc* gwarant* inwestor* konsumen* deweloper* kontrahen*
  `),
  roles: wordSet(`
    pozew* wnioskodaw* obrońc* biegły biegłego biegłemu biegłym biegła biegłej kurator* ławnik* ławnicy przewodnicząc*
    protokolant* referendarz* pożyczkobior* pożyczkodaw* lokator* właściciel* zleceniobior* małżonk* małżonek żona
    żony żonę żoną żonie mąż męża mężowi mężem córka córki córkę córką córce syn syna synowi synem matka matki matkę
    matką matce ojciec ojca ojcu ojcem mama mamy tata taty brat brata bratu bratem siostra siostry siostrę siostrą
    siostrze babcia babci babcię dziadek dziadka wnuka wnukiem wnuczk* wuj wuja wujek wujka ciocia cioci ciotk* kuzyn*
    teściow* teść teścia zięć zięcia synow* szwagier szwagr* szwagierk* bratow* wujkiem dziadkiem narzeczon* partnerk* partnera dziecko dziecka dzieci
    sąsiad* koleg* koleżank* przyjaciel* przyjaciółk* znajom* wdowa wdowy wdowiec chora chorej chory chorego lekarz*
    lekark* pielęgniar* położn* ratowni* rehabilitant* fizjoterapeut* psycholog* opiekun* kierowni* dyrektor* prezes*
    wiceprezes* zarządc* administrator* sekretar* księgow* kasjer* sprzedawc* kierowc* dyspozytor* brygadzist* majster
    majstr* hydrauli* elektry* murarz* mechani* kurier* listonosz* dozorc* ochroniarz* policjant* funkcjonariusz*
    strażni* sołtys sołtysa burmistrz* wójt wójta wójtem nauczyciel* wychowawc* trener* uczeń ucznia uczennic*
    student* rzeczoznawc* architekt* tłumacz* dziennikarz* drogi droga kochan* cześć witaj
    dziewczyn* dziewczę chłopiec chłopca chłopcu chłopcy chłopak chłopaka chłopiec chłopca chłopcu uczestnik*
    mieszkan* mieszkaniec mieszkańc* podopieczn* wnuczk* bratank* bratanek siostrzen* ciężarn* kobiet* mężczyzn* osoba
    osoby osobie osobę osobą osobom osób rodzic rodzica rodzice rodzicom rodziców rodzeństw* dyżurn* ratownik*
    stażyst* asystent* konsultant* recepcjonist*
    obecni obecny obecna nieobecni nieobecny nieobecna
  `),
  common: wordSet(`
    niezwykle niebezpieczn* napęd*
    dodatek dodatku rysunek rysunku rozdzia*
    sąd sądu sądzie sądem sądowi sądy rejonow* okręgow* apelacyjn* najwyższ* powiatow* wojewódzk* administracyjn*
    wydział* cywiln* karny karnego karnym karna karnej karne pracy rodzinn* nieletnich gospodarcz* ubezpieczeń
    społeczn* izba izby izbie izbę trybunał* konstytucyjn* prokuratur* rejestr* ksiąg księga księgi wieczyst*
    ewidencj* urząd urzędu urzędzie skarbow* gminy gmina miejski* miasta miasto mieście stołeczn* starostw*
    ministerstw* minister* rada rady radzie rad sejm* senat* rzeczpospolit* polska polski polskie polskiego polskiej
    polską europejsk* unii unia narodow* krajow* państwow* publiczn* ogóln* główn* nowy nowa nowe nowego nowej mały
    mała małe wielki wielka wielkie stary stara stare północn* południow* wschodni* zachodni* górna dolny dolna
    środkow* ustaw* kodeks* konstytucj* rozporządz* art artykuł* paragraf* ust pkt punkt* dziennik* dział* rozdział*
    załącznik* umow* aneks* regulamin* protok* wyrok* postanowieni* orzecz* uzasadnieni* nakaz* wezwani* wniosek
    wniosku wniosk* apelacj* zażaleni* skarg* odpowied* replik* pism* akt akta aktu odpis* wypis* zaświadczen*
    oświadczeni* pełnomocnictw* faktur* rachun* polis* dowod* dowód sygnatur* imię imieniu nazwisko adres* telefon*
    data dnia dzień roku rok podpis* strona strony stronie stron przedmiot* wartość sporu kwot* suma sumy sumę odsetk*
    koszt* opłat* kaucj* czynsz* termin* szanown* zgodnie ponadto jednocześnie niniejsz* powyższ* poniższ* dotyczy
    proszę prosimy dziękuję dziękujemy poważaniem pozdrawiam pozdrowieni* wyrazy szacunku serdecznie uprzejmie bank*
    fundusz* zakład* zus krus nfz pzu zarząd* spółk* firm* przedsiębiorstw* fundacj* stowarzyszen* wspólnot*
    spółdzielni* mieszkaniow* kancelari* komornicz* szpital* klini* przychodni* poradni* oddział* ośrodek ośrodk*
    specjalistyczn* medyczn* ratunkow* uniwersytet* uniwersyteck* szkoł* szkół podstawow* liceum przedszkol* instytut*
    akademi* muzeum teatr* kościoł* kościół parafi* dom domu dworzec lotnisk* centrum galeri* osiedl* ulic* alej*
    plac* rynek rynku rondo województw* powiat* dzielnic* rozpoznani* wywiad* badani* wynik* zaleceni* leczeni*
    epikryz* karta karty kartę informacyjn* wypisow* przyjęci* poniedział* wtorek wtorku środa środę środy czwart*
    piątku sobot* styczni* styczeń luty lutego marca kwietnia czerwca czerwiec lipca lipiec sierpnia sierpień września
    wrzesień października październik listopada listopad grudnia boże wielkanoc* świąt święta w we z ze na do od po za
    o u i a oraz ale lecz jednak więc zatem dlatego gdy kiedy jeśli jeżeli ponieważ gdyż bo aby żeby że to ten ta te
    ci tej tego tym tych on ona oni one jego jej ich mój moja moje nasz nasza nasze wasz twój twoja kto co czy jak
    jaki gdzie tam tu teraz wtedy potem następnie wczoraj dziś dzisiaj jutro już jeszcze tylko także również wobec
    według przed pod przez bez między podczas mimo obecnie był była było były jest są nie tak każdy każda wszyscy
    wszystkie żaden inny inna pierwszy pierwsza drugi druga trzeci trzecia ostatni cię ciebie tobie tobą twoje twojego
    twojej twoją twojemu twoim wam was wami wasza wasze waszego waszej waszą waszym manual* przyjmując* nadawc*
    odbiorc* użytkowni* operator* organizator* biorąc* partner partnerzy zapis zapisu zapisy raport* notatk*
    zgłoszeni* podani* oświadczam informuj* zawiadami* przesyłam załączam wysyłam potwierdzam uprzejm* witam dobry
    najmu najem lokal* mieszkani* kupna sprzedaż* dzierżaw* darowizn* zlecen* wykaz* list listu lista listy listę
    tabel* razem cena ceny netto brutto zaliczk* choroby chorób objaw* temperatur* ciśnieni* tętno dieta zabieg*
    operac* skierowani* recept* szczepien* neurologiczn* kardiologiczn* chirurgiczn* wewnętrzn* prawny prawnego klasa
    klasy uczniów ocen* zachowani* frekwencj* świetlic* natomiast podobno niestety oczywiście chyba może pewnie
    zresztą przecież przede najpierw później wcześniej ostatnio rano wieczorem ponownie zarazem dodatkowo następny
    poprzedni początek większość jestem jesteśmy mam mamy mają miał miała możemy chcę chcemy wiem trzeba można należy
    pracownia poradnia poradnie stacja placówk* jednostk* komend* komisariat* straż straży pogotowi* miejsce miejsca
    miejscu miejscowoś* fabia octavia felicia astra corsa sam sama samo sami same major majora majorem minor number
    state zamówien* formularz* potwierdzen* polityk* prywatnoś* kod kodu usług* produkt* towar towaru towary konto
    konta serwis* aplikacj* płatność płatności płatnoś* dostaw* zwrot* gwarancj* cennik* promocj* karnet* abonament*
    licencj* oprogramowan* dokumentacj* projekt* prace prac harmonogram* materiał* sprzęt* pojazd* przesyłk* paczk*
    koszyk* przebywał przebywała urodził urodziła pozwu pozwem pozwie
  `),
  org: wordSet(`
    kancelari* bank banku firma firmy firmie firmę towarzystwo towarzystwa hurt hurtowni* spółka spółki zakład zakłady
    przedsiębiorstwo fundacja stowarzyszenie apteka sklep restauracja hotel
  `),
  surnameEndings: wordSet(`
    ski ska cki cka dzki dzka ak czak iak ek czek ik czyk yk uk czuk icz wicz owicz ewicz ów ek ko zko ura uch asz arz
    arska ala ala ka
  `),
};
