import { i18n } from './i18n';

/** A language as dates and numbers are written in it, with Latin digits everywhere. */
export const withLatinDigits = (language: string): string => `${language}-u-nu-latn`;

const units = { hour: 3_600_000, minute: 60_000, second: 1000 } as const;

/** A duration in the interface's language, as its two largest units: "2 min 5 sec". */
export function formatDuration(milliseconds: number): string {
  let rest = Math.max(0, Math.round(milliseconds / 1000)) * 1000;
  const parts = Object.entries(units).flatMap(([unit, length]) => {
    const value = Math.floor(rest / length);
    rest -= value * length;
    return value > 0 || (unit === 'second' && milliseconds < 60_000)
      ? [
          new Intl.NumberFormat(withLatinDigits(i18n.language), { style: 'unit', unit, unitDisplay: 'short' }).format(
            value,
          ),
        ]
      : [];
  });
  return parts.slice(0, 2).join(' ');
}

/** Dates without a time zone, as the database writes them, are UTC. */
const readDate = (date: Date | string): Date =>
  new Date(
    typeof date === 'string' && /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(date) ? `${date.replace(' ', 'T')}Z` : date,
  );

/** A date in parts of your choice. "" for what is none. */
export function writeDate(date: Date | string, language: string, style: Intl.DateTimeFormatOptions): string {
  const day = readDate(date);
  return Number.isNaN(day.getTime()) ? '' : new Intl.DateTimeFormat(withLatinDigits(language), style).format(day);
}

/** A day such as "12 Dec 2026". */
export const formatDate = (date: Date | string, language = i18n.language): string =>
  writeDate(date, language, { dateStyle: 'medium' });

/** A moment of the last months, such as "12 Dec, 09:41". */
export const formatMoment = (date: Date | string, language = i18n.language): string =>
  writeDate(date, language, { day: 'numeric', month: 'short', hour: '2-digit', minute: '2-digit' });
