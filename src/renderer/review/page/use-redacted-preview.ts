import { useEffect, useState } from 'react';
import type { TextRange } from '../../../shared/page-quality';
import type { Review } from '../review';
import { buildRedactedPreview, type RedactedPreview } from '../spans/redacted-preview';
import { leaveAlike, useSpanList } from './use-span-list';

/** The redacted text of a stretch, brought up to date when the window is idle: a decision itself is drawn first. */
export function useRedactedPreview(review: Review, { start, end }: TextRange): RedactedPreview {
  const { spans, originalText } = review.state;
  const build = () => buildRedactedPreview(originalText, spans, review.originMask, { start, end });
  const [preview, setPreview] = useState(build);
  const [isFirst, setIsFirst] = useState(true);
  const hidden = useSpanList(spans, leaveAlike);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other changes of the spans change nothing here
  useEffect(() => {
    if (isFirst) return setIsFirst(false);
    const request = requestIdleCallback(() => setPreview(build()), { timeout: 500 });
    return () => cancelIdleCallback(request);
  }, [hidden, originalText, start, end, review.originMask]);
  return preview;
}
