/*
 * Checks the progress count and the advice for deposit milestones, savings milestones and one
 * without a count, including two that are already earned.
 */
import type { MilestoneKey } from '~/models/goals/milestones';
import { describeMilestone } from './describeMilestone';

/**
 * In cents: $2,000, so a 25 percent milestone needs $500, and with $120 left the count reads $380.
 */
const TARGET = 200_000;

test.each<[MilestoneKey, object, string | null, string | null]>([
  [
    'madeTenthContribution',
    { depositsToAchieve: 3 },
    '7 / 10 deposits',
    'Make 3 more deposits to achieve this milestone.',
  ],
  [
    'madeSecondContribution',
    { depositsToAchieve: 1 },
    '1 / 2 deposits',
    'Make 1 more deposit to achieve this milestone.',
  ],
  [
    'saved25Percent',
    { centsToAchieve: 12_000 },
    '$380 / $500',
    'Save $120 more to achieve this milestone.',
  ],
  [
    'saved75Percent',
    { centsToAchieve: 0, progressPercent: 100 },
    '$1,500 / $1,500',
    'You earned this milestone!',
  ],
  ['goalCreated', { progressPercent: 100 }, null, 'You earned this milestone!'],
])(
  'the text for the milestone %s with %j says what is left to do, if anything',
  (key, progress, count, advice) => {
    // The default of 40 percent leaves a milestone unearned unless its row sets 100.
    const milestone = { achievedDate: null, progressPercent: 40, ...progress } as never;
    expect(describeMilestone(key, milestone, TARGET)).toMatchObject({ count, advice });
  },
);
