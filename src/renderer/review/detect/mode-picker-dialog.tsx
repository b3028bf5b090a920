/*
 * Lets the user choose a mode, or tick single engines for one run, and passes the choice to the
 * caller before closing. The dialog component owns all the state; the cards and the engine section
 * only draw what they are given and report clicks. It is meant to stay mounted while closed: the
 * selected mode is reset from the current one at each opening, whereas ticked engines last until
 * they are run or cleared.
 */
import clsx from 'clsx';
import { Check, ChevronDown } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { RedactionMode } from '../../../shared/pii';
import { Button } from '../../shell/parts/button';
import { Callout } from '../../shell/parts/callout';
import { Dialog } from '../../shell/parts/dialog';
import { modeOptions, pickableEngines } from './mode-options';

interface ModePickerDialogProps {
  readonly open: boolean;
  /**
   * Null when no mode has been chosen yet, which changes the title and the introduction and brings
   * up the warning.
   */
  readonly currentMode: RedactionMode | null;
  readonly onClose: () => void;
  readonly onSelectAndRun: (mode: RedactionMode) => void;
  /**
   * Gets engine ids only, without a mode; the card that is selected at that moment plays no part
   * in such a run.
   */
  readonly onRunWithOverride: (engines: readonly string[]) => void;
}

/**
 * Both the first state and what a run by hand returns to: section folded, nothing ticked.
 */
const noOverride: Override = { advancedOpen: false, overrideEngines: [] };

/** Asks what kind of document this is, which decides how personal data is looked for. Engines stay ticked while closed. */
export function ModePickerDialog(props: ModePickerDialogProps) {
  const { open, currentMode, onClose, onSelectAndRun } = props;
  const { t } = useTranslation();
  // The pick within the dialog. It reaches the caller only through the run button, so cancelling
  // leaves the current mode as it was.
  const [selectedMode, setSelectedMode] = useState(currentMode);
  // Held here and not in EngineOverride, which unmounts whenever the dialog returns null and would
  // lose the ticks.
  const [override, setOverride] = useState(noOverride);
  // The props that selectedMode was last matched against. They start out equal to the props, so
  // the first render skips the block below.
  const [followed, setFollowed] = useState({ open, currentMode });
  // Adjusts state during render, so React renders again before anything with the old selection is
  // shown. setFollowed must run whenever the condition holds, or the render would repeat without
  // end. Example: opened with "legal", the user picks "medical" and cancels; at the next opening
  // open differs from followed.open, and "legal" is selected again. While the dialog is closed a
  // new currentMode is only noted, since opening applies it anyway.
  if (followed.open !== open || followed.currentMode !== currentMode) {
    setFollowed({ open, currentMode });
    if (open) setSelectedMode(currentMode);
  }
  // Must come after the hooks, which React needs to be called in the same order on each render.
  if (!open) return null;
  return (
    <Dialog
      onClose={onClose}
      title={t(currentMode ? 'modePicker.titlePick' : 'modePicker.titleNew')}
      className="w-270"
      footer={
        <>
          <Button variant="ghost" onClick={onClose}>
            {t('common.cancel')}
          </Button>
          <Button
            disabled={!selectedMode}
            onClick={() => {
              // Can't be null here, because the button is disabled until a mode is selected.
              onSelectAndRun(selectedMode!);
              onClose();
            }}
          >
            {t('modePicker.run')}
          </Button>
        </>
      }
    >
      <p className="max-w-180 text-ink-2">{t(currentMode ? 'modePicker.subPick' : 'modePicker.subNew')}</p>
      {!currentMode && (
        // Keeps its room, so that the cards don't move away under the pointer.
        <Callout look="warn" className={clsx('mt-4', selectedMode && 'invisible')}>
          <strong className="font-semibold">{t('modePicker.noModeTitle')}</strong> {t('modePicker.noModeBody')}
        </Callout>
      )}
      <div className="@container mt-4">
        <div className="-mb-3 grid grid-cols-1 gap-x-3 @lg:grid-cols-2 @4xl:grid-cols-4">
          {(Object.keys(modeOptions) as RedactionMode[]).map((mode) => (
            <ModeCard
              key={mode}
              mode={mode}
              isSelected={mode === selectedMode}
              isCurrent={mode === currentMode}
              onSelect={() => setSelectedMode(mode)}
            />
          ))}
        </div>
      </div>
      <EngineOverride
        override={override}
        onChange={setOverride}
        onRun={() => {
          // Reads the list of this render, which the reset on the next line doesn't alter. Running
          // is what clears the ticks and folds the section; cancelling keeps both.
          props.onRunWithOverride(override.overrideEngines);
          setOverride(noOverride);
          onClose();
        }}
      />
    </Dialog>
  );
}

