/*
 * Shows the way from dropped files to a new project in three steps: upload, staging and preview.
 * One ProjectSetup holds the state and does the work; the components read it through useModel and
 * call its methods. Work that may end on another page returns a path, which go follows, while null
 * keeps the user here. Errors appear below the current step and leave its content in place.
 */
import clsx from 'clsx';
import { FileUp, LoaderCircle, TriangleAlert } from 'lucide-react';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLocation, useNavigate } from 'react-router';
import { useModel } from '../model';
import { Button } from '../shell/parts/button';
import { Callout } from '../shell/parts/callout';
import { useConfirm } from '../shell/services/confirm';
import { useProjectList } from '../shell/services/project-list';
import { FileDropZone } from './setup/file-drop-zone';
import { ProgressLine } from './setup/progress-line';
import { ProjectSetup } from './setup/project-setup';
import { SetupPreview } from './setup/setup-preview';
import { readsText } from './setup/setup-state';
import { isMixedSet } from './setup/staged-file';
import { StagingFileList } from './setup/staging-file-list';
import { TitleField } from './setup/title-field';

/**
 * Indexed by the step of the setup state, so a new step needs an entry here.
 */
const headings = {
  upload: { title: 'setup.createNewProject', description: 'setup.uploadDesc' },
  staging: { title: 'setup.reviewFiles', description: 'setup.reviewFilesDesc' },
  preview: { title: 'setup.reviewPages', description: 'setup.reviewPagesDesc' },
} as const;

/** The way in: files are dropped, checked, and made into a project. The side bar can begin another one at any time. */
export function ProjectSetupPage() {
  const begun: unknown = useLocation().state?.begun;
  // Another value of begun gives another key, and React then drops the old NewProject with its
  // setup and mounts an empty one.
  return <NewProject key={String(begun)} />;
}

function NewProject() {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const confirm = useConfirm();
  const { refresh } = useProjectList();
  // The initializer runs once per mount, so the same setup outlives re-renders. Building it in the
  // body would lose the staged files at the next render.
  const [setup] = useState(() => new ProjectSetup(window.quorvan, confirm));
  // start returns its own cleanup. On unmount that marks the page as gone, and work still running
  // then gives null instead of a path.
  useEffect(() => setup.start(), [setup]);
  // Set by a navigation that follows a drop made elsewhere. The files themselves are not in the
  // state; stageDroppedFiles gets their paths from the bridge.
  const hasDropped = useLocation().state?.hasDropped === true;
  useEffect(() => {
    // The navigation below replaces the entry without its state, so hasDropped turns false, the
    // effect runs again and ends here. The files are thus staged once.
    if (!hasDropped) return;
    void navigate('.', { replace: true }); // who comes back to this page finds it empty
    void setup.stageDroppedFiles();
  }, [setup, hasDropped, navigate]);
  const state = useModel(setup);
  const { step, error, errorDetail } = state;
  // Only a preview that does not read text, the one with page images, gets the wide layout.
  const isNarrow = step !== 'preview' || readsText(state);
  const { title, description } = headings[step];
  // Takes the promise of a running job, not a path, so that both steps can share what comes after
  // it.
  const go = async (route: Promise<string | null>) => {
    const path = await route;
    // This runs for null as well, since a failed or cancelled import may have deleted the project
    // that the list still shows.
    void refresh(); // a project has a new title, or is gone after a failure
    if (path) void navigate(path);
  };
  return (
    <div className={clsx('mx-auto w-full px-6 py-10', isNarrow ? 'max-w-200' : 'max-w-300')}>
      <h1 className="text-2xl font-semibold tracking-tight">{t(title)}</h1>
      <p className="mt-1 mb-7 text-ink-2">{t(description)}</p>
      {step === 'upload' && <UploadStep setup={setup} />}
      {step === 'staging' && <StagingStep setup={setup} onProcess={() => go(setup.processStagedFiles())} />}
      {step === 'preview' && <SetupPreview setup={setup} onContinue={() => go(setup.continueToExtraction())} />}
      {error && (
        <Callout
          look="bad"
          icon={TriangleAlert}
          className="mt-5"
          action={
            <Button variant="outline" size="sm" onClick={setup.clearError}>
              {t('common.retry')}
            </Button>
          }
        >
          {step === 'staging' && <p className="font-medium">{t('setup.processingFailed')}</p>}
          <p>{t(error)}</p>
          {errorDetail && <p className="mt-1 whitespace-pre-line text-ink-2">{errorDetail}</p>}
        </Callout>
      )}
    </div>
  );
}

