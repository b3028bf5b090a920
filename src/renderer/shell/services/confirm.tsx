import { createContext, type ReactNode, useContext, useState } from 'react';
import { Model, useModel } from '../../model';
import { AlertDialog, type ConfirmOptions } from '../parts/alert-dialog';

/** One question at a time: a newer one answers the older one with false. A check box is ticked at first. */
export class Confirmation extends Model<{
  readonly open: boolean;
  readonly options: ConfirmOptions;
  readonly checked: boolean;
}> {
  #settle: (answer: boolean) => void = () => {};

  constructor() {
    super({ open: false, options: { message: '' }, checked: true });
  }

  readonly confirm = (options: ConfirmOptions): Promise<boolean> => {
    this.#settle(false);
    this.update({ open: true, options, checked: true });
    return new Promise((resolve) => {
      this.#settle = resolve;
    });
  };

  readonly check = (checked: boolean): void => {
    this.update({ checked });
    this.state.options.onCheckboxChange?.(checked);
  };

  readonly answer = (answer: boolean): void => {
    this.#settle(answer);
    this.update({ open: false });
  };
}

const ConfirmContext = createContext<Confirmation['confirm'] | null>(null);

export function ConfirmProvider({ children }: { readonly children: ReactNode }) {
  const [confirmation] = useState(() => new Confirmation());
  const { open, options, checked } = useModel(confirmation);
  return (
    <ConfirmContext value={confirmation.confirm}>
      {children}
      <AlertDialog
        {...options}
        open={open}
        checkboxChecked={checked}
        onCheckboxChange={confirmation.check}
        onAnswer={confirmation.answer}
      />
    </ConfirmContext>
  );
}

/** Asks the user and waits for the answer: `if (await confirm({ message })) ...` */
export function useConfirm(): Confirmation['confirm'] {
  const confirm = useContext(ConfirmContext);
  if (!confirm) throw new Error('useConfirm must be used within a ConfirmProvider');
  return confirm;
}
