interface RateLimit {
  readonly maxRequests: number;
  readonly windowMs: number;
}

const perMinute = (maxRequests: number): RateLimit => ({ maxRequests, windowMs: 60_000 });

export const rateLimits = {
  apiKeyTest: perMinute(5),
  ttsOperation: perMinute(10),
  ocrOperation: perMinute(10),
  fileDialog: perMinute(20),
  configChange: perMinute(30),
  projectCrud: perMinute(50),
  readOperation: perMinute(100),
  residualScan: perMinute(120),
} as const;

/** The two texts that refused requests are told. Which one a channel uses is fixed. */
export const tooManyRequests = 'Rate limit exceeded';
export const tryAgainLater = `${tooManyRequests}. Please try again later.`;

const windows = new Map<string, { count: number; resetTime: number }>();

/** Counts a request under its key. False refuses it until the key's window of time is over. */
export function checkRateLimit(key: string, limit: RateLimit): boolean {
  const now = performance.now(); // the clock of the computer may be set back
  const window = windows.get(key);
  if (!window || now > window.resetTime) {
    windows.set(key, { count: 1, resetTime: now + limit.windowMs });
    return true;
  }
  if (window.count >= limit.maxRequests) return false;
  window.count++;
  return true;
}
