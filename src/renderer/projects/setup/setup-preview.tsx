/*
 * Shows a prepared project before the user goes on: its page images, where there are any to read,
 * beside a card with the title, the reading options, the progress and the button that continues.
 * The components hold no copy of the setup. They read the one ProjectSetup through useModel and
 * write back through its own methods, so that a choice made in the card also decides whether the
 * page grid is shown. onContinue passes through unchanged to the button, which is disabled while
 * the title is blank or work is under way.
 */
import clsx from 'clsx';
import { LoaderCircle } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import { Callout } from '../../shell/parts/callout';
import { RadioChoice } from '../../shell/parts/radio-choice';
import { PageGrid } from '../../shell/viewer/page-grid';
import { PagePreviewModal } from '../../shell/viewer/page-preview-modal';
import { usePagePreview } from '../../shell/viewer/use-page-preview';
import { ProgressLine } from './progress-line';
import type { ProjectSetup } from './project-setup';
import { readsText } from './setup-state';
import { TitleField } from './title-field';

interface SetupPreviewProps {
  readonly setup: ProjectSetup;
  readonly onContinue: () => void;
}

/** The prepared project: its pages, its title and how its text is read. */
export function SetupPreview({ setup, onContinue }: SetupPreviewProps) {
  const state = useModel(setup);
  const { pages } = state;
  const preview = usePagePreview(pages);
  // The same condition sets the grid and the two-column layout. For a PDF of 3 pages, "scanned"
  // shows both; "digital" makes readsText true and leaves the card alone in one column.
  const showsPages = !readsText(state) && pages.length > 0;
  return (
    <div className={clsx('grid items-start gap-6', showsPages && 'lg:grid-cols-[minmax(0,1fr)_380px]')}>
      {showsPages && <PageGrid pages={pages} dimPending={false} onView={preview.show} className="max-lg:order-last" />}
      <DetailsCard setup={setup} onContinue={onContinue} />
      <PagePreviewModal {...preview.props} />
    </div>
  );
}

function DetailsCard({ setup, onContinue }: SetupPreviewProps) {
  const { t } = useTranslation();
  const state = useModel(setup);
  const { format, pdfMode, pages, title, processing, sources } = state;
  // One source only, and one whose text is in the document. Switching a PDF to "scanned" takes the
  // checkbox away without touching aiEnriched here; extractionRoute ignores the value then,
  // because it returns before it adds the AI parameter.
  const canEnrich = sources.length === 1 && (pdfMode === 'digital' || format === 'epub' || format === 'docx');
  return (
    <section className="card flex flex-col gap-5 p-5 lg:sticky lg:top-6">
      <h2 className="text-lg font-semibold">{t('setup.projectDetails')}</h2>
      <TitleField value={title} onChange={setup.typeTitle} />
      {pdfMode && <PdfTypeChoice setup={setup} />}
      {canEnrich && (
        <label className="flex items-start gap-3">
          <input
            type="checkbox"
            className="mt-1"
            checked={state.aiEnriched}
            onChange={(event) => setup.set({ aiEnriched: event.target.checked })}
          />
          <span>
            <span className="block text-sm font-medium">{t('setup.aiEnriched.label')}</span>
            <span className="block text-sm text-ink-2">
              {t(format === 'pdf' ? 'setup.aiEnriched.descPdf' : 'setup.aiEnriched.descDoc')}
            </span>
          </span>
        </label>
      )}
      {readsText(state) && !pdfMode && !state.aiEnriched && (
        <Callout look="good">{t('setup.textFormatInfo', { format: format.toUpperCase() })}</Callout>
      )}
      {pages.length > 0 && (
        <p className="flex justify-between text-sm text-ink-2">
          {t('setup.totalPages')}
          <span className="font-medium text-ink tabular-nums">{pages.length}</span>
        </p>
      )}
      {processing && state.progressText && (
        <ProgressLine text={state.progressText} progress={state.progress} onCancel={setup.cancel} />
      )}
      <Button size="lg" className="w-full" disabled={title.trim() === '' || processing} onClick={onContinue}>
        {processing && <LoaderCircle aria-hidden className="animate-spin" />}
        {t(processing ? 'common.starting' : 'common.continue')}
      </Button>
    </section>
  );
}

/**
 * The order here is the order on screen. "as const" keeps each mode a literal, which pdfMode
 * requires, and each label a literal translation key.
 */
const pdfTypes = [
  { mode: 'digital', label: 'setup.pdfMode.digital', description: 'setup.pdfMode.digitalDesc' },
  { mode: 'scanned', label: 'setup.pdfMode.scanned', description: 'setup.pdfMode.scannedDesc' },
] as const;

/**
 * DetailsCard renders this only while pdfMode is set, so one of the two choices is checked. The
 * fieldset disables the form controls inside it during processing, so the mode can't change under
 * a running job.
 */
function PdfTypeChoice({ setup }: { readonly setup: ProjectSetup }) {
  const { t } = useTranslation();
  const { pdfMode, pdfDescription, processing } = useModel(setup);
  return (
    <fieldset disabled={processing}>
      <legend className="text-sm font-medium">{t('setup.pdfMode.label')}</legend>
      {pdfDescription && <p className="mt-0.5 text-sm text-ink-2">{pdfDescription}</p>}
      <div className="mt-2 flex flex-col gap-2">
        {pdfTypes.map(({ mode, label, description }) => (
          <RadioChoice
            key={mode}
            name="pdf-type"
            title={t(label)}
            description={t(description)}
            checked={pdfMode === mode}
            onChange={() => setup.set({ pdfMode: mode })}
          />
        ))}
      </div>
    </fieldset>
  );
}
