/*
 * Builds the Italian strategy when the module loads, from verbs said of people and two lists of
 * ordinary words, with no name endings at all. Italian surnames normally stay the same in the
 * plural and have no possessive ending, so a name is expected to return as it was written, apart
 * from capitals and accents.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * With the endings empty, each form of a word needs its own entry, hence gatto beside gatti, and
 * bianco, bianca and bianchi. Related words are split between the lists: aprile and maggio are in
 * alsoNames and the other months in neverNames, Milano and Napoli in alsoNames but Roma and Torino
 * in neverNames, and primo and terzo in alsoNames but secondo in neverNames.
 */
export const italian = createEchoStrategy({
  language: 'it',
  strict: true,
  minStemLength: 3,
  endings: new Set(),
  peopleDo: wordSet(`
    ha aveva è era sarà deve può potrà vuole disse dice dichiara dichiarò afferma affermò risponde rispose scrive
    scrisse spiega conferma contesta nega accetta firma paga chiede chiese ritiene propone legge presenta chiama
    consiglia raccomanda diede vide vede sa seppe consegna consegnò invia inviò ricorda ricordò ammette ammise insiste
    sostiene sostenne riferisce riferì dichiarava vive viveva lavora compra comprò vende vendette presta doveva voleva
    prende conosce riceve pensa
  `),
  neverNames: wordSet(`
    del mia delle della dei degli dio dal idea sicuro trovato porta secondo seconda col buongiorno tizio ultimo paese
    durante campo capelli bambina alto alta torno scena consiglio fallo manca carta pezzi corso carina tornata giudice
    lascio guida francese innocente privato termine soccorso nota senatore tedeschi spagnolo grato italia catena
    licenza crema piazza desiderato via viale vicolo largo strada piano interno palazzina comune provincia stazione
    scuola libertà repubblica nuovo nuova gennaio febbraio marzo giugno luglio agosto settembre ottobre novembre
    dicembre san isole roma torino genova bologna firenze venezia verona bari
  `),
  alsoNames: wordSet(`
    vita amico giusto giusta grande grandi donna testa bella amici fratello amore primo prima papa felice felici
    migliore piccolo piccoli forte sacco strano festa vecchio vecchi guerra fuoco pace luce cara vera natale fermo
    libero liberi gentile gentili grosso grossi dolce dolci denaro sala tranquillo santo santa cavallo cavalli reale
    bianco bianca regina luna maggiore gamba rosso rossa benvenuto benvenuti benvenuta speranza vicini fortunato
    fortunata palla terzo fiori fiore massimo massima costa pesce battaglia basso denti verde innocenti soldati conti
    conte campagna gatto gatti stella palazzo desiderio sabato cappello paradiso spada domenica lupo lupi vittoria ione
    quarto quarta gioia amato amata marina panico montagna assunto noto medici bosco alba onesto onesta prete scala
    belli lieto tedesco grazia salvo orso ferro torre penna destro canale potenza argento massa mosca cavaliere croce
    felicita nobile pagano diamanti casini serena coniglio angeli fedele matta monte leone villa liberato sesto macchia
    cittadino corona spina cacciatore crea stabile schiavi drago quinto pastore parente valle maggio mercato chiesa
    aprile milano napoli palermo catania rossi bianchi neri verdi romano greco russo moro magro lungo corto sale pepe
    ricci ferri pellegrini pastori galli papi
  `),
});
