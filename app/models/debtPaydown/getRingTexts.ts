/*
 * Builds the summary, the amount left and the banner that go with a month's ring. Only the current
 * month gets a banner, and the same comparison picks the wording for unpaid cards.
 */
import { DateTime } from 'luxon';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { countCards } from './countCards';
import type { RingCardData } from './monthRecords';

export interface RingMonth extends RingCardData {
  monthDateTime: DateTime;
  planCreatedAt: DateTime | null;
}

/**
 * Applied to the absolute difference, because a plan created 45 minutes ago gives -45 when
 * compared with now.
 */
const NEW_PLAN_MINUTES = 60;

const praise = (text: string) => ({ variant: 'success', icon: 'checkCircle', text }) as const;

function getBanner(
  { totalPaidCents, totalObligationCents, planCreatedAt }: RingMonth,
  now: DateTime,
) {
  const paid = `Great job! You paid ${formatWholeAmount(totalPaidCents)} so far this month`;
  // Must come before the plainer praise below, which any payment above zero would otherwise reach.
  if (totalPaidCents >= totalObligationCents) {
    return praise(`${paid} and completed all of your pay down goals.`);
  }
  if (totalPaidCents === 0) {
    const text = 'Make all of your payments on time this month to hit your pay down goals.';
    return { variant: 'informational', icon: 'info', text } as const;
  }
  const isNew =
    planCreatedAt && Math.abs(planCreatedAt.diff(now).as('minutes')) <= NEW_PLAN_MINUTES;
  return praise(isNew ? `${paid}. You’re off to a great start.` : `${paid}.`);
}

export function getRingTexts(ring: RingMonth, now: DateTime = DateTime.local()) {
  // Luxon compares the year too, so March of last year is not current in March.
  const isCurrent = ring.monthDateTime.hasSame(now, 'month');
  const unpaidMessage = isCurrent ? 'left to pay' : 'not paid';
  return {
    summaryText: `${countCards(ring.unpaidCardCount)} ${unpaidMessage} in ${ring.monthDateTime.toFormat('LLLL')}`,
    amountLeftDollars: formatWholeAmount(
      Math.max(0, ring.totalObligationCents - ring.totalPaidCents),
    ),
    unpaidMessage,
    bannerProps: isCurrent ? getBanner(ring, now) : undefined,
  };
}
