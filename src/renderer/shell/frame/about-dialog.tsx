/*
 * Draws the dialog that presents the application: its name, a description, and a line each on
 * licence, privacy and terms. It has no open or closed state of its own: whoever renders it opens
 * it by mounting it, and has to take it away when `onClose` is called.
 */
import { FileText, Scale, ShieldCheck } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { BrandLogo } from '../parts/brand-logo';
import { Dialog } from '../parts/dialog';

export function AboutDialog({ onClose }: { readonly onClose: () => void }) {
  const { t } = useTranslation();
  // Built while rendering, so the texts follow the language. Each text is also its row's key, so
  // they must differ.
  const lines = [
    { Icon: Scale, text: t('about.license') },
    { Icon: ShieldCheck, text: t('about.privacy') },
    { Icon: FileText, text: t('about.terms') },
  ];
  return (
    <Dialog onClose={onClose} title={t('about.title')} className="w-100">
      <div className="flex flex-col items-center gap-1 py-4 text-center">
        <BrandLogo size={52} />
        <p className="mt-3 text-xl font-semibold tracking-tight">Quorvan</p>
        <p className="text-balance text-ink-2">{t('about.description')}</p>
      </div>
      <ul className="mt-2 flex flex-col gap-2 border-t border-line pt-4 text-sm text-ink-2">
        {lines.map(({ Icon, text }) => (
          <li key={text} className="flex items-center gap-2.5">
            <Icon aria-hidden className="size-4 text-ink-3" />
            {text}
          </li>
        ))}
      </ul>
      <p className="mt-4 text-xs text-ink-3">{t('about.madeBy')}</p>
    </Dialog>
  );
}
