/*
 * Turkish titles, litigants, relatives and office words that `lexicon.ts` serves under `tr`, some
 * of them spelt a second time without Turkish letters, as `davali*` beside `davalı*`, for texts
 * typed on other keyboards.
 */
import { wordSet } from '../../word-set';
import type { Vocabulary } from '../lexicon';

/**
 * Suffixes pile up in Turkish, and a star covers four letters at most: `hastane*` reaches
 * "hastanesi" (two) but not "hastanesinde" (five). Stars can cross lists too: `hasta*` among the
 * roles also reaches "hastane" and "hastanesi" from `common`. "bay" has no star because `bay*`
 * would catch the name Bayram.
 */
export const turkish: Vocabulary = {
  titles: wordSet('bay bayan sayın sayin sn dr doktor doç prof op uzm av avukat hakim hâkim'),
  parties: wordSet(`
    davacı* davalı* davali* şikayetçi* sanık* şüpheli* mağdur* tanık tanığı tanığın tanıklar müvekkil* kiracı* kiraci* işveren* müşteri*
    yüklenici* müşteki* taşeron*
  `),
  roles: wordSet(`
    bilirkişi* vekil* vekili kiralayan* satıcı* alıcı* borçlu* borclu* alacaklı* alacakli* kefil* işçi* müdür* müdürü
    başkan* sekreter* komşu* arkadaş* hasta* hekim* hemşire* öğretmen* öğrenci* şoför* kapıcı* eş eşi eşim karısı
    kocası oğlu oğlum kızı kızım kardeşi kardeşim annesi annem babası babam ablası ağabeyi amcası dayısı teyzesi
    halası yeğeni torunu damadı gelini sevgili merhaba değerli
  `),
  common: wordSet(`
    mahkeme* asliye sulh hukuk ceza iş icra dairesi daire savcılığ* cumhuriyet* türkiye türk bakanlığ* müdürlüğü belediye*
    valilik kaymakamlık ticaret sicil kanun* kanunu madde* sözleşme* sozlesme* ek karar* dosya* esas konu açıklamalar deliller
    sonuç istem anonim limited şirket* sirket* sirketi şirketi banka* bankası bankasi sigorta* vakıf vakfı dernek derneği
    hastane* hastanesi poliklinik* tanı tedavi* üniversite* üniversitesi okul* okulu fakülte*
    mahallesi mah cadde caddesi sokak sokağı bulvarı apartmanı kat no
    ve veya ile ama fakat çünkü eğer bu o bir ben sen biz siz onlar için gibi kadar sonra önce göre de da ki mi ne hangi
    tarihli tarihinde saygılarımla saygılarımızla pazartesi salı çarşamba perşembe cuma cumartesi pazar ocak şubat mart 
    mayıs haziran temmuz ağustos aralık
    kiraya veren tedarikçi*
  `),
  org: wordSet('aş as ltd şti sti bankası bankasi şirketi sirketi holding otel vakfı'),
  surnameEndings: wordSet('oğlu oglu er can kaya demir türk'),
};