/**
 * Labels for the eye alone. What the picker accepts comes from acceptedFileTypes in FileDropZone,
 * so a format added here is not accepted by that.
 */
const formats = ['EPUB', 'PDF', 'DOCX', 'TXT', 'HTML', 'PNG, JPG'];

function UploadStep({ setup }: { readonly setup: ProjectSetup }) {
  const { t } = useTranslation();
  // True while the dropped paths are being expanded and a title is looked up, which can take a
  // while for large folders. The step is still upload then, so the icon turns.
  const { processing } = useModel(setup);
  const Icon = processing ? LoaderCircle : FileUp;
  return (
    <FileDropZone
      onDrop={setup.stageDroppedFiles}
      className="grid place-content-center justify-items-center bg-sheet px-6 py-20 text-center text-ink-2"
    >
      <Icon aria-hidden className={processing ? 'size-8 animate-spin' : 'size-8'} strokeWidth={1.4} />
      <span className="mt-4 text-xl font-semibold text-ink">{t('setup.dropFileHere')}</span>
      <span className="mt-1">{t('setup.orClickBrowse')}</span>
      <span className="mt-8 flex flex-wrap justify-center gap-2">
        {formats.map((format) => (
          <span key={format} className="chip">
            {format}
          </span>
        ))}
      </span>
      <span className="mt-3 text-xs text-ink-3">{t('setup.dropFolderHint')}</span>
    </FileDropZone>
  );
}

interface StagingStepProps {
  readonly setup: ProjectSetup;
  /**
   * Starts the import and goes to the page it returns; the form does not wait for it.
   */
  readonly onProcess: () => void;
}

function StagingStep({ setup, onProcess }: StagingStepProps) {
  const { t } = useTranslation();
  const { staged, title, processing, progressText, progress } = useModel(setup);
  // The progress takes the place of the list and the form, so files and title cannot be changed
  // here during an import. After a cancel or failure processing is false and the list is back.
  if (processing) {
    return (
      <div className="card grid justify-items-center px-10 py-16 text-center">
        <LoaderCircle aria-hidden className="size-7 animate-spin text-ink-3" />
        <p className="mt-4 mb-2 text-lg font-semibold">{t('common.processingFile')}</p>
        <div className="w-full max-w-100">
          <ProgressLine text={progressText} progress={progress} onCancel={setup.cancel} />
        </div>
      </div>
    );
  }
  // Files that cannot be read stay in the list but do not count for the button. With a.pdf and
  // b.exe one file is left, and the form can be sent; with b.exe alone the hint appears and the
  // button stays disabled.
  const supported = staged.filter((file) => file.supported);
  return (
    <>
      <div className="card overflow-hidden">
        <StagingFileList files={staged} onRemove={setup.remove} onDropMore={setup.appendStagedFiles} />
      </div>
      <form
        className="mt-6 flex flex-col gap-5"
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and reload the page, and the
          // setup with its staged files would be lost.
          event.preventDefault();
          onProcess();
        }}
      >
        <TitleField value={title} onChange={setup.typeTitle} />
        {supported.length === 0 && <p className="text-ink-2">{t('setup.errors.noSupportedFiles')}</p>}
        <Button type="submit" size="lg" className="w-full" disabled={title.trim() === '' || supported.length === 0}>
          {isMixedSet(supported) ? t('setup.processFiles', { count: supported.length }) : t('common.continue')}
        </Button>
      </form>
    </>
  );
}
