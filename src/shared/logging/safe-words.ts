/*
 * Decides word by word what a strictly sanitised text may keep. The hand-written list and the
 * program's own texts (log templates, channel names, error codes, labels, system error and signal
 * names) are cut into lower-case parts and gathered once, when the module loads, into one set. A
 * word under test is cut by the same function, so both sides always break at the same places, and
 * it passes only when the set holds each of its parts. Numbers and words that double as names have
 * rules of their own, which run before that look-up.
 */
import { constants } from 'node:os';
import { events, requests } from '../channels';
import { codedErrorCodes } from '../coded-errors';
import { piiLabels } from '../pii';
import { logEvents } from './log-events';

/*
 * The words that a strictly sanitised text keeps. A word is never kept because it looks harmless: a surname does, too.
 * To have a word kept, write it into the list below.
 */
const technicalWords = `
a able about above abort aborted absent accept accepted access account action active actual add added address after
again against agent algorithm all allocate allocated allocation allow allowed already also an analytics and another
answer answered any api app append application are argument arguments array arrow as ask asked assert assertion assign
assigned assignment async asynchronous at attempt attempts attribute audio authentication authorization auto automatic
available await back backup backups bad base batch be because become been before began begin being below between beyond
big binary bit bits blob block blocked boolean both boundary branch bridge broken browser buffer build built busy but by
byte bytes cache cached call callback called calls can canceled cancelled cannot canvas capability certificate change
changed changes channel channels chapter chapters character characters check checked checksum child choose chosen chunk
chunks cipher class classified clean cleanup clear client clipboard clone close closed closing cloud code codes coded
collection column columns command complete completed component compressed condition config configuration configured
confirm confirmed conflict connect connected connecting connection consent const constant constraint constructor contain
contains content context control conversion convert converted copied copy core correct corrupt corrupted corruption
could count cpu crash crashed create created credentials current custom cycle damaged data database date db dead debug
decode decoded decrypt decryption default define defined delay delete deleted denied dependency deprecated depth
destination destroyed detail details detect detected detection developer device diagnostics dialog did different digest
digital directories directory disabled disconnected disk dispatch display division dns do docx document documents does
don done down download downloaded drive driver drop due duplicate duration during each early edit element elements else
email empty enable enabled encode encoded encoding encrypt encrypted encryption end ended endpoint engine engines enough
entries entry environment epub equal error errors escape eval evaluated event events every exceeded exceeds exception
exec exist existing exists exit exited expected expired export exported expression extension external extract extracted
extraction fail failed fails failure failures fallback false fatal feature feedback fetch few file files filled filter
final find finished first flag flush folder folders font for forbidden forced format formats found frame free from full
function functions gateway generate generated get give given global gone good gpu group had handle handler handlers
has hash have header headers health height help here hidden hook host hosts how html http https id identifier if ignored
illegal image images immediately import imported in inactive incomplete incorrect increase index inference infinite
information initial initialization initialize initialized initializing inner input inputs insert inside install
installed instance instead insufficient integer integrity interface internal interrupted into invalid invoke invoking
invalidated ipc is isn issue it item items iteration iterable its javascript job jobs join json just keep kept kernel
keychain keys kind know known label labels language languages large last later layer leading leak least left legacy length less
level library like limit limited limits line lines link list listen listener load loaded loader loading local locale location
lock locked log logged login logs long loop lost low machine made main malformed manifest many map mapping marked match
matched matching matches maximum maybe means media medium member memory menu message messages metadata method migration
migrations minimum mismatch missing mode model models modified module modules more most move moved multiple must mutation
name named native need needed needs nested network never new next no node none not nothing notification notify now null
number numbers object objects occurred of off offline offset offsets ok old on once one online only onnx open opened
openrouter opening operation operations option optional options or order origin other out outer output outside over
overflow overlap own package pages paint pair panel parameter parameters parent parse parsed parser parsing part partial
parts pass passed password patch path paths pattern pdf peer pending per percent permission permissions permitted phase
pipe pixel pixels placeholder platform please plugin png pointer policy pool port position possible post pragma prepare
prepared present prevented previous primary private privileges problem process processed processing production profile
program progress project projects promise prompt properties property protocol prototype provide provided provider proxy
public pull push query queue quota random range rate raw react reach reached read readable reader reading ready reason
receive received recent recognised recognition record records recovery recursion redirect redirects reduce reference
refresh refused regular reject rejected rejection related relative release reload remaining remote remove removed rename
render renderer rendered rendering repeat replace replaced reply report reports request requested requests require required
requires reset resolve resolved resource resources response restart restarted restore restored result results resume
retry return returned reusable revision rights role rollback root rotated route router row rows rule run running runtime
runs safe same save saved saving scan scanned schema scope score script search second secret section secure security see
segment select selected selector send sent sentence sequence server service session set setting settings setup several
shape share shared shell short should show shown shutdown side signal signature silent similar simple since single size
skip skipped slow small snapshot snapshots so socket some something source space span spans specified spell split sqlite
stack stale start started starting startup state statement static status step still stop stopped storage store stored
stream streaming strict string strings structure style subject submit success successful successfully such supplied
support supported surface switch symbol sync syntax system tab table tag target task template temporary tensor terminate
terminated test text than that the their them theme then there these they thing this thread threads through throw thrown
thumbnail time timeout times title to together token tokenizer tokens too total trace transaction transfer translate
translation tree tried trigger true try trying twice two type types unable unavailable uncaught undefined under unexpected
unhandled unique unit unknown unlock unprintable unreachable unreadable unsupported until up update updated updates
upload uri url usage use used user using utf utility valid validate validation value values variable verified verify
version very via view violation wait waiting want warning was watch we web were what when where whether which while
whole width will window windows with within without word words work worker workers would write writable write writing written
wrong xml yes yet you your zero zip

abi aes arch arm asar avx bug chromium cors cuda css dom eof eslint fp gb gif gliner gzip hex htm hz idle ini ip ipv iso jpeg jpg
js kb linux mac macos mb mime mp ms mutex navigator npm nps ocr ollama onnxruntime os osx pc pid ppm px quorvan ram regex sdk
sha sigkill sigterm sse ssl stderr stdin stdout svg tcp tesseract tls tmp tts txt udp ui usb utf uuid vram wasm webgl webp
websocket win winerror worklet x zef

aborterror domexception edepth enoent erefused eunknown eunsafe nan typeerror

android bitmap browserwindow cancel chapters completion contract dictionary en export failure feature frequency general
home legal medical narration onboarding overview parallel private processor quality redacted redaction review scanner
smart stage summary unlisted

s t ll re ve d m doesn didn couldn wouldn shouldn wasn weren aren hasn haven hadn won
`;

