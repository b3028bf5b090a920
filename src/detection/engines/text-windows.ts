import type { EngineSpan } from './pii-engine';

/** A stretch of text and what a tokenizer made of it. */
export interface Segment<T> {
  readonly start: number;
  readonly content: T;
  /** Tokens. */
  readonly size: number;
  /** True when a sentence or line ends with it. */
  readonly closes: boolean;
}

const sentenceEnd = /[.!?…]["'”»)]*(?=\s)|[。！？]|(?=\n)/g;

/** Splits a text at the ends of sentences and lines, and what is still longer than `most` tokens between words. */
export function segmentText<T>(
  text: string,
  most: number,
  encode: (text: string, start: number) => { readonly content: T; readonly size: number },
): Segment<T>[] {
  const segments: Segment<T>[] = [];
  const add = (start: number, end: number, closes: boolean) => {
    const length = end - start;
    // A token holds a sign at least, and rarely more than eight.
    const encoded = length > most * 16 ? undefined : encode(text.slice(start, end), start);
    if (encoded && (encoded.size <= most || length < 2)) {
      if (encoded.size > 0) segments.push({ start, ...encoded, closes });
      return;
    }
    const middle = start + Math.ceil(length / 2);
    const blank = text.slice(middle, end).search(/\s/);
    let cut = blank >= 0 && middle + blank < end - 1 && blank < length / 4 ? middle + blank : middle;
    if (/[\uDC00-\uDFFF]/.test(text[cut]!) && cut - 1 > start) cut--;
    add(start, cut, false);
    add(cut, end, closes);
  };
  let start = 0;
  for (const { 0: sign, index } of text.matchAll(sentenceEnd)) {
    if (index === start) continue;
    add(start, index + sign.length, true);
    start = index + sign.length;
  }
  if (start < text.length) add(start, text.length, true);
  return segments;
}

/** A run of segments that a model sees at once. */
interface TextWindow {
  readonly from: number;
  /** Exclusive. */
  readonly to: number;
}

/**
 * Lays windows of at most `budget` tokens over the segments. They end where a sentence or line does when one ends in
 * their second half, and each repeats at most `overlap` tokens of the one before, a segment at least.
 */
export function planWindows(segments: readonly Segment<unknown>[], budget: number, overlap: number): TextWindow[] {
  const windows: TextWindow[] = [];
  let from = 0;
  while (from < segments.length) {
    let to = from;
    let size = 0;
    let closed = from;
    while (to < segments.length && (to === from || size + segments[to]!.size <= budget)) {
      size += segments[to]!.size;
      to++;
      if (segments[to - 1]!.closes && size > budget / 2) closed = to;
    }
    if (to < segments.length && closed > from) to = closed;
    windows.push({ from, to });
    if (to === segments.length) break;
    let next = to - 1;
    let repeated = segments[next]!.size;
    while (next - 1 > from && repeated + segments[next - 1]!.size <= overlap) repeated += segments[--next]!.size;
    from = Math.max(next, from + 1);
  }
  return windows;
}

/** A window's place in the text and what was found in it. */
interface WindowFinds {
  readonly start: number;
  readonly end: number;
  readonly spans: readonly EngineSpan[];
}

/** All finds in text order. Where two windows found something at one place, the one that saw more around it counts. */
export function mergeWindowFinds(windows: readonly WindowFinds[]): EngineSpan[] {
  const last = windows.length - 1;
  const found = windows.flatMap(({ start, end, spans }, window) =>
    spans.map((span) => {
      const before = window === 0 ? Number.POSITIVE_INFINITY : span.start - start;
      const behind = window === last ? Number.POSITIVE_INFINITY : end - span.end;
      return { span, window, room: Math.min(before, behind) };
    }),
  );
  const kept = new Set<(typeof found)[number]>();
  let reaching: typeof found = []; // the kept finds that end behind the place looked at
  for (const find of found.sort((a, b) => a.span.start - b.span.start || a.window - b.window)) {
    reaching = reaching.filter(({ span }) => span.end > find.span.start);
    const rivals = reaching.filter(({ window }) => window !== find.window);
    if (rivals.some(({ room }) => room >= find.room)) continue;
    for (const rival of rivals) kept.delete(rival);
    reaching = [...reaching.filter((other) => !rivals.includes(other)), find];
    kept.add(find);
  }
  return [...kept].map(({ span }) => span);
}
