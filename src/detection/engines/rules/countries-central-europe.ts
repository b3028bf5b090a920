/*
 * Describes identity, tax, insurance, register, court and bank numbers of Poland, the
 * German-speaking countries, Czechia and Slovakia as data for a rule engine. A pattern gives the
 * shape of a number, and where the number has a check digit or a fixed structure, check can refuse
 * a value that merely looks right. Shapes that ordinary numbers share lean on near words or on a
 * language instead. The three country groups are private to the module and leave it as one list.
 */
import { stdnum } from 'stdnum';
import { czechAccount, germanHealthInsurance, valid, weights } from '../number-checks';
import type { Rule } from './rule';

/**
 * The exclamation marks below only satisfy the compiler. If stdnum had no entry for one of these
 * countries, reading a validator such as PL.pesel would throw while the module loads, before a
 * single rule could run.
 */
const { AT, CH, CZ, DE, PL, SK } = stdnum;

/**
 * The hyphens in pl-nip are evidence enough to go without near words, while the plain form needs
 * them. In pl-regon the 14 digits stand before the 9, because a regex takes the first alternative
 * that fits and would otherwise settle for the front of a long number. The nine weights of
 * pl-id-card belong to three letters and six digits, so the pattern and the weights must change
 * together. KRS numbers have no check here and depend on their near words.
 */
const poland: readonly Rule[] = [
  { id: 'pl-pesel', label: 'private_id', pattern: /\d{11}/u, check: valid(PL!.pesel!), confidence: 0.95 },
  {
    id: 'pl-nip',
    label: 'private_id',
    pattern: /\d{3}-\d{3}-\d{2}-\d{2}|\d{3}-\d{2}-\d{2}-\d{3}/u,
    check: valid(PL!.nip!),
    confidence: 0.95,
  },
  {
    id: 'pl-nip-plain',
    label: 'private_id',
    pattern: /(?:PL ?)?\d{3} ?\d{3} ?\d{2} ?\d{2}/u,
    check: valid(PL!.nip!),
    near: ['nip', 'nipem', 'nipu', 'vat', 'podatnik*'],
    confidence: 0.95,
  },
  {
    id: 'pl-regon',
    label: 'private_id',
    pattern: /\d{14}|\d{9}|\d{3} \d{3} \d{3}/u,
    check: valid(PL!.regon!),
    near: ['regon'],
    confidence: 0.95,
  },
  {
    id: 'pl-krs',
    label: 'private_id',
    pattern: /\d{10}/u,
    near: ['krs', 'rejestr* przedsiębiorców', 'krajow*'],
    confidence: 0.9,
  },
  {
    id: 'pl-id-card',
    label: 'private_id',
    pattern: /[A-Z]{3} ?\d{6}/u,
    check: weights([7, 3, 1, 9, 7, 3, 1, 7, 3], 10),
    near: ['dow*', 'dokument*', 'legitymując*', 'seri*', 'id card'],
    confidence: 0.95,
  },
  {
    id: 'pl-land-register',
    label: 'private_id',
    pattern: /[A-Z]{2}\d[A-Z]\/\d{8}\/\d/u,
    confidence: 0.95,
  },
  {
    id: 'pl-prosecutor',
    label: 'private_id',
    pattern: /(?:PR )?\d{1,2} Ds\.? \d{1,5}\.(?:[A-Z][a-z]\.)?\d{4}/u,
    confidence: 0.9,
  },
  {
    id: 'pl-driving-licence',
    label: 'private_id',
    pattern: /\d{5}\/\d{2}\/\d{4}/u,
    near: ['praw* jazdy', 'kierowc*', 'kat.'],
    confidence: 0.9,
  },
];

/**
 * The shape of de-case also fits published cases, so it must fill a line: "14 XVII 203/25" counts
 * with only blanks before it and a line break behind, and de-case-near takes it elsewhere beside
 * words such as "az.". The lookahead in at-case bars registers that begin with Ob, Os and the
 * others listed, so "3 Ob 45/24x" is passed over and "23 Cg 45/24x" is taken. ch-case and at-land
 * match from the digits on, and their lookbehind puts the whole reference, prefix included, into
 * value.
 */
