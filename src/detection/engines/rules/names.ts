import { isCode } from '../checks';
import { personName } from '../person-name';
import { closingWords, nameWords, partyWords, relativeWords } from './label-words';
import type { Rule } from './rule';

/** The name must not take in the label that follows it on the same line. */
const notALabel = '(?![\\p{L}\\p{M}]| ?:)';
const name = `${personName('\\p{Lu}', 3)}${notALabel}`;
const surnameFirst = `\\p{Lu}[\\p{L}\\p{M}'’-]{1,30}(?: \\p{Lu}[\\p{L}\\p{M}'’-]{1,30})?, ${name}(?= {2}|[ \\t]{0,9}(?:[\\n")|]|$))`;
const latin = `(?:${surnameFirst}|${name})`;

const han = '[\\p{Script=Han}々]';
const japanese = `${han}{1,4} [\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}々ー]{1,6}|${han}{2,4}`;
const katakana = '[\\p{Script=Katakana}ー]{2,12}(?:・[\\p{Script=Katakana}ー]{2,12}){0,3}';
const korean = '\\p{Script=Hangul}{2,5}';
const arabicWord = '[\\p{Script=Arabic}\\p{M}]{2,20}';
const hebrewWord = '\\p{Script=Hebrew}[\\p{Script=Hebrew}\'"׳״-]{1,20}';
const hebrew = `${hebrewWord}(?: ${hebrewWord}){0,2}`;
const otherScripts = `${japanese}|${katakana}|${korean}|${arabicWord}(?: ${arabicWord}){0,5}|${hebrew}`;

const severalWords = (value: string) => /\p{L}[ ,.-]+\p{L}|^\p{Lo}/u.test(value);
/** Whoever is meant, it is nobody in particular. */
const nobody =
  /^(?:the|your|our|unknown|none|yes|no|male|female|team|customer|support|service|dear|ihr|ihre|votre|dział|zespół|biuro|klient|see|not|please|all|any|this|new|open|source)(?!\p{L})/iu;
const isName = (value: string) => !nobody.test(value) && !isCode(value);

/** What else is said about people. Things have names too, but no birthday. */
const personalLabel =
  '(?:[Mm]ail|MAIL|[Pp]hone|PHONE|[Tt]el|[Mm]obil|[Bb]irth|[Gg]eb|[Ss]urname|SSN|DOB|[Aa]ddress|ADDRESS|[Aa]dres|[Aa]nschrift|[Vv]orname)';

/** Names that follow a word. */
export const labelledNames: readonly Rule[] = [
  {
    id: 'name',
    label: 'private_person',
    pattern: new RegExp(`${latin}|${otherScripts}`, 'u'),
    after: nameWords,
    check: isName,
    confidence: 0.85,
  },
  {
    id: 'name-in-record',
    label: 'private_person',
    pattern: new RegExp(`${latin}(?=[^]{0,200}${personalLabel}[\\p{L}._-]{0,12}["']{0,2} {0,20}:)`, 'u'),
    after: ['name:'],
    check: isName,
    confidence: 0.8,
  },
  {
    id: 'party',
    label: 'private_person',
    pattern: new RegExp(latin, 'u'),
    after: partyWords,
    check: (value) => severalWords(value) && isName(value),
    confidence: 0.8,
  },
  {
    id: 'relative',
    label: 'private_person',
    pattern: new RegExp(`(?<=\\p{L}[ ,(]{1,2})${latin}`, 'u'),
    after: relativeWords,
    check: isName,
    confidence: 0.8,
  },
  {
    id: 'signature',
    label: 'private_person',
    pattern: new RegExp(`(?<=\\n[ \\t]{0,40})${latin}(?=[ \\t]{0,9}(?:[\\n,(|]|$))`, 'u'),
    after: closingWords,
    check: isName,
    confidence: 0.8,
  },
];

const mailbox = '[^\\s<>@"\']{1,64}@[^\\s<>@]{3,255}>';
const offices = '(?:info|support|sales|admin|contact|office|hello|team|help|service|billing|no-?reply|security|press)';

const cyrillicWord = "[А-ЯЁІЇЄҐ][а-яёіїєґ’']{1,30}(?:-[А-ЯЁІЇЄҐ][а-яёіїєґ’']{1,30})?";
const cyrillicInitials = '[А-ЯЁІЇЄҐ]\\. ?[А-ЯЁІЇЄҐ]\\.';
const patronymic = '(?:ович|евич|ьич|ійович|ївн|івн|овн|евн|ичн|иничн)(?:а|у|ем|ом|е|и|і|ы|ой|ою|ові|еві)?';

