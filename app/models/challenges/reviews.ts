/*
 * Works out which of the two weekly reviews are open, from the days left and the number of reviews
 * done. `getReviewState` sums this up in one state, and `getReviewRows` lists it by week. Both
 * read `DUE_AT`, so they change on the same day.
 */
import { DateTime } from 'luxon';
import { formatDate } from '~/utilities/dates/formatDate';
import type { ReviewState } from './Challenge';

/**
 * How many of the challenge’s 20 days are left when the first and the second weekly review open.
 */
const DUE_AT = [13, 6] as const;

export function getReviewState({
  daysLeft,
  reviews,
}: {
  daysLeft: number;
  reviews: number;
}): ReviewState {
  // With 10 days left, 13 is reached but 6 is not, so one review is due.
  const due = DUE_AT.filter((days) => daysLeft <= days).length;
  if (due === 0) return 'waiting';
  return reviews < due ? 'ready' : 'reviewed';
}

export interface ReviewRow {
  label: string;
  value: string;
  disabled: boolean;
  reviewed: boolean;
}

interface Progress {
  daysLeft: number | undefined;
  reviews: number;
  isCompleted: boolean;
}

export function getReviewRows({ daysLeft = 0, reviews, isCompleted }: Progress): ReviewRow[] {
  const rows = DUE_AT.map((dueAt, index) => {
    const label = `Week ${index + 1}`;
    if (!isCompleted && daysLeft > dueAt) {
      const day = formatDate(DateTime.local().plus({ days: daysLeft - dueAt }), 'MMMM d');
      return { label, value: `Ready on ${day}`, disabled: true, reviewed: false };
    }
    const reviewed = isCompleted || reviews > index;
    const value = reviewed ? 'Reviewed' : 'Ready for Review';
    // Week 2 has index 1, so it stays disabled until one review is done.
    return { label, value, disabled: !isCompleted && reviews < index, reviewed };
  });
  return !isCompleted && daysLeft > DUE_AT[0] ? rows.slice(0, 1) : rows;
}
