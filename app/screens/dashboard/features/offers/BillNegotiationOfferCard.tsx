/*
 * Lists the user's bills under a headline, the largest last payment first, with buttons below to
 * lower another bill or manage them. The rows handle their own presses, while the footer calls
 * back to the parent. With no bills, only the headline and the footer remain.
 */
import { Button, CardFooter, CardMedia, Link } from '~/component-library';
import { BillLowerPictogram } from '~/components/billNegotiation/BillLowerPictogram';
import { BILL_NEGOTIATIONS_SUCCESS_RATE_MESSAGE } from '~/components/billNegotiation/marketingFigures';
import { useDynamicExperiments } from '~/experiments/useDynamicExperiments';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { BillNegotiationItem } from './BillNegotiationItem';
import { BillNegotiationOfferCard_SubscriptionFragmentDoc as BillDocument } from './Offers.generated';

interface Props {
  subscriptions: readonly FragmentType<typeof BillDocument>[];
  onHandlePress: () => void;
  onManagePress: () => void;
}

export function BillNegotiationOfferCard({ subscriptions, onHandlePress, onManagePress }: Props) {
  // Each text falls back on its own: an experiment that sets only value still gets the default
  // description.
  const texts = useDynamicExperiments()?.billNegotiationOfferCardHeadlineAndSubtext;
  // Sorting works in place, so it runs on a copy and leaves the given data alone. A bill without a
  // last transaction counts as 0: amounts of 20, none and 50 come out as 50, 20, none.
  const bills = [...getFragment(BillDocument, subscriptions)].sort(
    (a, b) => (b.lastTransaction?.amount ?? 0) - (a.lastTransaction?.amount ?? 0),
  );
  return (
    <>
      <CardMedia
        mediaType="pictoRight"
        headline={texts?.value ?? 'Lower your bills'}
        description={
          texts?.value2 ??
          `We have ${BILL_NEGOTIATIONS_SUCCESS_RATE_MESSAGE} success rate lowering bills.`
        }
        isCustomPicto={<BillLowerPictogram width={80} />}
        accessibilityLabel="Scissors cutting a bill"
      />
      {bills.map((bill) => (
        <BillNegotiationItem key={bill.id} subscription={bill} />
      ))}
      <CardFooter
        footerType="buttonWithLinkVertical"
        button={
          <Button
            label={bills.length > 0 ? 'Lower another bill' : 'Lower bills'}
            variant="secondary"
            onPress={onHandlePress}
          />
        }
        link={<Link label="Manage/History" onPress={onManagePress} />}
      />
    </>
  );
}
