/*
 * Picks user names, passwords and access codes out of prose and settings by rules that pair a
 * value's shape with nearby cue words. In logins the cue words stand in front and come from
 * label-words or a rule's own list; in namedPasswords the cue stands behind, so followedBy reads
 * the value backwards from it. Where a pattern must also read filler words or a neighbouring
 * value, the group named value marks the part that counts. Many rules add a check for text of the
 * right shape but the wrong meaning. The fragments code, changed and strong are pattern sources
 * for new RegExp, hence their doubled backslashes.
 */
import { isCode, looksLikePassphrase, looksLikePassword, looksRandom } from '../secret-checks';
import {
  accessWords,
  codeWords,
  looseUserNameWords,
  passphraseWords,
  passwordWords,
  secretWords,
  userNameWords,
} from './label-words';
import { followedBy } from './look-back';
import type { Rule } from './rule';
import { isOwnAccount } from './users';

/**
 * Two shapes are allowed: three to ten digits with single blanks or hyphens between them, or up to
 * eight blocks of capitals and digits joined by hyphens. "5518" takes the first; "8F2K-99QD" fails
 * there at the F and takes the second. The lookahead wants a digit after at most twelve letters or
 * hyphens, so a word in capitals alone is no code. Without the refusal at the start, "UTF-8" would
 * pass that lookahead and yield "UTF". The code rule repeats this source up to twelve times, so a
 * list of recovery codes becomes one value.
 */
const code =
  '(?!ISO|UTF|0[xX])[#*]?(?=[A-Za-z-]{0,12}\\d)(?:\\d(?:[ -]?\\d){2,9}|[A-Z\\d]{3,10}(?:-[A-Z\\d]{3,10}){0,7})[#*]?';
/** What may stand between "door code" and the code. */
const changed = [
  "is|was|has|been|are|were|now|still|currently|changed|reset|set|back|to|the|same|again|it[’']?s|-|–|=",
  'ist|lautet|wurde|wird|war|jetzt|neu|weiterhin|geändert|auf|in|der|die|das|gleich',
  'nu|nog|steeds|van|zijn|haar|mijn|telefoon|werd|wordt|gewijzigd|veranderd|naar|het|de|nieuwe|kastje',
  "est|c'est|devient|reste|toujours|maintenant|changé|en|pour|du|de|la|le|garage|portail|côté|entrée|jardin|cour|rue",
  'è|ora|adesso|sempre|cambiato|in|lato|del|della|dal|il|nuovo|nuova|giardino|cortile|strada|scala|ingresso|garage',
].join('|');

/** Letters and digits, as nothing but a password has them. */
const strong = '(?=[^\\s/]{0,30}\\d)(?=[^\\s/]{0,30}\\p{L})[^\\s/|"\'`“”‘’(),;:<>]{6,40}(?<![.])';
/**
 * Shared by the two pair rules, so that both halves of "login pdostalik / Kohouti2019" hang on the
 * same cues. There no colon follows the cue, so an entry written "login:" would become "login"
 * here. A string given to replace takes out the first colon only, and map leaves userNameWords
 * itself unchanged.
 */
const loginWords = [...userNameWords.map((word) => word.replace(':', '')), ...accessWords];

/**
 * One word of 4 to 20 small letters that ends its clause: a stop, a line end or "and " must
 * follow. "The password is bluebell" gives "bluebell", while "the password is kept in the drawer"
 * gives nothing, as "in" follows "kept". The refused endings drop participles and adjectives such
 * as "expired". What still slips through, such as "wrong", is left to aboutLogins in the checks of
 * password-word and login-word, so a rule that uses this pattern needs that test too.
 */
