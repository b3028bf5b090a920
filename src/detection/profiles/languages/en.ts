/*
 * Builds the English strategy when the module loads, from two name endings and four word lists. It
 * matters beyond English, because the registry falls back to it for a language code without a
 * profile of its own, so a change here also alters results for those texts. The lists separate
 * words that open a sentence, verbs and adverbs that follow a person, ordinary words and place
 * names, and ordinary words that are also real names. They are written in lower case, while names
 * in texts may be capitalised or wholly in capitals, as in EMILY.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * A word may stand in more than one list: will and may are both openers and alsoNames, and said is
 * both an opener and in peopleDo. Related words are often split, so look in both name lists before
 * adding one. April, May, June and August are in alsoNames, the other months in neverNames; north
 * and west are in alsoNames, south and east in neverNames; Houston and Sydney are in alsoNames,
 * Boston and Chicago in neverNames. The endings cover Carters, which is Carter plus s, but not
 * carterpillar, whose remainder pillar is no ending.
 */
export const english = createEchoStrategy({
  language: 'en',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s es'),
  openers: wordSet(`
    when while if although though because since after before until once as but and or yet so then thus hence
    therefore however meanwhile later earlier afterwards finally eventually initially originally previously
    subsequently yesterday today tomorrow tonight now here there where why how what who whom whose which that this
    these those did does do has have had is are was were will would can could should shall may might must in on at
    by for from with without within under over about against according regarding concerning despite during except
    following given like unlike only even just perhaps maybe probably apparently allegedly reportedly both neither
    either to of per via not no yes also again still dear hi hello ask tell call contact thank thanks please see
    pay says said use per send give bring take ring text email message collect bill
    let whether unless whereas whenever wherever instead next first second third lastly
  `),
  peopleDo: wordSet(`
    said says told tells asked asks wrote writes replied answered agreed agrees denied denies claimed claims stated
    states explained confirmed signed paid called rang met thinks believes wants wanted refused offered promised was is
    has had did does could would should must also then gave gives saw sees took takes left leaves spoke speaks heard
    hears knew knows felt feels sent sends testified testifies remembers remembered recalls recalled admitted admits
    insisted insists suggested suggests recommends recommended reported reports noted notes received receives accepted
    accepts appeared visited lives lived owes owed bought sold borrowed lent phoned emailed
  `),
  neverNames: wordSet(`
    the and new news view first back name state city well high school general university way great center centre line
    national south east county place end water old main country college point market air second san street mobile club
    road court blue major garden baby central council common drive beach land island front federal else third reading
    lyric commercial town toy los western port bar union military middle division airport fall spring unique station
    round valley tree flower grand normal enterprise mountain mission las dark apple farm coast path square palm
    ref attn late poor commerce oral pink league walk thousand creek orange mount avenue bridge fort falls brain queen broken bath judge
    springs rise junior delta fourth salt highway lodge broad tower oak beer heaven memorial twin rapid von gardens
    pound gate liberty crown blind era ridge desert summit arcade princess heights grove kings surprise independence
    nova acres harbor vista sky floor flat suite apartment unit building box office upper lower monday tuesday
    wednesday thursday friday saturday sunday january february march july september october november december london
    manchester birmingham liverpool leeds glasgow edinburgh dublin york boston chicago dallas seattle toronto melbourne
    california texas florida america england
  `),
  alsoNames: wordSet(`
    lord duke constable judge squire will may price post jan long north west art white tim little low june april august park field hand green close
    miles bill mark rock lake church king bay river cross hope silver summer brown hill christian hall max van german
    wood block worth grant royal guy justice chance stone diamond rose urban faith golden gene battle hunter crystal
    don angel bell sister lane prince buddy dean sugar sterling rice pearl grace roman sid valentine temple joy waters
    foster pat ward walker charity pine mill clay young love short best day rich sharp wise strong moon bird wolf fox
    baker bishop pope page case law cook house houston washington sydney black gray grey good small bright early power
    savage merry speed cash glass steel cotton snow frost winter storm curry pepper ginger holly dawn sands banks woods
    rivers flowers parks gates fields french welsh night chase bender boll grams harder harms herder hug keel knoll rink singer
    tanner duck feller gelling goring gross munch putz cote levy revel
    sane arenas barrio barrios bras bravo carrion company corona corral falcon font lamas lira llamas llano madrigal mantilla
    moral moll negro pagan pastor pitta plaza polo ponce prates raga sacristan sales sierra tome torrent vale villa bares
    franc mares mikes pavlova pour tomes vales sir dado colombo cordoba lagos lima madrid medina merida mesa murcia palma
    rosario salvador santiago serra sevilla trujillo valencia zaragoza auger basic turkmen blot brunet emery forget gall mallet martinet pinto provost tardy vial sanders
  `),
});
