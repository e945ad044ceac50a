/*
 * Checks the message and the current score for a rise, a fall, a latest score from an earlier
 * month and a history with one entry.
 */
import { DateTime } from 'luxon';
import { getCreditScoreState } from './getCreditScoreState';

/**
 * Counts back from the first of the current month, so the result doesn't depend on the day the
 * tests run.
 */
const point = (score: string, months = 0) => ({
  score,
  score_date: DateTime.now().startOf('month').minus({ months }).toISODate(),
});

test.each([
  [[point('650'), point('640', 1)], '10 points'],
  [[point('640'), point('650', 1)], '-10 points'],
  [[point('650', 1), point('640', 2)], 'No change'],
  [[point('650', 12), point('640', 13)], 'No change'],
  [[point('650')], 'No change'],
])('the credit score shows how much it changed this month, case %#', (basicCreditData, change) => {
  expect(getCreditScoreState({ basicCreditData })).toMatchObject({
    message: `${change}\nthis month`,
    currentMonthScore: basicCreditData[0]!.score,
  });
});
