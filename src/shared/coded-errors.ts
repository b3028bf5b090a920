import { parseRecord } from './is-record';

/** Failures that the window shows in the user's language. The order is that of recognition. */
export const codedErrorCodes = [
  'OCR_REMOTE_OLLAMA_REJECTED',
  'OCR_ALREADY_RUNNING',
  'OCR_BATCH_RUNNING',
  'OCR_NO_PAGES',
  'OCR_OLLAMA_UNREACHABLE',
  'OCR_OLLAMA_MODEL_MISSING',
  'OLLAMA_LOCAL_ONLY_UNCONFIRMED',
  'OCR_OLLAMA_PREFLIGHT',
  'GLM_OCR_MODEL_UPDATE_REQUIRED',
  'OCR_LANGUAGE_DATA_MISSING',
  'OCR_INPUT_MISSING',
  'OCR_INPUT_MISSING_MANY',
  'OCR_STOPPED_REPEATED',
  'OCR_ALL_PAGES_FAILED',
  'MULTILANG_NO_OCR',
  'MULTILANG_MODEL_CANNOT_TRANSLATE',
  'MULTILANG_NO_TARGETS',
  'UNCLASSIFIED',
  'DETECT_TEXT_CHANGED',
  'DETECT_WORKER_EXIT',
  'DETECT_CANCELLED',
  'DETECT_NO_ENGINES',
  'GATE',
  'AI_NO_API_KEY',
  'AI_NO_MODEL',
  'AI_FREE_ROUTE',
  'AI_REQUEST_FAILED',
  'AI_NO_CONTENT',
  'OLLAMA_URL_INVALID',
  'OLLAMA_MODEL_NOT_OFFERED',
  'API_KEY_MISSING',
  'API_KEY_REJECTED',
  'FEEDBACK_TOO_SOON',
  'DB_FILE_MISSING',
  'DB_INTEGRITY_FAILED',
  'DB_STRUCTURE_INVALID',
  'DB_OPEN_FAILED',
  'DB_KEY_SEALED',
  'DB_KEY_UNREADABLE',
  'DB_UNAVAILABLE',
] as const;
type CodedErrorCode = (typeof codedErrorCodes)[number];

type Parameters = Readonly<Record<string, string | number>>;

/** A failure as one line of text: the code, its parameters, and what happened in plain English. */
export const formatCodedError = (code: CodedErrorCode, message: string, params?: Parameters): string =>
  `${code}${params ? ` ${JSON.stringify(params)}` : ''}: ${message}`;

// A code counts only as a whole word: neither "OCR_NO_PAGES_X" nor a folder named "/GATE/" holds one.
const codePattern = new RegExp(`(?<![\\w/\\\\])(${codedErrorCodes.join('|')})(?![\\w/\\\\])(?: (\\{[^{}]*\\}))?`);

/** Finds a known code anywhere in a message, whatever the way here has put in front of it. */
export function parseCodedError(text: string): { code: CodedErrorCode; params: Record<string, unknown> } | null {
  const match = codePattern.exec(text);
  if (!match) return null;
  return { code: match[1] as CodedErrorCode, params: parseRecord(match[2]) ?? {} };
}