const chineseSurname =
  '(?:欧阳|司马|上官|诸葛|[王李张刘陈杨黄赵吴周徐孙马朱胡郭何林罗高郑梁谢宋唐许韩冯邓曹彭曾肖田董袁潘蒋蔡余杜叶程苏魏吕丁任沈姚卢姜崔钟谭陆汪范金石廖贾夏韦付方白邹孟熊秦邱江尹薛闫段雷侯龙史陶黎贺顾毛郝龚邵万钱严武戴莫孔向汤張劉陳楊黃趙吳孫馬羅鄭謝許韓馮鄧蕭葉蘇盧鍾譚陸賈鄒龍顧龔萬錢嚴湯])';

const byForm = (id: string, pattern: string, ...languages: string[]): Rule => ({
  id: `name-${id}`,
  label: 'private_person',
  pattern: new RegExp(pattern, 'u'),
  check: isName,
  ...(languages.length > 0 && { languages }),
  confidence: 0.85,
});

/** Names that are known by their form or by how people are addressed, in languages whose titles are not listed. */
export const namesByForm: readonly Rule[] = [
  {
    ...byForm(
      'mailbox',
      `<(?!${offices}@)${mailbox}(?<=(?<value>(?<!\\p{L})(?:${latin}|${japanese}|${korean}))["']? <${mailbox})`,
    ),
    check: (value) => severalWords(value) && isName(value),
  },
  byForm(
    'initials',
    `${cyrillicInitials}(?:(?<=(?<value>${cyrillicWord} ${cyrillicInitials}))| ?${cyrillicWord})`,
    'ru',
    'uk',
  ),
  byForm('patronymic', `${patronymic}(?<=(?<value>(?:${cyrillicWord} ){1,2}[А-ЯЁІЇЄҐ][а-яёіїєґ’']{1,30}))`, 'ru', 'uk'),
  byForm(
    'turkish',
    `(?:Sayın|SAYIN|Av\\.|Op\\.|Uzm\\.|Bay|Bayan) (?:(?:Av|Dr|Prof|Doç|Op)\\. ?){0,3}(?!Yetkili|YETKİLİ|Hâkim|HÂKİM|Hakim|HAKİM|Müşteri)(?<value>${latin})`,
    'tr',
  ),
  byForm(
    'turkish-polite',
    ` (?:Bey|Hanım)(?<=(?<value>(?<!\\p{L})\\p{Lu}\\p{Ll}{1,20}(?: \\p{Lu}\\p{Ll}{1,20})?) (?:Bey|Hanım))`,
    'tr',
  ),
  byForm(
    'japanese',
    `(?:様|さん|先生|殿|氏(?!名))(?<=(?<value>(?<![客皆神奥])(?:${japanese})) ?(?:様|さん|先生|殿|氏))(?<!(?:お客|皆|神|奥|患者|各|同|貴)(?:様|さん|氏|殿))`,
    'ja',
  ),
  byForm(
    'korean',
    `(?:씨|님)(?!\\p{L}{2})(?<=(?<value>(?<!\\p{L})\\p{Script=Hangul}{3,4}) ?(?:씨|님))(?<!(?:고객|선생|손|사장|부장|과장|팀장|원장|교수|담당자|대표|회원|환자|부모)님)`,
    'ko',
  ),
  byForm('chinese', `(?:先生|女士|小姐|太太)(?<=(?<value>${chineseSurname}${han}{0,2})(?:先生|女士|小姐|太太))`, 'zh'),
  byForm(
    'hebrew',
    `(?:מר|גב['׳]|ד["״]ר|פרופ['׳]|עו["״]ד) (?<value>${hebrewWord}(?: (?!את|על|של|לא|עם|אל|כי|היא|הוא)${hebrewWord})?)`,
    'he',
  ),
  byForm(
    'arabic',
    `(?:السيد|السيدة|الدكتور|الدكتورة|الأستاذ|الأستاذة|المهندس|المهندسة|المحامي|المحامية|الآنسة)[ /]{1,3}(?<value>(?!ال)${arabicWord}(?: (?:بن|بنت|أبو|ال)[ ]?${arabicWord}){0,4})`,
    'ar',
  ),
];
