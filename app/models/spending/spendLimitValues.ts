import { makeOpaque } from '~/utilities/money/makeOpaque';
import type { Money } from '~/utilities/money/Money';

const asMoney = (cents: number): Money => makeOpaque<Money>(cents);

export const getCurrentSpend = asMoney;
export const getMonthlyEarnings = asMoney;
export const getSpendLimit = asMoney;
export const getTargetValueCents = asMoney;

/** Returns the projected total at the end of the month. */
export const getProjectedSpend = (curve: readonly number[]): Money => asMoney(curve.at(-1) ?? 0);

/** Returns 0 if `whole` is 0, because analytics events cannot contain infinity. */
export const getRatio = (part: number, whole: number): number => (whole === 0 ? 0 : part / whole);
