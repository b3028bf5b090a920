/*
 * Draws the states of projects as a group of chips that behave as radio buttons, with an icon and
 * colour for each state. The chosen value belongs to the parent; a click only reports the next
 * one.
 */
import clsx from 'clsx';
import { useTranslation } from 'react-i18next';
import type { DisplayStatus } from '../../shell/parts/project-status';
import { statusIcons } from '../../shell/parts/project-status-badge';
import { useOneStop } from '../../shell/parts/use-one-stop';

interface StatusFilterGroupProps {
  /**
   * Empty for all states, which checks the first chip.
   */
  readonly value: DisplayStatus | '';
  /**
   * Clicking the checked chip gives '' and so returns to all: with 'pending' chosen, a second
   * click on it reports ''.
   */
  readonly onChange: (value: DisplayStatus | '') => void;
}

/**
 * Sets the order on screen. The empty string comes first and stands for all.
 */
const choices = ['', 'pending', 'extracting', 'awaiting', 'generating', 'complete'] as const;

/**
 * Keyed by the status type, so a newly added status does not compile until it has colours here.
 */
const colors: Record<DisplayStatus, string> = {
  pending: 'aria-checked:border-edge aria-checked:bg-well [&>svg]:text-ink-3',
  extracting: 'aria-checked:border-info aria-checked:bg-info-soft [&>svg]:text-info',
  awaiting: 'aria-checked:border-warn aria-checked:bg-warn-soft [&>svg]:text-warn',
  generating: 'aria-checked:border-busy aria-checked:bg-busy-soft [&>svg]:text-busy',
  complete: 'aria-checked:border-good aria-checked:bg-good-soft [&>svg]:text-good',
};

/** Chooses one state of projects, or all of them. */
export function StatusFilterGroup({ value, onChange }: StatusFilterGroupProps) {
  const { t } = useTranslation();
  const oneStop = useOneStop({ perRow: 1, isRing: true });
  return (
    <div {...oneStop} role="radiogroup" aria-label={t('statusFilter.ariaLabel')} className="flex flex-wrap gap-1.5">
      {choices.map((status) => {
        // Stays '' for the first choice, which is then drawn without an icon.
        const Icon = status && statusIcons[status];
        return (
          // biome-ignore lint/a11y/useSemanticElements: a radio button would select while the arrow keys pass it
          <button
            key={status}
            type="button"
            role="radio"
            tabIndex={-1}
            aria-checked={status === value}
            className={clsx(
              'chip h-8 border border-transparent bg-transparent px-3 hover:bg-well',
              status ? `aria-checked:text-ink ${colors[status]}` : 'aria-checked:bg-ink aria-checked:text-on-ink',
            )}
            onClick={() => onChange(status === value ? '' : status)}
          >
            {Icon && <Icon aria-hidden />}
            {t(status ? `status.${status}` : 'statusFilter.all')}
          </button>
        );
      })}
    </div>
  );
}
