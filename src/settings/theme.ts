import type { Shell } from '../desktop/shell';
import type { Theme } from '../shared/app';
import type { SettingsStore } from '../shared/services';

const themes: readonly unknown[] = ['system', 'light', 'dark'] satisfies Theme[];
const isTheme = (value: unknown): value is Theme => themes.includes(value);

const storedTheme = (store: SettingsStore): Theme => {
  const stored = store.get('ui.theme');
  return isTheme(stored) ? stored : 'system';
};

/** Gives the window the look that the user chose, before it opens. */
export function applyStoredTheme(shell: Shell, store: SettingsStore): void {
  shell.theme.source = storedTheme(store);
}

/** Answers the window's questions about its look, and tells it of every change. */
export function registerThemeHandlers(shell: Shell, store: SettingsStore): void {
  shell.handle('theme:get', () => storedTheme(store));
  shell.handle('theme:set', (_sender, theme) => {
    if (!isTheme(theme)) throw new Error(`Invalid theme: ${theme}`);
    store.set('ui.theme', theme);
    shell.theme.source = theme;
  });
  shell.handle('theme:getEffective', () => shell.theme.isDark());
  shell.theme.onChange((dark) => shell.send('theme:changed', dark));
}
