/*
 * Turns one monthly goal in cents into the counter, ring and stroke values for four successive
 * screens. The chain runs through fixed shares paid: payments take the goal from 0 to 75 percent
 * paid, spending pulls it back, and the last two screens pay it off. The catch-up targets are
 * built from the spending targets and the close-ring targets from the catch-up ones, so both need
 * the same total and isReduced to join up.
 */
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

// Calculates the amounts for the animated explanation of the debt paydown plan, based on the user’s
// monthly goal. Each screen starts with the amounts at which the previous screen ended.

const leftAt = (total: number, percentPaid: number): number =>
  Math.round((total * (100 - percentPaid)) / 10_000) * 100;

/**
 * Gives 0 for a zero total, where a plain division would put NaN into the ring.
 */
const share = (part: number, whole: number): number => (whole > 0 ? part / whole : 0);

/**
 * The additionalSpend shares fall because new spending raises what is left. Its initial share must
 * equal positiveProgress.final, or the counter jumps between the screens.
 */
const PERCENT_PAID = {
  positiveProgress: { firstStop: 25, final: 75 },
  additionalSpend: { initial: 75, firstStop: 45, final: 25 },
};

export function getPositiveProgressTargets(total: number) {
  // The stops are rounded to whole dollars first and the payments are their differences, so the
  // two payments add up exactly. A total of 33333 stops at 25000, making the first payment 8333.
  const counterFirstStopCents = leftAt(total, PERCENT_PAID.positiveProgress.firstStop);
  const counterFinalCents = leftAt(total, PERCENT_PAID.positiveProgress.final);
  const firstPaymentCents = total - counterFirstStopCents;
  const totalPaymentCents = total - counterFinalCents;
  return {
    firstPaymentCents,
    secondPaymentCents: counterFirstStopCents - counterFinalCents,
    totalPaymentCents,
    counterStartCents: total,
    counterFirstStopCents,
    counterFinalCents,
    ringFinalPercent: share(totalPaymentCents, total) * 100,
    firstStopProgress: share(firstPaymentCents, totalPaymentCents),
  };
}

export function getAdditionalSpendTargets(total: number, isReduced: boolean) {
  const { initial, firstStop, final } = PERCENT_PAID.additionalSpend;
  const counterStartCents = leftAt(total, initial);
  const counterFirstStopCents = leftAt(total, firstStop);
  const lastStop = leftAt(total, final);
  // For a total of 100000 the counter climbs from 25000 to 55000 and then 75000, so the spends are
  // 30000 and 20000.
  const firstSpendCents = counterFirstStopCents - counterStartCents;
  const secondSpendCents = lastStop - counterFirstStopCents;
  return {
    firstSpendCents,
    secondSpendCents,
    totalSpendCents: firstSpendCents + (isReduced ? 0 : secondSpendCents),
    counterStartCents,
    counterFirstStopCents,
    counterFinalCents: isReduced ? counterFirstStopCents : lastStop,
    ringInitialPercent: share(total - counterStartCents, total) * 100,
    firstStopStrokeProgress: share(total, total + firstSpendCents),
    finalStrokeProgress: share(total, total + firstSpendCents + secondSpendCents),
  };
}

export function getCatchUpTargets(total: number, isReduced: boolean) {
  const spend = getAdditionalSpendTargets(total, isReduced);
  const paid = total - spend.counterStartCents;
  const paymentCents = spend.totalSpendCents;
  // With 100000 and no reduction, spending lifts the total to 150000. Paying 50000 on top of 75000
  // fills 125000 of it, or 83.3 percent.
  const totalAfterSpendCents = total + spend.totalSpendCents;
  return {
    paymentCents,
    counterStartCents: spend.counterFinalCents,
    counterFinalCents: spend.counterStartCents,
    ringFinalPercent: share(paid + paymentCents, totalAfterSpendCents) * 100,
    startStrokeProgress: share(paid, paid + paymentCents),
    totalAfterSpendCents,
  };
}

export function getCloseRingTargets(total: number, isReduced: boolean) {
  // The stroke starts at 125000 / 150000 in that example, which is where the catch-up ring ended.
  const { counterFinalCents: left, totalAfterSpendCents } = getCatchUpTargets(total, isReduced);
  return {
    paymentCents: left,
    counterStartCents: left,
    counterFinalCents: 0,
    ringFinalPercent: 100,
    startStrokeProgress: share(totalAfterSpendCents - left, totalAfterSpendCents),
  };
}

/** Shows amounts below $1 as `$0`, because `formatWholeAmount` would show their cents. */
export const formatAnimatedCurrency = (cents: number): string =>
  formatWholeAmount(Math.abs(cents) < 100 ? 0 : Math.round(cents));
