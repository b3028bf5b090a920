import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const english = createEchoStrategy({
  language: 'en',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s es'),
  commonWords: wordSet(`
    the and new will may news view first price back name state post city jan well high school general university way
    great center centre line national long south north east west county place end water art white tim old main country
    little low college point market air second san june april august street mobile park field club road court blue major
    hand garden baby central council green close common drive beach land island front miles bill federal else mark third
    rock reading lyric commercial town toy lake church los king western bay river port bar cross hope silver union
    military middle division airport summer fall spring brown hill unique station christian round valley hall tree
    flower max grand normal enterprise van mountain german mission wood las dark apple block worth farm coast grant path
    royal guy justice square chance palm stone commerce oral pink league diamond walk rose thousand creek urban orange
    mount faith avenue bridge fort golden gene falls brain queen broken battle bath judge springs rise hunter crystal
    junior delta don fourth salt angel bell sister lane prince highway buddy dean sugar lodge sterling broad rice tower
    oak beer heaven memorial twin rapid pearl von gardens pound grace gate roman sid liberty crown blind era valentine
    temple joy waters ridge desert summit arcade foster princess heights grove pat kings baker ward surprise walker
    independence nova acres charity harbor vista pine mill clay young love short best day rich sharp wise strong moon
    sky bird wolf fox bishop pope page case law cook house floor flat suite apartment unit building box office upper
    lower monday tuesday wednesday thursday friday saturday sunday january february march july september october
    november december london manchester birmingham liverpool leeds glasgow edinburgh dublin york boston chicago houston
    dallas seattle washington toronto sydney melbourne california texas florida america england
  `),
});
