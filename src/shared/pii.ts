/** The kinds of personal data that Quorvan tells apart. */
export const piiLabels = [
  'private_person',
  'private_address',
  'private_email',
  'private_phone',
  'private_id',
  'private_date',
  'private_url',
  'private_ip',
  'private_org',
  'private_username',
  'private_key',
  'account_number',
  'secret',
] as const;
export type PiiLabel = (typeof piiLabels)[number];

export const redactionModes = ['secure', 'legal', 'developer', 'medical'] as const;
export type RedactionMode = (typeof redactionModes)[number];

/** The stored or given value when it names a mode, else null. */
export const asRedactionMode = (value: unknown): RedactionMode | null =>
  redactionModes.find((mode) => mode === value) ?? null;

/** The engines whose model files are downloaded. */
export const modelEngineIds = ['zef', 'opf', 'gliner2'] as const;
export type ModelEngineId = (typeof modelEngineIds)[number];
export type EngineId = ModelEngineId | 'presidio';

/** One find of the detector. Offsets count UTF-16 units, the end is exclusive. */
export interface DetectedSpan {
  readonly start: number;
  readonly end: number;
  readonly text: string;
  readonly label: PiiLabel;
  readonly confidence: number;
  /** Engine ids, and "echo" or "title-rule" for finds made by those steps. */
  readonly detectedBy: readonly string[];
  readonly placeholder: string;
  readonly propagatedFrom?: string;
  readonly mergeTail?: boolean;
}
