import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/** Czech and Slovak. */
export const czechAndSlovak: Vocabulary = {
  titles: wordSet(`
    pan pane pana panu panem pán pána pánovi paní pani panna ing bc mgr mudr judr phdr rndr mvdr paedr dr prof doc csc
    phd
    soudce soudkyně sudca sudkyňa advokát* notář* notár* exekutor*
  `),
  parties: wordSet(`
    žalobce* žalobkyně žalobca žalobkyňa žalovan* obviněn* obvinen* obžalovan* poškozen* poškoden* svědek svědk*
    svedok svedk* navrhovatel* odpůrce* nájemc* nájomc* pronajímatel* prenajímateľ* prodávající* predávajúci*
    kupující* kupujúci* dlužník* dlužnice dluznik* dlžník* věřitel* veriteľ* zaměstnavatel* zamestnávateľ* objednatel*
    zhotovitel* zhotoviteľ* pacient* klient* zaměstnanec* zamestnanec* zaměstnanc* zamestnanc* ručitel* ručiteľ*
    zákazník* zákaznice zákaznici poskytovatel* poskytovateľ* příjemc* príjemc* dodavatel* dodávateľ* odběratel*
    odberateľ* objednávateľ* odvolatel*
    půjčitel* vypůjčitel* vydlužitel* zapůjčitel* příkazník* příkazc* dárce dárci dárcem dárců darca darcu darcom
    obdarovan* pojistník* pojištěn*
    poistník* poisten* pachtýř* propachtovatel* oprávněn* povinn* spotřebitel* spotrebiteľ*
  `),
  roles: wordSet(`
    znalec znalc* zmocněnec* zmocnenec* zástupce* zástupca* nájemce* nájomca* ředitel* riaditeľ* jednatel* konateľ*
    předsed* predsed* vedoucí* vedúci* kolega kolegyně kolegyňa soused* sused* přítel* přítelkyně priateľ* lékař*
    lekár* sestra sestry sestrou ošetřovatel* učitel* učiteľ* žákyně student* instalatér* řidič* vodič vodiča manžel*
    manželka* syn syna synem synom dcera dcery dceru dcerou dcéra dcéry dcéru matka matky matku otec otce otcem otca
    bratr bratra bratrem brat brata sestru babička dědeček strýc teta synovec neteř vnuk vnučka tchán tchyně švagr* snach* strýcem tetou mamink* tatín* nevesta svokra
    milý milá drahý drahá ahoj dobrý
    chlapec chlapc* dívka dívk* děvče žen* muž muže muži mužem osob* rodič* sourozen* kluk* holk* holčičk* dědeč*
    babičk* obyvatel* nájemník* uživatelk* klientk* pacientk* doktork* zdravotn* asistent* recepční úřednic* úředník*
    strážník* policist*
    přítomni přítomen přítomna omluven* prítomní nepřítomni
  `),
  common: wordSet(`
    soud* súd* okresní okresný krajsky krajský krajského obvodní městsk* mestsk* nejvyšší najvyšší ústavní ústavný
    vrchní senát* zákon* zákoník* občansk* občiansk* trestní trestný obchodní obchodný správní správny rozsud*
    usnesení uzneseni* žalob* návrh* smlouv* zmluv* článek článok paragraf odstavec příloha príloha věc vec spis číslo
    datum dátum česk* slovensk* republik* ministerstv* úřad* úrad* policie polícia město mesto obec obce kraj kraje
    plzeň praha brno banka banky spolecnost společnost* spoločnosť* pojišťovn* poisťovň* nemocnice nemocnica oddělení
    oddelenie ambulance klinika zpráva správa propouštěcí prepúšťacia diagnóza léčba liečba doporučení odporúčanie
    univerzit* škola školy náměstí námestie ulice ulica třída nové nového staré velký velká v ve z ze s se na do od po
    pro před bez u o a i ale nebo že když který která to ten ta ty ti je jsou byl byla jeho její dne dnes včera zítra
    potom také jen už podle protože pokud vážený vážená vážení pozdravem úctou děkuji ďakujem pondělí úterý středa
    čtvrtek sobota neděle pondelok utorok streda štvrtok piatok nedeľa uživatel* užívateľ* provozovatel*
    prevádzkovateľ* vás vám vámi vami váš vaše vaši vaší vašeho vašemu vaším vašem vašich vašim vašimi vaša vašu vašej
    vášho vášmu vašom tobě tebe tebou teba tvůj tvoje tvá tvé tvého tvém tvou tvoj tvoja tvoju byt bytu bytě bytem
    byty bytov* nájem nájmu nájmem nájemn* podnájem* kupní darovací pracovní dohod* dodatek dodatku předávací
    protokol* zápis zápisu záznam* zjištění oznámení přihlášk* žádost* prohlášení potvrzení osvědčení výpis výpisu
    rozhodnutí příkaz* výzva výzvy upomínk* reklamac* stížnost* odvolání vyjádření faktur* objednávk* dodací platebn*
    splatnost* variabiln* konstantní symbol částk* cena ceny celkem záloha zálohy dph ičo dič rodné adresa adresy
    telefon* podpis* razítko jméno příjmení titul bydliště narozen* místo místa okres okrese obvod* katastr*
    katastrální nemovitost* pozemek pozemk* parcel* dům domu domě budov* patro přízemí podlaží anamnéza anamnéz*
    vyšetření nález nálezu závěr závěru terapie medikac* alergie operac* kontrola kontroly výsledek výsledk*
    laborator* krevní tlak teplota dieta režim chirurgi* intern* neurologi* kardiologi* ortopedi* gynekologi*
    psychiatri* rehabilitac* záchrann* služba služby služeb pohotovost* hasičsk* dopravní okresního krajská městského
    učebn* základní mateřsk* střední vysoká gymnázium fakult* katedr* ústav* třídy ročník* předmět* prospěch* chování
    docházk* družina akciov* ručením omezeným závod závodu závodem provoz* sklad skladu výroba výrob* obchod obchodu
    obchody obchodem prodejn* pobočk* oddělením centrum centr* fond* nadac* spolek spolk* svaz* sdružení družstv*
    společenství vlastník* výbor výboru výborem schůze program* projekt* systém* verze verzi soubor* server* databáz*
    počítač* síť sítě internet* heslo hesla uživatelsk* dobrý dobrého dobrou prosím prosíme prosil* zdravím zdravíme
    díky omlouv* posíl* zasíl* žádám žádáme oznamuj* sděluj* upozorňuj* přikládám dále proto přesto navíc takže zatím
    teď dnešní tento tato toto tyto těch tím tímto těmto jejich náš naše naši vše všechno všichni nikdo nic někdo něco
    kdo co kde kdy jak proč kolik ještě již asi možná určitě opravdu bohužel samozřejmě nakonec nejprve nejdřív
    později předtím během kromě mimo vedle kolem kvůli přestože jelikož jakmile dokud zda jestli aby abych abychom
    není nejsou nebyl* budu bude budeme budou byli bylo jsem jsme jste mám máme mají měl měla může můžeme mohl* musí
    musíme chci chce chceme víme vím nevím leden ledna lednu únor února březen března duben dubna květen května květnu
    červen června červnu červenec července srpen srpna srpnu září říjen října říjnu listopad listopadu prosinec
    prosince prosinci budějovic* krumlov krumlova krumlově vary varech karlovy karlových boleslav boleslavi hradiště
    hradišti jičín jičína jičíně mariánsk* lázně lázních vltav* morava moravy moravě moravu moravou slezsk*
    jihomoravsk* jihočesk* středočesk* ústeck* zlínsk* plzeňsk* olomouck* jeden jedna jedno dva dvě tři čtyři pět šest
    sedm osm devět deset druhý druhá druhé třetí čtvrtá pátá první poslední další rozsah* podmínk* práva práv
    povinnost* závazek závazk* ustanovení odst písm ods příslušn* zejména případně popřípadě vzhledem dle nájomn*
    podnájom* kúpna darovacia pracovná dohoda dodatok preberací zápisnica záznam oznámenie prihláška žiadosť
    prehlásenie potvrdenie osvedčenie rozhodnutie reklamácia sťažnosť odvolanie vyjadrenie faktúr* suma spolu telefón
    podpis meno priezvisko bydlisko narodenie miesto poschodie vyšetrenie záver terapia liečenie výsledok oddelenia
    nemocnici základná materská stredná ústav trieda predmet spoločenstvo vlastníkov schôdza ďakujeme zasielam
    posielam ďalej preto však teraz táto títo ich naša všetci všetko nikto nič niekto niečo kto čo kedy ako prečo
    koľko ešte možno bohužiaľ samozrejme najprv neskôr počas okrem namiesto vedľa nie sú bol bola bolo boli som sme
    ste majú mal mala môže január február marec apríl máj jún júl august október november december prvý tretí posledný
    ďalší fabia fabii fabie octavia octavii felicia felicii sám sama samo sami samy major majora majorem minor number
    state služb* produkt* zboží účet účtu aplikac* platb* dodávk* záruk* ceník* akce licenc* dokumentac* dílo díla
    harmonogram* materiál* vozidl* zásilk* pokyn* závada závady závadu pobýval narodil narodila
  `),
  org: wordSet('as sro spol společnost spolecnost spoločnosť banka firma podnik'),
  surnameEndings: wordSet('ová ský ská cký cká ek ík ák ny na'),
};
