import { useTranslation } from 'react-i18next';
import { hasRecommendationEvidence } from '../../../shared/vision-models';

/** Says whether there is reason to recommend a model. */
export function VisionModelTag({ id }: { readonly id: string }) {
  const { t } = useTranslation();
  const isRecommended = hasRecommendationEvidence(id);
  return (
    <span className="chip">
      {t(isRecommended ? 'settings.ollama.recommendedModels' : 'settings.ollama.otherVisionModels')}
    </span>
  );
}
