/*
 * Draws the part of the extraction settings that picks extra languages for the text. It keeps no
 * state of its own: the checkboxes and radio choices show what the settings model holds, call its
 * methods, and are drawn again when it changes. The language list opens with the main checkbox,
 * and the choice of mode appears once at least one language is chosen.
 */
import { ChevronDown } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { RadioChoice } from '../../shell/parts/radio-choice';
import { type localOcrLanguages, withFlag } from './ocr-languages';
import { canAddLanguages, isTranscriptionOnly, type OcrSettings } from './ocr-settings';

/**
 * The ids go to the settings as `extractionMode`, while names and descriptions are translation
 * keys. `as const` keeps them as literal types, not plain strings.
 */
const extractionModes = [
  { id: 'smart', name: 'ocrModal.smartMode', description: 'ocrModal.smartModeDesc' },
  { id: 'parallel-ocr', name: 'ocrModal.fullOCRMode', description: 'ocrModal.fullOCRModeDesc' },
] as const;

interface FurtherLanguagesProps {
  readonly settings: OcrSettings;
  /**
   * Typed by what `localOcrLanguages` returns, so the list follows that function when its entries
   * change.
   */
  readonly languages: ReturnType<typeof localOcrLanguages>;
}

/** Chooses in which other languages the text is made, too. */
export function FurtherLanguages({ settings, languages }: FurtherLanguagesProps) {
  const { t } = useTranslation();
  const state = useModel(settings);
  // The list depends on `multiLanguage`, but the chip and the modes depend on `targets`: one
  // target reads "1 language selected", three read "3 languages selected".
  const { multiLanguage, targets, extractionMode } = state;
  // Disables only the main checkbox and shows the reason below it: either the model can only
  // transcribe, or the local server is needed.
  const isAllowed = canAddLanguages(state);
  // `toggleMultiLanguage` is handed over as a bare function, so it must work without being called
  // on `settings`.
  return (
    <div>
      <label className="flex items-center gap-3 text-sm font-medium">
        <input type="checkbox" disabled={!isAllowed} checked={multiLanguage} onChange={settings.toggleMultiLanguage} />
        {t('ocrModal.multiLanguage')}
        {targets.length > 0 && (
          <span className="chip">{`${targets.length} ${targets.length === 1 ? 'language' : 'languages'} selected`}</span>
        )}
      </label>
      {!isAllowed && (
        <p className="mt-1.5 text-sm text-ink-3">
          {t(
            isTranscriptionOnly(state)
              ? 'ocrModal.multiLanguageNeedsTranslationModel'
              : 'ocrModal.multiLanguageNeedsOllama',
          )}
        </p>
      )}
      {multiLanguage && (
        <details open className="group mt-3 rounded-md border border-line-strong">
          <summary className="flex list-none items-center justify-between px-4 py-2.5 text-sm">
            {t('ocrModal.selectLanguages')}
            <ChevronDown aria-hidden className="size-4 text-ink-3 transition group-open:rotate-180" />
          </summary>
          <div className="grid max-h-48 grid-cols-2 gap-x-4 gap-y-1 overflow-y-auto border-t border-line px-4 py-3">
            {languages.map((language) => (
              <label key={language.code} className="flex items-center gap-2 text-sm">
                <input
                  type="checkbox"
                  checked={targets.includes(language.code)}
                  onChange={() => settings.toggleTarget(language.code)}
                />
                {withFlag(language)}
              </label>
            ))}
          </div>
        </details>
      )}
      {targets.length > 0 && (
        <fieldset className="mt-4">
          <legend className="mb-2 text-sm font-medium">{t('ocrModal.extractionMode')}</legend>
          <div className="flex flex-col gap-2">
            {extractionModes.map(({ id, name, description }) => (
              <RadioChoice
                key={id}
                name="extraction-mode"
                title={t(name)}
                description={t(description)}
                checked={extractionMode === id}
                onChange={() => settings.choose({ extractionMode: id })}
              />
            ))}
          </div>
        </fieldset>
      )}
    </div>
  );
}
