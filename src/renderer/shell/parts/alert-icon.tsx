import { CircleAlert, CircleCheck, Info, TriangleAlert } from 'lucide-react';

export type AlertType = 'error' | 'success' | 'warning' | 'info' | 'confirm';

const looks = {
  error: { Icon: CircleAlert, color: 'text-bad' },
  success: { Icon: CircleCheck, color: 'text-good' },
  warning: { Icon: TriangleAlert, color: 'text-warn' },
  info: { Icon: Info, color: 'text-info' },
  confirm: { Icon: TriangleAlert, color: 'text-warn' },
} as const;

/** The sign and colour of a message's kind, the same in dialogs and toasts. */
export function AlertIcon({ type }: { readonly type: AlertType }) {
  const { Icon, color } = looks[type];
  return <Icon aria-hidden className={`size-5 flex-none ${color}`} />;
}
