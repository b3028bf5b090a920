/*
 * A labelled input for a project's title that keeps no state: it shows the value it is given and
 * hands the whole new text to onChange.
 */
import { useTranslation } from 'react-i18next';

interface TitleFieldProps {
  readonly value: string;
  readonly onChange: (value: string) => void;
}

export function TitleField({ value, onChange }: TitleFieldProps) {
  const { t } = useTranslation();
  return (
    <label className="block text-sm font-medium">
      {t('setup.titleLabel')}
      <input
        className="field mt-1.5 font-normal"
        placeholder={t('setup.titlePlaceholder')}
        aria-label={t('setup.titleAriaLabel')}
        value={value}
        onChange={(event) => onChange(event.target.value)}
      />
    </label>
  );
}
