import { useEffect, useEffectEvent, useRef } from 'react';
import type { ItemOpening } from '~/components/learning/FinEdItem';
import { useFinEdCenterContentTrackEvent } from './useFinEdCenterContentTrackEvent';

export type ViewerProps<Item> = ItemOpening<Item> & { close: () => void };

/**
 * Reports that the user has opened an item, and later whether they completed it. Call the returned
 * function `end` to send the second report before the viewer closes.
 */
export function useViewing(
  { item, entryPoint, carousel, carouselPosition }: ItemOpening,
  threshold: number,
  { endsWhenGone = true } = {},
) {
  const events = useFinEdCenterContentTrackEvent(item, entryPoint, carousel, carouselPosition);
  const furthest = useRef(0);
  const hasEnded = useRef(false);

  const reach = (progress: number): void => {
    if (progress > furthest.current) furthest.current = Math.min(1, progress);
  };
  const end = (): void => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    events.trackEndState(furthest.current, threshold);
  };

  const onOpen = useEffectEvent(events.viewedEvent);
  const onGone = useEffectEvent(() => {
    if (endsWhenGone) end();
  });
  useEffect(() => {
    onOpen();
    return () => onGone();
  }, []);

  return { events, reach, end };
}
