import type { TextRange } from '../../../shared/page-quality';

/** Where a point of the page lies in the text, or null outside the pane. Each block names its place as `data-start`. */
function offsetOf(pane: Element, node: Node, offset: number): number | null {
  if (!pane.contains(node)) return null;
  const element = node instanceof Element ? node : node.parentElement;
  const block = element?.closest<HTMLElement>('[data-start]');
  if (!block) {
    const next = node.childNodes[offset];
    const blocks = [...pane.querySelectorAll<HTMLElement>('[data-start]')];
    const after = blocks.find((each) => next?.contains(each));
    return Number(after ? after.dataset.start : blocks.at(-1)?.dataset.end);
  }
  const before = document.createRange();
  before.selectNodeContents(block);
  before.setEnd(node, offset);
  return Number(block.dataset.start) + before.toString().length;
}

/** The stretch of the text that a selection covers, or null when it leaves the pane or is empty. */
export function selectionOffsets(pane: Element, range: Range): TextRange | null {
  const start = offsetOf(pane, range.startContainer, range.startOffset);
  const end = offsetOf(pane, range.endContainer, range.endOffset);
  return start === null || end === null || end <= start ? null : { start, end };
}
