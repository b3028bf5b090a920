import { wordSet } from '../../word-set';
import type { ResidualVocabulary } from '../residual-lexicon';

/** Czech and Slovak. */
export const czechAndSlovak: ResidualVocabulary = {
  titles: wordSet(`
    pan pane pana panu panem pán pána pánovi paní pani panna ing bc mgr mudr judr phdr rndr mvdr paedr dr prof doc csc phd
    soudce soudkyně sudca sudkyňa advokát* notář* notár* exekutor*
  `),
  parties: wordSet(`
    žalobce* žalobkyně žalobca žalobkyňa žalovan* obviněn* obvinen* obžalovan* poškozen* poškoden* svědek svědk*
    svedok svedk* navrhovatel* odpůrce* nájemc* nájomc* pronajímatel* prenajímateľ* prodávající* predávajúci*
    kupující* kupujúci* dlužník* dlužnice dluznik* dlžník* věřitel* veriteľ* zaměstnavatel* zamestnávateľ* objednatel*
    zhotovitel* zhotoviteľ* pacient* klient* zaměstnanec* zamestnanec* zaměstnanc* zamestnanc* ručitel* ručiteľ*
    poskytovatel* poskytovateľ* příjemc* príjemc* dodavatel* dodávateľ* odběratel* odberateľ* objednávateľ* odvolatel*
    půjčitel* vypůjčitel* vydlužitel* zapůjčitel* příkazník* příkazc* dárce dárci dárcem dárců darca darcu darcom obdarovan* pojistník* pojištěn*
    poistník* poisten* pachtýř* propachtovatel* oprávněn* povinn* spotřebitel* spotrebiteľ*
  `),
  roles: wordSet(`
    znalec znalc* zmocněnec* zmocnenec* zástupce* zástupca* nájemce* nájomca* ředitel* riaditeľ* jednatel* konateľ*
    předsed* predsed* vedoucí* vedúci* kolega kolegyně kolegyňa soused* sused* přítel* přítelkyně priateľ* lékař*
    lekár* sestra sestry sestrou ošetřovatel* učitel* učiteľ* žákyně student* instalatér* řidič* vodič vodiča manžel*
    manželka* syn syna synem synom dcera dcery dceru dcerou dcéra dcéry dcéru matka matky matku otec otce otcem otca
    bratr bratra bratrem brat brata sestru babička dědeček strýc teta synovec neteř vnuk vnučka tchán tchyně švagr
    milý milá drahý drahá ahoj dobrý
    přítomni přítomen přítomna omluven* prítomní nepřítomni
  `),
  common: wordSet(`
    soud* súd* okresní okresný krajsky krajský krajského obvodní městsk* mestsk* nejvyšší najvyšší ústavní ústavný vrchní
    senát* zákon* zákoník* občansk* občiansk* trestní trestný obchodní obchodný správní správny rozsud* usnesení uzneseni*
    žalob* návrh* smlouv* zmluv* článek článok paragraf odstavec příloha príloha věc vec spis číslo datum dátum
    česk* slovensk* republik* ministerstv* úřad* úrad* policie polícia město mesto obec obce kraj kraje plzeň praha brno
    banka banky spolecnost společnost* spoločnosť* pojišťovn* poisťovň* nemocnice nemocnica oddělení oddelenie ambulance
    klinika klinika zpráva správa propouštěcí prepúšťacia diagnóza léčba liečba doporučení odporúčanie
    univerzit* škola školy náměstí námestie ulice ulica třída nové nového staré velký velká 
    v ve z ze s se na do od po pro před bez u o a i ale nebo že když který která to ten ta ty ti je jsou byl byla jeho její
    dne dnes včera zítra potom také jen už podle protože pokud
    vážený vážená vážení s pozdravem úctou děkuji ďakujem pondělí úterý středa čtvrtek sobota neděle pondelok utorok
    streda štvrtok piatok nedeľa
    uživatel* užívateľ* provozovatel* prevádzkovateľ*
    vás vám vámi vami váš vaše vaši vaší vašeho vašemu vaším vašem vašich vašim vašimi vaša vašu vašej vášho vášmu vašom tobě tebe
    tebou teba tvůj tvoje tvá tvé tvého tvém tvou tvoj tvoja tvoju
  `),
  org: wordSet('as sro spol společnost spolecnost spoločnosť banka firma podnik'),
  surnameEndings: wordSet('ová ský ská cký cká ek ík ák ny na'),
};
