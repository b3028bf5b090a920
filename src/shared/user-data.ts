/* The names in the data folder. A reset removes all but a few, and knows these. */

export const DATABASE_FILE = 'Quorvan.db';
export const KEY_FILE = 'db.key';
export const SETTINGS_FILE = 'Quorvan-config.json';
/** Holds the settings of a run that could not read the file above. The next run that can puts them back there. */
export const SPARE_SETTINGS_FILE = 'Quorvan-config-spare.json';
/** Protects the API keys in the settings where the system has no keychain. */
export const API_KEYS_SECRET_FILE = 'api-keys.secret';
/** Copies of documents that the user gave. */
export const IMPORTS_FOLDER = 'imports';
export const LOGS_FOLDER = 'logs';
/** Where the browser would write what it knows of a crash. */
export const CRASH_DUMPS_FOLDER = 'crash-dumps';
/** What detection has downloaded. */
export const MODELS_FOLDER = 'models';
/** One folder in it for each project. */
export const PAGE_IMAGES_FOLDER = 'page-images';
/** Stands among the page images of an import until the library has them. */
export const UNFINISHED_IMPORT = 'unfinished';

export const setAsideDatabasePattern = /^Quorvan\.db\.corrupted-\d+(-wal|-shm)?$/;
export const setAsideSettingsPattern = /^Quorvan-config(-spare)?\.json\.corrupted-\d+$/;

/** Files that a crash or a power cut left half made. Nothing reads them, and the next start removes them. */
export const unfinishedPattern = /^Quorvan\.db\.(new|restored)(-\w+)?$|\.[\da-f-]{36}\.tmp$/;

/** The database with its logs. */
export const databaseFiles: readonly string[] = ['', '-wal', '-shm', '-journal'].map(
  (suffix) => DATABASE_FILE + suffix,
);

/** What the built-in OCR engine has downloaded. */
export const OCR_DATA_FOLDER = 'ocr-data';

/** What stays after a reset, or is there again at once. */
const lasting: readonly string[] = [
  LOGS_FOLDER,
  'crash-reports',
  MODELS_FOLDER,
  OCR_DATA_FOLDER,
  // The desktop's: the browser's profile, which is emptied in its own way, and the lock of this very process.
  'window',
  CRASH_DUMPS_FOLDER,
  'instance.lock',
  'instance.lock-journal',
  'instance.sock',
];

/** What browser engines keep beside the data of an application that they are a part of. */
const browserNames: readonly string[] = [
  'blob_storage',
  'Cache',
  'Code Cache',
  'Cookies',
  'Cookies-journal',
  'Crashpad',
  'databases',
  'DawnCache',
  'DawnGraphiteCache',
  'DawnWebGPUCache',
  'Dictionaries',
  'DIPS',
  'DIPS-wal',
  'File System',
  'GPUCache',
  'IndexedDB',
  'Local State',
  'Local Storage',
  'lockfile',
  'Network',
  'Network Persistent State',
  'Partitions',
  'Preferences',
  'Service Worker',
  'Session Storage',
  'Shared Dictionary',
  'SharedStorage',
  'SharedStorage-wal',
  'shared_proto_db',
  'TransportSecurity',
  'Trust Tokens',
  'Trust Tokens-journal',
  'VideoDecodeStats',
  'WebStorage',
];

const recognised = new Set([
  ...databaseFiles,
  KEY_FILE,
  SETTINGS_FILE,
  SPARE_SETTINGS_FILE,
  API_KEYS_SECRET_FILE,
  'backups',
  PAGE_IMAGES_FOLDER,
  IMPORTS_FOLDER,
  'voice-samples',
  ...lasting,
  ...browserNames,
]);

/** Whether a name in the data folder is Quorvan's or the browser's, and so no surprise after a reset. */
export const isRecognised = (name: string): boolean =>
  recognised.has(name) ||
  name.startsWith('Singleton') ||
  setAsideDatabasePattern.test(name) ||
  unfinishedPattern.test(name) ||
  setAsideSettingsPattern.test(name);
