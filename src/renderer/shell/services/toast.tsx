/*
 * Keeps a list of short messages and draws them in a corner of the window. `useToast` gives
 * components the `toast` function, which adds an entry and starts its timer. When that runs out,
 * or the user closes the toast, `dismiss` first marks the entry as exiting so that it can fade,
 * and a second timer then takes it off the list. `ToastStack` redraws from the model's state at
 * each step.
 */
import clsx from 'clsx';
import { X } from 'lucide-react';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { createPortal } from 'react-dom';
import { useTranslation } from 'react-i18next';
import { Model, useModel } from '../../model';
import { AlertIcon } from '../parts/alert-icon';
import { IconButton } from '../parts/icon-button';

type ToastType = 'success' | 'error' | 'warning' | 'info';

interface Toast {
  readonly id: string;
  readonly message: string;
  readonly type: ToastType;
  readonly exiting?: boolean;
}

const shownFor = 3500;
/**
 * Matches the `duration-200` of the transition in `ToastStack`: a shorter time would cut the fade
 * off, a longer one would leave an invisible toast taking up room.
 */
const exitTakes = 200;

/** Short notices that leave by themselves. */
export class Toasts extends Model<{ readonly toasts: readonly Toast[] }> {
  /**
   * Never reset, so an id isn't used twice and can serve as the React key.
   */
  #count = 0;
  /**
   * Holds only toasts that are not yet leaving, so an id found here can still be dismissed.
   */
  readonly #timers = new Map<string, ReturnType<typeof setTimeout>>();

  constructor() {
    super({ toasts: [] });
  }

  /**
   * An arrow function, because callers take it out of the object with `const { toast } =
   * useToast()`.
   */
  readonly toast = (message: string, type: ToastType = 'info'): void => {
    const id = String(this.#count++);
    this.update({ toasts: [...this.state.toasts, { id, message, type }] });
    this.#timers.set(
      id,
      setTimeout(() => this.dismiss(id), shownFor),
    );
  };

  dismiss(id: string): void {
    // A second click during the fade, or an unknown id, ends here and starts no second removal.
    if (!this.#timers.has(id)) return;
    clearTimeout(this.#timers.get(id));
    this.#timers.delete(id);
    this.update({ toasts: this.state.toasts.map((toast) => (toast.id === id ? { ...toast, exiting: true } : toast)) });
    // Filters the list as it is when the timer fires, so toasts added during the fade are kept.
    setTimeout(() => this.update({ toasts: this.state.toasts.filter((toast) => toast.id !== id) }), exitTakes);
  }
}

const ToastContext = createContext<Pick<Toasts, 'toast'> | null>(null);

export function ToastProvider({ children }: { readonly children: ReactNode }) {
  const [toasts] = useState(() => new Toasts());
  return (
    <ToastContext value={toasts}>
      {children}
      <ToastStack toasts={toasts} />
    </ToastContext>
  );
}

function ToastStack({ toasts }: { readonly toasts: Toasts }) {
  const { t } = useTranslation();
  return createPortal(
    <div
      aria-live="polite"
      className="no-drag pointer-events-none fixed top-12 right-4 z-70 flex select-none w-88 max-w-[calc(100vw-32px)] flex-col gap-2 in-[:has([aria-modal])]:top-20"
    >
      {useModel(toasts).toasts.map(({ id, type, message, exiting }) => (
        <div
          key={id}
          role={type === 'error' ? 'alert' : 'status'}
          className={clsx(
            'card pointer-events-auto flex animate-rise items-start gap-3 p-3 shadow-float transition duration-200',
            exiting && 'translate-x-2 opacity-0',
          )}
        >
          <AlertIcon type={type} />
          <p className="min-w-0 flex-1 text-sm break-words">{message}</p>
          <IconButton icon={X} label={t('common.dismiss')} className="-m-1 size-7" onClick={() => toasts.dismiss(id)} />
        </div>
      ))}
    </div>,
    document.body, // beside the page: a dialog shuts that off
  );
}

/** `const { toast } = useToast()`, then `toast(message, 'success')`. */
export function useToast(): Pick<Toasts, 'toast'> {
  // The context holds the whole model, but its type lets callers see only `toast`.
  const toasts = useContext(ToastContext);
  if (!toasts) throw new Error('useToast must be used within ToastProvider');
  return toasts;
}
