/*
 * Sends the streak request from an effect when the component mounts, and keeps only its failure as
 * state. After a success it stores today's local date and tracks the completed task. A failure is
 * logged, shown as a toast and returned to the component.
 */
import { DateTime } from 'luxon';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { addStreakEntry } from '~/mutations/streaks/addStreakEntry';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { logger } from '~/utilities/logger/logger';
import { useOnce } from '~/utilities/react/useOnce';

const TASK = 'weekly_replay';

/**
 * Adds this week to the user's streak of weekly reviews, unless `isAdded` is true. Returns whether
 * the request has failed.
 */
export function useStreakEntry(isAdded: boolean, shownCount: number): boolean {
  const [hasFailed, setHasFailed] = useState(false);
  const once = useOnce();

  async function add() {
    try {
      const { data } = await addStreakEntry({ actionType: TASK });
      setDismissableValue('streakCompletedDate', DateTime.local().toISODate());
      // A response without a streak falls back to the count that the caller passed in.
      const count = data?.addStreakEntry?.streak.currentStreakCount ?? shownCount;
      trackEvent('Weekly Task Completed', { streak_count: count, task: TASK });
    } catch (error) {
      logger.warn('AddStreakEntry mutation failed', { error });
      Toast.show({
        variant: 'warning',
        description: "We weren't able to save your streak. Please try again.",
        offsetBottom: 84,
      });
      setHasFailed(true);
    }
  }
  // As an effect event, this reads the current `isAdded` without making the effect run again when
  // the value changes.
  const arrive = useEffectEvent(() => {
    if (!isAdded) once(() => void add());
  });
  useEffect(() => arrive(), []);
  return hasFailed;
}
