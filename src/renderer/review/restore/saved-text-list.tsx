/*
 * Draws the saved texts of a project as one group of radio buttons, with a delete button in each
 * row. The list keeps no choice of its own: the selection comes from the RestoreAnswer model, and
 * choosing or deleting calls back into it. Borders show which text the answer was matched to, or
 * which ones the user has to choose between.
 */
import clsx from 'clsx';
import { Trash2 } from 'lucide-react';
import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { IconButton } from '../../shell/parts/icon-button';
import type { RestoreAnswer, SavedText } from './restore-answer';
import { savedTextLabel } from './restore-labels';

interface SavedTextListProps {
  readonly restoring: RestoreAnswer;
  readonly savedTexts: readonly SavedText[];
}

/** The texts that an answer may belong to. Most answers name theirs by a code, so choosing is for the rest. */
export function SavedTextList({ restoring, savedTexts }: SavedTextListProps) {
  const { t } = useTranslation();
  // Serves as the group's name and as a prefix for the ids, so two lists on one page cannot share
  // a radio group or a label target.
  const name = useId();
  const { selectedId, reply } = useModel(restoring);
  // Not part of the state that useModel returns; it is read from the model anew at each render.
  const { shown } = restoring;
  // Candidates count while the last reply asks for a choice. With no reply, a good one or another
  // error the list is empty, and no row is marked as a candidate.
  const candidates = reply?.ok === false && reply.code === 'CHOOSE_SNAPSHOT' ? reply.candidates : [];
  return (
    <fieldset className="mt-4">
      <legend className="mb-1.5 text-sm font-medium">{t('review.restore.savedTexts')}</legend>
      <ul className="flex max-h-44 flex-col gap-1.5 overflow-y-auto">
        {savedTexts.map((text) => {
          // Used for the radio button, the visible text and the delete button, so that a screen
          // reader can tell the rows' delete buttons apart.
          const label = savedTextLabel(text);
          // With candidates a and c, rows a and c get the warning border and b does not. The
          // accent border needs a recognised answer whose snapshotId is this row's id.
          return (
            <li
              key={text.id}
              className={clsx(
                'choice flex-none items-center py-1.5 pr-1.5 text-sm',
                shown?.recognised && shown.snapshotId === text.id && 'border-accent',
                candidates?.includes(text.id) && 'border-warn',
              )}
            >
              <input
                id={`${name}${text.id}`}
                type="radio"
                name={name}
                aria-label={label}
                className="mt-0"
                checked={selectedId === text.id}
                onChange={() => restoring.select(text.id)}
              />
              <label htmlFor={`${name}${text.id}`} className="min-w-0 flex-1">
                {label}
                <span className="text-ink-2">
                  {!text.current && ` (${t('review.restore.earlierState')})`}
                  {!text.sourceCurrent && ` (${t('review.restore.textChangedShort')})`}
                </span>
              </label>
              <IconButton
                icon={Trash2}
                label={`${t('review.restore.delete')}: ${label}`}
                title={t('review.restore.delete')}
                onClick={() => void restoring.forget(text.id)}
              />
            </li>
          );
        })}
      </ul>
    </fieldset>
  );
}
