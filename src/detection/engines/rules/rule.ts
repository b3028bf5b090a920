import type { PiiLabel, RedactionMode } from '../../../shared/pii';

/**
 * One row of the recogniser table.
 *
 * Words in `after` and `near` are compared without regard to capitals and accents. A blank also stands for "_", "-" or
 * nothing ("api key" finds API_KEY and apiKey). A star behind a word stands for any ending ("urodz*", "praw* jazdy"), one
 * at the beginning for any beginning. A colon at the end asks for a ":" or "=" behind the word.
 */
export interface Rule {
  readonly id: string;
  readonly label: PiiLabel;
  /**
   * What the value looks like. It is only found between the borders of words. Blanks and dashes of every kind count as
   * " " and "-", digits of every script as 0 to 9. A group named `value` marks the part to find.
   */
  readonly pattern: RegExp;
  /** How the text before the value must end. Tried last, so it may look far back without making the rule slow. */
  readonly behind?: RegExp;
  /** How sure a find is, 0 to 1. */
  readonly confidence: number;
  /** Tells by check digits and the like whether it is one; what fails is dropped. */
  readonly check?: (value: string) => boolean;
  /** Words of which one stands right before the value: "Passport no.: ...". */
  readonly after?: readonly string[];
  /** Words of which one stands close by, up to 60 signs before or 24 signs behind. */
  readonly near?: readonly string[];
  /** Only for texts in these languages, and for texts whose language is not known. */
  readonly languages?: readonly string[];
  readonly modes?: readonly RedactionMode[];
  /** What it finds are things as well where a text is about programs: "a folder called Mail". */
  readonly notInManuals?: true;
  /** Not for texts that hold this. Only rules without `after` and `near` are asked. */
  readonly unless?: RegExp;
}
