import type { ReactNode } from 'react';

interface SettingsCardProps {
  readonly icon?: ReactNode;
  readonly title: string;
  /** One that stands in no section of its own is headed as a section is. */
  readonly heading?: 'h2' | 'h3';
  readonly description: string;
  /** Its control, beside the words where there is room, else below them. */
  readonly children?: ReactNode;
  /** What needs the whole width. */
  readonly below?: ReactNode;
}

/** One matter of the settings: what it is, and its control. */
export function SettingsCard({
  icon,
  title,
  heading: Heading = 'h3',
  description,
  children,
  below,
}: SettingsCardProps) {
  return (
    <section className="py-5">
      <div className="flex flex-wrap items-start justify-between gap-x-8 gap-y-3">
        <div className="min-w-52 flex-1">
          <Heading className="flex items-center gap-2 font-semibold [&>svg]:size-4 [&>svg]:text-ink-3">
            {icon}
            {title}
          </Heading>
          <p className="mt-0.5 text-sm text-ink-2">{description}</p>
        </div>
        {children}
      </div>
      {below && <div className="mt-4">{below}</div>}
    </section>
  );
}
