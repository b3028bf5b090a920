/*
 * Brings together the page on which a project's text is extracted. The outer component reads the
 * address and turns away a missing id; the inner one creates two models, one for the extraction
 * and one for the way on to the review, and hands them to the parts of the page. Those parts
 * report back by calling the models, whose new state then draws the page again. Page selection and
 * preview are kept beside the models and follow the current page data.
 */
import clsx from 'clsx';
import { CircleAlert, LoaderCircle } from 'lucide-react';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate, useParams, useSearchParams } from 'react-router';
import { useModel } from '../model';
import { Button } from '../shell/parts/button';
import { Callout } from '../shell/parts/callout';
import { PageGrid } from '../shell/viewer/page-grid';
import { PagePreviewModal } from '../shell/viewer/page-preview-modal';
import { usePagePreview } from '../shell/viewer/use-page-preview';
import { ExtractionTitle } from './extraction/extraction-title';
import { LanguageConfirmDialog } from './extraction/language-confirm-dialog';
import { MultiLanguageProgressList } from './extraction/multi-language-progress-list';
import { NoticeQuestion } from './extraction/notice-question';
import { OcrActionToolbar } from './extraction/ocr-action-toolbar';
import { OcrPageModel } from './extraction/ocr-page-model';
import { hasOwnText } from './extraction/ocr-page-state';
import { OcrProgressPanel } from './extraction/ocr-progress-panel';
import { OcrSettingsModal } from './extraction/ocr-settings-modal';
import { usePageSelection } from './extraction/page-selection';
import { RerunOcrConfirmDialog } from './extraction/rerun-ocr-confirm-dialog';
import { SelectedPagesCard } from './extraction/selected-pages-card';
import { TextPreview } from './extraction/text-preview';
import { useOcrKeys } from './extraction/use-ocr-keys';
import { useOcrNotices } from './extraction/use-ocr-notices';
import { WayToReview } from './extraction/way-to-review';
import { WorkflowStepper } from './extraction/workflow-stepper';

/** Reads a project's text, and shows how well that goes. */
export function ProjectOCRPage() {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const { id } = useParams();
  const [query] = useSearchParams();
  // The format counts only together with provider=none: '?provider=none&format=docx' gives 'docx',
  // while '?format=docx' alone gives null and an extraction by pages.
  const format = query.get('provider') === 'none' ? query.get('format') : null;
  if (!id) {
    return (
      <div className="m-auto grid justify-items-center gap-2 p-8 text-center">
        <CircleAlert aria-hidden className="size-8 text-bad" strokeWidth={1.4} />
        <h1 className="text-xl font-semibold">{t('ocr.invalidProject')}</h1>
        <p className="mb-4 text-ink-2">{t('ocr.projectIdMissing')}</p>
        <Button onClick={() => navigate('/')}>{t('ocr.returnHome')}</Button>
      </div>
    );
  }
  // The key holds id and format, so a change of either builds the inner page anew. Its models are
  // created once and would otherwise go on working for the old project.
  return (
    <ExtractionPage
      key={`${id} ${format}`}
      projectId={id}
      textImport={format ? { format, aiEnriched: query.get('aiEnriched') === 'true' } : null}
      isReadOnly={query.get('readonly') === 'true'}
    />
  );
}

interface ExtractionPageProps {
  readonly projectId: string;
  /**
   * Taken from the model's constructor, so the two types cannot drift apart.
   */
  readonly textImport: ConstructorParameters<typeof OcrPageModel>[2];
  readonly isReadOnly: boolean;
}

