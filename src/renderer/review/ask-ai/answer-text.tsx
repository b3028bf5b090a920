interface AnswerTextProps {
  /** What was asked. */
  readonly label: string;
  readonly text: string;
}

/** An AI's answer as it came, placeholders and all. */
export const AnswerText = ({ label, text }: AnswerTextProps) => (
  <section
    aria-label={label}
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it
    tabIndex={0}
    className="mt-2 max-h-64 overflow-y-auto rounded-md bg-well px-4 py-3 text-sm break-words whitespace-pre-wrap"
  >
    {text}
  </section>
);
