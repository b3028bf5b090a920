import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const dutch = createEchoStrategy({
  language: 'nl',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s en'),
  commonWords: wordSet(`
    van der den het een ben meer lev bel school water groot groote land los klein kleine elk koning zev lange lang lieve
    jong jonge club bar park broek lot bos maan don spring post berg kok stan job sten dean haven wolf groen groene boer
    graaf boet loon heuvel leeuw roos wijk mark second station stad dorp kerk markt plein straat laan weg gracht kade
    singel dijk huis flat verdieping postbus gemeente provincie noord zuid oost west oude oud nieuwe nieuw hoge hoog
    lage laag witte wit zwarte zwart rode rood blauwe blauw goede goed molen brug hof tuin veld bakker visser smid
    meester prins heer januari februari maart april mei juni juli augustus september oktober november december maandag
    dinsdag woensdag donderdag vrijdag zaterdag zondag toon storm pol len britt zomer winter vis kind amsterdam
    rotterdam utrecht eindhoven groningen tilburg almere breda nijmegen haarlem arnhem antwerpen gent brussel nederland
  `),
});
