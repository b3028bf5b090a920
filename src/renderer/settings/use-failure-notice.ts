import { useTranslation } from 'react-i18next';
import { useToast } from '../shell/services/toast';

/** Tells the user when a control's value could not be saved: `notice(label, setting.change(value))`. */
export function useFailureNotice(): (label: string, isSaved: Promise<boolean>) => Promise<void> {
  const { t } = useTranslation();
  const { toast } = useToast();
  return async (label, isSaved) => {
    if (!(await isSaved)) toast(t('settings.toast.saveFailed', { label }), 'error');
  };
}
