import clsx from 'clsx';
import { CircleAlert, CircleCheck, TriangleAlert } from 'lucide-react';
import type { ReactNode } from 'react';

interface CalloutProps {
  readonly look: 'bad' | 'warn' | 'good';
  /** A sign other than that of the look. */
  readonly icon?: typeof CircleAlert;
  /** A button beside the words. */
  readonly action?: ReactNode;
  readonly role?: 'alert' | 'status';
  readonly className?: string;
  readonly children: ReactNode;
}

const icons = { bad: CircleAlert, warn: TriangleAlert, good: CircleCheck };

/** A note on a tinted ground. What went wrong is read out at once. */
export function Callout({ look, icon: Icon = icons[look], action, className, children, ...rest }: CalloutProps) {
  return (
    <div
      role={look === 'bad' ? 'alert' : undefined}
      className={clsx('callout', `callout-${look}`, className)}
      {...rest}
    >
      <Icon aria-hidden />
      <div className="min-w-0 flex-1">{children}</div>
      {action}
    </div>
  );
}
