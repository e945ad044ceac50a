/*
 * Turns a milestone into display text by one of three routes: counted deposits, saved money, or no
 * count when neither applies. An earned milestone can keep its count, but its advice becomes the
 * congratulation.
 */
import {
  MILESTONE_REQUIREMENTS,
  type Milestone,
  type MilestoneKey,
} from '~/models/goals/milestones';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

const dollars = (cents: number) => formatWholeAmount(Math.round(cents));

/** Returns the milestone's progress, such as `7 / 10 deposits`, and what is left to do. */
export function describeMilestone(
  key: MilestoneKey,
  milestone: Milestone,
  goalTargetCents: number | null,
) {
  const { deposits, share } = MILESTONE_REQUIREMENTS[key];
  const { depositsToAchieve: depositsLeft, centsToAchieve: centsLeft } = milestone;
  const achieved = milestone.progressPercent === 100;
  const earned = achieved ? 'You earned this milestone!' : null;

  // Comparing with null lets 0 through, so a finished milestone still shows 10 / 10.
  if (deposits && depositsLeft != null) {
    return {
      achieved,
      count: `${deposits - depositsLeft} / ${deposits} deposits`,
      advice:
        earned ??
        `Make ${depositsLeft} more deposit${depositsLeft > 1 ? 's' : ''} to achieve this milestone.`,
    };
  }
  if (centsLeft == null) return { achieved, count: null, advice: earned };
  // A missing share or target gives 0, which hides the count instead of showing a required amount
  // of $0.
  const required = (share ?? 0) * (goalTargetCents ?? 0);
  return {
    achieved,
    count: required ? `${dollars(Math.max(0, required - centsLeft))} / ${dollars(required)}` : null,
    advice: earned ?? `Save ${dollars(centsLeft)} more to achieve this milestone.`,
  };
}
