/*
 * Draws a button in one of three looks, with an arrow behind its content when asked for, except in
 * the `plain` look.
 */
import clsx from 'clsx';
import { ArrowRight } from 'lucide-react';
import type { ComponentProps } from 'react';

interface OnboardingButtonProps extends ComponentProps<'button'> {
  readonly variant?: 'primary' | 'secondary' | 'plain';
  readonly showArrow?: boolean;
}

const looks = {
  primary: 'btn-default btn-onboarding',
  secondary: 'btn-lg btn-translucent',
  plain: 'btn-lg btn-ghost',
};

export function OnboardingButton({
  variant = 'primary',
  showArrow = false,
  className,
  children,
  ...rest
}: OnboardingButtonProps) {
  // `rest` comes last, so a caller's `type` replaces the default, while `className` is added to
  // the look.
  return (
    <button type="button" className={clsx('btn', looks[variant], className)} {...rest}>
      {children}
      {showArrow && variant !== 'plain' && <ArrowRight aria-hidden />}
    </button>
  );
}
