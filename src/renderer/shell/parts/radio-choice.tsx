import type { ComponentProps, ReactNode } from 'react';

interface RadioChoiceProps extends Omit<ComponentProps<'input'>, 'type' | 'title'> {
  readonly title: string;
  /** Stands beside the title. */
  readonly mark?: ReactNode;
  readonly description?: string;
  /** Stands below the rest. */
  readonly children?: ReactNode;
}

/** One of several things to choose from. */
export const RadioChoice = ({ title, mark, description, children, ...input }: RadioChoiceProps) => (
  <label className="choice">
    <input type="radio" {...input} />
    <span className="min-w-0 flex-1 text-sm">
      <span className="flex items-center gap-2 font-medium">
        {title}
        {mark}
      </span>
      {description && <span className="mt-0.5 block text-ink-2">{description}</span>}
      {children}
    </span>
  </label>
);
