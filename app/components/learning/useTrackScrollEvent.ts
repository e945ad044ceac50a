/*
 * Limits how often scrolling a carousel sends an analytics event, first by distance and then by
 * time. Refs hold the last position and time, so scrolling causes no renders.
 */
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';

export function useTrackScrollEvent(
  intervalMs: number,
  location: string,
  carousel: string,
): () => void {
  // Lets the first call through, whatever the interval.
  const sentAt = useRef(-Infinity);
  return () => {
    if (Date.now() - sentAt.current < intervalMs) return;
    sentAt.current = Date.now();
    trackEvent('FinEdCenter CAROUSEL_SCROLLED', { location, carousel });
  };
}

/**
 * Returns a scroll handler that tracks movements of more than `distance` px, at most one every 2
 * seconds.
 */
export function useCarouselScrollTracking(distance: number, location: string, carousel: string) {
  const track = useTrackScrollEvent(2000, location, carousel);
  const counted = useRef(0);
  return ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    // With a distance of 280, a scroll from 0 to 281 counts and makes 281 the new reference. The
    // next one must pass 561, or go back below 1.
    if (Math.abs(contentOffset.x - counted.current) <= distance) return;
    // The reference also moves when the time limit then drops the event.
    counted.current = contentOffset.x;
    track();
  };
}
