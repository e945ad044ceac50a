/*
 * Seeds sam with a three-week run, two empty weeks and an older five-week run, leaving the current
 * week open.
 */
import type { Samples } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { addStreakEntry } from './streak.ts';

const WEEKS_AGO = [1, 2, 3, 6, 7, 8, 9, 10];

export default {
  additions: {
    sam({ context, today }) {
      for (const weeks of WEEKS_AGO) addStreakEntry(context, addDays(today, -7 * weeks));
    },
  },
} satisfies Samples;
