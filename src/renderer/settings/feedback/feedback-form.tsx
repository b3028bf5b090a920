/*
 * Provides the common frame of the feedback forms and the labelled fields they are filled with.
 * The text fields and selects are uncontrolled: the browser holds their values until submission,
 * when `textsOf` gathers them by name. Those names are cut from the translation keys by `nameOf`,
 * so renaming a key also renames the entry in the submitted data. `Feedback` supplies the busy
 * state and the error, and receives the finished data.
 */
import type { ParseKeys } from 'i18next';
import { ArrowLeft, CircleAlert, LoaderCircle } from 'lucide-react';
import { type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import type { Feedback, FilledForm } from './feedback';

interface FeedbackFormProps {
  readonly feedback: Feedback;
  /** The field that has to say something. */
  readonly headline?: string;
  /** False while something else is missing. */
  readonly isReady?: boolean;
  /** What goes along with the named fields. */
  readonly more?: () => FilledForm;
  readonly children: ReactNode;
}

/** The frame of each form. Its fields are read when it is sent: their names are those of the data. */
export function FeedbackForm({ feedback, headline, isReady = true, more, children }: FeedbackFormProps) {
  const { t } = useTranslation();
  const { submitting, error } = useModel(feedback);
  // A form without a headline has nothing to wait for and starts out true. With one it starts
  // false, as the text fields begin empty.
  const [hasHeadline, setHasHeadline] = useState(!headline);
  const canSubmit = hasHeadline && isReady && !submitting;
  const form = useRef<HTMLFormElement>(null);
  // Runs once after mounting and focuses the first match in document order, whichever of the three
  // kinds it is. In the rating form that is the button for 0.
  useEffect(() => form.current?.querySelector<HTMLElement>('input, select, button')?.focus(), []);
  // Input events bubble, so this one handler notices changes to the headline. It looks at the
  // trimmed text, so a summary of three spaces still leaves the form unsendable.
  return (
    <form
      ref={form}
      className="flex flex-col gap-5"
      onInput={({ currentTarget }) => headline && setHasHeadline(textsOf(currentTarget)[headline] !== '')}
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and navigate.
        event.preventDefault();
        // Entries from `more` are spread last, so they win over a field of the same name.
        if (canSubmit) void feedback.submit({ ...textsOf(event.currentTarget), ...more?.() });
      }}
    >
      {children}
      <div className="sticky -bottom-5 -mb-5 bg-sheet pt-1 pb-5">
        {error && (
          <p role="alert" className="mb-3 flex items-center gap-2 text-sm text-bad">
            <CircleAlert aria-hidden className="size-4 flex-none" />
            {error}
          </p>
        )}
        <div className="flex justify-between">
          <Button variant="ghost" className="-ml-4" disabled={submitting} onClick={feedback.goBack}>
            <ArrowLeft aria-hidden />
            {t('feedback.back')}
          </Button>
          <Button type="submit" disabled={!canSubmit}>
            {submitting && <LoaderCircle aria-hidden className="animate-spin" />}
            {t(submitting ? 'feedback.submitting' : 'feedback.submit')}
          </Button>
        </div>
      </div>
    </form>
  );
}

/**
 * Turns `feedback.bug.summary` into `summary`.
 */
const nameOf = (key: string) => key.split('.').at(-1);

/**
 * Reads the named controls, trimmed and as strings. A control without a name is left out, so its
 * value has to come through `more`.
 */
const textsOf = (form: HTMLFormElement): Record<string, string> =>
  Object.fromEntries([...new FormData(form)].map(([name, value]) => [name, String(value).trim()]));

/**
 * Applied to the union of all keys, this keeps `Name` where a key `NamePlaceholder` exists and
 * drops the rest. `TextField` can therefore count on a placeholder for each label it accepts.
 */
type WithPlaceholder<Key> = Key extends `${infer Name}Placeholder` ? Name : never;

interface TextFieldProps {
  /** The label's key. Its last word names the field in the data. */
  readonly text: Extract<WithPlaceholder<ParseKeys>, `feedback.${string}`>;
  readonly maxLength: number;
  readonly required?: boolean;
  /** More than one makes a text area. */
  readonly rows?: number;
}

export function TextField({ text, rows = 1, ...limits }: TextFieldProps) {
  const { t } = useTranslation();
  const id = useId();
  // Shared by both elements; `limits` brings in `maxLength` and `required`.
  const field = {
    id,
    name: nameOf(text),
    placeholder: t(`${text}Placeholder`),
    className: 'field mt-1.5',
    ...limits,
  };
  return (
    <div>
      <label htmlFor={id} className="text-sm font-medium">
        {t(text)}
        {limits.required && ' *'}
      </label>
      {rows === 1 ? <input {...field} /> : <textarea {...field} rows={rows} />}
    </div>
  );
}

/**
 * The value goes into the data; the text is a translation key for what the user reads.
 */
export type Option = readonly [value: string, text: ParseKeys];

interface SelectFieldProps {
  /** As for a text field. */
  readonly text: Extract<ParseKeys, `feedback.${string}`>;
  readonly defaultValue: string;
  readonly options: readonly Option[];
}

export function SelectField({ text, options, defaultValue }: SelectFieldProps) {
  const { t } = useTranslation();
  return (
    <label className="flex flex-col text-sm font-medium">
      {t(text)}
      <select
        name={nameOf(text)}
        defaultValue={defaultValue}
        className="field mt-1.5 field-sizing-content w-auto font-normal"
      >
        {options.map(([value, name]) => (
          <option key={value} value={value}>
            {t(name)}
          </option>
        ))}
      </select>
    </label>
  );
}