interface ModeCardProps {
  readonly mode: RedactionMode;
  readonly isSelected: boolean;
  /**
   * Marks the mode now in force. Its chip gives way to the "selected" one when the card is both.
   */
  readonly isCurrent: boolean;
  readonly onSelect: () => void;
}

function ModeCard({ mode, isSelected, isCurrent, onSelect }: ModeCardProps) {
  const { t } = useTranslation();
  const { label, Icon, tagline, engines } = modeOptions[mode];
  const heading = 'mt-3 mb-0.5 text-xs font-medium text-ink-3';
  // The card spans eight rows of the outer grid and has exactly eight children, so that with
  // subgrid the same parts line up across neighbouring cards. Adding or removing a child means
  // changing row-span-8 as well.
  return (
    <button
      type="button"
      aria-pressed={isSelected}
      className={clsx(
        'row-span-8 mb-3 grid grid-rows-subgrid rounded-lg border p-4 text-left text-sm transition-colors',
        isSelected ? 'border-ink ring-1 ring-ink' : 'border-line hover:border-line-strong',
      )}
      onClick={onSelect}
    >
      <span className="flex w-full items-center gap-2">
        <Icon aria-hidden className="size-5" strokeWidth={1.7} />
        <strong className="flex-1 text-lg font-semibold">{label}</strong>
        {isSelected ? (
          <span className="chip bg-ink text-on-ink">
            <Check aria-hidden />
            {t('modePicker.selected')}
          </span>
        ) : (
          isCurrent && <span className="chip">{t('modePicker.current')}</span>
        )}
      </span>
      <span className="mt-1 text-ink-2">{t(tagline)}</span>
      <span className={heading}>{t('modePicker.whenToPick')}</span>
      <span>{t(`modePicker.${mode}.when`)}</span>
      <span className={heading}>{t('modePicker.engines')}</span>
      <ul className="list-inside list-disc marker:text-ink-3">
        {engines.map((engine) => (
          <li key={engine}>{t(`modePicker.engine.${engine}`)}</li>
        ))}
      </ul>
      <span className={heading}>{t('modePicker.behavior')}</span>
      <span className="text-ink-2">{t(`modePicker.${mode}.behavior`)}</span>
    </button>
  );
}

interface Override {
  readonly advancedOpen: boolean;
  /** In the order in which they were ticked. */
  readonly overrideEngines: readonly string[];
}

interface EngineOverrideProps {
  readonly override: Override;
  /**
   * Takes the whole new value, not a change to it, so each caller passes along the field that it
   * leaves alone.
   */
  readonly onChange: (override: Override) => void;
  /**
   * Can only be reached with at least one engine ticked, as its button is disabled for an empty
   * list.
   */
  readonly onRun: () => void;
}

/** Engines picked by hand, for one run. */
function EngineOverride({ override, onChange, onRun }: EngineOverrideProps) {
  const { t } = useTranslation();
  const { advancedOpen, overrideEngines } = override;
  // Appends or filters into a new array. With ["zef"], ticking "opf" gives ["zef", "opf"], and
  // unticking "zef" then leaves ["opf"].
  const tick = (id: string, ticked: boolean) =>
    onChange({
      advancedOpen,
      overrideEngines: ticked ? [...overrideEngines, id] : overrideEngines.filter((each) => each !== id),
    });
  return (
    <div className="mt-4 text-sm">
      <button
        type="button"
        aria-expanded={advancedOpen}
        className="flex items-center gap-1.5 rounded-sm text-ink-2 hover:text-ink"
        onClick={() => onChange({ advancedOpen: !advancedOpen, overrideEngines })}
      >
        <ChevronDown aria-hidden className={clsx('size-4 transition-transform', advancedOpen && 'rotate-180')} />
        {t('modePicker.advanced')}
      </button>
      {advancedOpen && (
        <div className="mt-3 rounded-lg bg-well p-4">
          <p className="max-w-180 text-ink-2">{t('modePicker.advancedBody')}</p>
          <div className="my-3 flex flex-col gap-2">
            {pickableEngines.map((id) => (
              <label key={id} className="flex items-baseline gap-2">
                <input
                  type="checkbox"
                  checked={overrideEngines.includes(id)}
                  onChange={({ target }) => tick(id, target.checked)}
                />
                <span className="font-medium">{t(`modePicker.engine.${id}`)}</span>
                <span className="text-ink-2">{t(`modePicker.override.${id}`)}</span>
              </label>
            ))}
          </div>
          <Button variant="ghost" size="sm" onClick={() => onChange({ advancedOpen, overrideEngines: [] })}>
            {t('modePicker.clear')}
          </Button>
          <Button variant="outline" size="sm" className="ml-2" disabled={!overrideEngines.length} onClick={onRun}>
            {t('modePicker.runOverride')}
          </Button>
        </div>
      )}
    </div>
  );
}
