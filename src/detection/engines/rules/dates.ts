/** Any word that may be a month. */
const month = "(?:of |de |del |d’|d')?\\p{L}{3,12}\\.?,?";
/** A whole date as people write it in any language. */
export const date = [
  '\\d{4}[./-]\\d{1,2}[./-]\\d{1,2}',
  '\\d{1,2} ?[./-] ?\\d{1,2} ?[./-] ?\\d{2,4}',
  '\\d{1,2}-\\p{Lu}\\p{Ll}{2}-\\d{2,4}',
  '\\d{1,2} (?:Jan|Feb|Mar|Apr|May|June?|July?|Aug|Sept?|Oct|Nov|Dec) \\d{2}(?![\\d:.])',
  `\\d{1,2}(?:st|nd|rd|th|er|º|°|\\.|[»”"])? (?:day )?${month} (?:de |del )?\\d{4}`,
  '\\p{Lu}\\p{L}{2,11}\\.? \\d{1,2}(?:st|nd|rd|th)?,? \\d{4}',
  '(?:\\d{4}|(?:昭和|平成|令和|大正)(?:\\d{1,2}|元)) ?[年년] ?\\d{1,2} ?[月월] ?\\d{1,2} ?[日일]',
].join('|');
/** How the names of months begin in the languages that write them with Latin or Cyrillic letters. */
export const monthNames =
  '(?:jan|jän|gen|ene|sty|led|f[eéè]v|feb|lut|úno|m[aä]r|mrt|brez|b[řr]e|apr|avr|abr|kwi|dub|ma[iygjr]|kv[ěe]|juin|juil|jun|jul|giu|lug|cze|lip|červ|aug|ao[uû]|ago|sie|srp|sep|set|wrz|zář|o[ckt]t|out|paź|říj|nov|lis|d[eé]c|dic|dez|gru|pro|янв|січ|фев|лют|мар|бер|апр|кві|ма[йя]|тра|июн|чер|июл|лип|авг|сер|сен|вер|окт|жов|ноя|лис|дек|гру)\\p{L}{0,8}';
/** "12 mars", "14/06" */
export const dayAndMonth = `\\d{1,2}(?:st|nd|rd|th|er|º|°|\\.)? (?:of |de )?${monthNames}|\\d{1,2}(?:/\\d{1,2}(?![/\\d])|\\.\\d{1,2}\\.(?!\\d))`;
export const weekday = '(?:\\p{L}{2,10}[.,]{0,2} )?';
export const yearMark = '(?: ?(?:[rгр](?:\\.|(?!\\p{L}))|roku|года|року))?';

/** With a time behind it, a date tells when a machine did something, but not in "3 May 2024, 6.30pm". */
export const noTime = '(?!(?:(?<=[./-]\\d{1,4}),)?[ T]{0,3}(?:à |às |um |o |at )?\\d{1,2}[:.]\\d{2}(?!\\d|\\.\\d))';

/** Whether the numbers may be a day and a month: "0.8.13" is a version. */
export const isDay = (value: string): boolean => {
  const [, first, second] = /^(\d{1,2})\D{1,3}(\d{1,2})\D/.exec(value) ?? [];
  const numbers = [Number(first ?? 1), Number(second ?? 1)].sort((a, b) => a - b);
  return numbers[0]! > 0 && numbers[0]! <= 12 && numbers[1]! <= 31;
};
export const isFullDay = (value: string): boolean => isDay(value) && /(?:1\d|2[01])\d{2}/.test(value);

/** "12/5" is a date, "88/26" the 88th paper of a year. */
export const isDate = (value: string) =>
  /^(?:\d{1,2}[./-]\d{1,2}(?:[./-]\d{2,4})?|\d{4}[./-]\d{1,2}[./-]\d{1,2})$/.test(value) && isDay(`${value} `);

export const englishMonth =
  '(?:Jan(?:uary)?|Feb(?:ruary)?|Mar(?:ch)?|Apr(?:il)?|May|June?|July?|Aug(?:ust)?|Sept?(?:ember)?|Oct(?:ober)?|Nov(?:ember)?|Dec(?:ember)?)(?!\\p{L})';
export const ordinal = '(?:st|nd|rd|th)?';

/** How the months begin in Polish, Czech, Slovak, Russian and Ukrainian. */
export const slavicMonth =
  '(?:stycz|lut|mar[czt]|kwie|maj|czerw|lip|sierp|wrze|paźdz|listop|grud|led|únor|břez|dub|květ|červ|srp|září|říj|pros|januá|febru|apríl|máj|jún|júl|august|septem|októb|novem|decem|январ|феврал|апрел|ма[яр]|июн|июл|август|сентяб|октяб|нояб|декаб|січ|лют|берез|квіт|трав|черв|лип|серп|верес|жовт|листоп|груд)\\p{L}{0,6}';
export const slavic = ['pl', 'cs', 'sk', 'ru', 'uk'];
