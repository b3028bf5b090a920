/*
 * Steers the surrounding pan-and-zoom view in two ways, by buttons and by window-wide keys, which
 * call the same three controls. The percentage is read back from the view's own state, so it also
 * follows zooming that did not start here.
 */
import { Maximize, ZoomIn, ZoomOut } from 'lucide-react';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useControls, useTransformComponent } from 'react-zoom-pan-pinch';
import { IconButton } from '../parts/icon-button';

/** Zoom buttons, and the keys that their tooltips name. Stands inside the pan-and-zoom view. */
export function ZoomToolbar() {
  const { t } = useTranslation();
  const { zoomIn, zoomOut, resetTransform } = useControls();
  const scale = useTransformComponent(({ state }) => state.scale);

  useEffect(() => {
    // '=' shares its key with '+' on many keyboards, so zooming in needs no Shift.
    const keys: Record<string, () => unknown> = {
      '-': () => zoomOut(),
      '+': () => zoomIn(),
      '=': () => zoomIn(),
      // The numeric key becomes the string '0', which is what `event.key` holds.
      0: () => resetTransform(),
    };
    const press = (event: KeyboardEvent) => {
      // With Ctrl, Cmd or Alt held, the key is left to the shortcuts of the window.
      if (!event.ctrlKey && !event.metaKey && !event.altKey) keys[event.key]?.();
    };
    window.addEventListener('keydown', press);
    // Without this, old listeners would pile up and one press would zoom several times.
    return () => window.removeEventListener('keydown', press);
  }, [zoomIn, zoomOut, resetTransform]);

  return (
    <div className="absolute bottom-4 left-1/2 z-10 flex -translate-x-1/2 items-center gap-1 rounded-full border border-line bg-sheet p-1 shadow-float">
      <IconButton
        icon={ZoomOut}
        label={t('imageToolbar.zoomOut')}
        title={t('imageToolbar.zoomOutTitle')}
        className="rounded-full"
        onClick={() => zoomOut()}
      />
      <span className="w-11 text-center text-xs tabular-nums">{Math.round(scale * 100)}%</span>
      <IconButton
        icon={ZoomIn}
        label={t('imageToolbar.zoomIn')}
        title={t('imageToolbar.zoomInTitle')}
        className="rounded-full"
        onClick={() => zoomIn()}
      />
      <span className="mx-0.5 h-4 w-px bg-line-strong" />
      <IconButton
        icon={Maximize}
        label={t('imageToolbar.reset')}
        title={t('imageToolbar.resetTitle')}
        className="rounded-full"
        onClick={() => resetTransform()}
      />
    </div>
  );
}
