/*
 * Builds the Czech strategy once, when the module loads, by handing a set of language rules to the
 * shared factory. Czech names change a lot between sentences, so the rules describe case endings,
 * a vowel that drops out, consonants that change, and the male and female forms of a surname. The
 * word lists cover verbs with people as their subject and ordinary words that could be taken for
 * names. Callers get the result through the registry under the code cs.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * In Pavel the fleetingVowel pattern matches the e before the final l; without it Pavl is left,
 * exactly the minimum of 4 letters, and with a it gives Pavla. The genders pairs set male endings
 * against female ones, as in Svoboda and Svobodová or Novotný and Novotná. They must stay paired,
 * since ou is male in the second pair but female in the third. In peopleDo, entries with an
 * asterisk stop at a stem shared by several forms, as řekl does for řekla and řekli, while přišel
 * and přišla are written out because the e drops.
 */
export const czech = createEchoStrategy({
  language: 'cs',
  strict: false,
  minStemLength: 4,
  endings: wordSet(`
    a ovi u em e i y ou o ové ů ům ech ami á é ý ého ému ým ém ých ými ího ímu ím ová ové ovou ových ovým
  `),
  fleetingVowel: /e(?=[cklnr]$)/,
  commonBeginnings: wordSet('mart mark vlast stat post'),
  softened: { k: 'c', g: 'z' },
  genders: [
    [new Set(['', ...wordSet('a ovi em u e i')]), wordSet('ová ové ovou')],
    [wordSet('a y ovi ou u'), wordSet('ová ové ovou')],
    [wordSet('ý ého ému ým ém'), wordSet('á é ou')],
  ],
  peopleDo: wordSet(`
    uved* prohlásil* řekl* říká podepsal* tvrd* zaplatil* odpověděl* potvrdil* popřel* přizn* souhlasil* žád*
    vysvětlil* napsal* zavolal* navrhl* doporučil* přišel přišla přišli odešel odešla šel šla jel* přijel* odjel*
    vrátil* volal* zvedl* mluvil* odmítl* odmítá poprosil* prosil* prosí zeptal* ptal* slíbil* slibuje chtěl* chce ví
    věděl* pamatuje myslí myslel* považuje pláče plakal* spí spal* usnul* probudil* pije pil* jí jedl* snědl* bydlí
    bydlel* pracuje pracoval* léčí stěžuje stěžoval* cítí trpí má měl* miluje bojí dostavil* viděl* slyšel* křičel*
    křičí udeřil* zbil* ukradl* vzal* půjčil* koupil* prodal* poslal* odepsal* nechal* našel našla pomohl* pomáhá
    stará oženil* provdala namítl* podotkl* dodal* dodává vyjádřil* přednesl* představil* nahlásil* hlásí doložil*
    rozmlouv* ukázal* předal* podal* přinesl* pozval* domluvil* kritizuje upozornil* vedl* převzal* tvrdil* dluží
    souhlasí nesouhlasí vypověděl*
  `),
  neverNames: wordSet(`
    dobrá dobré proti možný možná před život právo právě jasná hodný hodná první práce dům domov vlastní každý každá
    večeře poslední zadní mezi podle zlatá samo přímý přímá kole kolo velký velká velké vrat táhlá hodina svět čtyři
    cesta pěkná policie plán nové věže šest škola kapitán bratr město alespoň klid bezpečí malé strana stráně druhý
    druhá hlavní skutečný manžel výbor společný společná norma normální zahrada staré nemocnice třetí voda konec slunce
    střední krásný krásná krásné drahý drahá hotel pošta světlý světlá světlo oddělení oběť rozdíl opatrný radost klub
    spojený milý mílová rovný boží park výsledek síla čistý čistá stanice prezident řeka řece recept metr pole
    vítězství svatý svatá duch jednota státní národní národ armáda vysoký vysoká kámen samota noviny vyšší rada soudní
    soud letiště severní jižní západní východní obchodní ostrov hluboký hluboká háj otevřený vnitřní brána školní
    obrovský mír oslava spolupráce modrá spád máje čtvrtek pondělí úterý horká stráž čtvrť most silnice přední hory
    tábor úřad návrat stupeň polí lesní role údolí student vrchol nádraží lékařský sklad obrana hudební požár vodní
    tlustý stín sportovní jih letní parkový ulice třída náměstí byt patro okres kraj obec březen červenec srpen září
    říjen skuteč police troska opus praha brno ostrava plzeň liberec olomouc budějovice hradec pardubice zlín
  `),
  alsoNames: wordSet(`
    dobrý jasný dlouhý dlouhá zlatý věnka konečný konečná pěkný nový nová dostál malý malá zach starý stará dalie nika
    tichý tichá zeno vydra válek pohl frank tvrdý tvrdá přemysl neda král králová volný volná prášek vesna květa
    svoboda červený červená černý černá bílý bílá zelený zelená modrý veselý veselá smutný smutná šťastný šťastná dora
    středa pátek sobota neděle franc horký rak raková kostel sladký sladká chytil naďa teplý teplá studený studená
    fanta slabý slabá miloš dobrovolný šanda škoda záviš kaňa kříž krátký krátká pašek romana leden únor duben květen
    červen listopad prosinec radoš aleš mladý hrozný beran kos holub sýkora vrána jelen zajíc vlk liška kohout slavík
    pták ryba kapr moucha brouk mráz zima léto kolář kovář tesař sedlák mlynář krejčí řezník švec pekař rybář myslivec
    němec polák slovák čech turek papež biskup císař kníže rytíř voják žák dub bříza javor jahoda růžička kopřiva koza
    kozel hora skála sova čáp vrabec straka pokorný vážný šedivý bystrý hrubý suchý
    válka kazda večeřa
  `),
});
