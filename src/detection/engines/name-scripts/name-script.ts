import type { Range } from '../../ranges';
import type { Signs } from './signs';

/** What may be a name, and how much it tells by itself. */
export interface ScoredName extends Range {
  readonly points: number;
  /** No list holds it. */
  readonly isUnknown?: boolean;
}

/** A name needs so many points, from itself and from what stands beside it. */
export const enoughPoints = 6;

/**
 * What a language without capitals says about its names. A known surname with a known given name has enough points, and
 * so has nearly any word behind "Mr".
 */
export interface NameScript {
  /** All that may be a name and begins here, such as a surname alone and the same one with a given name. */
  readonly namesAt: (text: string, start: number) => Iterable<ScoredName>;
  /** Whether a name that needs no sign beside it may begin here. Asked at every letter, so it must be fast. */
  readonly mayBegin: (text: string, at: number) => boolean;
  /** The longest name that may stand before a title, in letters. */
  readonly longest: number;
  /** Labels and what people are called before their name. At most a blank, a bracket or a quotation mark follows. */
  readonly before: Signs;
  /** What people are called behind their name, and what makes something else of it. */
  readonly behind: Signs;
  /** What a name has for standing alone in its line or column. */
  readonly alone?: number;
  /** How a name is read, in brackets behind it. */
  readonly reading?: RegExp;
  /** Whether a word begins here: "孫" is none in "子孫". */
  readonly beginsWord: (text: string, at: number) => boolean;
  /** Whether a word may end here, but for what is written together with it. */
  readonly endsWord: (text: string, at: number) => boolean;
  /** Whether a place is a word of its own, and not a part of another one. */
  readonly isWord: (text: string, place: Range & Pick<ScoredName, 'isUnknown'>) => boolean;
  /** Whether a name is an ordinary word as well, which a text may be full of. */
  readonly isAlsoWord?: (name: string) => boolean;
  /** Where a name ends with what it takes on here. */
  readonly endOfForm?: (text: string, end: number) => number;
  /** All by which the owner of a name may be called, the name itself among them. */
  readonly partsOf: (name: string) => Iterable<string>;
}
