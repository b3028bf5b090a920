/*
 * Holds the tables that decide what the window may do with a setting and what values it may hold.
 * A request is first checked against the access lists by key and operation; the value tables below
 * matter only for a write that has passed. Keys are full dotted names compared exactly, so
 * permission for a group does not follow from permission for its members.
 */
import { supportedOcrProviders } from '../shared/ocr-providers';

/* Which settings the window may read, write and delete, and what they may hold. */

const chatterbox = ['pythonPath', 'device', 'useOnnx', 'voiceId', 'voiceName', 'voiceAudioPath'];
const fishSpeech = ['pythonPath', 'device', 'voiceId', 'voiceName', 'voiceAudioPath', 'baseUrl', 'port'];

/**
 * Each of these can also be read. A setting missing here is refused before its value is looked at,
 * so a new entry in the value tables needs one here as well.
 */
const writable = [
  'ui.language',
  'ui.theme',
  'ocrProvider',
  'ttsProvider',
  'voiceId',
  'voiceName',
  'ollamaModel',
  'notifAsked',
  'notificationsEnabled',
  'notifications.askAgain',
  'notifications.completionEnabled',
  'language.outputLanguage',
  'audiobookshelf.serverUrl',
  'audiobookshelf.libraryId',
  'audiobookshelf.apiToken',
  'plex.serverUrl',
  'calibre.serverUrl',
  'calibre.username',
  ...chatterbox.map((key) => `chatterbox.${key}`),
  ...fishSpeech.map((key) => `fishSpeech.${key}`),
  'openrouter.model',
  'ollama.baseUrl',
  'ollama.model',
  'ollama.contextWindow',
  'tts.provider',
  'onboardingComplete',
  'outputDirectory',
];

/**
 * The lists differ by operation: the profile and the consent can be read but not written this way,
 * and the theme can be written but not deleted. The operation names are taken from this object as
 * a type, so a misspelt one does not compile.
 */
const configKeyAccess = {
  read: [...writable, 'userProfile', 'analytics.consent'],
  write: writable,
  delete: [
    'language.outputLanguage',
    'notifications.askAgain',
    'notifications.completionEnabled',
    'audiobookshelf.serverUrl',
    'audiobookshelf.libraryId',
    'audiobookshelf.apiToken',
    'plex.serverUrl',
    'calibre.serverUrl',
    'calibre.username',
    'chatterbox.voiceId',
    'chatterbox.voiceName',
    'chatterbox.voiceAudioPath',
    'fishSpeech.voiceId',
    'fishSpeech.voiceName',
    'fishSpeech.voiceAudioPath',
    'voiceId',
    'voiceName',
  ],
} as const satisfies Record<string, readonly string[]>;

/** Whether the window may do this with a setting. What tests keep under "test." is free. */
export const isConfigKeyAllowed = (key: string, operation: keyof typeof configKeyAccess): boolean =>
  key.startsWith('test.') || (configKeyAccess[operation] as readonly string[]).includes(key);

/** Old settings that held a secret in the clear, with the service whose key they stand for now. */
export const legacySecrets: Readonly<Record<string, string>> = { 'audiobookshelf.apiToken': 'audiobookshelf' };

/**
 * Values of these keys must be strings that begin with http or https. The Ollama address must
 * besides lie on this computer.
 */
export const urlKeys = [
  'audiobookshelf.serverUrl',
  'plex.serverUrl',
  'calibre.serverUrl',
  'fishSpeech.baseUrl',
  'ollama.baseUrl',
];

const speechProviders = ['elevenlabs', 'chatterbox', 'chatterbox-onnx', 'fish-speech', 'resemble-ai'];

/**
 * The devices differ by engine: "mps" is allowed for chatterbox but not for fishSpeech.
 */
export const configEnumValues: Readonly<Record<string, readonly unknown[]>> = {
  ocrProvider: supportedOcrProviders,
  'ui.theme': ['system', 'light', 'dark'],
  ttsProvider: speechProviders,
  'tts.provider': speechProviders,
  'chatterbox.device': ['cpu', 'cuda', 'mps'],
  'fishSpeech.device': ['cpu', 'cuda'],
};

/**
 * Only real booleans pass; a text such as "yes" is refused.
 */
export const booleanKeys = ['notifications.askAgain', 'notifications.completionEnabled'];

/**
 * Whole numbers with both ends included: a context window of 512 passes and 511 does not.
 */
export const numberRanges: Readonly<Record<string, readonly [least: number, most: number]>> = {
  'fishSpeech.port': [1, 65_535],
  'ollama.contextWindow': [512, 1_000_000],
};

/**
 * These name a program, so a write also checks the characters, that the name is one of a Python
 * executable, and that the file exists.
 */
export const pythonPathKeys = ['chatterbox.pythonPath', 'fishSpeech.pythonPath'];
