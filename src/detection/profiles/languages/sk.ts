import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const slovak = createEchoStrategy({
  language: 'sk',
  strict: false,
  minStemLength: 4,
  endings: wordSet('a ovi om e u i y ou o ovia ov och mi ami á é ú ý ej ého ému ým'),
  ownEndings: wordSet('ov ej'),
  fleetingVowel: /[eo](?=[cklnr]$)/,
  commonBeginnings: wordSet('mart mark vlast post'),
  commonWords: wordSet(`
    ahoj malý malá malé jasný jasná domov vlastný vlasta veľký veľká veľké zlatý zlatá cesta nový nová nové nového tichý
    tichá starý stará staré rovný rovná strana stráň mesto hlavný hlavná svetlý svetlá krásny krásna kráľ ulica stredný
    stredná hlboký hlboká vysoký vysoká biely biela okolie planéta dlhý dlhá sloboda šťastný šťastná stanica červený
    červená čierny čierna zelený zelená brána ostrov viera strážny letisko raková vinný vinná šofér most schody streda
    štvrtok piatok sobota nedeľa pondelok utorok poľný poľná vrch sláva krátky krátka technický svätý svätá blaho miloš
    žabí pustá diel pašek rameno slepý slepá záhrada študent studený studená dvor zámok romana obchodný obchodná štát
    škola prvý prvá druhý druhá námestie trieda byt poschodie okres kraj obec policajt právo práca voda pole park
    december január február marec apríl máj jún júl august september október november bratislava košice prešov žilina
    nitra banská bystrica trnava trenčín poprad
  `),
});
