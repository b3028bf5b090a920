/*
 * Renders a card whose heading is a button that folds the body below it. The open state belongs to
 * the parent: a click only calls `onToggle`, and the new `isOpen` comes back as a prop. The body
 * is rendered either way and marked with `data-open`, which leaves the folding to the styles.
 */
import clsx from 'clsx';
import { ChevronRight } from 'lucide-react';
import { type ReactNode, useId } from 'react';

interface SettingsSectionProps {
  readonly title: string;
  readonly icon: ReactNode;
  readonly isOpen: boolean;
  readonly onToggle: () => void;
  readonly children: ReactNode;
}

/** A part of the settings that folds. What stands in it stays there while it is closed, typed text included. */
export function SettingsSection({ title, icon, isOpen, onToggle, children }: SettingsSectionProps) {
  // Several sections stand on one page, so the id that `aria-controls` points to has to differ
  // between them.
  const bodyId = useId();
  return (
    <section className="card">
      <h2>
        <button
          type="button"
          className="flex w-full items-center gap-3 rounded-lg px-5 py-4 text-left -outline-offset-2 text-lg font-semibold [&>svg]:size-4 [&>svg]:text-ink-3"
          aria-expanded={isOpen}
          aria-controls={bodyId}
          onClick={onToggle}
        >
          <ChevronRight aria-hidden className={clsx('transition', isOpen && 'rotate-90')} />
          {icon}
          {title}
        </button>
      </h2>
      <div id={bodyId} data-open={isOpen} className="settings-section-body">
        <div>
          <div className="px-5 pt-1 pb-5">{children}</div>
        </div>
      </div>
    </section>
  );
}
