import { wordSet } from '../../../shared/word-set';
import { createEchoStrategy } from '../create-echo-strategy';

export const turkish = createEchoStrategy({
  language: 'tr',
  strict: false,
  minStemLength: 4,
  endings: wordSet('a e'),
  commonWords: wordSet(`
    hakkı bugün birlik diler kars kadı emine baki erke kara görün bera yolu duru altın hayat verda aras altı sıla açela
    uygu günay güven evin dünya doğu yasin bilge gaye adin sevgi şeyda ışın umur hani fikri okul aşkın bolu ılgın deste
    sevda hami basar ziya edil ıtır kurt gelin savaş hayal sağlık gözde açık parla sevim ulus duygu şeref yaka sefer
    sokak ordu musa adal döndü haki hafi ateş gizem gönül özgür amaç kilis içel deniz hale sarı inci buluş ağrı muaz
    bulan aral bakan baha cadde caddesi mahalle mahallesi sokağı bulvar bulvarı daire kat apartman apartmanı merkez ilçe
    köyü çiçek evren güneş bağış sinem bayram samim eser köse birinci rüya bakır kesme umut emir bahçe melis yeni eski
    büyük küçük beyaz siyah kırmızı yeşil mavi ocak şubat mart nisan mayıs haziran temmuz ağustos eylül ekim kasım
    aralık pazar pazartesi salı çarşamba perşembe cuma cumartesi cumhuriyet atatürk istiklal devlet belediye istanbul
    ankara izmir bursa antalya adana konya gaziantep mersin kayseri eskişehir
  `),
});