const germanSpeaking: readonly Rule[] = [
  {
    id: 'de-case', // on a line of its own: elsewhere it names other cases, which are public
    label: 'private_id',
    pattern: /(?<=(?:^|\n)[ \t]{0,40})\d{1,4} [A-Z][A-Za-z]{0,3} \d{1,5}\/\d{2}(?: [A-Z]{1,3})?(?=[ \t]{0,9}\n)/u,
    languages: ['de'],
    confidence: 0.85,
  },
  {
    id: 'de-case-near',
    label: 'private_id',
    pattern: /(?:[A-Z] )?\d{1,4} [A-Z][A-Za-z]{0,3} \d{1,5}\/\d{2}(?: [A-Z]{1,3})?/u,
    near: ['az.', 'aktenzeichen', 'betreuungsgericht', 'familiengericht', 'nachlassgericht', 'ermittlungsverfahren'],
    languages: ['de'],
    confidence: 0.85,
  },
  {
    id: 'at-case', // the supreme court's cases are public
    label: 'private_id',
    pattern: /\d{1,4} (?!Ob|Os|Bs|Ra|Rv|Nc)[A-Z][A-Za-z]{0,3} \d{1,5}\/\d{2}[a-z]/u,
    languages: ['de'],
    confidence: 0.85,
  },
  {
    id: 'ch-case', // "KEMN.2025.1183"
    label: 'private_id',
    pattern: /20\d{2}\.\d{1,5}(?<=(?<value>(?<!\p{L})[A-Z]{2,5}\.20\d{2}\.\d{1,5}))/u,
    languages: ['de', 'fr', 'it'],
    confidence: 0.85,
  },
  {
    id: 'at-land',
    label: 'private_id',
    pattern: /\d{1,5},? (?:KG|GB) \d{5}(?<=(?<value>EZ \d{1,5},? (?:KG|GB) \d{5}))/u,
    languages: ['de'],
    confidence: 0.9,
  },
  {
    id: 'de-tax-id',
    label: 'private_id',
    pattern: /\d{2} ?\d{3} ?\d{3} ?\d{3}/u,
    check: valid(DE!.idnr!),
    near: ['steuer*', 'idnr', 'id-nr.', 'identifikationsnummer', 'tin', 'tax'],
    confidence: 0.95,
  },
  {
    id: 'de-tax-number',
    label: 'private_id',
    pattern: /\d{2,3}\/\d{3,4}\/\d{4,5}|\d{5}\/\d{5}/u,
    near: ['steuernummer', 'steuer-nr.', 'st.-nr.', 'stnr.', 'finanzamt'],
    confidence: 0.9,
  },
  {
    id: 'de-pension-insurance',
    label: 'private_id',
    pattern: /\d{2} ?\d{6} ?[A-Z] ?\d{3}/u,
    check: valid(DE!.svnr!),
    confidence: 0.95,
  },
  {
    id: 'de-health-insurance',
    label: 'private_id',
    pattern: /[A-Z]\d{9}/u,
    check: germanHealthInsurance,
    near: ['versicher*', 'kvnr', 'krankenkasse', 'kv-nr.', 'egk'],
    confidence: 0.95,
  },
  {
    id: 'de-id-card',
    label: 'private_id',
    pattern: /[CFGHJKLMNPRTVWXYZ][0-9CFGHJKLMNPRTVWXYZ]{8}\d?/u,
    near: ['ausweis*', 'personalausweis*', 'reisepass*', 'passnummer', 'pass-nr.', 'identity card', 'passport'],
    // The pattern would accept nine capital consonants in a row, so at least three digits are
    // required, wherever they stand. "L01X00T47" has six and passes, while "CFGHJK12L" has two and
    // is refused.
    check: (value) => /\d.*\d.*\d/.test(value),
    confidence: 0.9,
  },
  {
    id: 'de-company-register',
    label: 'private_id',
    pattern: /(?:HR[AB]|GnR|VR|PR) ?\d{2,6}(?: [A-Z]{1,2})?/u,
    near: ['amtsgericht', 'handelsregister*', 'registergericht', 'register*', 'ag', 'gmbh'],
    confidence: 0.9,
  },
  {
    id: 'at-social-insurance',
    label: 'private_id',
    pattern: /\d{4} ?\d{6}/u,
    check: valid(AT!.vnr!),
    near: ['sv-nr.', 'svnr', 'sozialversicherung*', 'versicherungsnummer', 'vsnr'],
    confidence: 0.95,
  },
  {
    id: 'at-company-register',
    label: 'private_id',
    pattern: /FN ?\d{2,6} ?[a-z]/u,
    check: valid(AT!.businessid!),
    near: ['firmenbuch*', 'fn', 'handelsgericht', 'landesgericht'],
    confidence: 0.9,
  },
  {
    id: 'ch-ahv',
    label: 'private_id',
    pattern: /756\.?\d{4}\.?\d{4}\.?\d{2}/u,
    check: valid(CH!.ssn!),
    confidence: 0.97,
  },
  {
    id: 'ch-company',
    label: 'private_id',
    pattern: /CHE-?\d{3}\.?\d{3}\.?\d{3}(?: (?:MWST|TVA|IVA))?/u,
    // Cuts off the tax suffix before validation. "CHE-123.456.789" is exactly 15 characters long,
    // so " MWST" behind it falls away. Without the hyphen the number has 14, the cut keeps one
    // blank, and trim removes it.
    check: (value) => valid(CH!.uid!)(value.slice(0, 15).trim()),
    confidence: 0.95,
  },
];