function ExtractionPage({ projectId, textImport, isReadOnly }: ExtractionPageProps) {
  const { t } = useTranslation();
  const navigate = useNavigate();
  // Made once per mounted page. Later values of the props do not reach it; the key set by the
  // parent takes care of that.
  const [model] = useState(() => new OcrPageModel(window.quorvan, projectId, textImport));
  const [wayToReview] = useState(() => new WayToReview(window.quorvan, projectId));
  // Whatever start returns becomes the cleanup of the effect, so it runs when the page is left.
  useEffect(() => model.start(), [model]);
  const state = useModel(model);
  const { project, pageData, error, isLoadingProject } = state;
  // The rest of the hook's result is kept together as the actions: click, select all and clear.
  const { selectedNumbers, selectedPages, ...selection } = usePageSelection(pageData);
  const preview = usePagePreview(pageData);
  const way = useModel(wayToReview);
  useOcrNotices(model);
  useOcrKeys(model, selection.selectAll);

  // Follows a route once it is known. Null means there is nowhere to go yet, and the user stays on
  // this page. Both the review button and the language dialog come through here.
  const go = async (route: Promise<string | null>) => {
    const path = await route;
    if (path) void navigate(path);
  };
  // Closes the preview before the model is asked, so the two do not stand over each other. The
  // model takes a list, hence the single number in brackets.
  const reprocess = (pageNumber: number) => {
    preview.close();
    model.askToReprocess([pageNumber]);
  };
  // Only the first load takes the whole page. Once a project is there, loading it again leaves
  // everything in place, including selection and open dialogs.
  if (isLoadingProject && !project) {
    return (
      <p role="status" className="m-auto flex items-center gap-3 text-ink-2">
        <LoaderCircle aria-hidden className="size-5 animate-spin" />
        {t('ocr.loadingProject')}
      </p>
    );
  }
  // A text that is read directly has no pages to show.
  const hasPages = pageData.length > 0 || !(state.textImport || state.isRunning || state.isComplete);
  // The page column also appears with no pages yet, as long as no text import is set and nothing
  // is running or complete. With no pages and a finished run it is left out, and the rest moves
  // into one narrower column in the middle.
  return (
    <div className="flex flex-col">
      <header className="border-b border-line px-6 pt-3 pb-3">
        <ExtractionTitle model={model} isReadOnly={isReadOnly} />
        {project && (
          <div className="flex flex-wrap items-center gap-x-6 gap-y-3">
            <WorkflowStepper projectId={projectId} canReview={state.isComplete} />
            <OcrActionToolbar
              model={model}
              isReadOnly={isReadOnly}
              selectedNumbers={selectedNumbers}
              onClearSelection={selection.clearSelection}
              onReview={() => go(wayToReview.toReview(project))}
            />
          </div>
        )}
      </header>
      <div
        className={clsx('grid w-full items-start gap-6 p-6', hasPages ? 'lg:grid-cols-[3fr_2fr]' : 'mx-auto max-w-220')}
      >
        {hasPages && (
          <div className="flex min-w-0 flex-col gap-6 max-lg:order-last">
            <SelectedPagesCard pages={selectedPages} onView={preview.show} onClear={selection.clearSelection} />
            <PageGrid
              pages={pageData}
              selectedPages={selectedNumbers}
              dimPending={!hasOwnText(state)}
              onPageClick={selection.click}
              onView={preview.show}
            />
          </div>
        )}
        <div className="flex min-w-0 flex-col gap-6 lg:sticky lg:top-6">
          {error && (
            <Callout
              look="bad"
              action={
                <Button variant="ghost" size="sm" onClick={model.clearError}>
                  {t('common.close')}
                </Button>
              }
            >
              <p className="font-medium">{t('ocr.errorTitle')}</p>
              <p className="break-words">{error}</p>
            </Callout>
          )}
          <OcrProgressPanel model={model} />
          <MultiLanguageProgressList extraction={model.multiLanguage} />
          <TextPreview model={model} />
        </div>
      </div>
      <PagePreviewModal
        {...preview.props}
        onReprocess={hasOwnText(state) ? undefined : reprocess}
        onDismissFlag={model.dismissPageFlag}
      />
      {state.settings && <OcrSettingsModal page={model} mode={state.settings.mode} />}
      <RunQuestionDialog model={model} />
      {way.showLanguageConfirm && (
        <LanguageConfirmDialog
          isLoading={way.isSavingLanguage}
          onClose={wayToReview.stay}
          onConfirm={(language) => go(wayToReview.confirmLanguage(language))}
        />
      )}
    </div>
  );
}

/**
 * Shows the question that a run is waiting on, if there is one. It listens to the model's separate
 * questions object, so a new question redraws this part without the page having to pass it down.
 */
function RunQuestionDialog({ model: { questions } }: { readonly model: OcrPageModel }) {
  const { question } = useModel(questions);
  if (question?.about === 'notices') return <NoticeQuestion onAnswer={questions.answer} />;
  // Covers both no question and any other kind. Beyond this line the question is known to be about
  // sections, which is what gives it a reason to show. Cancelling there answers with null, so the
  // question is still answered and not left hanging.
  if (question?.about !== 'sections') return null;
  return (
    <RerunOcrConfirmDialog
      reason={question.reason}
      onConfirm={questions.answer}
      onCancel={() => questions.answer(null)}
    />
  );
}
