/*
 * Shows the dialog in which engine, model and languages are chosen before pages are read. The
 * choices live in an `OcrSettings` model made when the dialog mounts, and its parts read from that
 * model and write back through `choose`. `runConfigOf` turns the choices into a configuration,
 * which goes to the page model's `confirmSettings` on confirming. Closing goes through
 * `closeSettings`, which also brings back the text after an abandoned restart.
 */
import { ChevronRight, LoaderCircle, ShieldCheck } from 'lucide-react';
import { useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLocation, useNavigate } from 'react-router';
import { builtInOcr } from '../../../shared/ocr-providers';
import { findVisionModel, sameModelId } from '../../../shared/vision-models';
import { useModel } from '../../model';
import type { WayToSettings } from '../../settings/settings-page';
import { Button } from '../../shell/parts/button';
import { Dialog } from '../../shell/parts/dialog';
import { RadioChoice } from '../../shell/parts/radio-choice';
import { FurtherLanguages } from './further-languages';
import { localOcrLanguages, withFlag } from './ocr-languages';
import type { OcrPageModel } from './ocr-page-model';
import type { SettingsPurpose } from './ocr-page-state';
import { isTranscriptionOnly, languageNote, OcrSettings, runConfigOf } from './ocr-settings';
import { VisionModelTag } from './vision-model-tag';

interface OcrSettingsModalProps {
  readonly page: OcrPageModel;
  readonly mode: SettingsPurpose['mode'];
}

const confirmLabels = {
  start: 'ocrModal.startOcr',
  sample: 'ocrModal.sampleOcr',
  reprocess: 'ocrModal.reprocess',
} as const;

/** Chooses how pages are read: the engine, its model, and the languages. */
export function OcrSettingsModal({ page, mode }: OcrSettingsModalProps) {
  const { t } = useTranslation();
  // The initializer runs once per mount, so later changes of the page's state don't overwrite
  // choices made in the open dialog.
  const [settings] = useState(() => {
    const { ocrProvider: provider, ocrModel, targetLanguage } = page.state;
    // With the built-in engine, the page's `ocrModel` holds that engine's id and not a vision
    // model, so no model is preselected.
    const model = provider === 'ollama' ? ocrModel : '';
    return new OcrSettings(window.quorvan, { provider, model, targetLanguage });
  });
  // `void` keeps the promise from being returned, since React expects an effect to return a
  // cleanup function or nothing.
  useEffect(() => void settings.check(), [settings]);
  const state = useModel(settings);
  const languages = useMemo(() => localOcrLanguages(), []);
  // Without a configuration the button is disabled. `confirm` checks again because the dialog can
  // also call it through `onConfirm`.
  const config = runConfigOf(state);
  // When true, the language field is disabled and shows "auto", but the chosen language stays in
  // the settings and reappears once the field applies again.
  const transcribes = isTranscriptionOnly(state);
  const confirm = () => {
    if (config) void page.confirmSettings(config);
  };
  return (
    <Dialog
      onClose={page.closeSettings}
      onConfirm={confirm}
      title={t('ocrModal.title')}
      className="w-140"
      footer={
        <>
          <Button variant="ghost" onClick={page.closeSettings}>
            {t('common.cancel')}
          </Button>
          <Button disabled={!config} onClick={confirm}>
            {t(confirmLabels[mode])}
          </Button>
        </>
      }
    >
      <div className="flex flex-col gap-6">
        <label className="block text-sm font-medium">
          {t('ocrModal.targetLanguage')}
          <select
            className="field mt-1.5 font-normal"
            disabled={transcribes}
            value={transcribes ? 'auto' : state.targetLanguage}
            onChange={(event) => settings.choose({ targetLanguage: event.target.value })}
          >
            <option value="auto">
              {withFlag({
                flag: '🌐',
                name: t(state.provider === 'ollama' ? 'ocr.autoDetectSource' : 'ocr.autoDetect'),
              })}
            </option>
            {languages.map((language) => (
              <option key={language.code} value={language.code}>
                {withFlag(language)}
              </option>
            ))}
          </select>
          <span className="mt-1.5 block font-normal text-ink-3">{t(languageNote(state))}</span>
        </label>
        {mode === 'start' && <FurtherLanguages settings={settings} languages={languages} />}
        <EngineChoice settings={settings} onClose={page.closeSettings} />
        {state.provider === 'ollama' && !state.notReady && state.models.length > 0 && (
          <ModelChoice settings={settings} />
        )}
      </div>
    </Dialog>
  );
}

