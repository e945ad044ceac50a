import { makeOpaque } from '~/utilities/money/makeOpaque';
import type { Money } from '~/utilities/money/Money';

const asMoney = (cents: number): Money => makeOpaque<Money>(cents);

export const getCurrentSpend = asMoney;
export const getMonthlyEarnings = asMoney;
export const getSpendLimit = asMoney;
export const getTargetValueCents = asMoney;

/** Where the month will end. */
export const getProjectedSpend = (curve: readonly number[]): Money => asMoney(curve.at(-1) ?? 0);

/** For events, which can't carry infinity: a share of nothing is 0. */
export const getRatio = (part: number, whole: number): number => (whole === 0 ? 0 : part / whole);
