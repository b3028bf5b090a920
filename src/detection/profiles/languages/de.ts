import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const german = createEchoStrategy({
  language: 'de',
  strict: true,
  minStemLength: 3,
  endings: wordSet('s es n en ens'),
  commonWords: wordSet(`
    der die das den dem des auf von gut oder will vor mann zum zur weg lasse vater dies rau lange vom haus unter liebe
    bruder kopf jung teufel kerl frauen lang essen kleine treff große groß grosse zimmer hoch höch weiss weiß neu neue
    alt platz keiner alter alten hort best bos boss kampf weniger ernst hasse bode boden kraft stolz schöne schön klein
    sauer tasche fried volk rat dauer kirche dorf leist ring blume blumen schüler schütze schutz schütz rose stein hang
    leide engel bad vogel scherz heim scharf wünsche richter stock streit end sommer winter herbst frühling keller hoff
    berg bergen schwarz garten gast grunde grund wüste leiter sack koch kohle sude montag dienstag mittwoch donnerstag
    freitag samstag sonntag ritter frisch lippe holz burger bürger stern fabrik krieger höhle hauptmann rach spinner hof
    kette hütte schenk linke blauen blau hohen hohe huhn hitze hügel pfarrer unger mächtig fein grün reif mai leber
    aussicht zauber feld wald wiese bach see markt bahnhof straße strasse gasse allee ufer brücke schule kirch post
    stadt gemeinde kreis land haupt nord süd ost west ober nieder am an in im januar februar märz april juni juli august
    september oktober november dezember recht kaufmann kaiser könig fischer müller wirt sorge freund jäger mark berlin
    hamburg münchen köln frankfurt stuttgart düsseldorf leipzig dortmund bremen dresden hannover nürnberg wien zürich
    bern salzburg deutschland österreich
  `),
});
