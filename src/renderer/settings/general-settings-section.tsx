/*
 * Lays out three cards for the language, the theme and the user's name. Each control shows a value
 * held elsewhere: in i18next, in the theme service or in the `userName` setting. A change goes
 * back to that owner, and its result is passed to `notice` with the label of the control
 * concerned. Nothing is kept in the component, so what is shown follows the owners.
 */
import { Globe, Palette, User } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import type { Theme } from '../../shared/app';
import { useModel } from '../model';
import { changeLanguage } from '../shell/language/choose-language';
import { useTheme } from '../shell/services/theme';
import { LanguageMenu } from './language-menu';
import type { Setting } from './setting';
import { SettingsCard } from './settings-card';
import { useFailureNotice } from './use-failure-notice';

/** The language, the look, and the user's name. */
export function GeneralSettingsSection({ userName }: { readonly userName: Setting<string> }) {
  const { t, i18n } = useTranslation();
  const { theme, setTheme } = useTheme();
  // Feeds the name input, which is controlled: typed text stays visible because `change` brings it
  // back through this model. It is called for each edit, not once on leaving the field.
  const { value: name } = useModel(userName);
  const notice = useFailureNotice();
  // `Record<Theme, string>` makes the compiler demand a text for each theme. Built during
  // rendering, the texts follow a change of language, and the order of the keys is the order of
  // the options.
  const themes: Record<Theme, string> = {
    system: t('settings.themeSystem'),
    light: t('settings.themeLight'),
    dark: t('settings.themeDark'),
  };
  // The cast to `Theme` in the select below holds because its options are made from the keys of
  // `themes`. An option added by hand would escape that check.
  return (
    <div className="card divide-y divide-line px-5">
      <SettingsCard
        heading="h2"
        icon={<Globe aria-hidden />}
        title={t('settings.language')}
        description={t('settings.languageDesc')}
      >
        <LanguageMenu
          label={t('settings.languageLabel')}
          value={i18n.language}
          onChange={(code) => notice(t('settings.languageLabel'), changeLanguage(window.quorvan, code))}
        />
      </SettingsCard>
      <SettingsCard
        heading="h2"
        icon={<Palette aria-hidden />}
        title={t('settings.appearance')}
        description={t('settings.appearanceDesc')}
      >
        <select
          className="field w-72"
          aria-label={t('settings.appearance')}
          value={theme}
          onChange={({ target }) => notice(t('settings.appearance'), setTheme(target.value as Theme))}
        >
          {Object.entries(themes).map(([value, text]) => (
            <option key={value} value={value}>
              {text}
            </option>
          ))}
        </select>
      </SettingsCard>
      <SettingsCard
        heading="h2"
        icon={<User aria-hidden />}
        title={t('settings.profileTitle')}
        description={t('settings.profileDesc')}
      >
        <div className="w-72">
          <input
            id="userName"
            className="field"
            aria-label={t('settings.profileNameLabel')}
            aria-describedby="userNameHint"
            placeholder={t('settings.profileNamePlaceholder')}
            value={name}
            onChange={({ target }) => notice(t('settings.profileNameLabel'), userName.change(target.value))}
          />
          <p id="userNameHint" className="mt-1.5 text-xs text-ink-3">
            {t('settings.narratorHint')}
          </p>
        </div>
      </SettingsCard>
    </div>
  );
}
