/*
 * Puts together the word lists from which Dutch names can be told apart from ordinary words. They
 * go to createEchoStrategy once, when the module loads, and the result is exported as dutch.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * The lists go by written form, not by dictionary word: zwart stands in alsoNames but zwarte in
 * neverNames, and mei is in alsoNames while the other months are in neverNames. In a surname such
 * as "van den Berg", van and den are in neverNames and only berg is in alsoNames. Look up each
 * form separately before moving or adding one.
 */
export const dutch = createEchoStrategy({
  language: 'nl',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s en'),
  peopleDo: wordSet(`
    heeft had is was werd wordt kan kon wil wilde moet moest zei zegt schreef schrijft vroeg antwoordde verklaarde
    verklaart bevestigde ontkent ontkende tekende betaalde belde kwam gaf vindt stelt
  `),
  neverNames: wordSet(`
    haag van der den ter ten stel het een bel school water land los elk lang club bar park broek lot maan spring job boet loon wijk
    second station stad dorp kerk markt plein straat laan weg gracht kade singel huis flat verdieping postbus gemeente
    provincie noord zuid oost west oude oud nieuwe nieuw hoge hoog lage laag zwarte rode rood blauwe blauw goede goed
    tuin januari februari maart april juni juli augustus september oktober november december maandag dinsdag woensdag
    donderdag vrijdag zaterdag zondag toon storm pol kind amsterdam rotterdam utrecht eindhoven groningen tilburg
    almere breda nijmegen haarlem arnhem antwerpen gent brussel nederland
  `),
  alsoNames: wordSet(`
    ben meer lev groot groote klein kleine koning zev lange lieve jong jonge bos don post berg kok stan sten dean haven
    wolf groen groene boer graaf heuvel leeuw roos mark dijk witte wit zwart molen brug hof veld bakker visser smid
    meester prins heer mei len britt winter vis bruin zomer herfst zout peper suiker
  `),
});
