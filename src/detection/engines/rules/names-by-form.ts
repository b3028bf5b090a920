import { firstNames } from '../../profiles/names/first-names';
import { alphabeticName, japaneseName, koreanName } from '../names/person-name';
import { isFullName, isPerson } from '../person-checks';
import { foldedText } from '../plain-text';
import { endingIn, followedBy } from './look-back';
import { closingWords, greetingWords } from './people-words';
import type { Rule } from './rule';

/** "anna@example.org>", "anna AT example DOT org>" */
const mailbox =
  '(?:(?:mailto:)?[^\\s<>()[\\]@"\']{1,64}@[^\\s<>()[\\]@]{3,255}[>)\\]]|[\\w.+-]{1,64} (?:at|AT) [\\w .-]{3,80}>)';
const offices =
  '(?:info|support|sales|admin|contact|office|hello|team|help|service|billing|no-?reply|security|press|[\\w.]{1,30}-(?:dev|devel|list|users?))';

/** What is said about a person right behind the name. */
const details =
  '(?:ur\\.|urodz|zam\\.|zamieszka|legitymuj|PESEL|geb\\.|geboren|wohnhaft|born|residing|née?(?!\\p{L})|demeurant|domicili|nacid|nascid|nat[oa](?!\\p{L})|residente|wonende|nar\\.|narozen|bytem|r\\. ?č\\.|D\\.?N\\.?I|C\\.F\\.|con (?:DNI|NIE|pasaporte|cédula|C\\.?C\\.?|C\\.?I\\.?|RUT|CUIL|CURP)(?!\\p{L})|mayor de edad|maior de idade|identificad|portador|titular d|provist|cas[ao]d[oa](?!\\p{L})|solter[oa]|solteir|viud[oa]|viúv|divorciad|español|portugu[eê]s|brasileir|mexican|argentin|colombian|chilen|peruan|marroquí|CPF|RG(?!\\p{L})|NIF|NIE|C\\.I\\.|C\\.C\\.|RUT|родил|проживающ|народи|мешка|паспорт)\\p{L}{0,12}';
const fullName =
  "\\p{Lu}[\\p{L}\\p{M}'’-]{1,30}(?: (?:(?:de l[ao]s?|del|d[aeo]s?) )?(?:\\p{Lu}\\.|\\p{Lu}[\\p{L}\\p{M}'’-]{1,30})){1,4}";

const cyrillicWord = "[А-ЯЁІЇЄҐ][а-яёіїєґ’']{1,30}(?:-[А-ЯЁІЇЄҐ][а-яёіїєґ’']{1,30})?";
const cyrillicInitials = '[А-ЯЁІЇЄҐ]\\. ?[А-ЯЁІЇЄҐ]\\.';
/** Tells "Белов А. В. Договор" from "Телефон А. В. Белова". */
const cyrillicSurname =
  "(?!Гражданин|Господин|Магазин)[А-ЯЁІЇЄҐ][а-яёіїєґ’'-]{1,30}(?:[оеєё]в|[иыії]н|[сцз]ьк|[сц]к|енк|[юу]к)[а-яіїй]{0,3}";
const patronymic = '(?:ович|евич|ьич|ійович|ївн|івн|овн|евн|ичн|иничн)(?:а|у|ем|ом|е|и|і|ы|ой|ою|ові|еві)?';

const time = '\\d{1,2}:\\d{2}(?::\\d{2})?(?:[ \\u202f]?[AaPp]\\.?[Mm]\\.?)?';

const behindParticle = '(?!(?:Heer|Bosch|Haag|Zake|Zitting|Apel)(?!\\p{L}))\\p{Lu}\\p{Ll}[\\p{L}-]{1,30}';

/** Blanks that fill up a line, or lead to the next one of an indented text. */
const wideGap = '(?:[ \\t]{1,30}|\\n[ \\t]{5,30})';

const byForm = (id: string, pattern: string, ...languages: string[]): Rule => ({
  id: `name-${id}`,
  label: 'private_person',
  pattern: new RegExp(pattern, 'u'),
  check: isPerson,
  ...(languages.length > 0 && { languages }),
  confidence: 0.85,
});

/** What lawyers write between those who sue each other. */
const against = '(?:\\./\\.|p[-/]ko)';
const lastName = "\\p{Lu}\\p{Ll}[\\p{L}'’-]{1,30}";
const state = '(?:Land|Freistaat|Stadt|Gemeinde|Skarb)';

