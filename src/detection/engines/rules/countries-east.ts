/*
 * Covers Russian, Ukrainian, Turkish, Israeli, Saudi, Emirati and Egyptian numbers, together with
 * Russian bank details. Many of these are plain runs of digits of the same length, so a rule is
 * told from its neighbours by its check and its near words more than by its pattern. Checks come
 * from stdnum through valid, or from number-checks where a checksum or a date inside the number is
 * tested directly.
 */
import { stdnum } from 'stdnum';
import { holdsDate, luhn, ogrn, snils, valid } from '../number-checks';
import type { Rule } from './rule';

/**
 * Country entries of stdnum, read once on load when the rules below are built.
 */
const { EG, IL, RU, TR, UA } = stdnum;

/**
 * Ten digits may be a Russian or a Ukrainian tax number, and both rules list "инн", so the
 * validators have to separate them. ua-taxpayer and ua-company likewise share "код" and differ by
 * ten against eight digits. ru-account spells out 20 digits in groups of 5, 3, 1, 4 and 7 with
 * optional blanks. ua-passport is nine bare digits without a check, hence its language limit and
 * lower confidence. The range А-Я in ru-form is Cyrillic: Latin letters that look alike do not
 * match.
 */
const russianAndUkrainian: readonly Rule[] = [
  {
    id: 'ru-tax',
    label: 'private_id',
    pattern: /\d{12}|\d{10}/u,
    check: valid(RU!.inn!),
    near: ['инн', 'ИНН/КПП'],
    confidence: 0.95,
  },
  { id: 'ru-tax-reason', label: 'private_id', pattern: /\d{4}[\dA-Z]{2}\d{3}/u, near: ['кпп'], confidence: 0.9 },
  { id: 'ru-pension', label: 'private_id', pattern: /\d{3}-\d{3}-\d{3}[ -]\d{2}/u, check: snils, confidence: 0.97 },
  {
    id: 'ru-pension-near',
    label: 'private_id',
    pattern: /\d{11}/u,
    check: snils,
    near: ['снилс', 'страховой номер'],
    confidence: 0.95,
  },
  {
    id: 'ru-company',
    label: 'private_id',
    pattern: /\d{15}|\d{13}/u,
    check: ogrn,
    near: ['огрн', 'огрнип'],
    confidence: 0.95,
  },
  {
    id: 'ru-form', // the number of a notary's paper: "77 АГ 4418207"
    label: 'private_id',
    pattern: /\d{2} ?[А-Я]{2} ?(?:№ ?)?\d{6,7}/u,
    confidence: 0.85,
  },
  {
    id: 'ru-passport',
    label: 'private_id',
    pattern: /\d{2} ?\d{2} ?(?:№|N|номер)? ?\d{6}/u,
    near: ['паспорт*', 'серия', 'водительск*', 'удостоверени*', 'в/у'],
    confidence: 0.93,
  },
  {
    id: 'ru-passport-office',
    label: 'private_id',
    pattern: /\d{3}-\d{3}/u,
    near: ['код подразделения', 'к/п'],
    confidence: 0.9,
  },
  {
    id: 'ru-health',
    label: 'private_id',
    pattern: /\d{4} ?\d{4} ?\d{4} ?\d{4}/u,
    near: ['омс', 'полис*', 'страхов*'],
    confidence: 0.93,
  },
  {
    id: 'ru-account',
    label: 'account_number',
    pattern: /[1-5]\d{4} ?\d{3} ?\d ?\d{4} ?\d{7}/u,
    near: ['р/с', 'р/сч', 'счет*', 'счёт*', 'к/с', 'корр.', 'банк*', 'л/с'],
    confidence: 0.93,
  },
  { id: 'ru-bank', label: 'account_number', pattern: /04\d{7}/u, near: ['бик'], confidence: 0.9 },
  {
    id: 'ua-taxpayer',
    label: 'private_id',
    pattern: /\d{10}/u,
    check: valid(UA!.rntrc!),
    near: ['рнокпп', 'іпн', 'ипн', 'ідентифікаційний', 'облікової картки', 'податк*', 'інн', 'код'],
    confidence: 0.95,
  },
  {
    id: 'ua-company',
    label: 'private_id',
    pattern: /\d{8}/u,
    check: valid(UA!.edrpou!),
    near: ['єдрпоу', 'едрпоу', 'код'],
    confidence: 0.95,
  },
  {
    id: 'ua-registry',
    label: 'private_id',
    pattern: /\d{8}-\d{5}/u,
    check: holdsDate(0, 4),
    near: ['унзр', 'запис* в реєстрі', 'запису', 'реєстр*'],
    confidence: 0.93,
  },
  {
    id: 'ua-passport',
    label: 'private_id',
    pattern: /\d{9}/u,
    near: ['паспорт*', 'id-картк*', 'посвідчення'],
    languages: ['uk', 'ru'],
    confidence: 0.88,
  },
];

