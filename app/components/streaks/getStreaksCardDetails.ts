/*
 * Chooses the texts and the button of the streak card. The range shown is the last full week, from
 * Monday to Sunday, and both it and the next review date come from the same Monday in the user's
 * local time. Missing transactions take priority over a completed streak, which takes priority
 * over the normal invitation.
 */
import { DateTime } from 'luxon';
import { formatWeekRange } from '~/models/chart/formatWeekRange';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';

interface Standing {
  hasTransactions: boolean;
  currentStreakCount: number;
  hasCompletedStreakThisWeek: boolean;
}

const REVIEW = {
  buttonLabel: 'Review',
  buttonVariant: 'primary',
  buttonIcon: 'mediaPlay',
  buttonOnPress: () => void openModal(Route.AppModal_WeeklyReview),
} as const;

const LINK = {
  buttonLabel: 'See linked accounts',
  buttonVariant: 'secondary',
  buttonIcon: undefined,
  buttonOnPress: () => void navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts),
} as const;

export function getStreaksCardDetails({
  hasTransactions,
  currentStreakCount,
  hasCompletedStreakThisWeek,
}: Standing) {
  const monday = DateTime.local().startOf('week');
  const card = { ...formatWeekRange(monday.minus({ weeks: 1 })), heading: 'Replay your week' };
  if (!hasTransactions)
    return {
      ...card,
      ...LINK,
      description: "You don't have enough data for your replay this week.",
    };
  if (hasCompletedStreakThisWeek) {
    // The review for the current week opens when that week ends: on Sunday, March 16, this gives
    // "Mar 17".
    const next = formatDate(monday.plus({ weeks: 1 }), 'MMM d');
    return {
      ...card,
      ...REVIEW,
      heading: 'Week reviewed',
      description: `You're all caught up! Your next review will be ready ${next}.`,
    };
  }
  // The ISO week number alternates the text, so it stays the same within a week. In week 11, a
  // count of 3 promises a 4 week streak.
  const description =
    monday.weekNumber % 2 === 0
      ? "See how your money moved last week and what's up ahead."
      : `You're one tap away from a ${currentStreakCount + 1} week streak!`;
  return { ...card, ...REVIEW, description };
}
