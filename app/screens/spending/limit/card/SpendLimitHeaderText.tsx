/*
 * Turns the prepared figures of a month into one sentence. There are two sets with the same three
 * keys: the variant selects the key, and isIncomeUnknown selects the set. Amounts arrive formatted
 * and the color is already chosen, so nothing is calculated here except the plural of the days.
 */
import { Text } from '~/component-library';
import type { getSpendLimitHeaderTextProps } from './getSpendLimitHeaderTextProps';

export function SpendLimitHeaderText(text: ReturnType<typeof getSpendLimitHeaderTextProps>) {
  const limit = `your ${text.spendLimitTypeDescription} of ${text.spendLimitFormattedAmount}`;
  const days = `${text.daysLeftInMonth} ${text.daysLeftInMonth === 1 ? 'day' : 'days'}`;
  const spent = (
    <Text.Decoration weight="medium" color="qz-color-text-default">
      {text.currentSpendFormatted}
    </Text.Decoration>
  );
  const difference = (
    <Text.Decoration weight="medium" color={text.color}>
      {`${text.deltaFormattedAmount} ${text.aboveOrBelow}`}
    </Text.Decoration>
  );
  // These sentences name neither a limit nor a difference, because without a limit or a known
  // income those figures would mean nothing.
  const plainSentences = {
    projected: `You're projected to spend ${text.projectionFormatted}.`,
    soFar: (
      <>
        {"You've spent"} {spent}, with {days} left.
      </>
    ),
    past: <>You spent {spent}.</>,
  };
  // The difference carries its own direction, as in “$4 above”, so the same fragment fits both the
  // projected and the past sentence.
  const sentences = {
    projected: (
      <>
        {"You're projected to spend"} {difference} {limit}.
      </>
    ),
    soFar: (
      <>
        {"You've spent"} {spent} of {limit}, with {days} left.
      </>
    ),
    past: (
      <>
        You spent {spent}, {difference} {limit}.
      </>
    ),
  };
  return (
    <Text.ParagraphRegular color="qz-color-text-subtle">
      {(text.isIncomeUnknown ? plainSentences : sentences)[text.spendLimitHeaderTextVariant]}
    </Text.ParagraphRegular>
  );
}
