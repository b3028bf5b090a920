/*
 * Shows the server's models as radio buttons, each with a button to delete it. Choosing one
 * changes the selectedModel setting, while deleting goes through extraction, which checks the
 * server again afterwards. The rows come from that status and not from a list kept here, so a
 * deleted model leaves the list with the next status.
 */
import { Trash2 } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { sameModelId } from '../../../shared/vision-models';
import { useModel } from '../../model';
import { VisionModelTag } from '../../projects/extraction/vision-model-tag';
import { IconButton } from '../../shell/parts/icon-button';
import { useConfirm } from '../../shell/services/confirm';
import { useToast } from '../../shell/services/toast';
import { useFailureNotice } from '../use-failure-notice';
import type { ContentExtraction } from './content-extraction';
import { visionModelDisplayName } from './ollama-models';

/** The models that the server has: one is in use, any can be deleted. */
export function InstalledModels({ extraction }: { readonly extraction: ContentExtraction }) {
  const { t } = useTranslation();
  const confirm = useConfirm();
  const { toast } = useToast();
  const notice = useFailureNotice();
  // Null before the first check, which leaves the legend with no rows.
  const { ollamaStatus } = useModel(extraction);
  // Compared through sameModelId and not by plain equality, so what counts as the same model is
  // decided in one place for the whole program. Choosing and deleting pass on the server's own
  // name; the display name is only for labels.
  const { value: selectedModel } = useModel(extraction.selectedModel);
  const remove = async (name: string) => {
    // Nothing is sent to the server until the user agrees. The question shows the server's full
    // name for the model, which is also what gets deleted.
    if (!(await confirm({ type: 'warning', message: `${t('common.delete')} ${name}?` }))) return;
    // deleteModel answers false and doesn't reject when the server fails, so the toast hangs on
    // the result.
    if (!(await extraction.deleteModel(name))) toast(t('settings.ollama.deleteFailed'), 'error');
  };
  return (
    <fieldset>
      <legend className="mb-1 font-medium">{t('settings.ollama.yourModels')}</legend>
      {ollamaStatus?.models.map(({ name }) => (
        <div key={name} className="flex items-center gap-2">
          <label className="row min-w-0 flex-1">
            <input
              type="radio"
              name="ollamaModel"
              checked={sameModelId(selectedModel, name)}
              onChange={() => notice(t('ocrModal.model'), extraction.selectedModel.change(name))}
            />
            <span className="truncate text-ink">{visionModelDisplayName(name)}</span>
            <VisionModelTag id={name} />
          </label>
          <IconButton
            icon={Trash2}
            label={`${t('common.delete')} ${visionModelDisplayName(name)}`}
            title={t('common.delete')}
            onClick={() => remove(name)}
          />
        </div>
      ))}
    </fieldset>
  );
}
