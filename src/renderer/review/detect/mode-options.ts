import type { TFunction } from 'i18next';
import { Code, HeartPulse, type LucideIcon, Scale, ShieldCheck } from 'lucide-react';
import type { RedactionMode } from '../../../shared/pii';

/** The names of the modes, the same in every language, and their icons. */
export const modeBadges: Readonly<Record<RedactionMode, { readonly label: string; readonly Icon: LucideIcon }>> = {
  secure: { label: 'Secure', Icon: ShieldCheck },
  legal: { label: 'Legal', Icon: Scale },
  developer: { label: 'Developer', Icon: Code },
  medical: { label: 'Medical', Icon: HeartPulse },
};

/** One card of the mode picker. */
export interface ModeOption {
  readonly id: RedactionMode;
  readonly label: string;
  readonly Icon: LucideIcon;
  readonly tagline: string;
  readonly whenToPick: string;
  readonly engines: readonly string[];
  readonly behavior: string;
}

export function buildModeOptions(t: TFunction): readonly ModeOption[] {
  const [opf, opfNotPolish, zef, presidio, gliner2] = [
    t('modePicker.engine.opf'),
    t('modePicker.engine.opfNotPolish'),
    t('modePicker.engine.zef'),
    t('modePicker.engine.presidio'),
    t('modePicker.engine.gliner2'),
  ];
  return [
    {
      id: 'secure',
      ...modeBadges.secure,
      tagline: t('modePicker.secure.scope'),
      whenToPick: t('modePicker.secure.when'),
      engines: [opfNotPolish, zef, presidio],
      behavior: t('modePicker.secure.behavior'),
    },
    {
      id: 'legal',
      ...modeBadges.legal,
      tagline: t('modePicker.legal.tagline'),
      whenToPick: t('modePicker.legal.when'),
      engines: [opf, zef, presidio, gliner2],
      behavior: t('modePicker.legal.behavior'),
    },
    {
      id: 'developer',
      ...modeBadges.developer,
      tagline: t('modePicker.developer.tagline'),
      whenToPick: t('modePicker.developer.when'),
      engines: [presidio],
      behavior: t('modePicker.developer.behavior'),
    },
    {
      id: 'medical',
      ...modeBadges.medical,
      tagline: t('modePicker.medical.tagline'),
      whenToPick: t('modePicker.medical.when'),
      engines: [opf, zef, presidio, gliner2],
      behavior: t('modePicker.medical.behavior'),
    },
  ];
}

/** An engine that can be picked by hand for one run. */
interface EngineOverrideOption {
  readonly id: string;
  readonly label: string;
  readonly description: string;
}

export const buildEngineOverrideOptions = (t: TFunction): readonly EngineOverrideOption[] => [
  { id: 'presidio', label: t('modePicker.engine.presidio'), description: t('modePicker.override.presidio') },
  { id: 'zef', label: t('modePicker.engine.zef'), description: t('modePicker.override.zef') },
  { id: 'opf', label: t('modePicker.engine.opf'), description: t('modePicker.override.opf') },
];
