/*
 * Holds the chosen theme and whether the window is dark right now, and keeps the `dark` class on
 * the root element in step with the latter. `ThemeProvider` creates one `ThemeChoice`, which loads
 * both values over the bridge and then listens for changes; `useTheme` gives components its state
 * and the setter. Every change of `isDark` goes through `#show`, so that state and page move
 * together.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { Theme } from '../../../shared/app';
import type { Bridge } from '../../../shared/channels';
import { Model, useModel } from '../../model';

interface ThemeState {
  /** What the user chose. */
  readonly theme: Theme;
  /**
   * What is in effect, as the main process reports it; with 'system' it can change while `theme`
   * stays the same.
   */
  readonly isDark: boolean;
}

const applyDarkClass = (isDark: boolean) => document.documentElement.classList.toggle('dark', isDark);

export class ThemeChoice extends Model<ThemeState> {
  readonly #bridge: Pick<Bridge, 'theme'>;
  readonly #apply: (isDark: boolean) => void;

  constructor(bridge: Pick<Bridge, 'theme'>, apply: (isDark: boolean) => void = applyDarkClass) {
    super({ theme: 'system', isDark: false });
    this.#bridge = bridge;
    this.#apply = apply;
  }

  start(): () => void {
    // A load can't be called off, so its answer is dropped if it arrives after the stop.
    let running = true;
    Promise.all([this.#bridge.theme.get(), this.#bridge.theme.getEffective()]).then(
      ([theme, isDark]) => running && this.#show({ theme, isDark }),
      (error) => console.error('Failed to load theme:', error),
    );
    // Listens without waiting for the load. The event carries only the effective look, so the
    // user's choice is left alone.
    const stop = this.#bridge.theme.onChanged((isDark) => this.#show({ isDark }));
    return () => {
      running = false;
      stop();
    };
  }

  /** False when the choice could not be stored; the old one then stays. */
  readonly setTheme = async (theme: Theme): Promise<boolean> => {
    const before = this.state.theme;
    // The choice shows at once, while `isDark` waits for the main process to answer.
    this.update({ theme });
    try {
      await this.#bridge.theme.set(theme);
      // Asked only after storing, since the answer depends on the new choice.
      this.#show({ isDark: await this.#bridge.theme.getEffective() });
      return true;
    } catch (error) {
      console.error('Failed to set theme:', error);
      this.update({ theme: before });
      return false;
    }
  };

  #show(change: Partial<ThemeState> & Pick<ThemeState, 'isDark'>): void {
    this.update(change);
    this.#apply(change.isDark);
  }
}

const ThemeContext = createContext<ThemeChoice | null>(null);

export function ThemeProvider({ children }: { readonly children: ReactNode }) {
  const [choice] = useState(() => new ThemeChoice(window.quorvan));
  useEffect(() => choice.start(), [choice]);
  return <ThemeContext value={choice}>{children}</ThemeContext>;
}

export function useTheme() {
  const choice = useContext(ThemeContext);
  if (!choice) throw new Error('useTheme must be used within ThemeProvider');
  // `setTheme` is an arrow function held in a field, so it still works when taken off its object
  // here.
  return { ...useModel(choice), setTheme: choice.setTheme };
}
