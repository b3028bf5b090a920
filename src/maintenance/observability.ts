import { sanitizeLogTextStrict } from '../shared/logging/sanitize';
import { safeValueText } from './safe-value-text';

/** An error as the sinks receive it. */
interface ObservedError {
  readonly name: string;
  readonly message: string;
  readonly stack?: string;
  readonly code?: string;
}

interface ObservabilityContext {
  /** What was being done, such as "ipc:review:load". */
  readonly op?: string;
  readonly channel?: string;
  readonly durationMs?: number;
  readonly errorType?: string;
  readonly status?: number | string | null;
  readonly extra?: Readonly<Record<string, unknown>>;
  /** Details that may hold personal data. They never leave this computer. */
  readonly local?: Readonly<Record<string, unknown>>;
}

/** A place where failures and notable events are reported. */
export interface ObservabilitySink {
  readonly name: string;
  /** False for a sink that gets texts scrubbed, and no `local` details. */
  readonly allowsPII: boolean;
  recordError(error: ObservedError, context: ObservabilityContext): void;
  recordEvent?(name: string, message: string, context: ObservabilityContext): void;
}

/** Reports failures and events to every sink. No call throws. */
export class ObservabilitySinkRegistry {
  readonly #sinks: ObservabilitySink[] = [];

  register(sink: ObservabilitySink): void {
    this.#sinks.push(sink);
  }

  sinkNames(): readonly string[] {
    return this.#sinks.map(({ name }) => name);
  }

  recordError(error: unknown, context: ObservabilityContext = {}): void {
    const observed = normalizeObservedError(error);
    this.#each((sink) => {
      if (sink.allowsPII) sink.recordError(observed, context);
      else sink.recordError(redactForSink(observed), withoutLocal(context));
    });
  }

  recordEvent(name: string, message: string, context: ObservabilityContext = {}): void {
    this.#each((sink) => {
      if (sink.allowsPII) sink.recordEvent?.(name, message, context);
      else sink.recordEvent?.(name, sanitizeLogTextStrict(message), withoutLocal(context));
    });
  }

  #each(report: (sink: ObservabilitySink) => void): void {
    for (const sink of this.#sinks) {
      try {
        report(sink);
      } catch {
        // The next sink still gets it.
      }
    }
  }
}

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

function normalizeObservedError(error: unknown): ObservedError {
  try {
    if (!(error instanceof Error)) return { name: 'NonError', message: text(error) ?? safeValueText(error) };
    const { name, message, stack, code } = error as Error & { code?: unknown };
    return { name: String(name) || 'Error', message: String(message), stack: text(stack), code: text(code) };
  } catch {
    return { name: 'Error', message: 'Unreadable error' };
  }
}

const redactForSink = ({ name, message, stack, code }: ObservedError): ObservedError => ({
  name,
  message: sanitizeLogTextStrict(message),
  stack: stack && sanitizeLogTextStrict(stack),
  code,
});

const withoutLocal = ({ local: _local, ...context }: ObservabilityContext): ObservabilityContext => context;
