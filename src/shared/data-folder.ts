/** The names of the files and folders in Quorvan's data folder that more than one room must know. */
export const dataFolder = {
  database: 'Quorvan.db',
  logs: 'logs',
  settings: 'Quorvan-config.json',
  /** Holds the settings of a run that could not read the file above. The next run that can puts them back there. */
  spareSettings: 'Quorvan-config-spare.json',
  /** Protects the API keys where the system has no keychain. */
  apiKeySecret: 'api-keys.secret',
} as const;

/** What a damaged file is called after it was moved aside. */
export const setAsideName = (file: string, time = Date.now()): string => `${file}.corrupted-${time}`;
