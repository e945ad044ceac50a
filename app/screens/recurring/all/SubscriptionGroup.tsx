/*
 * Renders one section of the recurring list: a title, its rows and sometimes a link to enroll
 * credit cards. The rows are built once and then placed in one of two layouts, chosen by
 * `isSubManageV2`. Everything that the rows have in common is passed through from the list.
 */
import { Box, Card, CardTitle, SectionHeader } from '~/component-library';
import { calculateTotalAmount } from '~/models/recurring/calculateTotalAmount';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useCanEnrollCreditCards } from '../page/useCanEnrollCreditCards';
import { CreditCardEnrollmentLink } from './CreditCardEnrollmentLink';
import { SubscriptionRow, type SubscriptionRowProps } from './SubscriptionRow';

/**
 * Leaves out the two props that differ per row, because this component sets them itself.
 */
interface Props extends Omit<SubscriptionRowProps, 'subscription' | 'isLastRow'> {
  subscriptions: readonly SubscriptionRowProps['subscription'][];
  /**
   * Matters only in the older layout, where the first title is drawn for a dark background.
   */
  index: number;
  title: string;
}

export function SubscriptionGroup({ subscriptions, index, title, ...list }: Props) {
  // The hook has to come first in this condition. After an `&&` it would be skipped in some
  // renders, which breaks React's rule that hooks run in the same order each time.
  const showsCardLink =
    useCanEnrollCreditCards(list.viewer) &&
    list.sortOrder === 'type' &&
    subscriptions.some((charge) => charge.service_type === 'credit_card_payment');
  // `isLastRow` looks at the charges alone. With three of them, position 2 is the last, even if
  // the card link follows it.
  const rows = (
    <>
      {subscriptions.map((subscription, position) => (
        <SubscriptionRow
          key={subscription.id}
          subscription={subscription}
          isLastRow={position === subscriptions.length - 1}
          {...list}
        />
      ))}
      {showsCardLink && <CreditCardEnrollmentLink />}
    </>
  );

  if (list.isSubManageV2) {
    return (
      <>
        <SectionHeader label={title} />
        <Box backgroundColor="qz-color-fill-default">{rows}</Box>
      </>
    );
  }
  // Only the older layout shows a total, so it is calculated after the other one has returned.
  const total = formatWholeAmount(calculateTotalAmount(subscriptions));
  return (
    <Box>
      <CardTitle
        title={title}
        rightContent="description"
        description={`${total} per year`}
        variant={index === 0 ? 'primaryOnDark' : 'primary'}
      />
      <Card>{rows}</Card>
    </Box>
  );
}
