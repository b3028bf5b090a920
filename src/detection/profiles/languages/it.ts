import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const italian = createEchoStrategy({
  language: 'it',
  strict: true,
  minStemLength: 3,
  endings: new Set(),
  commonWords: wordSet(`
    del mia delle della dei degli vita dio amico dal giusto giusta grande grandi idea sicuro trovato donna testa bella
    porta secondo seconda amici fratello amore primo prima papa felice felici migliore col piccolo piccoli forte sacco
    strano festa vecchio vecchi guerra buongiorno tizio ultimo fuoco pace paese durante luce campo capelli bambina cara
    alto alta vera natale torno fermo libero liberi scena gentile gentili consiglio fallo grosso grossi dolce dolci
    manca denaro sala carta pezzi tranquillo corso santo santa carina tornata cavallo cavalli reale bianco bianca regina
    luna maggiore giudice gamba rosso rossa lascio benvenuto benvenuti benvenuta speranza guida vicini fortunato
    fortunata palla terzo fiori fiore massimo massima costa pesce battaglia basso denti verde francese innocente
    innocenti soldati conti conte campagna gatto gatti stella palazzo privato desiderio sabato cappello paradiso spada
    domenica termine lupo lupi vittoria ione quarto quarta gioia amato amata marina panico soccorso montagna assunto
    nota noto medici bosco alba senatore onesto onesta prete scala belli lieto tedesco tedeschi grazia salvo orso ferro
    torre penna destro canale potenza argento spagnolo massa mosca cavaliere croce grato italia felicita catena nobile
    pagano diamanti casini licenza serena coniglio crema angeli fedele matta monte piazza leone villa liberato sesto
    macchia cittadino corona spina cacciatore crea stabile schiavi drago quinto pastore desiderato parente valle maggio
    via viale vicolo largo strada piano interno palazzina comune provincia stazione mercato chiesa scuola libertà
    repubblica nuovo nuova gennaio febbraio marzo aprile giugno luglio agosto settembre ottobre novembre dicembre roma
    milano napoli torino palermo genova bologna firenze venezia verona catania bari
  `),
});