/**
 * The personal number has 11 digits, never starts with 0 and is validated, so it needs no near
 * words. The tax number has ten digits and is validated too but still asks for them, and the
 * 16-digit company number rests on "mersis" alone.
 */
const turkish: readonly Rule[] = [
  { id: 'tr-person', label: 'private_id', pattern: /[1-9]\d{10}/u, check: valid(TR!.tckimlik!), confidence: 0.93 },
  {
    id: 'tr-tax',
    label: 'private_id',
    pattern: /\d{10}/u,
    check: valid(TR!.vkn!),
    near: ['vkn', 'vergi*', 'v.d.', 'vergi no'],
    confidence: 0.95,
  },
  {
    id: 'tr-company',
    label: 'private_id',
    pattern: /\d{16}|\d{4}-\d{4}-\d{4}-\d{4}/u,
    near: ['mersis'],
    confidence: 0.93,
  },
];

/**
 * An Israeli company number is nine digits starting with 5, a shape il-person accepts as well, so
 * near words decide between them. Saudi person and company numbers overlap in the same way when
 * they start with 1 or 2, but only the person's is put through luhn. ae-person goes without near
 * words because 784 and a plausible year are fixed in its pattern. For eg-person the argument 1
 * steps over the century digit that precedes the date.
 */
const middleEast: readonly Rule[] = [
  {
    id: 'il-person',
    label: 'private_id',
    pattern: /\d{7,8}-?\d/u,
    check: valid(IL!.idnr!),
    near: ['ת.ז', 'ת"ז', 'תעודת זהות', 'ת.ז.', 'מ.ז.', 'זהות', 'teudat zehut', 'israeli id'],
    confidence: 0.95,
  },
  {
    id: 'il-company',
    label: 'private_id',
    pattern: /5\d{8}/u,
    check: valid(IL!.hp!),
    near: ['ח.פ', 'ח"פ', 'ח.פ.', 'ע.מ', 'עוסק', 'חברה'],
    confidence: 0.95,
  },
  {
    id: 'sa-person',
    label: 'private_id',
    pattern: /[12]\d{9}/u,
    check: luhn,
    near: ['الهوية', 'هوية', 'الإقامة', 'إقامة', 'السجل المدني', 'iqama', 'national id'],
    confidence: 0.95,
  },
  {
    id: 'sa-company',
    label: 'private_id',
    pattern: /[1-7]\d{9}/u,
    near: ['السجل التجاري', 'سجل تجاري', 'commercial registration'],
    confidence: 0.9,
  },
  {
    id: 'sa-tax',
    label: 'private_id',
    pattern: /3\d{13}3/u,
    near: ['الرقم الضريبي', 'ضريبي', 'vat'],
    confidence: 0.93,
  },
  { id: 'ae-person', label: 'private_id', pattern: /784-?(?:19|20)\d{2}-?\d{7}-?\d/u, check: luhn, confidence: 0.96 },
  {
    id: 'eg-person',
    label: 'private_id',
    pattern: /[23]\d{13}/u,
    check: holdsDate(1),
    near: ['القومي', 'الرقم القومي', 'بطاقة', 'national id'],
    confidence: 0.93,
  },
  {
    id: 'eg-tax',
    label: 'private_id',
    pattern: /\d{3}-?\d{3}-?\d{3}/u,
    check: valid(EG!.tn!),
    near: ['التسجيل الضريبي', 'البطاقة الضريبية'],
    confidence: 0.9,
  },
];

/**
 * Joins the three groups in order; a group left out of this line would not reach any importer.
 */
export const easternEuropeAndMiddleEast: readonly Rule[] = [...russianAndUkrainian, ...turkish, ...middleEast];
