/*
 * Turns the state of a spend limit into one sentence. The cases are tested from least to most
 * known: no limit enabled or no projection yet, then a projection without a known income, and last
 * a comparison with the limit. Only the last case uses the difference, the status colour and the
 * limit's name.
 */
import { Text, useTextScale } from '~/component-library';
import type { SpendLimitStatus } from '~/models/spending/getSpendLimitStatus';
import type { SpendLimitType } from '~/models/spending/spendLimitType';
import { STATUS_COLORS } from '../STATUS_COLORS';

const LIMIT_WORDS: Record<SpendLimitType, string> = {
  budget: 'budget',
  spendLimit: 'limit',
  income: 'avg income',
};

interface Props {
  spendLimitStatus: SpendLimitStatus;
  spendLimitType: SpendLimitType;
  /**
   * Cannot be derived from the status, which is still "Good" if the projected spending is a few
   * dollars over the limit.
   */
  isOverLimit: boolean;
  isProjectionAvailable: boolean;
  deltaFormattedAmount: string;
  spendLimitFormattedAmount: string;
  projectionFormattedAmount: string;
  isIncomeUnknown: boolean;
}

export function SpendLimitText({ spendLimitStatus: status, ...limit }: Props) {
  const { isLarge } = useTextScale();
  // Must stay first, because the amounts mean nothing without a projection. It also rules out
  // "NotEnabled" for the colour lookup below.
  if (status === 'NotEnabled' || !limit.isProjectionAvailable) {
    return (
      <Text.CaptionRegular color="qz-color-text-subtle" numberOfLines={isLarge ? undefined : 2}>
        {status === 'NotEnabled'
          ? 'Enable your Spend Projection to stay on track.'
          : 'In progress, check back tomorrow'}
      </Text.CaptionRegular>
    );
  }
  if (limit.isIncomeUnknown) {
    return (
      <Text.CaptionRegular color="qz-color-text-subtle">
        {`You're projected to spend ${limit.projectionFormattedAmount}.`}
      </Text.CaptionRegular>
    );
  }
  // For example, "$50", over the limit, type `spendLimit` and "$900" give "$50 above your limit of
  // $900."
  return (
    <Text.CaptionRegular color="qz-color-text-subtle">
      {"You're projected to spend "}
      <Text.Decoration weight="medium" color={STATUS_COLORS[status]}>
        {`${limit.deltaFormattedAmount} ${limit.isOverLimit ? 'above' : 'below'}`}
      </Text.Decoration>
      {` your ${LIMIT_WORDS[limit.spendLimitType]} of ${limit.spendLimitFormattedAmount}.`}
    </Text.CaptionRegular>
  );
}
