/*
 * Builds the German strategy when the module loads, from a few name endings and several word
 * lists. German writes every noun with a capital, so a capital letter says little about whether a
 * word is a name. That is why the profile leans on its lists: articles and other determiners that
 * come before nouns, verbs that take people as subject, and two separate lists of ordinary words.
 * The registry hands the result out under the code de.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * Words of one kind are split between neverNames and alsoNames, so check both before adding one.
 * Dienstag, Mittwoch and Donnerstag are in the first, but Montag, Freitag, Samstag and Sonntag in
 * the second; Mai and August are in the second, the other months in the first. Trades such as
 * Müller and Fischer are common surnames and belong in alsoNames. Words with ß often appear with
 * ss too, as in weiß and weiss. The entry weiß is also in peopleDo, where it means knows.
 * Schröders is Schröder plus the ending s.
 */
export const german = createEchoStrategy({
  language: 'de',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s es n en ens'),
  articles: wordSet(`
    der die das den dem des ein eine einen einem einer eines kein keine keinen keinem keiner keines dieser diese diesen
    diesem dieses jeder jede jeden jedem jedes welcher welche welchen welchem jener jenen jenem mancher manche mein meine
    meinen meinem meiner dein deine sein seine seinen seinem seiner ihr ihre ihren ihrem ihrer ihres unser unsere unseren
    unserem unserer euer eure im am zum zur beim vom ins ans als alle allen aller viele vielen mehrere beide beiden zwei
    drei einige einigen solche solchen
  `),
  peopleDo: wordSet(`
    sagte sagt hat hatte ist war wurde wird kann konnte will wollte soll sollte muss musste schrieb schreibt fragte
    antwortete erklärte erklärt behauptet behauptete bestreitet bestritt bestätigte bestätigt unterschrieb zahlte rief
    kam ging meint meinte gab nahm teilte bat verlangt verlangte beantragt beantragte empfiehlt sah sieht weiß wusste
    sprach spricht hörte kennt kannte erinnert erinnerte empfahl riet rät meldete meldet schickte schickt sandte übergab
    übergibt wohnt wohnte arbeitet arbeitete kaufte kauft verkaufte verkauft schuldet lieh sei habe wünscht
  `),
  neverNames: wordSet(`
    jehova jehovas silvester der die das den dem des auf von gut oder will vor zum zur weg vater dies vom haus unter kerl frauen essen
    kleine treff neue platz keiner alter alten boss weniger tasche rat dauer kirche dorf blumen hang bad end bergen
    garten grunde grund wüste leiter sude dienstag mittwoch donnerstag fabrik höhle kette hütte blauen blau hohen hohe
    hitze pfarrer aussicht see markt bahnhof straße strasse gasse allee ufer brücke schule post stadt gemeinde kreis
    land nord süd ost west nieder am an in im januar februar märz april juni juli september oktober november dezember
    recht sorge berlin hamburg münchen köln frankfurt stuttgart düsseldorf leipzig dortmund bremen dresden hannover
    nürnberg wien zürich bern salzburg deutschland österreich
  `),
  alsoNames: wordSet(`
    mann rau lange liebe bruder kopf jung teufel lang große groß grosse zimmer hoch höch weiss weiß neu alt hort best
    bos kampf ernst hasse bode boden kraft stolz schöne schön klein sauer fried volk leist ring blume schüler schütze
    schutz schütz rose stein leide engel vogel scherz heim scharf wünsche richter stock streit sommer winter herbst
    frühling keller hoff berg schwarz gast sack koch kohle montag freitag samstag sonntag ritter frisch lippe holz
    burger bürger stern krieger hauptmann rach spinner hof schenk linke huhn hügel unger mächtig fein grün reif mai
    leber zauber feld wald wiese bach kirch haupt ober august kaufmann kaiser könig fischer müller wirt freund jäger
    mark bauer schneider zimmermann fuchs wolf hahn hase busch baum graf herzog metzger schuster gärtner horn nagel
    hammer hirsch adler storch gans krebs fröhlich fromm kühn stark schnell kurz klug ehrlich kalt braun rot grau
    maurer glaser kellner brauer förster meister knecht kind enkel vetter papst bischof pfeil bogen schild messer
    kessel eisen stahl gold silber kupfer stroh korn weizen apfel nuss pilz kraut butter käse salz pfeffer zucker honig
    wein bier morgen abend nacht sturm donner blitz regen schnee frost nebel wind licht fuß kranz krug bär löwe reiter
    lasse wächter bürgermeister schreiber schlosser schreiner tischler fleischer hirte
  `),
});
