/*
 * Draws a card with the overall progress of a document's further languages and one row for each of
 * them. The list subscribes to the extraction model and derives its counts and the bar from the
 * jobs at each render, keeping no state of its own. The rows get a job and a cancel callback, so
 * clicks go straight to the model, and its next update redraws the card.
 */
import clsx from 'clsx';
import { Circle, CircleAlert, CircleCheck, CircleX, Languages, LoaderCircle, X } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { failureMessage } from '../../shell/language/failure-message';
import { Button } from '../../shell/parts/button';
import { IconButton } from '../../shell/parts/icon-button';
import { isUnderWay, type MultiLanguageExtraction, type MultiLanguageJobView } from './multi-language-extraction';
import { localLanguageName, ocrLanguages, withFlag } from './ocr-languages';

/**
 * Looked up by a job's status, so each status needs an entry here. The spinning is part of the
 * color because both classes go on the icon.
 */
const looks = {
  complete: { Icon: CircleCheck, color: 'text-good', row: 'bg-good-soft' },
  error: { Icon: CircleAlert, color: 'text-bad', row: 'bg-bad-soft' },
  processing: { Icon: LoaderCircle, color: 'animate-spin text-accent', row: 'bg-accent-soft' },
  cancelled: { Icon: CircleX, color: 'text-ink-3', row: 'bg-well' },
  pending: { Icon: Circle, color: 'text-ink-3', row: 'bg-well' },
} as const;

/**
 * From 0 to 1, and 0 while the number of pages is not known, which avoids a division by zero.
 */
const shareOf = ({ currentPage, totalPages }: MultiLanguageJobView) => (totalPages > 0 ? currentPage / totalPages : 0);

/** How far the further languages of a document are. Shown while one is under way. */
export function MultiLanguageProgressList({ extraction }: { readonly extraction: MultiLanguageExtraction }) {
  const { t } = useTranslation();
  const { multiLanguageJobs: jobs, isMultiLanguageRunning } = useModel(extraction);
  // Stands after the hooks, which must run in the same order at each render. It also keeps the
  // division by jobs.length below from meeting a zero.
  if (!isMultiLanguageRunning || jobs.length === 0) return null;
  const complete = jobs.filter(({ status }) => status === 'complete').length;
  const active = jobs.filter(isUnderWay).length;
  const failed = jobs.filter(({ status }) => status === 'error').length;
  // Only jobs in progress add a share. A failed or cancelled language adds nothing, however many
  // pages it had done.
  const partly = jobs.filter(({ status }) => status === 'processing').reduce((sum, job) => sum + shareOf(job), 0);
  // With four languages, one complete, one at 5 of 10 pages, one failed and one pending, this is
  // (1 + 0.5) / 4, which rounds to 38. If a language fails, the bar does not reach 100.
  const overallProgress = Math.round(((complete + partly) / jobs.length) * 100);
  return (
    <div className="card p-5">
      <div className="flex min-h-8 items-center gap-2">
        <Languages aria-hidden className="size-4 text-ink-3" />
        <h2 className="flex-1 font-semibold">{t('multiLang.title')}</h2>
        {active > 0 && (
          <Button variant="ghost" size="sm" onClick={extraction.cancelAll}>
            {t('multiLang.cancelAll')}
          </Button>
        )}
      </div>
      <p className="mt-3 flex justify-between text-sm text-ink-2">
        {t('multiLang.overall')}
        <span className="tabular-nums">
          {complete}/{jobs.length} {t('multiLang.languages')}
        </span>
      </p>
      <div className="mt-2 bar">
        <div style={{ width: `${overallProgress}%` }} />
      </div>
      <p className="mt-2 flex gap-4 text-xs text-ink-3">
        {complete > 0 && <span className="text-good">{`${complete} ${t('multiLang.complete')}`}</span>}
        {active > 0 && <span>{`${active} ${t('multiLang.active')}`}</span>}
        {failed > 0 && <span className="text-bad">{`${failed} ${t('multiLang.failed')}`}</span>}
      </p>
      <ul className="mt-3 flex max-h-72 flex-col gap-1.5 overflow-y-auto">
        {jobs.map((job) => (
          <LanguageRow key={job.languageCode} job={job} onCancelLanguage={extraction.cancelLanguage} />
        ))}
      </ul>
    </div>
  );
}

interface LanguageRowProps {
  readonly job: MultiLanguageJobView;
  readonly onCancelLanguage: (languageCode: string) => void;
}

/**
 * One language with its badge, state and, while it is under way, a button to cancel it. The thin
 * bar appears only during processing, as the other states have no share to show.
 */
function LanguageRow({ job, onCancelLanguage }: LanguageRowProps) {
  const { t } = useTranslation();
  const { languageCode, status, extractionType, currentPage, totalPages, error } = job;
  // The codes in ocrLanguages are lower case, so 'DE' finds German. A code that is not in the list
  // is shown in capitals instead of a name and flag.
  const language = ocrLanguages.find(({ code }) => code === languageCode.toLowerCase());
  const { Icon, color, row } = looks[status];
  // Page counts while processing, the reason after a failure, and otherwise the translated name of
  // the status, whose key is built from the status itself.
  const text =
    status === 'processing'
      ? `${currentPage}/${totalPages} ${t('multiLang.pages')}`
      : status === 'error'
        ? failureMessage(error, 'multiLang.error')
        : t(`multiLang.${status}`);
  return (
    <li className={clsx('rounded-md px-3 py-2 text-sm', row)}>
      <div className="flex items-center gap-2">
        <Icon aria-hidden className={clsx('size-4 flex-none', color)} />
        <span className="truncate">
          {language ? withFlag({ ...language, name: localLanguageName(language) }) : languageCode.toUpperCase()}
        </span>
        <span className="text-xs text-ink-3">
          {t(extractionType === 'ocr' ? 'multiLang.ocrBadge' : 'multiLang.translationBadge')}
        </span>
        <span className="ml-auto text-right text-xs text-ink-2 tabular-nums">{text}</span>
        {isUnderWay(job) && (
          <IconButton
            icon={X}
            label={t('multiLang.cancel')}
            className="-my-1 -mr-1 size-7"
            onClick={() => onCancelLanguage(languageCode)}
          />
        )}
      </div>
      {status === 'processing' && (
        <div className="mt-2 bar h-0.5">
          <div style={{ width: `${shareOf(job) * 100}%` }} />
        </div>
      )}
    </li>
  );
}
