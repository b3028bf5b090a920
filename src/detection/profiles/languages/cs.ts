import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const czech = createEchoStrategy({
  language: 'cs',
  strict: false,
  minStemLength: 4,
  endings: wordSet('a ovi u em e i y ou o ové ů ům ech ami á é ý ého ému ým ém'),
  fleetingVowel: /e(?=[cklnr]$)/,
  commonBeginnings: wordSet('mart mark vlast stat post'),
  commonWords: wordSet(`
    dobrý dobrá dobré proti možný možná před život právo právě jasný jasná hodný hodná první práce dlouhý dlouhá dům
    domov vlastní každý každá večeře poslední zadní mezi podle zlatý zlatá samo přímý přímá kole kolo velký velká velké
    vrat věnka táhlá hodina svět čtyři konečný konečná cesta pěkný pěkná policie plán nový nová nové věže dostál šest
    škola kapitán bratr město alespoň klid bezpečí malý malá malé strana stráně druhý druhá hlavní skutečný manžel výbor
    společný společná norma normální zach zahrada starý stará staré nemocnice dalie nika třetí voda konec tichý tichá
    slunce střední krásný krásná krásné drahý drahá hotel pošta zeno světlý světlá světlo oddělení vydra oběť rozdíl
    opatrný radost klub spojený válek válka pohl milý mílová rovný frank tvrdý tvrdá boží přemysl park výsledek síla
    čistý čistá stanice neda prezident řeka řece recept metr pole vítězství svatý svatá duch král králová volný volná
    jednota státní národní národ armáda vysoký vysoká kámen samota noviny vyšší rada soudní soud letiště severní jižní
    západní východní obchodní ostrov hluboký hluboká háj prášek otevřený vesna vnitřní brána školní květa svoboda
    obrovský mír oslava spolupráce červený červená černý černá bílý bílá zelený zelená modrý modrá veselý veselá smutný
    smutná šťastný šťastná spád máje dora středa čtvrtek pátek sobota neděle pondělí úterý franc horký horká rak raková
    kostel stráž čtvrť most sladký sladká silnice přední hory tábor úřad návrat stupeň polí lesní chytil naďa role údolí
    teplý teplá student studený studená fanta vrchol slabý slabá nádraží lékařský sklad obrana miloš hudební požár vodní
    dobrovolný tlustý šanda škoda stín sportovní záviš kaňa jih kříž letní krátký krátká pašek parkový romana ulice
    třída náměstí byt patro okres kraj obec leden únor březen duben květen červen červenec srpen září říjen listopad
    prosinec radoš aleš mladý skuteč hrozný police troska opus praha brno ostrava plzeň liberec olomouc budějovice
    hradec pardubice zlín
  `),
});
