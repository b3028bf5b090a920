/*
 * Draws samples of the shared interface parts with fixed data, so that their looks can be compared
 * side by side. `Gallery` only sets up the theme, toast and confirm providers; `Parts` reads the
 * last two through hooks and draws the rest. It keeps the selected page and the switch for the
 * broken part as local state, while the page preview hook links the grid to the modal.
 */
import { Info } from 'lucide-react';
import { useState } from 'react';
import { Button } from '../shell/parts/button';
import { Callout } from '../shell/parts/callout';
import { IconButton } from '../shell/parts/icon-button';
import { OcrQualityBadge } from '../shell/parts/ocr-quality-badge';
import { ProjectProgressRing } from '../shell/parts/project-progress-ring';
import { ProjectStatusBadge } from '../shell/parts/project-status-badge';
import { ConfirmProvider, useConfirm } from '../shell/services/confirm';
import { ThemeProvider } from '../shell/services/theme';
import { ToastProvider, useToast } from '../shell/services/toast';
import { ErrorBoundary } from '../shell/start/error-boundary';
import { PageGrid } from '../shell/viewer/page-grid';
import { PagePreviewModal } from '../shell/viewer/page-preview-modal';
import { usePagePreview } from '../shell/viewer/use-page-preview';
import { fakePages, fakeProjects } from './fake-library';

/**
 * `as const` keeps the names as literal types instead of `string`. Each name serves as key, look
 * and caption of its button, and appears in the toast: "A ghost button was pressed."
 */
const variants = ['default', 'destructive', 'outline', 'secondary', 'ghost', 'link'] as const;
/**
 * Each label is put into two style variables when drawn, for example `--color-person` for the text
 * and `--color-person-soft` for the background. A label added here needs both, or its chip goes
 * without these colours.
 */
const labels = ['person', 'address', 'date', 'phone', 'email', 'account', 'url', 'key', 'id', 'org', 'other'];
const statuses = ['created', 'parsing', 'ocr_complete'];
/**
 * Made once when the module loads, so the preview hook and the grid get the same array on every
 * render.
 */
const pages = fakePages(fakeProjects[1]!);

/** Every shared part on one page: open "?gallery" while developing. */
export function Gallery() {
  // `Parts` has to be a child of these providers and cannot be merged into this component: its
  // hooks look for the toast and confirm services above the component that calls them.
  return (
    <ThemeProvider>
      <ToastProvider>
        <ConfirmProvider>
          <Parts />
        </ConfirmProvider>
      </ToastProvider>
    </ThemeProvider>
  );
}

/**
 * The throw has to happen while rendering. React error boundaries do not catch errors thrown in
 * event handlers, so the "break" button merely sets the state that makes this component throw on
 * the next render.
 */
function Broken({ broken }: { readonly broken: boolean }) {
  if (broken) throw new Error('This part was broken on purpose.');
  return null;
}

function Parts() {
  const { toast } = useToast();
  const confirm = useConfirm();
  // A single number, wrapped in a new `Set` for the grid: a click on page 3 replaces the 2 instead
  // of adding to it.
  const [selected, setSelected] = useState(2);
  // The grid opens the preview through `show`, and the modal receives the state in `props`. The
  // modal's own handlers come after that spread, so they win over properties of the same name;
  // asking to reprocess just closes the preview.
  const preview = usePagePreview(pages);
  // Set by the "break" button and put back by the boundary's `onError`, after which `Broken`
  // renders nothing again and the button can be used once more.
  const [broken, setBroken] = useState(false);
  return (
    <div className="flex h-full flex-col gap-6 overflow-auto p-8">
      <div className="flex flex-wrap items-center gap-3">
        {variants.map((variant) => (
          <Button key={variant} variant={variant} onClick={() => toast(`A ${variant} button was pressed.`, 'success')}>
            {variant}
          </Button>
        ))}
        <Button size="sm">small</Button>
        <Button size="lg">large</Button>
        <Button disabled>disabled</Button>
        <IconButton icon={Info} label="Information" />
        <Button
          variant="outline"
          onClick={() => confirm({ message: 'Delete this project? This cannot be undone.', type: 'error' })}
        >
          ask
        </Button>
        <Button variant="outline" onClick={() => setBroken(true)}>
          break
        </Button>
      </div>
      <div className="flex flex-wrap items-center gap-2">
        {labels.map((label) => (
          <span
            key={label}
            className="chip"
            style={{ background: `var(--color-${label}-soft)`, color: `var(--color-${label})` }}
          >
            {label}
          </span>
        ))}
        {statuses.map((status) => (
          <ProjectStatusBadge key={status} status={status} />
        ))}
        <ProjectStatusBadge status="created" versionCount={1} />
        <ProjectProgressRing status="parsing" progress={40} />
        <ProjectProgressRing status="parsing" />
        <ProjectProgressRing status="created" />
        <OcrQualityBadge quality={{ pageScore: 'poor', meanConfidence: 61, wordCount: 80 }} zeroSpans />
        <OcrQualityBadge quality={{ pageScore: 'unknown', wordCount: 80 }} />
      </div>
      <div className="grid grid-cols-3 gap-4">
        <div className="card flex flex-col gap-3 p-5">
          <input className="field" placeholder="Find project..." />
          <select className="field" aria-label="Language">
            <option>All languages</option>
          </select>
          <label className="flex items-center gap-2 text-sm">
            <input type="checkbox" defaultChecked /> Keep my edits
          </label>
          <div className="segments">
            <button type="button" aria-pressed="true">
              Redact
            </button>
            <button type="button" aria-pressed="false">
              Keep
            </button>
          </div>
        </div>
        <div className="flex flex-col gap-3">
          {(['good', 'warn', 'bad'] as const).map((look) => (
            <Callout key={look} look={look}>
              A note that tells what to do next.
            </Callout>
          ))}
          <div className="bar">
            <div style={{ width: '42%' }} />
          </div>
          <div className="bar bar-running">
            <div />
          </div>
        </div>
        <p className="card p-6 font-reading text-lg">
          I write on behalf of my client, <mark className="bg-person-soft text-inherit">Ines Okafor</mark>, who has
          lived at Harrow Lane since the spring.
        </p>
      </div>
      <ErrorBoundary onError={() => setBroken(false)}>
        <Broken broken={broken} />
      </ErrorBoundary>
      <PageGrid pages={pages} selectedPages={new Set([selected])} onPageClick={setSelected} onView={preview.show} />
      <PagePreviewModal {...preview.props} onReprocess={preview.close} onDismissFlag={() => {}} />
    </div>
  );
}
