/*
 * Brings the user's banks up to `today` on each `onDay` call.
 */
import type { PassingTime } from '../domain.ts';
import { bringUpToDate } from './bringUpToDate.ts';

export default {
  onDay: ({ db, userId, today }) => bringUpToDate(db, userId, today),
} satisfies PassingTime;
