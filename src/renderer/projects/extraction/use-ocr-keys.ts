/*
 * Listens for keys on the whole window while the component is mounted, and reads the model's state
 * at the moment of the press.
 */
import { useEffect, useEffectEvent } from 'react';
import type { OcrPageModel } from './ocr-page-model';

/** Escape stops a run, and Ctrl+A selects all pages, while neither a dialog nor a text field wants the key. */
export function useOcrKeys(model: OcrPageModel, selectAll: () => void): void {
  const press = useEffectEvent((event: KeyboardEvent) => {
    const { isRunning, reprocessingPages, isCancelling } = model.state;
    if (event.defaultPrevented || document.querySelector('[role=dialog]')) return;
    // Pages being read again count as a run too. A second Escape during cancelling does nothing.
    if (event.key === 'Escape' && (isRunning || reprocessingPages.size > 0) && !isCancelling) {
      event.preventDefault();
      void model.cancelOCR();
    }
    const isTyping = event.target instanceof Element && event.target.matches('input, textarea, select');
    // Lower case, because Caps Lock yields "A". In a text field the browser's own select-all stays
    // in force.
    if (event.key.toLowerCase() === 'a' && (event.ctrlKey || event.metaKey) && !isRunning && !isTyping) {
      event.preventDefault();
      selectAll();
    }
  });
  useEffect(() => {
    // Registered once; `press` still sees the latest `selectAll`.
    const listen = (event: KeyboardEvent) => press(event);
    window.addEventListener('keydown', listen);
    return () => window.removeEventListener('keydown', listen);
  }, []);
}
