/*
 * Builds the form for a bug report and settles whether lines of the log go along with it. While
 * the checkbox is ticked, a `LogPreview` reads the log, and that one object supplies both the text
 * on screen and the log part of the report. `FeedbackForm` collects the named fields itself and
 * gets the log part through `more`. The areas are exported because the feature request form offers
 * them too.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import type { Feedback } from './feedback';
import { FeedbackForm, type Option, SelectField, TextField } from './feedback-form';
import { LogPreview } from './log-preview';

const severities: readonly Option[] = [
  ['critical', 'feedback.bug.severityCritical'],
  ['high', 'feedback.bug.severityHigh'],
  ['medium', 'feedback.bug.severityMedium'],
  ['low', 'feedback.bug.severityLow'],
];

/** The parts of Quorvan that a report can be about, beside "other". */
export const areas: readonly Option[] = [
  ['ocr', 'feedback.bug.areaOcr'],
  ['tts', 'feedback.bug.areaTts'],
  ['export', 'feedback.bug.areaExport'],
  ['integration', 'feedback.bug.areaIntegration'],
  ['ui', 'feedback.bug.areaUi'],
];
/**
 * Separate from `areas` so that a form can put entries of its own in between and still end with
 * this one.
 */
export const otherArea: Option = ['other', 'feedback.bug.areaOther'];

export function BugReportForm({ feedback }: { readonly feedback: Feedback }) {
  const { t } = useTranslation();
  const [includeLogs, setIncludeLogs] = useState(true);
  // The initializer keeps one preview for the life of the form. Created in the render body, a new
  // one would replace it at each render and the lines already read would be lost.
  const [preview] = useState(() => new LogPreview(window.quorvan));
  const { status } = useModel(preview);
  // Ticking the box reads the log anew. The function `read` returns becomes the effect's cleanup,
  // so unticking the box or leaving the form calls off a read under way and its late answer
  // changes nothing.
  useEffect(() => (includeLogs ? preview.read() : undefined), [includeLogs, preview]);
  // Sending waits just while an included log is loading. A failed read doesn't hold the report
  // back: `logs` then gives `{ includeLogs: false }`.
  return (
    <FeedbackForm
      feedback={feedback}
      headline="summary"
      isReady={!includeLogs || status !== 'loading'}
      more={() => preview.logs(includeLogs)}
    >
      <TextField text="feedback.bug.summary" maxLength={200} required />
      <TextField text="feedback.bug.description" maxLength={500} required rows={4} />
      <div className="flex flex-wrap gap-4 *:grow">
        <SelectField text="feedback.bug.severity" defaultValue="medium" options={severities} />
        <SelectField text="feedback.bug.area" defaultValue="other" options={[...areas, otherArea]} />
      </div>
      <div>
        <label className="flex items-start gap-3 text-sm">
          <input
            type="checkbox"
            className="mt-1"
            checked={includeLogs}
            onChange={(event) => setIncludeLogs(event.target.checked)}
          />
          <span>
            <span className="block font-medium">{t('feedback.bug.includeLogs')}</span>
            <span className="text-ink-2">{t('feedback.bug.includeLogsDesc')}</span>
          </span>
        </label>
        {includeLogs && <LogLines preview={preview} />}
      </div>
    </FeedbackForm>
  );
}

/**
 * Shows the lines, or else one message chosen by the status. A finished read with null or an empty
 * text counts as having no lines.
 */
function LogLines({ preview }: { readonly preview: LogPreview }) {
  const { t } = useTranslation();
  const { status, text } = useModel(preview);
  return (
    <div className="mt-3 text-sm">
      <p className="font-medium">{t('feedback.bug.logsPreviewTitle')}</p>
      {text ? (
        <pre className="mt-1.5 max-h-40 overflow-y-auto rounded-md bg-well p-3 font-mono text-xs wrap-anywhere whitespace-pre-wrap">
          {text}
        </pre>
      ) : (
        <p className={status === 'failed' ? 'mt-1 text-bad' : 'mt-1 text-ink-2'}>
          {status === 'loading' && t('feedback.bug.logsPreviewLoading')}
          {status === 'failed' && t('feedback.bug.logsPreviewUnavailable')}
          {status === 'ready' && t('feedback.bug.logsPreviewEmpty')}
        </p>
      )}
      <p className="mt-2 text-xs text-ink-3">{t('feedback.bug.logsPreviewHint')}</p>
    </div>
  );
}
