/*
 * Asks in an alert dialog whether notifications should be enabled, with a checkbox for not being
 * asked again. The checkbox lives in local state and goes out with the answer, so a refusal
 * carries it as well as a consent. Storing the answer is left to the caller.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AlertDialog } from '../../shell/parts/alert-dialog';

interface NoticeQuestionProps {
  readonly onAnswer: (answer: { readonly enabled: boolean; readonly dontAskAgain: boolean }) => void;
}

/** Asks whether the system shall tell when long work has ended. */
export function NoticeQuestion({ onAnswer }: NoticeQuestionProps) {
  const { t } = useTranslation();
  const [dontAskAgain, setDontAskAgain] = useState(false);
  return (
    <AlertDialog
      title={t('notifications.permissionTitle')}
      message={t('notifications.permissionMessage')}
      confirmText={t('notifications.enable')}
      cancelText={t('notifications.noThanks')}
      checkboxLabel={t('notifications.dontAskAgain')}
      checkboxChecked={dontAskAgain}
      onCheckboxChange={setDontAskAgain}
      onAnswer={(enabled) => onAnswer({ enabled, dontAskAgain })}
    />
  );
}
