import type { ReactNode } from 'react';

interface SettingsCardProps {
  readonly icon?: ReactNode;
  readonly title: string;
  readonly description: string;
  /** Stands beside the title where there is room, else below it. */
  readonly control?: ReactNode;
  readonly children?: ReactNode;
}

/** One matter of the settings: what it is, and its control. */
export function SettingsCard({ icon, title, description, control, children }: SettingsCardProps) {
  return (
    <section className="flex flex-col gap-4 py-5">
      <div className="flex flex-wrap items-center justify-between gap-x-8 gap-y-3">
        <div className="min-w-60 flex-1">
          <h3 className="flex items-center gap-2 font-semibold [&>svg]:size-4 [&>svg]:text-ink-3">
            {icon}
            {title}
          </h3>
          <p className="mt-0.5 text-sm text-ink-2">{description}</p>
        </div>
        {control}
      </div>
      {children}
    </section>
  );
}
