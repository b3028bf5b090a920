/*
 * Shows one page in a modal frame, with a header of actions, the image and a text pane that can be
 * hidden. The parent owns the current page and decides through the callbacks it passes which moves
 * are possible; a missing callback disables or removes its control. The keyboard offers the same
 * moves as the buttons, through a listener on the window that exists only while a page is shown.
 */
import { ChevronLeft, ChevronRight, PanelRightClose, PanelRightOpen, RotateCw, X } from 'lucide-react';
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '../parts/button';
import { IconButton } from '../parts/icon-button';
import { ModalFrame } from '../parts/modal-frame';
import { PageImage } from './page-image';
import { PageStatusChip } from './page-status-chip';
import { PageTextPane } from './page-text-pane';
import type { PageViewItem } from './page-view-item';

interface PagePreviewModalProps {
  /** Null while no page is shown. */
  readonly page: PageViewItem | null;
  /**
   * Only printed in the title; whether there is a next page depends on onNextPage alone.
   */
  readonly totalPages: number;
  readonly onClose: () => void;
  /**
   * The button is left out without this, and also while the page is being processed.
   */
  readonly onReprocess?: (pageNumber: number) => void;
  /** Gets a flag's type, or "__all__". */
  readonly onDismissFlag?: (pageNumber: number, flagType: string) => void;
  /** Missing on the first page. */
  readonly onPrevPage?: () => void;
  /** Missing on the last page. */
  readonly onNextPage?: () => void;
}

/** One page over the whole window: its image, its text, its errors and warnings. */
export function PagePreviewModal({ page, ...props }: PagePreviewModalProps) {
  const { t } = useTranslation();
  const titleId = useId();
  // Kept here and not in the pane, so the choice survives a step to another page, and closing too
  // as long as the parent keeps this component mounted.
  const [paneHidden, setPaneHidden] = useState(false);

  // An effect event sees the props and state of the latest render. The listener can therefore stay
  // in place while the callbacks and paneHidden change.
  const press = useEffectEvent((event: KeyboardEvent) => {
    // In a text field the arrows move the caret and t is a letter, so the keys are left to the
    // field.
    if (event.target instanceof Element && event.target.matches('input, textarea')) return;
    // Looks the action up by the key's name. Ctrl+T and Cmd+T give undefined and so stay with the
    // system, as does an arrow whose callback is missing.
    const action = {
      ArrowLeft: props.onPrevPage,
      ArrowRight: props.onNextPage,
      t: event.ctrlKey || event.metaKey ? undefined : () => setPaneHidden(!paneHidden),
    }[event.key];
    if (!action) return;
    // Comes after the check above, so keys without an action keep their usual effect.
    event.preventDefault();
    action();
  });
  // The effect depends on this boolean and not on the page: going from page 3 to page 4 leaves the
  // listener alone, and only opening or closing adds or removes it.
  const isShown = page !== null;
  useEffect(() => {
    if (!isShown) return;
    const listen = (event: KeyboardEvent) => press(event);
    window.addEventListener('keydown', listen);
    return () => window.removeEventListener('keydown', listen);
  }, [isShown]);

  // Has to come after all hooks, since the same mounted component renders with and without a page.
  if (!page) return null;
  const { pageNumber, ocrStatus, ocrProvider, ocrModel } = page;
  // Drawn twice: in the header, where a button without a callback is disabled, and over the image,
  // where it is left out. The side is used only over the image. Both use the name for their key
  // and their translated label.
  const steps = [
    { Icon: ChevronLeft, side: 'left-3', name: 'prev', go: props.onPrevPage },
    { Icon: ChevronRight, side: 'right-3', name: 'next', go: props.onNextPage },
  ] as const;
  return (
    <ModalFrame titleId={titleId} onClose={props.onClose} layout="p-6" className="size-full overflow-hidden">
      <div className="flex items-center gap-2 border-b border-line p-2">
        {steps.map(({ Icon, name, go }) => (
          <IconButton
            key={name}
            icon={Icon}
            label={t(`pagePreview.${name}`)}
            title={t(`pagePreview.${name}Title`)}
            disabled={!go}
            onClick={go}
          />
        ))}
        <h2 id={titleId} className="truncate font-semibold tabular-nums">
          Page {pageNumber}
          {` of ${props.totalPages}`}
        </h2>
        <PageStatusChip status={ocrStatus}>{ocrStatus}</PageStatusChip>
        {ocrProvider && (
          <span className="truncate text-sm text-ink-3">
            via {ocrProvider}
            {ocrModel ? ` (${ocrModel})` : ''}
          </span>
        )}
        <span className="flex-1" />
        <IconButton
          icon={paneHidden ? PanelRightOpen : PanelRightClose}
          label={t(paneHidden ? 'pagePreview.showPane' : 'pagePreview.hidePane')}
          title={t(paneHidden ? 'pagePreview.showPaneTitle' : 'pagePreview.hidePaneTitle')}
          onClick={() => setPaneHidden(!paneHidden)}
        />
        {props.onReprocess && ocrStatus !== 'processing' && (
          <Button
            variant="outline"
            size="sm"
            title={t('pagePreview.reprocessTitle')}
            onClick={() => props.onReprocess?.(pageNumber)}
          >
            <RotateCw />
            {t('pagePreview.reprocess')}
          </Button>
        )}
        <IconButton icon={X} label={t('pagePreview.close')} onClick={props.onClose} />
      </div>
      <div className="flex min-h-0 flex-1">
        <div className="relative min-w-0 flex-1 bg-well">
          <PageImage key={pageNumber} page={page} />
          {steps.map(
            ({ Icon, name, side, go }) =>
              go && (
                <IconButton
                  key={name}
                  icon={Icon}
                  label={t(`pagePreview.${name}`)}
                  variant="outline"
                  className={`absolute top-1/2 size-9 -translate-y-1/2 rounded-full ${side}`}
                  onClick={go}
                />
              ),
          )}
        </div>
        {!paneHidden && <PageTextPane page={page} onDismissFlag={props.onDismissFlag} />}
      </div>
    </ModalFrame>
  );
}
