/*
 * Lists the bills that can be negotiated, each with its own switch. Pressing a switch leads to one
 * of three paths, depending on whether the bill is enabled and whether it has been configured
 * before. Turning protection off always asks first, and a bill that was never configured goes
 * through an explanation and the negotiation intro instead of being switched on directly.
 */
import { SubscriptionFooter_NegotiationFragmentDoc } from '~/screens/recurring/footers/SubscriptionFooter.generated';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  BillNegotiationCard_ViewerFragmentDoc as ViewerDocument,
  OpenBillNegotiationIntro_SubscriptionFragmentDoc,
  type BillNegotiationCard_ViewerFragment,
} from '../FendWell.generated';
import { CardBase } from './CardBase';
import { CardItem } from './CardItem';
import { useToggleProtection } from './useToggleProtection';

/**
 * The element type of the query's list, so it follows the generated types when the query changes.
 */
type Bill = BillNegotiationCard_ViewerFragment['protection']['eligibleBillNegotiations'][number];

const TITLE = 'Bill Negotiation';

const explain = ({ subscription }: Bill) =>
  openModal(Route.AppModal_FendWellEnable, {
    title: TITLE,
    howDescription:
      'Submit your bill, and our negotiators will ask your provider for a lower rate. After that, we’ll keep an eye on it and try again when a better rate comes up.',
    costDescription:
      'You only pay if we save you money, and you choose our share of the first year’s savings.',
    // Doesn't enable the bill itself; continuing only opens the negotiation intro for this
    // subscription.
    onContinue: () =>
      void openBillNegotiationIntro({
        subscription: getFragment(OpenBillNegotiationIntro_SubscriptionFragmentDoc, subscription),
        conversionScreen: Route.AppModal_FendWell,
        fromFendWell: true,
      }),
  });

/**
 * A bill with an active negotiation gets a different warning from one without. In both cases
 * nothing is switched off until the modal calls `onDisable`.
 */
const askToDisable = ({ subscription: { negotiation } }: Bill, onDisable: () => void) =>
  negotiation && getFragment(SubscriptionFooter_NegotiationFragmentDoc, negotiation).isActive
    ? openModal(Route.AppModal_FendWellDisableWithPending, { onDisable })
    : openModal(Route.AppModal_FendWellDisable, { name: 'Bill Negotiation Protection', onDisable });

export function BillNegotiationCard({ viewer }: { viewer: FragmentType<typeof ViewerDocument> }) {
  const bills = getFragment(ViewerDocument, viewer).protection.eligibleBillNegotiations;
  // Called before the early return, because hooks must run on every render even when there are no
  // bills.
  const setEnabled = useToggleProtection('bill_negotiation');
  if (bills.length === 0) return null;

  // For example, a bill with `enabled` false and `configured` true is switched on at once, while
  // one with both false opens the explanation. The subscription id tells the mutation which bill
  // to change.
  const toggle = (bill: Bill) => {
    const { id } = bill.subscription;
    if (bill.enabled) void askToDisable(bill, () => setEnabled(false, id));
    else if (bill.configured) setEnabled(true, id);
    else void explain(bill);
  };
  return (
    <CardBase
      icon="lowerBills"
      title={TITLE}
      description="We keep an eye on these bills and negotiate when a better rate comes up."
    >
      {bills.map((bill, index) => (
        <CardItem
          key={bill.subscription.id}
          subscription={bill.subscription}
          toggleValue={bill.enabled}
          onToggle={() => toggle(bill)}
          isLast={index === bills.length - 1}
        />
      ))}
    </CardBase>
  );
}
