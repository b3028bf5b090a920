/*
 * Offers the types of feedback as a grid of buttons and passes the clicked one to `onSelect`.
 */
import { Bug, ChartColumn, Lightbulb, Star } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import type { FeedbackType } from './feedback';

/**
 * The order here is the order on screen. `as const` keeps each `type` a literal, so the keys built
 * from it can be checked: `bug` needs both `feedback.type.bug` and `feedback.type.bugDesc`.
 */
const types = [
  { type: 'bug', Icon: Bug },
  { type: 'feature', Icon: Lightbulb },
  { type: 'nps', Icon: Star },
  { type: 'usage', Icon: ChartColumn },
] as const;

export function FeedbackTypeList({ onSelect }: { readonly onSelect: (type: FeedbackType) => void }) {
  const { t } = useTranslation();
  return (
    <>
      <p className="mb-4 text-ink-2">{t('feedback.subtitle')}</p>
      <div className="grid grid-cols-2 gap-3">
        {types.map(({ type, Icon }) => (
          <button key={type} type="button" className="choice p-4 text-left" onClick={() => onSelect(type)}>
            <Icon aria-hidden className="mt-0.5 size-4 flex-none text-ink-3" />
            <span>
              <span className="block font-medium">{t(`feedback.type.${type}`)}</span>
              <span className="mt-0.5 block text-sm text-ink-2">{t(`feedback.type.${type}Desc`)}</span>
            </span>
          </button>
        ))}
      </div>
    </>
  );
}
