/*
 * Tells the user that refunds are part of the figures on display, with a link to learn more and a
 * way to dismiss the banner. The texts are put together from the context, the count and the
 * formatted amount.
 */
import { BannerInline } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Props {
  refundCount: number;
  /** In cents, always positive. */
  refundAmount: number;
  context: 'category' | 'spending';
  onDismiss: () => void;
  handleLearnMore: () => void;
}

const SUBJECTS = { category: 'This category', spending: 'Your spending' } as const;

/** Explains that refunds reduce the total spending. */
export function RefundBanner({
  refundCount,
  refundAmount,
  context,
  onDismiss,
  handleLearnMore,
}: Props) {
  // Used as it is at the start of the sentence, and in lower case inside the accessibility label:
  // "Learn more about refunds in your spending".
  const subject = SUBJECTS[context];
  // Only a count of 1 takes the singular, so 0 would read "0 refunds".
  const refunds = `${refundCount} ${refundCount === 1 ? 'refund' : 'refunds'}`;
  const amount = formatWholeAmount(refundAmount);
  return (
    <BannerInline
      variant="informational"
      icon="moneyReduce"
      body={`${subject} includes ${refunds} for ${amount}. Refunds may impact your spending totals and percentages.`}
      link={{
        label: 'Learn more',
        accessibilityLabel: `Learn more about refunds in ${subject.toLowerCase()}`,
        onPress: handleLearnMore,
      }}
      isDismissible
      dismissOnPress={onDismiss}
    />
  );
}