/**
 * Offers the two engines. Choosing one writes the provider into the shared settings, which also
 * decides whether the dialog shows the list of models.
 */
function EngineChoice({ settings, onClose }: { readonly settings: OcrSettings; readonly onClose: () => void }) {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const { pathname } = useLocation();
  const { provider, isChecking, notReady } = useModel(settings);
  const openSettings = () => {
    // The dialog is closed before leaving, so an open restart is ended as with Cancel. The current
    // path goes along as `returnTo` for the way back.
    onClose();
    void navigate('/settings', {
      state: { scrollTo: 'contentExtraction-ollama', returnTo: pathname } satisfies WayToSettings,
    });
  };
  const ready = <span className="chip bg-good-soft text-good">{t('ocrModal.ready')}</span>;
  // The Ollama entry has three states: a spinner while it is checked, a button to the settings
  // with the reason if it is not ready, and otherwise the ready mark. It can be chosen during the
  // check and is disabled only once that has ended with a reason. `as const` keeps the ids as
  // literal types, which `choose` needs for the provider.
  const engines = [
    {
      id: builtInOcr,
      title: t('ocrModal.tesseractName'),
      description: t('ocrModal.tesseractDesc'),
      mark: ready,
      disabled: false,
    },
    {
      id: 'ollama',
      title: 'Ollama',
      description: t('ocrModal.ollamaDesc'),
      mark: isChecking ? (
        <LoaderCircle aria-hidden className="size-4 animate-spin text-ink-3" />
      ) : notReady ? (
        <button type="button" className="chip hover:text-ink" onClick={openSettings}>
          {t(notReady)}
          <ChevronRight aria-hidden />
        </button>
      ) : (
        ready
      ),
      disabled: !isChecking && notReady !== null,
    },
  ] as const;
  return (
    <fieldset>
      <legend className="text-sm font-medium">{t('ocrModal.provider')}</legend>
      <p className="mt-0.5 mb-2 text-xs text-ink-3">{t('ocrModal.localProviders')}</p>
      <div className="flex flex-col gap-2">
        {engines.map(({ id, ...engine }) => (
          <RadioChoice
            key={id}
            name="ocr-engine"
            checked={provider === id}
            onChange={() => settings.choose({ provider: id })}
            {...engine}
          />
        ))}
      </div>
      <p className="mt-2 flex items-start gap-2 text-xs text-ink-3">
        <ShieldCheck aria-hidden className="mt-px size-3.5 flex-none" />
        {t('ocrModal.localOnlyNote')}
      </p>
    </fieldset>
  );
}

/**
 * Lists the models found for Ollama; the dialog shows it only when the engine is ready and the
 * list is not empty.
 */
function ModelChoice({ settings }: { readonly settings: OcrSettings }) {
  const { t } = useTranslation();
  // A model without an entry among the known vision models appears under its raw name. The
  // selected one is found with `sameModelId` instead of comparing strings directly, while choosing
  // stores the name just as it is listed.
  const { models, model } = useModel(settings);
  return (
    <fieldset>
      <legend className="mb-2 text-sm font-medium">{t('ocrModal.model')}</legend>
      <div className="flex flex-col gap-2">
        {models.map(({ name }) => (
          <RadioChoice
            key={name}
            name="ocr-model"
            title={findVisionModel(name)?.name ?? name}
            mark={<VisionModelTag id={name} />}
            checked={sameModelId(name, model)}
            onChange={() => settings.choose({ model: name })}
          />
        ))}
      </div>
    </fieldset>
  );
}
