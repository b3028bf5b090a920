import clsx from 'clsx';
import type { LucideIcon } from 'lucide-react';
import type { ComponentProps } from 'react';
import { Button } from './button';

interface IconButtonProps extends Omit<ComponentProps<typeof Button>, 'size' | 'children'> {
  readonly icon: LucideIcon;
  /** What it does. It is the tooltip too, unless there is another `title`. */
  readonly label: string;
}

/** A button without words. */
export const IconButton = ({ icon: Icon, label, className, ...rest }: IconButtonProps) => (
  <Button variant="ghost" title={label} aria-label={label} className={clsx('btn-sign', className)} {...rest}>
    <Icon />
  </Button>
);
