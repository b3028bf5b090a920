/*
 * Gathers the echo strategies of eighteen languages, each built in its own module, into one list.
 */
import type { EchoStrategy } from './echo-strategy';
import { arabic } from './languages/ar';
import { czech } from './languages/cs';
import { german } from './languages/de';
import { english } from './languages/en';
import { spanish } from './languages/es';
import { french } from './languages/fr';
import { hebrew } from './languages/he';
import { italian } from './languages/it';
import { japanese } from './languages/ja';
import { korean } from './languages/ko';
import { dutch } from './languages/nl';
import { polish } from './languages/pl';
import { portuguese } from './languages/pt';
import { russian } from './languages/ru';
import { slovak } from './languages/sk';
import { turkish } from './languages/tr';
import { ukrainian } from './languages/uk';
import { chinese } from './languages/zh';

/**
 * A new language needs an entry here as well as its import. The list is readonly to the type
 * checker only; it is not frozen, and all importers share the same array.
 */
export const allLanguages: readonly EchoStrategy[] = [
  polish,
  english,
  german,
  spanish,
  french,
  italian,
  dutch,
  portuguese,
  russian,
  slovak,
  czech,
  turkish,
  ukrainian,
  arabic,
  hebrew,
  japanese,
  korean,
  chinese,
];
