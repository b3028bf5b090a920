/*
 * Draws a card and its parts as plain elements that share no state; the caller nests them. Each
 * part spreads the remaining props after its own classes.
 */
import clsx from 'clsx';
import type { ComponentProps } from 'react';

/**
 * clsx only joins the names: where a caller's class sets the same property, the order in the
 * stylesheet decides, not the order here.
 */
export function Card({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={clsx('card', className)} {...rest} />;
}

export function CardHeader({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={clsx('flex flex-col gap-1 p-5', className)} {...rest} />;
}

export function CardTitle({ className, children, ...rest }: ComponentProps<'h3'>) {
  return (
    <h3 className={clsx('text-lg font-semibold', className)} {...rest}>
      {children}
    </h3>
  );
}

export function CardDescription({ className, ...rest }: ComponentProps<'p'>) {
  return <p className={clsx('text-sm text-ink-2', className)} {...rest} />;
}

export function CardContent({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={clsx('p-5 pt-0', className)} {...rest} />;
}

export function CardFooter({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={clsx('flex items-center gap-3 p-5 pt-0', className)} {...rest} />;
}
