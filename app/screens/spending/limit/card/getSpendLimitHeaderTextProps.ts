/*
 * Works out the amounts, word choices and color for the sentence at the top of the card.
 * Calculations use cents, and formatting comes last.
 */
import { STATUS_COLORS } from '~/components/spending/STATUS_COLORS';
import { getDaysRemaining } from '~/models/spending/getDaysRemaining';
import { getSpendLimitTypeDescription, isIncomeUnknown } from '~/models/spending/spendLimitType';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { LimitMonth } from './LimitMonth';

export function getSpendLimitHeaderTextProps(month: LimitMonth) {
  const { spendLimit, currentSpend, projectionAmount, isCurrentMonth } = month;
  // A past month is never treated as projected, even if it has projection data, so its sentence is
  // about actual spending.
  const isProjected = isCurrentMonth && month.spendProjectionEnabled && month.isProjectionAvailable;
  // A projection of 100,400 and a limit of 100,000 give 400, shown as “$4 above”. A difference of
  // exactly 0 counts as below.
  const delta = (isProjected ? projectionAmount : currentSpend) - spendLimit;
  // Colors the difference only when there is no projection. Otherwise the month's own status
  // decides, which can be “ok” even if the projection is slightly above the limit.
  const verdict = delta > 0 ? 'Bad' : 'Best';
  const unprojected = isCurrentMonth ? 'soFar' : 'past';
  return {
    spendLimitHeaderTextVariant: isProjected ? 'projected' : unprojected,
    spendLimitFormattedAmount: formatWholeAmount(spendLimit),
    deltaFormattedAmount: formatWholeAmount(Math.abs(delta)),
    daysLeftInMonth: getDaysRemaining(),
    color: STATUS_COLORS[isProjected ? month.spendLimitStatus : verdict],
    spendLimitTypeDescription: getSpendLimitTypeDescription(month),
    aboveOrBelow: delta > 0 ? 'above' : 'below',
    currentSpendFormatted: formatWholeAmount(currentSpend),
    projectionFormatted: formatWholeAmount(projectionAmount),
    isIncomeUnknown: isIncomeUnknown(month),
  } as const;
}
