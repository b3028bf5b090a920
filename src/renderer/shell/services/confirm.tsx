/*
 * Lets components below the provider ask a question and await a yes or no. confirm stores the
 * question and returns a promise; the provider then draws an AlertDialog, whose answer settles
 * that promise and removes the dialog. The context carries only the confirm function, which stays
 * the same for the life of the model.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { Model, useModel } from '../../model';
import { AlertDialog, type ConfirmOptions } from '../parts/alert-dialog';

/** One question at a time: a newer one answers the older one with false. A check box is ticked at first. */
export class Confirmation extends Model<{
  readonly question: ConfirmOptions | null;
  readonly checked: boolean;
}> {
  #settle: (answer: boolean) => void = () => {};

  constructor() {
    super({ question: null, checked: true });
  }

  readonly confirm = (question: ConfirmOptions): Promise<boolean> => {
    // Must come before #settle is replaced, or the older caller would wait forever. Settling a
    // promise that already has its answer does nothing.
    this.#settle(false);
    this.update({ question, checked: true });
    return new Promise((resolve) => {
      this.#settle = resolve;
    });
  };

  readonly check = (checked: boolean): void => {
    this.update({ checked });
    // The provider puts check in place of the question's own callback, so it is passed on here.
    // The ticked start is not reported, only changes.
    this.state.question?.onCheckboxChange?.(checked);
  };

  readonly answer = (answer: boolean): void => {
    this.#settle(answer);
    this.update({ question: null });
  };
}

const ConfirmContext = createContext<Confirmation['confirm'] | null>(null);

export function ConfirmProvider({ children }: { readonly children: ReactNode }) {
  const [confirmation] = useState(() => new Confirmation());
  const { question, checked } = useModel(confirmation);
  return (
    <ConfirmContext value={confirmation.confirm}>
      {children}
      {question && (
        <AlertDialog
          {...question}
          checkboxChecked={checked}
          onCheckboxChange={confirmation.check}
          onAnswer={confirmation.answer}
        />
      )}
    </ConfirmContext>
  );
}

/** Asks the user and waits for the answer: `if (await confirm({ message })) ...` */
export function useConfirm(): Confirmation['confirm'] {
  const confirm = useContext(ConfirmContext);
  if (!confirm) throw new Error('useConfirm must be used within a ConfirmProvider');
  return confirm;
}
