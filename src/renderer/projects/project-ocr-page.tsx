import { useTranslation } from 'react-i18next';

export function ProjectOCRPage() {
  const { t } = useTranslation();
  return <h1 className="p-8 text-2xl font-semibold">{t('nav.ocr')}</h1>;
}
