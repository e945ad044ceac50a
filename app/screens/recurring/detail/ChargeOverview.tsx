/*
 * Builds the main part of a charge's detail screen from a charge and its viewer. `ChargeHeader`
 * draws the logo with its badge, and `ChargeOverview` stacks the rows that apply to the charge,
 * followed by a footer and its alert. Most rows depend on optional data, so a charge with little
 * data gets a shorter list instead of empty rows.
 */
import { Box, Button, Row } from '~/component-library';
import { SubscriptionBillBadge } from '~/components/recurring/badge/SubscriptionBillBadge';
import { SubscriptionAlertProvider } from '~/components/recurring/offers/SubscriptionAlertProvider';
import { SubscriptionPlatformPill } from '~/components/recurring/SubscriptionPlatformPill';
import { openSubscriptionActionsModal } from '../openSubscriptionActionsModal';
import { UpcomingTabSubscriptionFooter } from '../footers/SubscriptionFooter';
import { InactiveDetailRow } from './InactiveDetailRow';
import { ManageBundleButton } from './ManageBundleButton';
import { NextBillDateRow } from './NextBillDateRow';
import { PairedCreditCardAccount } from './PairedCreditCardAccount';
import { SubscriptionHeader } from './SubscriptionHeader';
import type { Details, DetailViewer, SubscriptionPages } from './useSubscriptionPages';

interface Props {
  charge: Details;
  viewer: DetailViewer;
}

interface OverviewProps extends Props, Pick<SubscriptionPages, 'transactions'> {
  /**
   * Passed on unchanged to the actions modal.
   */
  conversionScreen: string;
}

/**
 * Shared by the badge and the alert, so that both report the same place.
 */
const position = 'subscription-detail';

/**
 * Returns the card of a credit card bill, or null if the card's bank does not report how much is
 * owed.
 */
export const getPairedCard = ({ liabilityAccount: card }: Details) =>
  card?.institution?.features?.includes('liabilities') ? card : null;

/**
 * `SubscriptionHeader` creates the logo and hands it to `withBadge`, which wraps it in the badge.
 * The header therefore needs to know nothing about the viewer.
 */
export const ChargeHeader = ({ charge, viewer }: Props) => (
  <SubscriptionHeader
    subscription={charge}
    withBadge={(logo) => (
      <SubscriptionBillBadge subscription={charge} viewer={viewer} position={position}>
        {logo}
      </SubscriptionBillBadge>
    )}
  />
);

/** Shows a charge's next payment, current offers and the "Options" button. */
export function ChargeOverview({ charge, viewer, transactions, conversionScreen }: OverviewProps) {
  // `nextCharge` can be missing. The date row is then left out, and the actions modal gets an
  // undefined `chargeDate`.
  const { nextCharge: next, platform } = charge;
  // Null hides the row of the paired card.
  const card = getPairedCard(charge);
  const openActions = () =>
    openSubscriptionActionsModal({
      subscription: charge,
      chargeDate: next?.chargeDate,
      showDetailRow: false,
      source: 'SubscriptionScreen',
      conversionScreen,
    });

  // The inactive row needs both an inactive charge and its transactions, because it takes its date
  // from them. It is left out while `transactions` is undefined.
  return (
    <>
      <Box ph={3} gap={2}>
        {platform && (
          <Row>
            <SubscriptionPlatformPill platform={platform} />
          </Row>
        )}
        {next?.chargeDate && (
          <NextBillDateRow
            nextBillDate={next.chargeDate}
            chargeAmount={next.chargeAmount}
            chargeAmountFluctuates={next.chargeAmountFluctuates}
          />
        )}
        {!charge.active && transactions && <InactiveDetailRow transactions={transactions} />}
        {card && <PairedCreditCardAccount account={card} />}
        <ManageBundleButton service={charge.service} />
        <Button variant="secondary" size="medium" label="Options" onPress={openActions} />
      </Box>
      <UpcomingTabSubscriptionFooter subscription={charge} />
      <SubscriptionAlertProvider subscription={charge} viewer={viewer} position={position}>
        {({ alert }) => alert}
      </SubscriptionAlertProvider>
    </>
  );
}
