import { useTranslation } from 'react-i18next';

export function ProjectSetupPage() {
  const { t } = useTranslation();
  return <h1 className="p-8 text-2xl font-semibold">{t('nav.newProject')}</h1>;
}
