import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';

/** Further things that stay out of the way until they are asked for. */
export function Disclosure({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <details className="group">
      <summary className="flex w-max list-none items-center gap-1.5 rounded-sm text-sm text-ink-2 hover:text-ink">
        <ChevronRight aria-hidden className="size-4 transition group-open:rotate-90" />
        {title}
      </summary>
      <div className="mt-3 pl-5.5">{children}</div>
    </details>
  );
}
