/*
 * Finds the review requests of a recent period, which `promptForReview` uses to limit its prompts.
 */
import { DateTime, type DurationLike } from 'luxon';

import type { RootState } from '../../store/RootState';
import type { ReviewRequest } from './nativeReviewReducer';

const selectSince = (
  { nativeReview }: Pick<RootState, 'nativeReview'>,
  now: number,
  age: DurationLike,
): ReviewRequest[] => {
  // Luxon subtracts calendar months, not a fixed number of days: from 31 March, one month back is
  // the last day of February.
  const earliest = DateTime.fromMillis(now).minus(age).toMillis();
  return nativeReview.requests.filter(({ timestamp }) => timestamp >= earliest);
};

export const selectLastMonthRequests = (
  state: Pick<RootState, 'nativeReview'>,
  now = Date.now(),
): ReviewRequest[] => selectSince(state, now, { months: 1 });

export const selectLast365Requests = (
  state: Pick<RootState, 'nativeReview'>,
  now = Date.now(),
): ReviewRequest[] => selectSince(state, now, { days: 365 });
