/*
 * Builds the functions that report what a user does with a learning item. Each report goes to
 * analytics, and event types with an entry in FinEdEventLoggerMap are also sent as a mutation. The
 * functions are memoized, so effects can depend on them without running again at every render.
 */
import { useMemo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import type { FinEdItem, ItemOpening } from '~/components/learning/FinEdItem';
import { determineCtaType } from '~/models/learning/determineCtaType';
import { FinEdEventLoggerMap } from '~/models/learning/vocabulary';
import { trackFinancialEducationEvent } from '~/mutations/learning/trackFinancialEducationEvent';

type EventType = keyof typeof FinEdEventLoggerMap;
type Data = Record<string, string | number>;

/** The share of an article or a video after which it counts as completed. */
export const COMPLETION_THRESHOLD = 0.9;

function trackFinEdCenterContentEvent(
  type: EventType,
  { item, entryPoint, carousel, carouselPosition }: ItemOpening,
  data?: Data,
): void {
  const { id: contentId, title, contentGroupId, contentType, category: topic } = item;
  trackEvent(`FinEdCenter ${type}`, {
    entryPoint,
    title,
    carousel,
    carouselPosition,
    contentId,
    contentGroupId,
    contentType,
    topic,
    data,
  });
  const eventType = FinEdEventLoggerMap[type];
  // Nothing waits for the mutation, and a rejection is dropped, so a failed report does not
  // disturb the viewer.
  if (eventType) trackFinancialEducationEvent({ contentId, eventType, data }).catch(() => {});
}

export const useFinEdCenterContentTrackEvent = (
  item: FinEdItem,
  entryPoint: ItemOpening['entryPoint'],
  carousel?: string,
  carouselPosition?: number,
) =>
  useMemo(() => {
    // Returns a function that sends the event later. The carousel and its position are left out
    // here; `viewedEvent` alone includes them.
    const sending = (type: EventType, data?: Data) => () =>
      trackFinEdCenterContentEvent(type, { item, entryPoint }, data);
    const completedEvent = sending('CONTENT_COMPLETED');
    const ctaType = determineCtaType(item);
    return {
      viewedEvent: () =>
        trackFinEdCenterContentEvent(
          'CONTENT_VIEWED',
          { item, entryPoint, carousel, carouselPosition },
          ctaType ? { ctaType } : {},
        ),
      likedEvent: sending('LIKED', { ratingAmount: 1 }),
      dislikedEvent: sending('DISLIKED', { ratingAmount: -1 }),
      completedEvent,
      abandonedEvent: sending('CONTENT_ABANDONED'),
      // With a threshold of 0.9, a progress of 0.9 completes the item and 0.5 abandons it with
      // "0.50". A progress of 0 counts as abandoned even if the threshold is 0.
      trackEndState: (progress: number, threshold: number): void => {
        if (progress > 0 && progress >= threshold) completedEvent();
        else sending('CONTENT_ABANDONED', { percent_progress: progress.toFixed(2) })();
      },
      ...(item.contentType === 'video' && {
        videoStalledEvent: sending('VIDEO_STALLED'),
        videoTranscriptViewedEvent: sending('VIDEO_TRANSCRIPT_VIEWED'),
        videoMutedEvent: sending('VIDEO_MUTED'),
        videoUnmutedEvent: sending('VIDEO_UNMUTED'),
      }),
    };
  }, [item, entryPoint, carousel, carouselPosition]);
