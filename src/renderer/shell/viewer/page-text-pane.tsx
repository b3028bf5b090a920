/*
 * Shows the text side of a page as a scrolling column: the text read, then an error if there is
 * one, then the warnings. The last two sections disappear when they have nothing to show, while
 * the first puts a line about the status in place of missing text. It changes nothing itself;
 * dismissing a warning only calls the parent, which has to pass in a changed page.
 */
import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { pageFailureMessage } from '../language/page-failure';
import { Callout } from '../parts/callout';
import { IconButton } from '../parts/icon-button';
import { openFlags, type PageViewItem } from './page-view-item';

interface PageTextPaneProps {
  readonly page: PageViewItem;
  /**
   * Gets a flag's type, or "__all__" from the button below the list. Without it, the warnings are
   * shown but can't be dismissed.
   */
  readonly onDismissFlag?: (pageNumber: number, flagType: string) => void;
}

/** What was read on a page, what went wrong, and what to look at. */
export function PageTextPane({ page, onDismissFlag }: PageTextPaneProps) {
  const { t } = useTranslation();
  const { pageNumber, ocrStatus, ocrText, ocrError } = page;
  const flags = openFlags(page);
  // Stays falsy without an error, which leaves out the whole section. The raw error is added as
  // details only where it differs from this message, so the same text isn't shown twice.
  const failure = ocrError && pageFailureMessage(ocrError);
  // Used only when there is no text. Complete and error share the last case: the page was handled,
  // but gave nothing to show.
  const noText =
    ocrStatus === 'processing'
      ? t('pagePreview.processing')
      : t(ocrStatus === 'pending' ? 'pagePreview.notProcessed' : 'pagePreview.noText');
  return (
    <div className="flex w-2/5 min-w-80 flex-col gap-6 overflow-y-auto border-l border-line p-5">
      <Section title={t('pagePreview.extractedText')}>
        {ocrText ? (
          <pre className="font-mono text-xs leading-relaxed break-words whitespace-pre-wrap">{ocrText}</pre>
        ) : (
          <p className="text-sm text-ink-3">{noText}</p>
        )}
      </Section>
      {failure && (
        <Section title={t('pagePreview.error')}>
          <Callout look="bad">
            {failure}
            {ocrError !== failure && (
              <details className="mt-2 text-xs">
                <summary className="text-ink-2">{t('pagePreview.showDetails')}</summary>
                <p className="mt-1 font-mono break-words">{ocrError}</p>
              </details>
            )}
          </Callout>
        </Section>
      )}
      {flags.length > 0 && (
        <Section title={`${t('pageStack.warnings')} (${flags.length})`}>
          {flags.map(({ type, message }) => {
            // For display only: a type such as "low_contrast" reads "low contrast", and the style
            // capitalizes its words. The callback must get the type with its underscores. The key
            // below adds the message, because two flags may share a type.
            const name = type.replaceAll('_', ' ');
            return (
              <Callout
                key={`${type} ${message}`}
                look="warn"
                className="mb-2"
                action={
                  onDismissFlag && (
                    <IconButton
                      icon={X}
                      label={t('pagePreview.dismissFlag', { type: name })}
                      title={t('pagePreview.dismissWarning')}
                      className="-m-1 size-7"
                      onClick={() => onDismissFlag(pageNumber, type)}
                    />
                  )
                }
              >
                <p className="font-medium capitalize">{name}</p>
                <p className="break-words text-ink-2">{message}</p>
              </Callout>
            );
          })}
          {flags.length > 1 && onDismissFlag && (
            <button type="button" className="link text-sm" onClick={() => onDismissFlag(pageNumber, '__all__')}>
              {t('pagePreview.dismissAll')}
            </button>
          )}
        </Section>
      )}
    </div>
  );
}

/**
 * A heading with its content; the spacing between sections comes from the column around them.
 */
function Section({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <section>
      <h3 className="mb-2 text-xs font-semibold text-ink-3">{title}</h3>
      {children}
    </section>
  );
}
