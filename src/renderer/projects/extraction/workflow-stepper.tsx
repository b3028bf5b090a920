import clsx from 'clsx';
import { Check, ScanText, ShieldCheck } from 'lucide-react';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';

const steps = [
  { id: 'extraction', label: 'workflow.extraction', path: 'ocr?readonly=true', Icon: ScanText },
  { id: 'generation', label: 'workflow.review', path: 'review', Icon: ShieldCheck },
] as const;

interface WorkflowStepperProps {
  readonly projectId: string;
  readonly currentStep: (typeof steps)[number]['id'];
  readonly isOCRComplete: boolean;
  /** Stands at the end of the bar. */
  readonly actionSlot?: ReactNode;
}

/** The two steps of a project, and the way from one to the other. */
export function WorkflowStepper({ projectId, currentStep, isOCRComplete, actionSlot }: WorkflowStepperProps) {
  const { t } = useTranslation();
  const navigate = useNavigate();
  const current = steps.findIndex(({ id }) => id === currentStep);
  return (
    <div className="flex flex-wrap items-center gap-x-6 gap-y-3">
      <ol className="flex min-h-10 items-center gap-2">
        {steps.map(({ id, label, path, Icon }, at) => {
          const isDone = at < current;
          const canGo = isDone || (at > current && isOCRComplete);
          const name = t(label);
          return (
            <li key={id} className="flex items-center gap-2">
              {at > 0 && (
                <span aria-hidden className={clsx('h-px w-6', at <= current + 1 ? 'bg-good' : 'bg-line-strong')} />
              )}
              <button
                type="button"
                disabled={!canGo}
                aria-current={at === current ? 'step' : undefined}
                title={canGo ? t('workflow.goTo', { step: name }) : undefined}
                className={clsx(
                  'flex items-center gap-1.5 rounded-md px-1 py-0.5 text-sm whitespace-nowrap',
                  at === current
                    ? 'font-semibold'
                    : isDone
                      ? 'text-good'
                      : canGo
                        ? 'text-ink-2 hover:text-ink'
                        : 'text-ink-3',
                )}
                onClick={() => navigate(`/project/${projectId}/${path}`)}
              >
                {isDone ? <Check aria-hidden className="size-4" /> : <Icon aria-hidden className="size-4" />}
                {name}
              </button>
            </li>
          );
        })}
      </ol>
      <div className="ml-auto">{actionSlot}</div>
    </div>
  );
}