/** Safe as words, but names when they begin with a capital. */
const alsoNames = new Set(
  'april august baker bill block branch case chase core drew field frank grant job long major mark max may miles page pages pool price rich root rose rows short small stack stone store web will win'.split(
    ' ',
  ),
);

/**
 * Cuts a text into runs of letters, in three steps that depend on their order. First a space goes
 * between a small and a capital letter, so "startOCR" gives "start OCR"; then one goes before the
 * last capital of a run that a small letter follows, so "PDFReader" gives "PDF Reader". The split
 * then drops all that is neither letter nor combining mark: digits, underscores, hyphens,
 * apostrophes. "utf8" leaves "utf", "don't" leaves "don" and "t", which is why the list holds such
 * fragments. A text without letters gives an empty list, because the filter removes the empty
 * strings at the edges.
 */
const partsOf = (text: string) =>
  text
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .replace(/(\p{Lu})(\p{Lu}\p{Ll})/gu, '$1 $2')
    .split(/[^\p{L}\p{M}]+/u)
    .filter(Boolean);

/**
 * Texts that the program itself defines, so a new log event, channel or error code has its words
 * kept without an entry in the list above. That works in the other direction too: whatever is
 * written into a template or used as a key here passes the strict form from then on, so no such
 * text may hold a person's name. A field whose kind is a string adds nothing; one whose kind is a
 * list adds its values. The errno and signal names are those of the platform that the process runs
 * on, so the set can differ a little between systems.
 */
const programTexts = [
  ...Object.values(logEvents).flatMap(({ template, fields }) => [
    template,
    ...Object.values(fields).flatMap((kind) => (typeof kind === 'string' ? [] : kind)),
  ]),
  ...Object.keys(logEvents),
  ...Object.keys(requests),
  ...Object.keys(events),
  ...codedErrorCodes,
  ...piiLabels,
  ...Object.keys(constants.errno),
  ...Object.keys(constants.signals),
];

/**
 * Stored in lower case, so each look-up has to lower its word first. Duplicates between the list
 * and the program's texts collapse in the set. Words such as "number", "path" and "email" have to
 * stay in it: the strict form runs after the masks, and without them "<number>" would come out as
 * "<?>".
 */
const safeWords = new Set([technicalWords, ...programTexts].flatMap(partsOf).map((word) => word.toLowerCase()));

/** Whether a word is one of the program's own, and not perhaps a name, a place or a number out of a document. */
export function isSafeWord(word: string): boolean {
  // Up to four digits stay, enough for a page, a line number or a status: "3" and "2024" pass.
  // "12345" falls through to the rules below and fails there, as it has no letters.
  if (/^\d{1,4}$/.test(word)) return true;
  const parts = partsOf(word);
  // Without this test a word with no letters would pass, because every() is true for an empty
  // list: "___" would count as safe. The digit limit covers mixed words, whose digits the parts no
  // longer show: "sha256" has three and goes on, while "page12345" has five and is refused
  // although "page" is known.
  if (parts.length === 0 || word.replace(/\D/g, '').length > 4) return false;
  // Applies to a word of one part with any capital in it: "page" goes on to the look-up, "Page"
  // and "PAGE" are refused. The price is that an ordinary word at the head of a sentence is lost
  // as well. Words of several parts, such as "OCR_NO_PAGES", are left to the look-up.
  if (parts.length === 1 && word !== word.toLowerCase() && alsoNames.has(word.toLowerCase())) return false;
  // One unknown part condemns the whole word: "KowalskiFile" fails on "kowalski", although "file"
  // is in the set.
  return parts.every((part) => safeWords.has(part.toLowerCase()));
}
