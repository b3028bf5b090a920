import { type KeyboardEvent, memo, useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { labelTone } from '../page/labels';
import type { ResidualGroup } from './group-residual-candidates';
import type { ResidualScan } from './residual-scan';
import { residualSnippet } from './residual-snippet';

interface ResidualListProps {
  readonly scan: ResidualScan;
  readonly groups: readonly ResidualGroup[];
  readonly text: string;
  readonly whenEmpty: string;
}

/** The finds stand below each other, with as much of their sentences on both sides as there is room for. */
function ResidualSnippet({ text, group }: { readonly text: string; readonly group: ResidualGroup }) {
  const { before, match, after } = residualSnippet(text, group.items[0]!);
  return (
    <span dir="auto" className="flex min-w-0 flex-1 font-reading whitespace-pre text-ink-2">
      <span className="flex min-w-0 flex-1 justify-end overflow-hidden mask-l-from-[calc(100%-1.5rem)]">{before}</span>
      <mark
        className="min-w-0 flex-none overflow-hidden text-ellipsis rounded-sm bg-(--tone-soft) px-0.5 text-ink"
        style={labelTone(group.best.label)}
      >
        {match}
      </mark>
      <span className="min-w-0 flex-1 overflow-hidden text-ellipsis">{after}</span>
    </span>
  );
}

/**
 * The suggestions, one a row. The list is one stop for the Tab key: the arrow keys go from row to row and from button to
 * button. When a row goes, the next one takes its place and the focus.
 */
export const ResidualList = memo(function ResidualList({ scan, groups, text, whenEmpty }: ResidualListProps) {
  const { t } = useTranslation();
  const list = useRef<HTMLDivElement>(null);
  const holdsFocus = useRef(false);
  /** The button that the Tab key reaches. Its row is known by its group, or by its place once the group has gone. */
  const [current, setCurrent] = useState({ key: '', row: 0, button: 0 });
  const last = groups.length - 1;
  const place = groups.findIndex(({ key }) => key === current.key);
  const row = place >= 0 ? place : Math.min(current.row, last);

  const focus = (at: number, button: number) =>
    list.current?.querySelector<HTMLElement>(`[data-place="${at}:${button}"]`)?.focus();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the focus can only be lost when the rows change
  useLayoutEffect(() => {
    if (holdsFocus.current && document.activeElement === document.body) focus(row, current.button);
  }, [groups]);

  const press = (event: KeyboardEvent) => {
    const next: Record<string, readonly [row: number, button: number]> = {
      ArrowDown: [Math.min(last, row + 1), current.button],
      ArrowUp: [Math.max(0, row - 1), current.button],
      ArrowRight: [row, 1],
      ArrowLeft: [row, 0],
      Home: [0, current.button],
      End: [last, current.button],
    };
    const target = next[event.key];
    if (!target) return;
    event.preventDefault();
    focus(...target);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys move between the buttons within
    <div
      ref={list}
      onKeyDown={press}
      onFocus={() => (holdsFocus.current = true)}
      onBlur={() => (holdsFocus.current = false)}
    >
      {groups.length === 0 && (
        <p data-place={`-1:${current.button}`} tabIndex={-1} className="py-2 text-ink-2 outline-none">
          {whenEmpty}
        </p>
      )}
      <ul className="py-1 empty:hidden">
        {groups.map((group, index) => {
          const count = group.items.length;
          const button = (number: number) => ({
            'data-place': `${index}:${number}`,
            tabIndex: index === row && number === current.button ? 0 : -1,
            onFocus: () => setCurrent({ key: group.key, row: index, button: number }),
          });
          return (
            <li key={group.key} className="flex h-9.5 items-center gap-3 border-t border-line first:border-0">
              <span className="line-clamp-2 w-28 flex-none text-xs leading-tight text-ink-2">
                {t(`review.residual.kind.${group.best.kind}`)}
              </span>
              <ResidualSnippet text={text} group={group} />
              {count > 1 && (
                <span className="flex-none text-xs text-ink-3">{t('review.residual.places', { count })}</span>
              )}
              <span className="segments flex-none">
                <button
                  type="button"
                  aria-label={t('review.residual.redactAria', { text: group.text })}
                  onClick={() => scan.redact(group)}
                  {...button(0)}
                >
                  {count > 1 ? t('review.residual.redactMany', { count }) : t('review.residual.redact')}
                </button>
                <button
                  type="button"
                  aria-label={t('review.residual.dismissAria', { text: group.text })}
                  onClick={() => scan.dismiss(group)}
                  {...button(1)}
                >
                  {t('review.residual.dismiss')}
                </button>
              </span>
            </li>
          );
        })}
      </ul>
    </div>
  );
});
