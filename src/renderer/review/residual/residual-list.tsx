/*
 * Shows groups of suggestions as a virtual list in which a row offers to redact or dismiss its
 * whole group. ResidualList picks the rows to render from the scroll position and the focus, and
 * fills the space between them with empty items of the right height. A row calls straight into the
 * ResidualScan it was given, and the list changes when new groups come back down through the
 * props.
 */
import { useVirtualizer } from '@tanstack/react-virtual';
import { Fragment, memo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { controlName } from '../../shell/parts/control-name';
import { useOneStop } from '../../shell/parts/use-one-stop';
import { labelTone } from '../labels';
import { gapsAround, rangeWith } from '../virtual-rows';
import type { ResidualGroup } from './group-residual-candidates';
import type { ResidualScan } from './residual-scan';
import { residualSnippet } from './residual-snippet';

/**
 * Has to match the row's class h-9.5: with Tailwind's default spacing and a 16px root that is 9.5
 * × 4 = 38 pixels. Rows are not measured, so a mismatch would shift the gaps and the scroll
 * height.
 */
const rowHeight = 38;

interface ResidualListProps {
  readonly scan: ResidualScan;
  readonly groups: readonly ResidualGroup[];
  readonly text: string;
  readonly whenEmpty: string;
  /**
   * Null until the surrounding element has been mounted.
   */
  readonly scroller: Element | null;
}

/** The finds stand below each other, with as much of their sentences on both sides as there is room for. */
function ResidualSnippet({ text, group }: { readonly text: string; readonly group: ResidualGroup }) {
  // Shows the surroundings of the first place only, which is the earliest in the text. The other
  // places appear just as a count in the row.
  const { before, match, after } = residualSnippet(text, group.items[0]!);
  return (
    <span dir="auto" className="flex min-w-0 flex-1 font-reading whitespace-pre text-ink-2">
      <span className="flex min-w-0 flex-1 justify-end overflow-hidden mask-l-from-[calc(100%-1.5rem)]">{before}</span>
      <mark
        className="min-w-0 overflow-hidden text-ellipsis rounded-sm bg-(--tone-soft) px-0.5 text-ink"
        style={labelTone(group.best.label)}
      >
        {match}
      </mark>
      <span className="min-w-0 flex-1 overflow-hidden text-ellipsis">{after}</span>
    </span>
  );
}

/** The suggestions, one a row, each with two buttons. Only those in view exist, the ends, and the one with the focus. */
export const ResidualList = memo(function ResidualList(props: ResidualListProps) {
  const { scan, groups, text, whenEmpty, scroller } = props;
  // Two per row stands for the two buttons of ResidualRow and has to change with them. onFocus is
  // taken out of the spread because the list adds its own step before it.
  const { ref, onFocus, ...oneStop } = useOneStop<HTMLUListElement>({ perRow: 2 });
  // A ref is enough, as moving the focus needs no render by itself: the index is read the next
  // time the range is worked out.
  const focused = useRef(0);
  const last = groups.length - 1;
  const rows = useVirtualizer({
    count: groups.length,
    getScrollElement: () => scroller,
    estimateSize: () => rowHeight,
    overscan: 12,
    // The focused row stays rendered when scrolled away, otherwise its button would leave the page
    // and the focus with it. The index is capped because the list can shrink: 9 becomes 4 when
    // five rows are left.
    rangeExtractor: (range) => rangeWith(range, 0, Math.min(focused.current, last), last),
  });
  // Stands after the hooks, which have to run in the same order on each render.
  if (groups.length === 0) return <p className="py-2 text-ink-2">{whenEmpty}</p>;
  const items = rows.getVirtualItems();
  const gaps = gapsAround(items, rows.getTotalSize());
  return (
    <ul
      ref={ref}
      {...oneStop}
      className="pb-1"
      onFocus={(event) => {
        // Focus events from the buttons bubble up to here, and data-index on the row tells which
        // one it was. Gap items hold nothing that takes focus.
        focused.current = Number(event.target.closest('li')!.dataset.index);
        onFocus(event);
      }}
    >
      {items.map(({ index }, at) => {
        const group = groups[index]!;
        return (
          <Fragment key={group.key}>
            {gaps[at]! > 0 && <li role="presentation" style={{ height: gaps[at] }} />}
            <ResidualRow scan={scan} group={group} text={text} index={index} />
          </Fragment>
        );
      })}
    </ul>
  );
});

interface ResidualRowProps extends Pick<ResidualListProps, 'scan' | 'text'> {
  readonly group: ResidualGroup;
  readonly index: number;
}

function ResidualRow({ scan, group, text, index }: ResidualRowProps) {
  const { t } = useTranslation();
  // From two places on, the button names the count, because one click redacts all of them.
  const count = group.items.length;
  const redact = count > 1 ? t('review.residual.redactMany', { count }) : t('review.residual.redact');
  const dismiss = t('review.residual.dismiss');
  return (
    <li data-index={index} className="flex h-9.5 items-center gap-3 border-t border-line first:border-0">
      <span className="line-clamp-2 w-28 flex-none text-xs leading-tight text-ink-2">
        {t(`review.residual.kind.${group.best.kind}`)}
      </span>
      <ResidualSnippet text={text} group={group} />
      {count > 1 && <span className="flex-none text-xs text-ink-3">{t('review.residual.places', { count })}</span>}
      <span className="segments flex-none">
        <button
          type="button"
          tabIndex={-1}
          aria-label={controlName(redact, t('review.residual.redactAria', { text: group.text }))}
          onClick={() => scan.redact(group)}
        >
          {redact}
        </button>
        <button
          type="button"
          tabIndex={-1}
          aria-label={controlName(dismiss, t('review.residual.dismissAria', { text: group.text }))}
          onClick={() => scan.dismiss(group)}
        >
          {dismiss}
        </button>
      </span>
    </li>
  );
}
