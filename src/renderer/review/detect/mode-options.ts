import { Code, HeartPulse, Scale, ShieldCheck } from 'lucide-react';
import type { RedactionMode } from '../../../shared/pii';

/** The modes in the order of the mode picker: their names, the same in every language, and the engines they run. */
export const modeOptions = {
  secure: {
    label: 'Secure',
    Icon: ShieldCheck,
    tagline: 'modePicker.secure.scope',
    engines: ['opfNotPolish', 'zef', 'presidio'],
  },
  legal: {
    label: 'Legal',
    Icon: Scale,
    tagline: 'modePicker.legal.tagline',
    engines: ['opf', 'zef', 'presidio', 'gliner2'],
  },
  developer: { label: 'Developer', Icon: Code, tagline: 'modePicker.developer.tagline', engines: ['presidio'] },
  medical: {
    label: 'Medical',
    Icon: HeartPulse,
    tagline: 'modePicker.medical.tagline',
    engines: ['opf', 'zef', 'presidio', 'gliner2'],
  },
} as const satisfies Readonly<Record<RedactionMode, object>>;

/** Engines that can be picked by hand for one run. */
export const pickableEngines = ['presidio', 'zef', 'opf'] as const;
