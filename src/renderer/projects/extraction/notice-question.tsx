import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AlertDialog } from '../../shell/parts/alert-dialog';

interface NoticeQuestionProps {
  readonly onAnswer: (answer: { readonly enabled: boolean; readonly dontAskAgain: boolean }) => void;
}

/** Asks whether the system shall tell when long work has ended. Only the first answer counts. */
export function NoticeQuestion({ onAnswer }: NoticeQuestionProps) {
  const { t } = useTranslation();
  const [dontAskAgain, setDontAskAgain] = useState(false);
  return (
    <AlertDialog
      open
      type="confirm"
      title={t('notifications.permissionTitle')}
      message={t('notifications.permissionMessage')}
      confirmText={t('notifications.enable')}
      cancelText={t('notifications.noThanks')}
      checkboxLabel={t('notifications.dontAskAgain')}
      checkboxChecked={dontAskAgain}
      onCheckboxChange={setDontAskAgain}
      onConfirm={() => onAnswer({ enabled: true, dontAskAgain })}
      onClose={() => onAnswer({ enabled: false, dontAskAgain })}
    />
  );
}
