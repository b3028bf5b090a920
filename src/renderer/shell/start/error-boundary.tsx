/*
 * Catches errors thrown while its children are drawn and shows a card with the message and a retry
 * button in their place. React first asks `getDerivedStateFromError` for the new state, then calls
 * `componentDidCatch`, which logs the error, reports it to the main process and tells the owner.
 * Retrying clears the error, and the children are mounted afresh.
 */
import { CircleAlert } from 'lucide-react';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { i18n } from '../language/i18n';
import { Button } from '../parts/button';
import { sendRendererErrorReport } from './error-reporting';

interface ErrorBoundaryProps {
  readonly children: ReactNode;
  readonly onError?: (error: Error, info: ErrorInfo) => void;
}

/** Keeps a failure while drawing inside its own part of the window, with a way to try again. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { readonly error: Error | null }> {
  /**
   * Null means the children are drawn as usual.
   */
  override readonly state = { error: null as Error | null };

  /**
   * Anything can be thrown, so other values are wrapped: `throw 'x'` becomes an Error with the
   * message "x", and `render` can rely on `message`.
   */
  static getDerivedStateFromError(thrown: unknown) {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  /**
   * Gets the thrown value itself, not the wrapped one from the state, hence the `?.` and the
   * fallback to `String`.
   */
  override componentDidCatch(error: Error, info: ErrorInfo): void {
    console.error('ErrorBoundary caught an error:', error, info);
    sendRendererErrorReport({
      source: 'error-boundary',
      message: error?.message ?? String(error),
      stack: error?.stack,
      componentStack: info.componentStack ?? undefined,
    });
    // Runs before the user can press retry; `fetched` uses it to have a new component ready by
    // then.
    this.props.onError?.(error, info);
  }

  override render(): ReactNode {
    const { error } = this.state;
    if (!error) return this.props.children;
    return (
      <div className="grid h-full place-items-center p-8">
        <div role="alert" className="card flex w-100 max-w-full flex-col items-center gap-2 p-8 text-center">
          <CircleAlert aria-hidden className="mb-2 size-8 text-bad" strokeWidth={1.6} />
          <h2 className="text-lg font-semibold">{i18n.t('errorBoundary.title')}</h2>
          <p className="text-ink-2">{i18n.t('errorBoundary.body')}</p>
          <code className="my-3 max-h-40 w-full overflow-auto rounded-md bg-well p-3 text-left font-mono text-xs break-words text-ink-2">
            {error.message}
          </code>
          <Button className="w-full" onClick={() => this.setState({ error: null })}>
            {i18n.t('errorBoundary.retry')}
          </Button>
        </div>
      </div>
    );
  }
}
