/*
 * Gathers what is needed to follow a Slovak name through its cases and to tell it from everyday
 * words, and turns it into one strategy at load time. The endings list is the base: ownEndings is
 * a part of it, and the endings paired in genders are found there too, apart from the empty one.
 * When adding an ending to either of those, check that endings has it as well.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * The fleetingVowel pattern looks at the letter before the last one, and just when the word ends
 * in c, k, l, n or r: "peter" gives up its second e and leaves "petr", "pavol" leaves "pavl". From
 * "marek" remains "mark", which is also listed in commonBeginnings. In genders the empty ending
 * stands for the bare man's name, so Novák meets Nováková through '' and ová, while Pokorný meets
 * Pokorná through ý and á. The word stará is both in peopleDo, as a verb form, and in alsoNames,
 * as an adjective that serves as a surname.
 */
export const slovak = createEchoStrategy({
  language: 'sk',
  strict: false,
  minStemLength: 4,
  endings: wordSet(`
    a ovi om e u i y ou o ovia ov och mi ami á é ú ý ej ého ému ým ých ými ho mu ieho iemu ová ovej ovú ovou ových
    ovci ovcov ovcom
  `),
  ownEndings: wordSet('ov ej ho mu'),
  fleetingVowel: /[eo](?=[cklnr]$)/,
  commonBeginnings: wordSet('mart mark vlast post'),
  genders: [
    [new Set(['', ...wordSet('a ovi om e u')]), wordSet('ová ovej ovú ovou')],
    [wordSet('a u ovi om'), wordSet('ová ovej ovú ovou')],
    [wordSet('ý ého ému ým om'), wordSet('á ej ú ou')],
  ],
  peopleDo: wordSet(`
    uvied* vyhlásil* povedal* hovorí podpísal* tvrd* zaplatil* odpovedal* potvrdil* poprel* prizn* súhlasil* žiad*
    vysvetlil* napísal* zavolal* navrhol* odporučil* prišiel prišla prišli odišiel odišla išiel išla cestoval* vrátil*
    volal* hovoril* odmietol odmietla odmieta poprosil* prosil* prosí pýtal* sľúbil* chcel* chce vie vedel* pamätá
    myslí myslel* plače plakal* spí spal* zaspal* pije pil* je jedol býva býval* pracuje pracoval* lieči sťažuje cíti
    trpí má mal* miluje bojí dostavil* videl* počul* kričal* udrel* zbil* ukradol ukradla vzal* požičal* kúpil*
    predal* poslal* nechal* našiel našla pomohol pomohla pomáha stará oženil* vydala namietal* dodal* vyjadril*
    predniesol predstavil* nahlásil* ukázal* odovzdal* podal* priniesol priniesla pozval* dohodol dohodla upozornil*
    viedol prevzal* sotil* spadol dlhuje súhlasí vypovedal*
  `),
  neverNames: wordSet(`
    ahoj malé jasná domov vlastný veľké zlatý zlatá cesta nové nového staré rovný rovná strana stráň mesto hlavný
    hlavná svetlý svetlá ulica stredný stredná hlboký hlboká vysoký vysoká okolie planéta dlhý dlhá stanica červená
    zelená brána ostrov strážny letisko vinný vinná šofér most schody streda štvrtok pondelok utorok poľný poľná vrch
    krátka technický svätá žabí pustá diel rameno slepý slepá záhrada studený studená dvor zámok obchodný obchodná štát
    škola prvý prvá druhý druhá námestie trieda byt poschodie okres kraj obec policajt právo práca voda pole park
    december január február marec apríl máj jún júl august september október november bratislava košice prešov žilina
    nitra banská bystrica trnava trenčín poprad
  `),
  alsoNames: wordSet(`
    malý malá jasný vlasta veľký veľká nový nová tichý tichá starý stará krásny krásna kráľ biely biela sloboda šťastný
    šťastná červený čierny čierna zelený viera raková piatok sobota nedeľa sláva krátky svätý blaho miloš pašek študent
    romana baran kos holub sýkora vrana jeleň zajac vlk líška kohút slávik vták ryba kapor mucha mráz zima leto kolár
    kováč tesár sedlák mlynár krajčír mäsiar švec pekár rybár nemec poliak slovák čech turek pápež biskup cisár rytier
    vojak žiak dub breza javor jahoda ružička koza hora skala sova bocian vrabec straka pokorný
  `),
});
