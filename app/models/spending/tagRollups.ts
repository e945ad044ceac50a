import { DateTime } from 'luxon';

const JUST_CREATED_MS = 1_209_600_000;

interface TagSpending {
  amount: number;
  percentSpend: number;
  tagCreatedAt?: string | null;
}

const isJustCreated = ({ tagCreatedAt }: TagSpending): boolean =>
  DateTime.fromISO(tagCreatedAt ?? '').toMillis() >= DateTime.now().toMillis() - JUST_CREATED_MS;

/**
 * Returns the tags to show. With `showJustCreatedTags`, a new tag appears for two weeks even
 * without spending, so that the user can find it.
 */
export const getVisibleTags = <Entry extends TagSpending>(
  entries: readonly Entry[],
  options: { removeZeroAmountTransaction: boolean; showJustCreatedTags: boolean },
): Entry[] =>
  entries.filter(
    (entry) =>
      !options.removeZeroAmountTransaction ||
      entry.amount !== 0 ||
      (options.showJustCreatedTags && isJustCreated(entry)),
  );

export const describeTagShare = ({ amount, percentSpend }: TagSpending): string =>
  `${percentSpend < 1 && amount !== 0 ? '<1' : percentSpend}% of spend`;