/**
 * A birth number with its slash is taken without near words, but nine or ten bare digits need
 * them, since phone and order numbers look the same. Both birth number rules hand the Czech and
 * the Slovak validator to valid. cz-account accepts any four digits as the bank code and asks for
 * near words; cz-account-of-bank replaces those words with a list of codes, where 0[13678]00
 * stands for 0100, 0300, 0600, 0700 and 0800, and wants at least six digits before the slash.
 */
const czechAndSlovak: readonly Rule[] = [
  {
    id: 'cz-case', // "32 D 911/2025"
    label: 'private_id',
    pattern: /\d{1,3} ?[A-Z][A-Za-z]{0,4} \d{1,5}\/\d{4}(?:-\d{1,4})?/u,
    near: ['značk*', 'zn.', 'č. j.', 'č.j.', 'soud*', 'súd*', 'řízení', 'konani*'],
    confidence: 0.85,
  },
  {
    id: 'cz-birth-number',
    label: 'private_id',
    pattern: /\d{6}\/\d{3,4}/u,
    check: valid(CZ!.rc!, SK!.rc!),
    confidence: 0.95,
  },
  {
    id: 'cz-birth-number-plain',
    label: 'private_id',
    pattern: /\d{9,10}/u,
    check: valid(CZ!.rc!, SK!.rc!),
    near: ['rodné číslo', 'rodného čísla', 'r.č.', 'rč', 'r. č.', 'číslo pojištěnce', 'vs', 'variabilní symbol'],
    confidence: 0.95,
  },
  {
    id: 'cz-company',
    label: 'private_id',
    pattern: /\d{8}|\d{2} \d{3} \d{3}/u,
    check: valid(CZ!.ico!),
    near: ['ičo', 'ič', 'ič:'],
    confidence: 0.95,
  },
  {
    id: 'cz-tax-number',
    label: 'private_id',
    pattern: /(?:CZ|SK)?\d{8,10}/u,
    near: ['dič', 'ič dph', 'ičdph'],
    confidence: 0.95,
  },
  {
    id: 'cz-account',
    label: 'account_number',
    pattern: /(?:\d{2,6}-)?\d{4,10}\/\d{4}/u,
    check: czechAccount,
    near: ['účt*', 'účet', 'bank*', 'č.ú.', 'č. ú.', 'spojení', 'platb*', 'úhrad*'],
    confidence: 0.9,
  },
  {
    id: 'cz-account-of-bank', // by the codes of the Czech banks
    label: 'account_number',
    pattern:
      /(?:\d{2,6}-)?\d{6,10}\/(?:0[13678]00|0710|2010|20[67]0|2[1267]00|2220|22[56]0|30[356]0|3500|4[03]00|5[58]00|6[012378]00|6210|79[15679]0|80[3469]0|8[12]\d0)/u,
    check: czechAccount,
    languages: ['cs'],
    confidence: 0.9,
  },
  {
    id: 'cz-id-card',
    label: 'private_id',
    pattern: /\d{3} ?\d{3} ?\d{3}|[A-Z]{2} ?\d{3} ?\d{3}/u,
    near: ['občansk*', 'občiansk*', 'op č.', 'č. op', 'číslo op', 'op:', 'průkaz*', 'preukaz*'],
    confidence: 0.85,
  },
];

/**
 * A new country group has to be spread in here, as the groups themselves are not exported. The
 * rules keep the order in which they are written.
 */
export const centralEurope: readonly Rule[] = [...poland, ...germanSpeaking, ...czechAndSlovak];
