import type { Theme } from '../shared/app';
import type { ShellTheme } from './shell';

export interface RunningTheme extends ShellTheme {
  systemIsDark(dark: boolean): void;
}

/** Knows whether the appearance in effect is dark: the user's choice, or the system's where the user leaves it to that. */
export function shellTheme(onSource: () => void): RunningTheme {
  const listeners: ((dark: boolean) => void)[] = [];
  let source: Theme = 'system';
  let system = false;
  const isDark = () => (source === 'system' ? system : source === 'dark');
  const change = (apply: () => void) => {
    const before = isDark();
    apply();
    if (isDark() !== before) for (const listener of listeners) listener(isDark());
  };
  return {
    get source() {
      return source;
    },
    set source(next) {
      change(() => (source = next));
      onSource();
    },
    isDark,
    onChange: (listener) => void listeners.push(listener),
    // The window tells what it sees, which is the system's own appearance only while nothing is chosen.
    systemIsDark: (dark) => {
      if (source === 'system') change(() => (system = dark));
    },
  };
}
