/*
 * Checks at which account ages a survey is open, given the user's earlier responses.
 */
import { getDismissiblesToDismiss, isAnyOpen } from './surveyWindows';

const mark = (days: number, outcome: string, day = 1) => ({
  stepName: `day${days}_financial_improvement_survey`,
  outcome,
  timestamp: `2027-01-0${day}T00:00:00Z`,
});

// A later `skipped` reopens a dismissed survey. With equal timestamps, the stable sort keeps the
// first mark in front, so `dismissed` wins.
test.each([
  [4, [], false],
  [5, [], true],
  [89, [mark(5, 'completed')], false],
  [90, [mark(5, 'completed')], true],
  [5, [mark(5, 'dismissed'), mark(5, 'skipped', 2)], true],
  [5, [mark(5, 'dismissed'), mark(5, 'skipped')], false],
])(
  'a survey opens 5 and 90 days after sign-up, unless it was last completed or dismissed (day %i: %j)',
  (age, marks, isDue) => {
    expect(isAnyOpen(getDismissiblesToDismiss(age), marks)).toBe(isDue);
  },
);
