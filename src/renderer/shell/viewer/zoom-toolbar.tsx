import { Maximize, ZoomIn, ZoomOut } from 'lucide-react';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useControls } from 'react-zoom-pan-pinch';
import { Button } from '../parts/button';

/** Zoom buttons, and the keys that their tooltips name. Stands inside the pan-and-zoom view. */
export function ZoomToolbar({ scale }: { readonly scale: number }) {
  const { t } = useTranslation();
  const { zoomIn, zoomOut, resetTransform } = useControls();

  useEffect(() => {
    const keys: Record<string, () => unknown> = {
      '-': () => zoomOut(),
      '+': () => zoomIn(),
      '=': () => zoomIn(),
      0: () => resetTransform(),
    };
    const press = (event: KeyboardEvent) => {
      if (!event.ctrlKey && !event.metaKey && !event.altKey) keys[event.key]?.();
    };
    window.addEventListener('keydown', press);
    return () => window.removeEventListener('keydown', press);
  }, [zoomIn, zoomOut, resetTransform]);

  const tool = 'size-8 p-0';
  return (
    <div className="absolute bottom-4 left-1/2 z-10 flex -translate-x-1/2 items-center gap-1 rounded-full border border-line bg-sheet p-1 shadow-float">
      <Button
        variant="ghost"
        className={`${tool} rounded-full`}
        title={t('imageToolbar.zoomOutTitle')}
        aria-label={t('imageToolbar.zoomOut')}
        onClick={() => zoomOut()}
      >
        <ZoomOut />
      </Button>
      <span className="w-11 text-center text-xs tabular-nums">{Math.round(scale * 100)}%</span>
      <Button
        variant="ghost"
        className={`${tool} rounded-full`}
        title={t('imageToolbar.zoomInTitle')}
        aria-label={t('imageToolbar.zoomIn')}
        onClick={() => zoomIn()}
      >
        <ZoomIn />
      </Button>
      <span className="mx-0.5 h-4 w-px bg-line-strong" />
      <Button
        variant="ghost"
        className={`${tool} rounded-full`}
        title={t('imageToolbar.resetTitle')}
        aria-label={t('imageToolbar.reset')}
        onClick={() => resetTransform()}
      >
        <Maximize />
      </Button>
    </div>
  );
}
