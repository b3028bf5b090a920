import type { DetectOptions, EngineSpan, PiiEngine } from './pii-engine';
import { rules } from './rules/first-rules';

const finders = rules.map((rule) => ({
  ...rule,
  finder: new RegExp(
    `(?<![\\p{L}\\p{M}\\p{N}])(?:${rule.pattern.source})(?![\\p{L}\\p{M}\\p{N}])`,
    `${rule.pattern.flags}g`,
  ),
}));

/** Finds what has a form of its own: numbers with check digits, addresses of the net, keys, companies. Needs no files. */
export class RegexEngine implements PiiEngine {
  readonly id = 'presidio';

  isReady(): boolean {
    return true;
  }

  async detect(text: string, _options: DetectOptions = {}): Promise<EngineSpan[]> {
    const spans = finders.flatMap(({ finder, label, confidence, near, validate }) =>
      [...text.matchAll(finder)]
        .filter(
          ({ 0: value, index }) =>
            (!validate || validate(value)) && (!near || near.test(text.slice(Math.max(0, index - 40), index))),
        )
        .map(({ 0: value, index }) => ({ start: index, end: index + value.length, text: value, label, confidence })),
    );
    return spans.sort((a, b) => a.start - b.start || b.end - a.end);
  }
}
