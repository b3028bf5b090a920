const asWritten = (text: string): string => text;
const inAnyCase = (text: string): string => text.toLowerCase();
const withoutBlanks = (text: string): string => text.replace(/\s/g, '');
const withoutSigns = (text: string): string => text.toLowerCase().replace(/[\s\-./()]/g, '');

type FindColour =
  'person' | 'address' | 'email' | 'phone' | 'id' | 'date' | 'url' | 'org' | 'key' | 'account' | 'other';

interface PiiKind {
  /** Its word in placeholders, such as "<PV_7QK2MX_PERSON_3>". Saved texts hold it: it may never change. */
  readonly word: string;
  /** Its colour in texts, tables and filters, which stands in the window's styles.css. */
  readonly colour: FindColour;
  /**
   * What a value tells when it is left in clear. A "direct" one names a person by itself. So does a "credential", which
   * is put back into an answer only when the user asks for it. Two "indirect" ones together may name a person.
   */
  readonly risk: 'credential' | 'direct' | 'indirect' | 'none';
  /** How rules read it: a "number" with all its groups, and none out of a date; a "code" whole or not at all. */
  readonly form: 'number' | 'code' | 'text';
  /** What all spellings of one value have in common. They share a placeholder. */
  readonly normalize: (text: string) => string;
}

/** The kinds of personal data that Quorvan tells apart. To add one, add its line: the compiler asks for its name. */
export const piiKinds = {
  private_person: { word: 'PERSON', colour: 'person', risk: 'direct', form: 'text', normalize: inAnyCase },
  private_address: { word: 'ADDRESS', colour: 'address', risk: 'indirect', form: 'text', normalize: inAnyCase },
  private_email: { word: 'EMAIL', colour: 'email', risk: 'direct', form: 'text', normalize: inAnyCase },
  private_phone: { word: 'PHONE', colour: 'phone', risk: 'direct', form: 'number', normalize: withoutSigns },
  private_id: { word: 'ID', colour: 'id', risk: 'direct', form: 'number', normalize: withoutBlanks },
  private_date: { word: 'DATE', colour: 'date', risk: 'indirect', form: 'text', normalize: inAnyCase },
  private_url: { word: 'URL', colour: 'url', risk: 'indirect', form: 'text', normalize: asWritten },
  private_ip: { word: 'IP', colour: 'other', risk: 'none', form: 'text', normalize: inAnyCase },
  private_org: { word: 'ORG', colour: 'org', risk: 'indirect', form: 'text', normalize: asWritten },
  private_username: { word: 'USERNAME', colour: 'other', risk: 'direct', form: 'code', normalize: asWritten },
  private_key: { word: 'KEY', colour: 'key', risk: 'credential', form: 'code', normalize: asWritten },
  account_number: { word: 'ACCOUNT', colour: 'account', risk: 'direct', form: 'number', normalize: withoutSigns },
  secret: { word: 'SECRET', colour: 'other', risk: 'credential', form: 'code', normalize: asWritten },
} satisfies Record<string, PiiKind>;

export type PiiLabel = keyof typeof piiKinds;
export const piiLabels = Object.keys(piiKinds) as readonly PiiLabel[];

export const isPiiLabel = (label: string): label is PiiLabel => Object.hasOwn(piiKinds, label);

/** The kind of a stored find, which may bear a label of a later release: nothing is known of it, so it counts as telling. */
export const piiKindOf = (label: string): Omit<PiiKind, 'word' | 'form'> =>
  isPiiLabel(label) ? piiKinds[label] : { colour: 'other', risk: 'direct', normalize: asWritten };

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