const givenName = "(?:\\p{Lu}[\\p{L}\\p{M}'’-]{1,30}(?:[ \\t]\\p{Lu}[\\p{L}\\p{M}'’-]{1,30})?|(?:\\p{Lu}\\.){2,4})";
/** Where an item of a list begins, or a value behind its label. */
const itemStart = '(?<=(?:^|[\\n;:]| {2})[ \\t]{0,9}(?:(?:[-–—•*]|\\(?[\\da-z]{1,3}[.)])[ \\t]{1,3})?)';

const knownFirstNames = new Set(Array.from(firstNames, foldedText));
/** "Hello, Anna" and "Yes, Anna" */
const openings = new Set([
  ...greetingWords,
  ...'yes no ok please sorry well so tak nie ja nein oui non sí sì sim ano ne да нет так ні'.split(' '),
]);
const beginsWithFirstName = (value: string) => knownFirstNames.has(foldedText(value.split(/[\s-]/)[0]!));
const closings = new Set(closingWords.map(foldedText));
const isReversedName = (value: string): boolean => {
  const [family = '', first = ''] = value.split(',');
  const isFirstName = (name: string) => knownFirstNames.has(foldedText(name.trim().split(/[\s-]/)[0]!));
  return (
    (isFirstName(first) || /^ (?:\p{Lu}\.){2}/u.test(first)) &&
    !(family.includes(' ') && isFirstName(family)) && // two people: "Ada Brandt, Tom Reed"
    !openings.has(family.toLowerCase()) &&
    !(first === ' German' && /(?:ish|ese|ian|French|Greek|Dutch)$/.test(family)) && // "in French, German"
    !closings.has(foldedText(family)) &&
    isPerson(family)
  );
};

