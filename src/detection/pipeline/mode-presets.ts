import { primarySubtag } from '../../shared/language-codes';
import { asRedactionMode, type EngineId, type PiiLabel, type RedactionMode, redactionModes } from '../../shared/pii';

/** How detected names are looked for in their other forms. */
export interface EchoSettings {
  readonly enabled: boolean;
  /** Only spans that two engines reported alike are looked for. On unless false. */
  readonly requireAgreement?: boolean;
  readonly minSourceConfidence?: number;
  /** Spans that stop short of an inflected word's end are lengthened. On unless false. */
  readonly boundaryRepair?: boolean;
  readonly echoLabels?: readonly PiiLabel[];
}

interface LanguageRule {
  /** The engine is left out for these languages. */
  readonly except?: readonly string[];
  /** The engine runs for these languages alone. */
  readonly only?: readonly string[];
}
export type EngineLanguages = Readonly<Partial<Record<EngineId, LanguageRule>>>;
type LabelRouting = Readonly<Partial<Record<EngineId, readonly PiiLabel[]>>>;

export interface ModePreset {
  readonly engines: readonly EngineId[];
  /** An engine named here contributes only these labels. */
  readonly labelRouting?: LabelRouting;
  readonly engineLanguages?: EngineLanguages;
  readonly echo: EchoSettings;
}

export const defaultEchoSettings: EchoSettings = { enabled: true, requireAgreement: true, boundaryRepair: true };

const opfLabels = ['private_person', 'private_address', 'private_date'] as const;
const gliner2Labels = [
  'private_person',
  'private_address',
  'private_date',
  'private_email',
  'private_phone',
  'private_id',
  'private_org',
] as const;

const modePresets: Readonly<Record<RedactionMode, ModePreset>> = {
  secure: {
    engines: ['opf', 'zef', 'presidio'],
    engineLanguages: { opf: { except: ['pl'] } },
    labelRouting: { opf: opfLabels },
    echo: defaultEchoSettings,
  },
  legal: {
    engines: ['opf', 'zef', 'presidio', 'gliner2'],
    labelRouting: {
      opf: opfLabels,
      zef: [
        'private_email',
        'private_phone',
        'private_id',
        'private_url',
        'private_org',
        'private_username',
        'account_number',
      ],
      gliner2: gliner2Labels,
    },
    echo: { enabled: true, requireAgreement: false, minSourceConfidence: 0.75, boundaryRepair: true },
  },
  developer: {
    engines: ['presidio'],
    echo: { enabled: false },
  },
  medical: {
    engines: ['opf', 'zef', 'presidio', 'gliner2'],
    labelRouting: {
      opf: opfLabels,
      zef: [
        'private_address',
        'private_email',
        'private_phone',
        'private_id',
        'private_url',
        'private_org',
        'account_number',
      ],
      gliner2: gliner2Labels,
    },
    echo: { enabled: true, requireAgreement: false, minSourceConfidence: 0.7, boundaryRepair: true },
  },
};

export function getModePreset(mode: string): ModePreset {
  const known = asRedactionMode(mode);
  if (!known) throw new Error(`Unknown detection mode "${mode}". Valid modes: ${redactionModes.join(', ')}`);
  return modePresets[known];
}

/** Whether the rules let an engine run for a language. Without a rule or a language they do. */
function engineAllowsLanguage(
  rules: EngineLanguages | undefined,
  engine: EngineId,
  language: string | undefined,
): boolean {
  const rule = rules?.[engine];
  const subtag = primarySubtag(language);
  if (!rule || !subtag) return true;
  const names = (codes: readonly string[]) => codes.some((code) => primarySubtag(code) === subtag);
  return !(rule.except && names(rule.except)) && !(rule.only && !names(rule.only));
}

/** The engines that the rules leave out for a language. Never all of them: some detection is better than none. */
export function enginesToSkip(
  engines: readonly EngineId[],
  rules: EngineLanguages | undefined,
  language: string | undefined,
): EngineId[] {
  const rejected = engines.filter((engine) => !engineAllowsLanguage(rules, engine, language));
  return rejected.length < engines.length ? rejected : [];
}

/** Which engines a request runs. A hand-picked list wins over the mode and knows no language rules. */
export function selectEngines({
  preset,
  engineOverride,
  language,
  validIds,
}: {
  readonly preset: ModePreset | null;
  readonly engineOverride?: readonly string[];
  readonly language?: string;
  readonly validIds: ReadonlySet<EngineId>;
}): { engineIds: EngineId[]; skipped: EngineId[] } {
  if (engineOverride?.length) {
    const valid = engineOverride.filter((id): id is EngineId => (validIds as ReadonlySet<string>).has(id));
    return { engineIds: valid, skipped: [] };
  }
  const engines = preset?.engines ?? [];
  const skipped = enginesToSkip(engines, preset?.engineLanguages, language);
  return { engineIds: engines.filter((id) => !skipped.includes(id)), skipped };
}

/** The preset of a request's mode, or null when its engines are picked by hand. */
export const presetForRequest = (mode?: string, engineOverride?: readonly string[]): ModePreset | null =>
  mode && !engineOverride?.length ? getModePreset(mode) : null;
