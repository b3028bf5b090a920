/*
 * Shows extraction as the current step and review as a button that leads there. The component
 * keeps no state and checks nothing itself: the caller decides through `canReview` whether the
 * button can be pressed.
 */
import clsx from 'clsx';
import { ScanText, ShieldCheck } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';

interface WorkflowStepperProps {
  readonly projectId: string;
  /**
   * When false, the button is disabled and dimmed, and has no tooltip.
   */
  readonly canReview: boolean;
}

/**
 * Shared by both steps, so that the plain item and the button have the same size and spacing.
 */
const step = 'flex items-center gap-1.5 rounded-md px-1 py-0.5 text-sm whitespace-nowrap';

/** The two steps of a project: this page, and the way to the review. */
export function WorkflowStepper({ projectId, canReview }: WorkflowStepperProps) {
  const { t } = useTranslation();
  const navigate = useNavigate();
  // The current step is fixed, as this is meant for the extraction page alone.
  return (
    <ol className="flex min-h-10 items-center gap-2">
      <li aria-current="step" className={clsx(step, 'font-semibold')}>
        <ScanText aria-hidden className="size-4" />
        {t('workflow.extraction')}
      </li>
      <li className="flex items-center gap-2">
        <span aria-hidden className="h-px w-6 bg-good" />
        <button
          type="button"
          disabled={!canReview}
          title={canReview ? t('workflow.goTo', { step: t('workflow.review') }) : undefined}
          className={clsx(step, canReview ? 'text-ink-2 hover:text-ink' : 'text-ink-3')}
          onClick={() => navigate(`/project/${projectId}/review`)}
        >
          <ShieldCheck aria-hidden className="size-4" />
          {t('workflow.review')}
        </button>
      </li>
    </ol>
  );
}
