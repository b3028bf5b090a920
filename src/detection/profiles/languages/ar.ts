/*
 * Builds the Arabic strategy when the module loads, from endings, attached particles, letter
 * variants and common words.
 */
import { wordSet } from '../../../shared/word-set';
import { createEchoStrategy } from '../create-echo-strategy';

/**
 * The endings are written with ه and ي, the letters that readAs maps to. Joined particles such as
 * ول have their own entries; ومنصور is منصور behind و.
 */
export const arabic = createEchoStrategy({
  language: 'ar',
  strict: true,
  minStemLength: 3,
  endings: wordSet('ا ي ه ين ون ان'),
  readAs: { ة: 'ه', ى: 'ي' },
  particles: wordSet('و ف ب ل ك ول وب فل فب'),
  commonWords: wordSet(`
    على علي الله عبد بن ابن أبو أم آل الدين حسن جميل سعيد المدينة مدينة عزيز الصغير الكبير بيت صور أنس كامل ممتاز نجد
    حبيب السلام سلام رأس طيب لحم جاد عمر مفتاح فريد رفيق باسم الأحد جمال العين البيضاء زياد عادل عدن قنا فكري الرياض
    أمين مبروك أمان الغربي الشرقي الشمالي الجنوبي معين نور شارع طريق حي منطقة محافظة مبنى شقة طابق دولة جمهورية الملك
    الأمير مركز السوق الجديد الجديدة القديم القديمة العام العامة شرق غرب شمال جنوب يوم شهر سنة رقم صندوق بريد
  `),
});
