import { isNamespaceCode, tokenText } from '../../shared/snapshot-tokens';

export interface PromptParts {
  readonly disclaimer?: string;
  readonly task: string;
  /** What the AI wrote from other angles before. The tasks of later steps name these in square brackets. */
  readonly earlier: readonly { readonly lens: string; readonly output: string }[];
  readonly document: string;
  readonly namespace: string;
}

/** All that an AI gets to see: the task, how to treat placeholders, earlier answers, and the document. */
export function buildPromptText({ disclaimer, task, earlier, document, namespace }: PromptParts): string {
  return [
    ...(disclaimer ? [disclaimer] : []),
    `${task} Answer in the language of the document.`,
    buildPlaceholderPreamble(document, namespace),
    ...(earlier.length > 0 ? ['--- EARLIER ANSWERS ---'] : []),
    ...earlier.map(({ lens, output }) => `[${lens}]\n${output}`),
    `--- DOCUMENT (redacted) ---\n${document}`,
  ].join('\n\n');
}

/** What makes an answer restorable. The example is a placeholder of the document itself where it has one. */
function buildPlaceholderPreamble(document: string, namespace: string): string {
  const own = isNamespaceCode(namespace)
    ? document.match(new RegExp(`<PV_${namespace}(?:_[A-Z]{1,24}){1,4}_\\d{1,6}>`))
    : null;
  const example = own?.[0] ?? tokenText('7QK2MX', 'PERSON_1');
  return `Placeholders in angle brackets, such as ${example}, stand for removed personal data. When you use one, copy it exactly as written, character for character, code included. Never translate, inflect, shorten, merge, split, reorder the digits of, or invent placeholders. Do not guess the original values. If a sentence needs a grammatical ending, rephrase around the placeholder instead of attaching a suffix.`;
}
