import { arabic } from './arabic';
import { chinese } from './chinese';
import { hebrew } from './hebrew';
import { japanese } from './japanese';
import { korean } from './korean';
import type { NameScript } from './name-script';

const scripts: Readonly<Record<string, NameScript>> = { ar: arabic, he: hebrew, ja: japanese, ko: korean, zh: chinese };

export const scriptOf = (language: string): NameScript | undefined => scripts[language];
