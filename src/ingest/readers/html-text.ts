import type { AnyNode, Element, ParentNode } from 'domhandler';
import { type PairedNarrationTag, tagged, withoutReaderSigns } from '../../shared/narration-tags';

/** What a browser shows on lines of its own. */
const blockTags = new Set(
  `address article aside blockquote body caption center dd details dialog div dl dt fieldset figcaption figure footer
  form h1 h2 h3 h4 h5 h6 header hr html legend li main menu nav ol option p pre section summary table tbody tfoot thead
  tr ul`.split(/\s+/),
);
const headingTags = new Set(['h1', 'h2', 'h3', 'h4', 'h5', 'h6']);
const emphasisTags: Readonly<Record<string, PairedNarrationTag>> = {
  i: 'italic',
  em: 'italic',
  b: 'bold',
  strong: 'bold',
};

export const nonContent = 'script, style, noscript, template';

interface HtmlBlock {
  /** Empty for text that stands between blocks. */
  readonly tag: string;
  readonly nodes: readonly AnyNode[];
}

const isElement = (node: AnyNode | null): node is Element => node !== null && 'name' in node && 'attribs' in node;
const isBlock = (node: AnyNode): node is Element => isElement(node) && blockTags.has(node.name);

/** The blocks of a document in reading order. With `deep`, also those inside other blocks, down to single paragraphs. */
export function* blocksOf(parent: ParentNode, deep = false): Generator<HtmlBlock> {
  let loose: AnyNode[] = [];
  for (const node of parent.children) {
    if (!isBlock(node)) {
      loose.push(node);
      continue;
    }
    yield { tag: '', nodes: loose };
    loose = [];
    if (deep && holdsParagraphs(node)) yield* blocksOf(node, deep);
    else yield { tag: node.name, nodes: [node] };
  }
  yield { tag: '', nodes: loose };
}

const holdsParagraphs = ({ name, children }: Element): boolean =>
  !['blockquote', 'pre', 'table'].includes(name) && !headingTags.has(name) && children.some(isBlock);

/**
 * The text of some nodes: blocks and `br` on lines of their own, cells apart by a stroke, no blank lines, and tags around
 * quotations and, with `emphasis`, around italic and bold text, which are still to be finished. What is preformatted comes out exactly as it stands.
 */
export function textOf(nodes: readonly AnyNode[], emphasis = true): string {
  const preformatted: string[] = [];

  function readAll(children: readonly AnyNode[], exact: boolean): string {
    let text = '';
    for (const child of children) {
      if (child.type === 'text') {
        const data = withoutReaderSigns(child.data);
        text += exact ? data : data.replace(/[ \t\r\n\f]+/g, ' ');
      }
      if (isElement(child)) text += read(child, exact);
      else if ('children' in child) text += readAll(child.children, exact);
    }
    return text;
  }

  function read(element: Element, exact: boolean): string {
    const { name } = element;
    if (name === 'br') return '\n';
    let text = readAll(element.children, exact || name === 'pre' || name === 'code');
    const tag = emphasisTags[name];
    if (tag && emphasis && text.trim()) text = tagged(tag, text);
    if (name === 'blockquote' && text.trim()) text = tagged('quote', text.trim());
    if ((name === 'pre' || name === 'code') && !exact && text) text = `\0${preformatted.push(text) - 1}\0`;
    if (isCell(element)) return text.trim() + (isCell(nextElement(element)) ? ' | ' : '');
    return blockTags.has(name) ? `\n${text}\n` : text;
  }

  const lines = readAll(nodes, false).split('\n');
  return lines
    .map((line) => line.trim())
    .filter(Boolean)
    .join('\n')
    .replace(/\0(\d+)\0/g, (_, slot) => preformatted[slot]!);
}

/** The text of a heading, which is one line without emphasis. */
export const titleOf = (nodes: readonly AnyNode[]): string =>
  textOf(nodes, false)
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .join(' ');

const isCell = (node: AnyNode | null): boolean => isElement(node) && (node.name === 'td' || node.name === 'th');

function nextElement(node: AnyNode): AnyNode | null {
  let next = node.next;
  while (next && !isElement(next)) next = next.next;
  return next;
}
