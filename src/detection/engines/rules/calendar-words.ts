const languages = ['en', 'de', 'de-AT', 'fr', 'es', 'it', 'nl', 'pt', 'pl', 'cs', 'sk', 'ru', 'uk', 'tr'];

/** The first days of the months of 2024, which fall on every day of the week. */
const days = Array.from({ length: 12 }, (_, month) => new Date(2024, month, 1));

/** The names in all languages that the system writes for a part of these days. */
const namesOf = (part: 'weekday' | 'month', ...formats: Intl.DateTimeFormatOptions[]): ReadonlySet<string> =>
  new Set(
    languages.flatMap((language) =>
      formats.flatMap((format) => {
        const writer = new Intl.DateTimeFormat(language, format);
        return days.map((day) => writer.formatToParts(day).find(({ type }) => type === part)!.value);
      }),
    ),
  );

/** "Wednesday", "Wed", "mié" */
export const namesOfWeekdays = () => namesOf('weekday', { weekday: 'long' }, { weekday: 'short' });

/** As they stand alone and, where it differs, in a date: "styczeń", "stycznia". */
export const namesOfMonths = () => namesOf('month', { month: 'long' }, { month: 'long', day: 'numeric' });
