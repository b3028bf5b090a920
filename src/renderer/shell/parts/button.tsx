/*
 * Draws a native button whose classes come from its variant and size, and turns autoFocus into
 * takeFocus, which focuses the element from a timer instead of during mounting.
 */
import clsx from 'clsx';
import type { ComponentProps } from 'react';
import { takeFocus } from './use-focus-trap';

interface ButtonProps extends ComponentProps<'button'> {
  readonly variant?: 'default' | 'destructive' | 'outline' | 'secondary' | 'ghost' | 'link';
  readonly size?: 'default' | 'sm' | 'lg';
}

/** The one look of a button. One without words is an `IconButton`. */
export function Button({ variant = 'default', size = 'default', className, autoFocus, ref, ...rest }: ButtonProps) {
  // The rest is spread last, so a caller's type="submit" replaces the default "button".
  return (
    <button
      ref={autoFocus ? takeFocus : ref}
      type="button"
      className={clsx('btn', `btn-${variant}`, size !== 'default' && `btn-${size}`, className)}
      {...rest}
    />
  );
}
