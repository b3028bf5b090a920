/*
 * Draws a button with the count of values left in clear, coloured by the level of risk, and a
 * panel under it with the details. All figures come ready-made in the risk object; the only state
 * kept here is whether the panel is open. The translated count is both the button's visible text
 * and an input to its accessible name.
 */
import { ShieldAlert, ShieldCheck, ShieldX } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { controlName } from '../../shell/parts/control-name';
import type { ResidualRisk } from '../spans/residual-risk';

/**
 * Indexed by the level of the risk, so a new level needs an entry here. Low is drawn in neutral
 * ink; medium and high get a signal colour.
 */
const looks = {
  low: { Icon: ShieldCheck, text: 'text-ink-2', dot: 'bg-ink-3' },
  medium: { Icon: ShieldAlert, text: 'text-warn', dot: 'bg-warn' },
  high: { Icon: ShieldX, text: 'text-bad', dot: 'bg-bad' },
} as const;

/** How many values the user keeps in clear, and what that risks. */
export function DetectedDataSummary({ risk }: { readonly risk: ResidualRisk }) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  // The detail of a contributor is also its React key in the list below, so details have to differ
  // from each other. A direct contributor gets the bad colour and another one the warning colour,
  // whatever the overall level is.
  const { level, contributors, found, redacted, residual } = risk;
  const { Icon, text, dot } = looks[level];
  const shown = t('review.detectedData.keepDecisions', { count: residual });
  return (
    <div className="no-drag relative -ml-2">
      <button
        type="button"
        aria-expanded={open}
        aria-label={controlName(shown, t('review.detectedData.decisionsAria', { count: residual }))}
        title={t('review.detectedData.limit')}
        className={`inline-flex h-8 items-center gap-1.5 rounded-md px-2 whitespace-nowrap hover:bg-well ${text}`}
        onClick={() => setOpen(!open)}
      >
        <span className={`size-1.5 rounded-full ${dot}`} />
        <Icon aria-hidden className="size-4 flex-none" />
        {shown}
      </button>
      {open && (
        <div className="card absolute top-full left-0 z-30 mt-1 w-90 animate-rise p-4 text-sm shadow-float">
          <p>{t('review.detectedData.limit')}</p>
          {contributors.length > 0 && (
            <ul className="my-3 flex flex-col gap-1.5">
              {contributors.map(({ isDirect, detail }) => (
                <li key={detail} className="flex items-baseline gap-2">
                  <span className={`size-1.5 flex-none rounded-full ${isDirect ? 'bg-bad' : 'bg-warn'}`} />
                  {detail}
                </li>
              ))}
            </ul>
          )}
          <p className="mt-3 text-xs text-ink-3">{t('review.detectedData.receipt', { found, redacted, residual })}</p>
        </div>
      )}
    </div>
  );
}