const plainWord =
  /["'“‘]?(?<value>(?!\p{Ll}{1,12}(?:ed|ly|ing|ent|ect|ary|ous|ble)(?!\p{L}))\p{Ll}{4,20})(?=["'”’]?[ \t]*(?:[.,;)]|and |\n|$))/u;
/** What else is said of a password: "the password is wrong". */
const aboutLogins =
  /^(?:wrong|weak|strong|valid|invalid|empty|blank|safe|required|optional|unknown|missing|same|field|prompt|file|hash|policy|manager|reset|login|change|protection|long|short|here|below|above|fine|okay|later|case|again|please|only|also|auth|authentication|database|length|value|type|root|admin|administrator|user|guest|null|none|true|false|given|known|used|set|found)$/;

/** "use Kestrel#Nine41 as the password" */
export const namedPasswords: readonly Rule[] = [
  {
    id: 'password-before-word',
    label: 'private_key',
    pattern: new RegExp(
      followedBy(
        `(?<=[\\s"'“„«(])${strong}`,
        "[\"'”“»)]? (?:as|als|comme|como|come|jako|как|як)(?: [\\p{L}’']{1,7}){0,2}[ ’'](?:[Pp]ass(?:word|wort|code|phrase)|PIN|[Kk]ennwort|[Ww]achtwoord|mot de passe|contraseña|clave|senha|palavra-passe|hasło|hasła|heslo|пароль)",
      ),
      'u',
    ),
    check: looksLikePassword,
    confidence: 0.85,
  },
];

/** User names, passwords and the codes of doors, known by the words before them. */
export const logins: readonly Rule[] = [
  {
    id: 'user-name',
    label: 'private_username',
    pattern:
      /(?<!\w= |(?:[Gg]uide|[Mm]anuel|[Ii]nterface) utilisateur : |\n[ \t]{0,20}- | {4}(?!\S{0,63}(?:[\d_]|\.\w)))(?![\w.-]+[([])(?=[\p{N}.]{0,20}[\p{L}_])[\p{L}\p{N}_][\p{L}\p{N}_.@+-]{1,63}(?! = )/u,
    after: userNameWords,
    // The expression is anchored at both ends, so it refuses whole values only: "your" or "Halmit"
    // is turned down as an ordinary word, while "Halmit7" gets past it. The last branch drops
    // names of fields, such as "remote-addr". Note that isCode must be false and isOwnAccount true
    // for a value to stay.
    check: (value) =>
      !isCode(value) &&
      isOwnAccount(value) &&
      !/^(?:\d+|an|una?|some|your|nick|my|our|the|this|that|each|any|\p{Lu}\p{Ll}+|\p{Lu}+|\p{Ll}+-(?:addr|name|id))$/u.test(
        value,
      ),
    confidence: 0.8,
  },
  {
    id: 'user-name-loose',
    label: 'private_username',
    pattern:
      /(?<=[\s("'„:])(?:[a-z]{2,20}(?:[._-][a-z]{2,20})?\d{1,4}|[a-z]{1,20}[._][a-z]{1,20}|\d{1,2}[a-z]{1,3}_[a-z\d]{2,20})(?<!\.(?:conf|exe|txt|html|json|xml|log|sh|js|py|[ch]))(?!\.?\w|[([])/u,
    after: looseUserNameWords,
    // The pattern can't tell "j.kowal" from a property such as "config.user", as both are small
    // letters around a dot. The part behind the last dot decides: "config.user" and "db.password"
    // are refused, "j.kowal" stays. An underscore doesn't count as that dot, so "my_login" passes.
    check: (value) => !/\.(?:user_?name|name|user|login|password|handle)$/.test(value),
    languages: ['en', 'de', 'nl', 'fr', 'it', 'pl', 'cs', 'sk', 'ru', 'uk'],
    confidence: 0.8,
  },
  {
    id: 'code', // "Alarm code changed to 5518", "Recovery codes: 8F2K-99QD, J7XM-P41T"
    label: 'secret',
    pattern: new RegExp(
      `(?<!page de code )(?:, )?(?:(?:${changed})[ :]{1,2}){0,4}(?<value>${code}(?:(?:,| and| or|;) ${code}){0,11})(?! = \\p{L})`,
      'u',
    ),
    behind: /(?<!keyCode["']?\s?[:=]{1,3}\s?)/u, // of a keyboard
    after: codeWords,
    confidence: 0.85,
  },
  {
    id: 'password',
    label: 'private_key',
    pattern: /[!#-&(-+\--:=?-_a-~\u00a1-\u024f\u0400-\u04ff]{6,128}(?<![.:]|[a-z]\))(?! = )/u,
    behind: /(?<!:[\p{L}_]{2,20}:)/u, // "name:password:GID:members"
    after: passwordWords,
    check: looksLikePassword,
    confidence: 0.88,
  },
  {
    id: 'password-in-prose', // "the password for the file is Octavia!77", "password (Redbud-4471)"
    label: 'private_key',
    pattern: new RegExp(
      `(?:, )?(?:(?:for|to|of|für|fürs|zum|zur|vom|von|voor|van) (?:[\\p{L}\\d.&'’-]{1,20}:? ){1,6}?)?(?:(?:${changed}|will|be) ){0,4}["'“‘(]{0,2}(?<value>${strong})`,
      'u',
    ),
    after: [
      'password',
      'pass',
      'passcode',
      'passphrase',
      'pwd',
      'pw',
      'wifi',
      'wi-fi',
      'hotspot',
      'passwort',
      'kennwort',
      'wachtwoord',
    ],
    check: looksLikePassword,
    languages: ['en', 'de', 'nl'],
    confidence: 0.85,
  },
  {
    id: 'password-word', // "the password is bluebell"
    label: 'secret',
    pattern: plainWord,
    after: ['password is', 'code word', 'code word is', 'codeword', 'safe word', 'memorable word'],
    // For "the password is wrong." the pattern yields "wrong", which has none of the endings it
    // refuses, so only this list keeps it out. "bluebell" isn't listed and stays. The list is
    // matched against the whole word, in small letters, which is all that plainWord can yield.
    check: (value) => !aboutLogins.test(value),
    languages: ['en'],
    confidence: 0.75,
  },
  {
    id: 'login-word', // "your login is halmit"
    label: 'private_username',
    pattern: plainWord,
    after: ['login is', 'username is', 'user name is', 'logs in as', 'logged in as'],
    // Besides remarks such as "your login is invalid", the shared list holds accounts that name no
    // person: "logged in as admin" and "logged in as guest" give nothing, "halmit" stays. A word
    // added for passwords is therefore refused as a user name as well.
    check: (value) => !aboutLogins.test(value),
    languages: ['en'],
    confidence: 0.75,
  },
  {
    id: 'user-of-pair', // "login pdostalik / Kohouti2019"
    label: 'private_username',
    pattern: new RegExp(
      `(?:for [\\p{L} ]{2,30}: ?)?(?<value>[\\p{L}\\d._@-]{3,40})(?= ?[/|] ?${strong}(?:\\s|$))`,
      'u',
    ),
    after: loginWords,
    // Only the user name is judged here. The password behind the slash has been seen by the
    // lookahead, which keeps it out of this match, and password-of-pair finds it by its own match.
    // If looksLikePassword refuses it there, the user name can still be found. Both patterns
    // describe the user name and the separator alike, so a change to one belongs in the other.
    check: (value) => !isCode(value),
    confidence: 0.85,
  },
  {
    id: 'password-of-pair',
    label: 'private_key',
    pattern: new RegExp(`(?:for [\\p{L} ]{2,30}: ?)?[\\p{L}\\d._@-]{3,40} ?[/|] ?(?<value>${strong})(?=\\s|$)`, 'u'),
    after: loginWords,
    check: looksLikePassword,
    confidence: 0.85,
  },
  {
    id: 'password-in-sentence', // "hasło Zima!2025 działa"
    label: 'private_key',
    pattern:
      /(?:(?:to|jest|je|это|це|\p{Ll}{2,14}) ){0,3}(?<value>(?=\S{0,39}\d)(?=\S{0,39}\p{Ll})(?=\S{0,39}[^\p{Ll}\d\s.,-])[^\s"'()<>]{7,40}(?<![.,:;]))/u,
    after: passphraseWords,
    check: looksLikePassword,
    languages: ['pl', 'cs', 'sk', 'ru', 'uk', 'es', 'pt'],
    confidence: 0.8,
  },
  {
    id: 'password-loose',
    label: 'private_key',
    pattern: /(?<=["'])[^\s"'`]{3,128}(?=["'])|(?<=[A-Za-z]=)[^\s"'`,;&<>]{3,128}(?=\s|$)/u,
    // Nearly anything in quotes or behind "name=" fits this pattern, from three characters on, so
    // the check drops what code puts there instead of a password: a single capitalised word such
    // as "Password", or a dotted path in small letters such as "form.password_field".
    // looksLikePassword isn't asked, so a plain "hunter" gets past the expression. That looseness
    // goes with developer mode and the lowest confidence in this list.
    check: (value) => !isCode(value) && !/^(?:\p{Lu}\p{Ll}+|[a-z_]+(?:\.[a-z_]+)+)$/u.test(value),
    after: passwordWords,
    modes: ['developer'],
    confidence: 0.7,
  },
  {
    id: 'quoted-password',
    label: 'private_key',
    pattern: /(?<=[\s:=(]")[^"\n]{6,128}(?=")|(?<=[\s:=(]')[^'\n]{6,128}(?=')|(?<=[„“«])[^“”»\n]{6,128}(?=[“”»])/u,
    after: [...passwordWords, ...passphraseWords],
    // Quotes may hold blanks, and the cue words of both kinds are joined above, so the value
    // itself must tell which test applies. "Zima!2025" goes to looksLikePassword, "correct horse
    // battery staple" to looksLikePassphrase. One plain space is enough for the second.
    check: (value) => (value.includes(' ') ? looksLikePassphrase(value) : looksLikePassword(value)),
    confidence: 0.88,
  },
  {
    id: 'passphrase',
    label: 'private_key',
    pattern: /\p{L}[\p{L}\d-]{2,14}(?: [\p{L}\d-]{3,15}){2,23}(?=[ \t.]{0,5}(?:\n|$))/u,
    after: passphraseWords.map((word) => `${word}:`),
    check: looksLikePassphrase,
    confidence: 0.8,
  },
  {
    id: 'secret-setting',
    label: 'secret',
    pattern: /[\w+/=.~:%-]{16,500}/u,
    after: secretWords,
    check: looksRandom,
    confidence: 0.88,
  },
];
