import { useTranslation } from 'react-i18next';
import { Dialog } from '../../shell/parts/dialog';

interface FeedbackDialogProps {
  readonly open: boolean;
  readonly onClose: () => void;
}

/** Lets the user tell what they think of Quorvan. The settings page keeps it mounted and says when it is open. */
export function FeedbackDialog({ open, onClose }: FeedbackDialogProps) {
  const { t } = useTranslation();
  return (
    <Dialog open={open} onClose={onClose} title={t('feedback.title')}>
      <p className="text-ink-2">{t('feedback.subtitle')}</p>
    </Dialog>
  );
}
