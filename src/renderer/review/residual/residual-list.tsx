import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useOneStop } from '../../shell/parts/use-one-stop';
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

/** The suggestions, one a row, each with two buttons. */
export const ResidualList = memo(function ResidualList({ scan, groups, text, whenEmpty }: ResidualListProps) {
  const { t } = useTranslation();
  const oneStop = useOneStop<HTMLUListElement>(2);
  if (groups.length === 0) return <p className="py-2 text-ink-2">{whenEmpty}</p>;
  return (
    <ul {...oneStop} className="py-1">
      {groups.map((group) => {
        const count = group.items.length;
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
                tabIndex={-1}
                aria-label={t('review.residual.redactAria', { text: group.text })}
                onClick={() => scan.redact(group)}
              >
                {count > 1 ? t('review.residual.redactMany', { count }) : t('review.residual.redact')}
              </button>
              <button
                type="button"
                tabIndex={-1}
                aria-label={t('review.residual.dismissAria', { text: group.text })}
                onClick={() => scan.dismiss(group)}
              >
                {t('review.residual.dismiss')}
              </button>
            </span>
          </li>
        );
      })}
    </ul>
  );
});
