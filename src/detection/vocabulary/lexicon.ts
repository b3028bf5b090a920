import { wordSet } from '../word-set';
import { czechAndSlovak } from './languages/cs';
import { german } from './languages/de';
import { english } from './languages/en';
import { spanish } from './languages/es';
import { french } from './languages/fr';
import { italian } from './languages/it';
import { dutch } from './languages/nl';
import { polish } from './languages/pl';
import { portuguese } from './languages/pt';
import { russian } from './languages/ru';
import { turkish } from './languages/tr';
import { ukrainian } from './languages/uk';

/**
 * Words that tell names from other capitalised words. Write them as they are spelt. A star stands for up to four further
 * letters.
 */
interface Lexicon {
  /** What stands before a person's name and nothing else: "Dr". */
  readonly titles: ReadonlySet<string>;
  /** What a contract or a case calls those whom it is about: "Tenant". Nobody has such a name. */
  readonly parties: ReadonlySet<string>;
  /** Who else somebody is in a case, in a house, at work, in a family. A name often follows. */
  readonly roles: ReadonlySet<string>;
  /** Capitalised words of courts, offices, documents, letters and places that nobody is called by. */
  readonly common: ReadonlySet<string>;
  /** Kinds of companies. What stands beside them names one. */
  readonly org: ReadonlySet<string>;
}

/** What the file of a language says. */
export interface Vocabulary extends Lexicon {
  /** How many of the language's surnames end. */
  readonly surnameEndings: ReadonlySet<string>;
  /** How words for what somebody is end: "Schichtführer", "Dentistin". */
  readonly roleEndings?: ReadonlySet<string>;
  /** How nouns end, where every noun has a capital. Who has such a surname stands in `surnames.ts`. */
  readonly nounEndings?: ReadonlySet<string>;
}

/** Languages without capitals, in which names can't be told by their form. */
export const withoutCapitals = new Set(['ja', 'ko', 'zh', 'ar', 'he']);

const vocabularies: Readonly<Record<string, Vocabulary>> = {
  pl: polish,
  en: english,
  de: german,
  fr: french,
  cs: czechAndSlovak,
  sk: czechAndSlovak,
  ru: russian,
  uk: ukrainian,
  es: spanish,
  it: italian,
  pt: portuguese,
  nl: dutch,
  tr: turkish,
};

/** Found in texts of every language. */
const common = wordSet(`
  dla przy nad pod of for the and in on at by from to with january february march april june july august september october
  november december sp zoo llc llp ltd inc plc gmbh bv nv ag kg sa srl sarl vat nip regon krs iban bic swift pdf http https url urls
  www tel fax email gsm id no nr pesel dni nif nie cif siret siren isbn usb info error warn debug
  free general public license version manual file formats commands faq howto there please hello gnu gui gid uid linux debian number numbers
`);
const org = wordSet(`
  sp sa spa srl sarl sas plc ag kg bv nv oy ab as ev gmbh ohg ug ltd llc llp inc co corp corporation company limited group
  holding aps oyj lda ltda
`);

/** A language without lists of its own has the shared words alone. */
export function lexiconFor(language: string): Lexicon {
  const own = vocabularies[language];
  return {
    titles: own?.titles ?? new Set(),
    parties: own?.parties ?? new Set(),
    roles: own?.roles ?? new Set(),
    common: new Set([...(own?.common ?? []), ...common]),
    org: new Set([...(own?.org ?? []), ...org]),
  };
}

/** What a language's surnames, roles and nouns look like. */
export const endingsFor = (language: string): Pick<Vocabulary, 'surnameEndings' | 'roleEndings' | 'nounEndings'> =>
  vocabularies[language] ?? { surnameEndings: new Set() };