/** Names that are known by their form or by how people are addressed, in languages whose titles are not listed. */
export const namesByForm: readonly Rule[] = [
  {
    ...byForm(
      'mailbox',
      `[<([](?!${offices}@|[a-z]{2}@[A-Za-z]+\\))${mailbox}(?<=(?<value>(?<!\\p{L})(?:${alphabeticName}|${japaneseName}|${koreanName}))["']? [<([]${mailbox})`,
    ),
    check: isFullName,
  },
  // "Helge   Kreutzmann <helge@...": in a line filled up with blanks, or over two
  {
    ...byForm(
      'mailbox-apart',
      `\\s(?=(?:\\(\\w{2,20}\\)\\s{1,30})?[<⟨(][\\p{L}\\d._+-]{1,60}@)(?<=(?<value>(?<!\\p{L})\\p{Lu}\\p{Ll}[\\p{L}\\p{M}'’-]{1,30}(?:${wideGap}(?:\\p{Lu}\\.|\\p{Lu}[\\p{L}\\p{M}'’-]{1,30})){1,3})${wideGap})`,
    ),
    check: beginsWithFirstName,
  },
  // A message in an exported chat: "[12.05.2024, 19:04] Marina: ...", "12/05/2024 19:04 - Marina: ..."
  {
    ...byForm(
      'chat',
      `(?:, ${time}(?:\\]| -)|\\d ${time} -|\\d/\\d{2,4} ${time}\\]) (?<value>\\p{L}[\\p{L}\\p{M} .'’-]{1,40}(?<! ))(?=(?: ?\\p{S}{1,9}| \\([^)\\n]{1,40}\\))?: )`,
    ),
    check: (value) => isPerson(value) && !/(?:(?<!\p{L})\p{Ll}.*){3}/u.test(value), // "09:15 - called the son Tom: ..."
  },
  // "[14.11.2025 18:02] Radka 2. patro: ..."
  byForm('chat-dots', `\\.\\d{2,4} \\d{1,2}:\\d{2}\\] (?<value>\\p{L}[\\p{L}\\p{M}\\d .'’-]{1,40})(?=: )`),
  // "Marina, [12.05.2024 19:04]" above a message
  byForm(
    'chat-line',
    followedBy("(?<=^|\\n)\\p{L}[\\p{L}\\p{M} .'’-]{1,40}", `, \\[\\d{2}\\.\\d{2}\\.\\d{4} ${time}\\]`),
  ),
  // "Tomek W  09:13" above a message
  byForm(
    'chat-head',
    `:\\d{2}(?: ?[AaPp][Mm])?(?=[ \\t]{0,3}\\n(?![^\\n]{0,80}\\d:\\d{2}[ \\t]{0,3}(?:\\n|$))[^\\n]{0,20}\\p{L})(?<=(?:^|\\n)(?<value>\\p{L}[\\p{L}\\p{M} ._'’-]{1,40}?)(?: {2,4}|\\t)\\d{1,2}:.{2,5})`,
  ),
  // "On 3 May 2024, Tom Reed wrote:"
  {
    ...byForm(
      'quoted',
      followedBy(
        `(?<!\\p{L})${fullName}`,
        ' (?:wrote|a écrit|escribió|ha scritto|napisał(?:\\(a\\)|a)?|napsal(?:\\(a\\)|a)?|escreveu|пишет|написала?) ?:(?=[ \\t]*\\n)',
      ),
    ),
    check: isFullName,
  },
  // "Jan Kowalski, ur. ..., "John Smith (born ...", "ROSSI LUCA, nato a ..."
  {
    ...byForm('detail', followedBy(`(?<!\\p{L})${fullName}`, `(?:,| \\() ?${details}`)),
    check: isFullName,
  },
  // "Parties: Reed, Daniel; Thornbury, Margaret"
  {
    ...byForm(
      'reversed',
      endingIn(
        `${itemStart}\\p{Lu}[\\p{L}\\p{M}'’-]{1,30}(?:[ \\t]\\p{Lu}[\\p{L}\\p{M}'’-]{1,30})?`,
        `,[ \\t]${givenName}(?=[ \\t]{0,3}(?:[\\n;,(–—-]|\\.(?:\\s|$)|$)|[ \\t]{3})`,
      ),
    ),
    check: isReversedName,
  },
  // "J-L Montagnier", who is a Jean-Loup
  byForm('double-initial', `(?<![\\p{L}\\d-])[AJMP]-[A-Z] \\p{Lu}[\\p{L}'’-]{2,30}`, 'fr'),
  // 'Winifred "Freda" COPPLESTONE'
  {
    ...byForm(
      'nickname',
      endingIn('(?<!\\p{L})\\p{Lu}\\p{Ll}{1,20}', ` ["“‘(]\\p{Lu}\\p{Ll}{1,15}["”’)] \\p{Lu}[\\p{L}\\p{M}'’-]{1,30}`),
    ),
    check: beginsWithFirstName,
  },
  // "TOBIAS JAGO                    Applicant"
  byForm(
    'party-line',
    `(?:Applicant|Respondent|Claimant|Defendant|Plaintiff|Appellant|Petitioner)s?(?=[ \\t]*(?:\\n|$))(?<=(?:^|\\n)[ \\t]{0,90}(?:\\(\\d\\) )?(?<value>\\p{Lu}[\\p{L}\\p{M}'’-]+(?: (?:\\p{Lu}\\.|\\p{Lu}[\\p{L}\\p{M}'’-]+)){1,4})[ \\t]{3,90}[^\\n]{5,40})`,
    'en',
  ),
  // "Kratzer ./. Lohse u. a.", "Nowak p-ko Lis"
  byForm('suing', followedBy(`(?<!\\p{L}|${state} )${lastName}`, ` ${against}`), 'de', 'pl'),
  byForm('sued', `${against} (?:(?:Prof|Dr)\\. ){0,2}(?!${state})(?<value>${lastName})`, 'de', 'pl'),
  // "gegen Kratzer junior", but "Huber Anton sen." is a whole name
  {
    ...byForm(
      'junior',
      followedBy('(?<!\\p{L})\\p{Lu}\\p{Ll}[\\p{L}-]{1,30}', ' (?:junior|senior|jun\\.|sen\\.)'),
      'de',
    ),
    check: (value) => isPerson(value) && !beginsWithFirstName(value),
  },
  // "Jan van 't Hoff", "Amelie v. d. Heydte", but not "Homburg v. d. Höhe"
  byForm(
    'short-particle',
    endingIn(
      '(?<!\\p{L})(?:(?:\\p{Lu}[\\p{L}-]{1,30}|\\p{Lu}\\.) ){0,2}',
      `(?:Van ['’]t|van ['’]t(?<=\\p{Lu}\\p{Ll}{1,30} van ['’]t)|v\\. ?d\\.(?<!, v\\. ?d\\.)|v/?d (?<= v/?d )) ?(?!Höhe)\\p{Lu}[\\p{L}-]{2,30}`,
    ),
    'nl',
    'de',
  ),
  // "F.J. ter Beek"
  byForm(
    'initials-and-particle',
    `(?=\\p{Lu}\\.)(?<!\\p{L}\\. ?)(?:\\p{Lu}\\.[ -]?){1,5}(?:van de[rnm]?|van|von de[rm]|von|de|te[rn]|den|'t) \\p{Lu}\\p{Ll}[\\p{L}-]{1,30}`,
    'nl',
    'de',
  ),
  // "Hendrikus Albertus (Henk) Oude Nijhuis"
  {
    ...byForm(
      'called',
      endingIn(
        '(?<!\\p{L})(?:\\p{Lu}\\p{Ll}[\\p{L}-]{1,30} ){1,3}',
        '\\(\\p{Lu}\\p{Ll}[\\p{L}-]{1,20}\\) (?:(?:van|de|te[rn]|den|der|von|zu) ){0,2}\\p{Lu}[\\p{L}-]{1,30}(?: \\p{Lu}[\\p{L}-]{1,30})?',
      ),
    ),
    check: beginsWithFirstName,
  },
  // "A. (Appie) Terpstra"
  byForm(
    'initials-and-called',
    `(?:\\p{Lu}\\. ?){1,5}\\(\\p{Lu}\\p{Ll}[\\p{L}-]{1,20}\\) (?:(?:van|de|te[rn]|den|der|'t) ){0,2}\\p{Lu}[\\p{L}-]{1,30}`,
    'nl',
    'de',
  ),
  // "Jan van der Berg", "Van den Broeck"
  byForm(
    'particle',
    endingIn(
      '(?<!\\p{L})(?:(?:\\p{Lu}[\\p{L}-]{1,30}|\\p{Lu}\\.) ){0,2}',
      `(?:[Vv]an de[rn]|[Tt]er) ${behindParticle}`,
    ),
    'nl',
  ),
  // "Mª Dolores Agüera", "Ma. del Refugio Landeros"
  byForm(
    'maria',
    `M(?:\\.?ª\\.?|a\\.) ?(?:(?:del?|d[ao]s?|l[ao]s?) ){0,2}${fullName.replace('{1,4}', '{0,3}')}`,
    'es',
    'pt',
  ),
  byForm(
    'initials',
    `${cyrillicInitials}(?:(?:(?<=${cyrillicSurname} ${cyrillicInitials})|(?! ?${cyrillicWord}(?! ?${cyrillicInitials})))(?<=(?<value>${cyrillicWord} ${cyrillicInitials}))| ?${cyrillicWord})`,
    'ru',
    'uk',
  ),
  byForm(
    'patronymic',
    endingIn(
      `(?:${cyrillicWord} ){1,2}[А-ЯЁІЇЄҐ][а-яёіїєґ’']{0,30}`,
      `${patronymic}(?: [А-ЯЁІЇЄҐ]\\.(?!\\p{L}| ?\\p{Lu}))?`,
    ),
    'ru',
    'uk',
  ),
  // "Пётр Ильич Вовк"
  byForm(
    'patronymic-first',
    endingIn(
      `(?<![А-ЯЁІЇЄҐ][а-яёіїєґ’']{1,30} )${cyrillicWord} [А-ЯЁІЇЄҐ][а-яёіїєґ’']{0,30}`,
      `${patronymic} (?!Директор|Врач|Завед|Тел|Дата|Паспорт|Адрес|Прошу|Добр|Подпис|Глав|Учител|Замест|Начальник|Бухг|Менедж|Здравствуй|Спасибо)${cyrillicWord}(?!\\p{L})`,
    ),
    'ru',
    'uk',
  ),
  byForm(
    'turkish',
    `(?:Sayın|SAYIN|Av\\.|Op\\.|Uzm\\.|Bay|Bayan) (?:(?:Av|Dr|Prof|Doç|Op)\\. ?){0,3}(?!Yetkili|YETKİLİ|Hâkim|HÂKİM|Hakim|HAKİM|Müşteri)(?<value>${alphabeticName})`,
    'tr',
  ),
  byForm(
    'turkish-polite',
    followedBy('(?<!\\p{L})\\p{Lu}\\p{Ll}{1,20}(?: \\p{Lu}\\p{Ll}{1,20})?', ' (?:Bey|Hanım)'),
    'tr',
  ),
];
