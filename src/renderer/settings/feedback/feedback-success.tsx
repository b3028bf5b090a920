/*
 * Thanks the user with a message that fits the type of feedback, and offers a button to close.
 */
import { Check } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { Button } from '../../shell/parts/button';
import type { FeedbackType } from './feedback';

/**
 * Both surveys share one message. `as const` keeps the values as literal types, which lets `t`
 * check them as known keys.
 */
const messages = {
  bug: 'feedback.success.bugMessage',
  feature: 'feedback.success.featureMessage',
  nps: 'feedback.success.npsMessage',
  usage: 'feedback.success.npsMessage',
} as const;

interface FeedbackSuccessProps {
  readonly type: FeedbackType | null;
  readonly onClose: () => void;
}

/**
 * `type` can be null by its declaration, and the general message covers that case. The close
 * button takes the focus, so the keyboard can end the dialog at once.
 */
export function FeedbackSuccess({ type, onClose }: FeedbackSuccessProps) {
  const { t } = useTranslation();
  return (
    <div role="status" className="flex flex-col items-center gap-2 py-6 text-center">
      <span className="mb-2 grid size-12 place-items-center rounded-full bg-good-soft text-good">
        <Check aria-hidden />
      </span>
      <h3 className="text-lg font-semibold">{t('feedback.success.title')}</h3>
      <p className="text-ink-2">{t(type ? messages[type] : 'feedback.success.message')}</p>
      <Button autoFocus className="mt-4" onClick={onClose}>
        {t('feedback.success.close')}
      </Button>
    </div>
  );
}
