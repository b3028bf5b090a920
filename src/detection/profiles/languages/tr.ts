/*
 * Builds the Turkish strategy, whose endings depend on the last vowel of the word they follow. For
 * a given word, deriveSuffixVariants finds that vowel, looks up in harmony which vowels may come
 * next, and keeps the suffixes that fit. The outcome is stored in endingsAfter, shared by all
 * calls, so the filtering runs once for each last vowel. The callback reads turkish itself, so it
 * can run only after createEchoStrategy has returned.
 */
import { wordSet } from '../../word-set';
import { createEchoStrategy } from '../create-echo-strategy';
import type { EchoStrategy } from '../echo-strategy';

/**
 * Each ending needs at least one vowel, because the filter below takes its first vowel without
 * checking that there is one. The vowel variants are written out, as in dan and den.
 */
const endings = wordSet(`
  ı i u ü yı yi yu yü a e ya ye da de ta te dan den tan ten ın in un ün nın nin nun nün la le yla yle
  ım im um üm sı si su sü lı li lu lü ca ce daki deki taki teki
  lar ler ları leri lara lere larda lerde lardan lerden ların lerin larla lerle
`);

/** First vowels of the endings that may follow a last vowel. Folded, "i" is also "ı", "o" also "ö", "u" also "ü". */
const harmony: Readonly<Record<string, string>> = { a: 'ai', e: 'ei', i: 'aei', o: 'aeu', u: 'aeu' };
const vowel = /[aeiou]/;
/**
 * Holds six entries at the most: one for each of a, e, i, o, u and one under '' for words without
 * a vowel.
 */
const endingsAfter = new Map<string, ReadonlySet<string>>();

/**
 * The type is written out because the initializer refers back to turkish, which makes inferring it
 * circular.
 */
export const turkish: EchoStrategy = createEchoStrategy({
  language: 'tr',
  strict: false,
  minStemLength: 4,
  endings,
  ownEndings: endings,
  deriveSuffixVariants: (word) => {
    // The lookahead allows no further vowel up to the end, so "kartal" gives its second a. Only
    // plain a, e, i, o, u count, so the word has to arrive folded.
    const last = /[aeiou](?=[^aeiou]*$)/.exec(word)?.[0] ?? '';
    const known = endingsAfter.get(last);
    if (known) return known;
    // With no last vowel, harmony has no entry and every suffix fits. After "ahmet" the entry is
    // "ei", so "den" passes and "dan" does not.
    const fits = (ending: string) => !harmony[last] || harmony[last].includes(vowel.exec(ending)![0]);
    // Suffixes are read on the first call for a vowel and then kept; a later change to them would
    // not show here.
    const fitting = new Set([...turkish.suffixes].filter(fits));
    endingsAfter.set(last, fitting);
    // Callers with the same last vowel get this very set, so it must not be changed.
    return fitting;
  },
  peopleDo: wordSet(`
    dedi diyor söyledi belirtti imzaladı yazdı ödedi aradı kabul istedi açıkladı itiraz
  `),
  neverNames: wordSet(`
    bugün diler kars baki görün yolu altı evin dünya gaye ışın okul bolu ılgın ıtır gelin savaş hayal sağlık açık yaka
    sokak ordu döndü kilis içel hale inci buluş ağrı bulan cadde caddesi mahalle mahallesi sokağı bulvar bulvarı daire
    kat apartman apartmanı merkez ilçe köyü eser birinci kesme bahçe yeni eski büyük küçük beyaz siyah kırmızı yeşil
    mavi ocak şubat mart nisan mayıs haziran temmuz ağustos eylül ekim kasım aralık pazar pazartesi salı çarşamba
    perşembe cuma cumartesi cumhuriyet atatürk istiklal devlet belediye istanbul ankara izmir bursa antalya adana konya
    gaziantep mersin kayseri eskişehir
  `),
  alsoNames: wordSet(`
    hakkı birlik kadı emine erke kara bera duru altın hayat verda aras sıla açela uygu günay güven doğu yasin bilge
    adin sevgi şeyda umur hani fikri aşkın deste sevda hami basar ziya edil kurt gözde parla sevim ulus duygu şeref
    sefer musa adal haki hafi ateş gizem gönül özgür amaç deniz sarı muaz aral bakan baha çiçek evren güneş bağış sinem
    bayram samim köse rüya bakır umut emir melis demir çelik şahin yıldız yıldırım aydın kaya aslan kılıç keskin yavuz
    taş toprak dağ bulut şimşek yağmur kartal kaplan tilki terzi coşkun
  `),
});
