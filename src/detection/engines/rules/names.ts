/*
 * Finds names by the word that stands in front of them: a field label, a role, a relative, a trade
 * or the closing of a letter. Each rule pairs a pattern with its lead words in `after`, and most
 * add a `check` that decides whether the text found is really a name. The surer the lead word, the
 * less the name has to prove: behind a field label `isNameInField` is enough, while a party to a
 * case must pass `isFullName`. Some patterns mark the name itself with the group `value`, because
 * a prefix such as "gez." or "aîné" is matched along with it.
 */
import { alphabeticName, capitallessName } from '../names/person-name';
import { isFullName, isNameInField, isPerson } from '../person-checks';
import {
  closingWords,
  maidenWords,
  nameWords,
  partyWords,
  patientLabels,
  relativeWords,
  tradeWords,
} from './people-words';
import type { Rule } from './rule';
import { isField } from './words';

/** What else is said about people. Things have names too, but no birthday. */
const personalLabel =
  '(?:[Mm]ail|MAIL|[Pp]hone|PHONE|[Tt]el|[Mm]obil|[Bb]irth|[Gg]eb|[Ss]urname|SSN|DOB|[Aa]ddress|ADDRESS|[Aa]dres|[Aa]nschrift|[Vv]orname|[Pp]ostcode|[Pp]ostal|[Ll]ast4)';

/** "son fils aîné Drin" */
const whichOne =
  '(?:aînée?|cadet(?:te)?|benjamine?|majeure?|mineure?|unique|maggiore|minore|più (?:grande|piccol[oa]))';

/**
 * The common half of the rules `name` and `called`, which split `nameWords` between them by
 * `isField`, so a word lands in one of the two. The first lookbehind refuses a start behind five
 * letters, a full stop and blanks: in "llamado. Si" the letters "amado" and the stop precede "Si",
 * so it is dropped, whereas a short abbreviation such as "Dr. " has too few letters to stop a
 * name. The lookahead in `behind` reads up to 200 characters on but halts at an angle bracket, so
 * a weight="..." in the next tag does not count.
 */
const named = {
  label: 'private_person', // but not "como es llamado. Si", where a sentence ends
  pattern: new RegExp(`(?<!\\p{L}{5}\\.\\s{1,9})(?:${alphabeticName}|${capitallessName})`, 'u'),
  behind: /(?![^<>]{0,200}(?:weight|glyphs|foundry)=")/u, // '<type fullname="Arial Bold" family="Arial" weight="700">'
  check: isNameInField,
  confidence: 0.85,
} as const;

/** Names that follow a word. */
export const labelledNames: readonly Rule[] = [
  { ...named, id: 'name', after: nameWords.filter(isField) },
  { ...named, id: 'called', after: nameWords.filter((word) => !isField(word)), notInManuals: true },
  {
    id: 'name-in-record',
    label: 'private_person',
    pattern: new RegExp(`${alphabeticName}(?=[^]{0,200}${personalLabel}[\\p{L}._-]{0,12}["']{0,2} {0,20}:)`, 'u'),
    after: ['name:', 'display name:'],
    check: isPerson,
    confidence: 0.8,
  },
  {
    id: 'recipient', // "Cc: Dougie; Prof. Lindqvist"
    label: 'private_person',
    pattern: /\p{Lu}\p{Ll}[\p{L}'’-]{1,30}(?=[ \t]{0,9}(?:[;,<]|\n|$))/u,
    behind: /(?<! =>? )/u, // the setting of a program, or its code
    after: ['to:', 'cc:', 'bcc:', 'from:', 'oic:', 'attn:'],
    check: isPerson,
    languages: ['en'],
    confidence: 0.75,
  },
  {
    id: 'name-in-json', // {"given":"Radomir","family":"Stoyanov"}
    label: 'private_person',
    pattern: /(?<="given(?:_name)?" ?: ?"[^"\n]{1,40}", ?"family(?:_name)?" ?: ?")[^"\n]{2,40}(?=")/u,
    after: ['family', 'family name'],
    confidence: 0.85,
  },
  {
    id: 'party',
    label: 'private_person',
    pattern: new RegExp(`(?<!\\n[ \\t]{0,40})${alphabeticName}`, 'u'),
    after: partyWords,
    check: isFullName,
    confidence: 0.8,
  },
  {
    id: 'patient-name', // "Patiente : DUCHAMP, chambre 12"
    label: 'private_person',
    pattern: /\p{Lu}{2}[\p{Lu}'’-]{1,30}(?=[ \t]{0,9}(?:[,;(|\n]|$)| {2})/u,
    after: patientLabels,
    check: isNameInField,
    confidence: 0.8,
  },
  {
    id: 'maiden-name', // "Lydia Fink geb. Schwabauer"
    label: 'private_person',
    pattern: /(?<=\p{Lu}\p{L}{1,30},? \(?\p{Ll}{2,12}\.? )\p{Lu}\p{L}[\p{L}'’-]{1,30}(?=[),;.\n]| \p{Ll}|$)/u,
    after: maidenWords,
    check: isNameInField,
    languages: ['de', 'fr', 'nl'],
    confidence: 0.8,
  },
  {
    id: 'relative',
    label: 'private_person',
    pattern: new RegExp(`(?<=\\p{L}[ (]{0,2})(?<! n[oa]s? )(?:, |${whichOne} )?(?<value>${alphabeticName})`, 'u'),
    after: relativeWords,
    check: isPerson,
    confidence: 0.8,
  },
  {
    id: 'trade',
    label: 'private_person',
    pattern: new RegExp(
      `(?<=\\p{L} |(?:post|sierż|szt|kom|prap|por|kpt|[Ii]nsp|inf)\\. )(?<! n[oa]s? )(?!\\p{Lu}{2})${alphabeticName}`,
      'u',
    ),
    after: tradeWords,
    check: isPerson,
    notInManuals: true,
    confidence: 0.75,
  },
  {
    id: 'signature',
    label: 'private_person',
    pattern: new RegExp(
      `(?<=\\n[ \\t]{0,40})(?:(?:i\\. ?[AV]\\.|ppa\\.|gez\\.|w\\.g\\.) ?)?(?<value>${alphabeticName})(?=[ \\t]{0,9}(?:[\\n(|]|,(?! \\p{Ll}{0,3} ?\\d)|$))`,
      'u',
    ),
    after: closingWords,
    check: isPerson,
    confidence: 0.8,
  },
];
