import type { NameScript } from './name-script';

/** Each brings long lists, which only texts in its language need. */
const files: Readonly<Record<string, () => Promise<NameScript>>> = {
  ar: async () => (await import('./arabic')).arabic,
  he: async () => (await import('./hebrew')).hebrew,
  ja: async () => (await import('./japanese')).japanese,
  ko: async () => (await import('./korean')).korean,
  zh: async () => (await import('./chinese')).chinese,
};
const scripts = new Map<string, NameScript>();

/** Loads what is known of the names in some languages. The others have capitals to tell names by. */
export async function loadNameScripts(languages: readonly string[]): Promise<void> {
  for (const language of languages) {
    const load = scripts.has(language) ? undefined : files[language];
    if (load) scripts.set(language, await load());
  }
}

export const nameScriptOf = (language: string): NameScript | undefined => scripts.get(language);
