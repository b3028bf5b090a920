/* The form of a chat message, as Slack's incoming webhooks take it. */

interface SlackText {
  readonly type: 'plain_text' | 'mrkdwn';
  readonly text: string;
  readonly emoji?: true;
  readonly verbatim?: true;
}

export type SlackBlock =
  | { readonly type: 'header' | 'section'; readonly text: SlackText }
  | { readonly type: 'section'; readonly fields: readonly SlackText[] }
  | { readonly type: 'context'; readonly elements: readonly SlackText[] }
  | { readonly type: 'divider' };

export const header = (text: string): SlackBlock => ({
  type: 'header',
  text: { type: 'plain_text', text, emoji: true },
});
export const section = (text: string): SlackBlock => ({ type: 'section', text: markup(text) });
export const fields = (...texts: readonly string[]): SlackBlock => ({ type: 'section', fields: texts.map(markup) });
export const context = (text: string): SlackBlock => ({ type: 'context', elements: [markup(text)] });
export const divider: SlackBlock = { type: 'divider' };

/** Slack refuses a message with a longer text. */
const longestText = 3000;

const escapes: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => escapes[sign]!);
const unescaped = (text: string) =>
  text.replace(/&(?:amp|lt|gt);/g, (code) => Object.keys(escapes).find((sign) => escapes[sign] === code)!);

/** Bold and emoji count. A name in the text calls nobody, and an address is no link. */
const markup = (text: string): SlackText => ({
  type: 'mrkdwn',
  text: escaped(text)
    .slice(0, longestText)
    .replace(/&[a-z]*$/, ''),
  verbatim: true,
});

/** Lines as they are, in as many blocks as they need. */
export function codeSections(title: string, lines: string): readonly SlackBlock[] {
  const parts = [''];
  for (const line of lines.split('\n')) {
    if (escaped(parts.at(-1)! + line).length > longestText - 100) parts.push('');
    parts.push(`${parts.pop()}${line}\n`);
  }
  return parts.map((part, index) => section(`${index ? '' : `*${title}*\n`}\`\`\`${part.slice(0, -1)}\`\`\``));
}

/** A message as a text that a person can read and pass on. */
export function feedbackMessageToText({ blocks }: { readonly blocks: readonly SlackBlock[] }): string {
  const withoutFirstBold = (text: string) => text.replace(/^\*([^*\n]+)\*/, '$1');
  const withoutMarkup = (text: string) =>
    text
      .replace(/:[a-z_]+:/g, '')
      .replace(/\*([^*\n]+)\*/g, '$1')
      .replace(/\s+/g, ' ')
      .trim();
  const paragraphs = blocks.map((block) => {
    if (block.type === 'header') return withoutMarkup(block.text.text);
    if ('text' in block) return withoutFirstBold(block.text.text);
    if ('fields' in block)
      return block.fields.map(({ text }) => withoutFirstBold(text).replace(/\n/g, ' ')).join(' | ');
    if ('elements' in block) return block.elements.map(({ text }) => withoutMarkup(text)).join(' ');
    return '';
  });
  return unescaped(paragraphs.filter(Boolean).join('\n\n'));
}
