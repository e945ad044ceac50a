/*
 * Lays out the part of the screen above the transaction rows, either for one charge or for all
 * charges of the same company together. The `pages` object decides which: its `isJoint` flag
 * selects the header, hides the single-charge overview and changes what the history receives. The
 * carousel control calls `pages.select`, which changes the state behind `pages` and so brings a
 * new `charge` in on the next render.
 */
import { Box, type BoxProps, ServiceLogo, SkeletonBarGraph } from '~/component-library';
import { LogoHeading } from '~/components/recurring/history/LogoHeading';
import { TitleHeading } from '~/components/recurring/history/TitleHeading';
import { getFragment } from '~/graphql/getFragment';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { TransactionHistoryContent } from './history/TransactionHistoryContent';
import { ChargeHeader, ChargeOverview, getPairedCard } from './ChargeOverview';
import { MultiSubscriptionHeaderCarouselProgress } from './MultiSubscriptionHeaderCarouselProgress';
import { SubscriptionHeader_SubscriptionFragmentDoc } from './SubscriptionScreen.generated';
import type { Details, DetailViewer, SubscriptionPages } from './useSubscriptionPages';

interface Props {
  pages: SubscriptionPages;
  /**
   * The charge that is open. On the joint page it still supplies the logo, the title and the
   * manual flag.
   */
  charge: Details;
  viewer: DetailViewer;
  conversionScreen: string;
  /**
   * Measures the header alone, without the carousel and the content below it.
   */
  onHeaderLayout: BoxProps['onLayout'];
}

/**
 * The joint page is named after the company. If the service is missing or its name is empty, the
 * charge's own name is used, as on a single page.
 */
export const getPageTitle = (charge: Details, isJoint: boolean): string =>
  (isJoint && charge.service?.name) || getSubscriptionName(charge);

function JointHeader({ charge, count }: { charge: Details; count: number }) {
  const subscription = getFragment(SubscriptionHeader_SubscriptionFragmentDoc, charge);
  return (
    <>
      <LogoHeading
        rounded
        text={`All ${count} charges`}
        logo={<ServiceLogo subscription={subscription} size={64} />}
      />
      <TitleHeading title={getPageTitle(charge, true)} subscription={subscription} />
    </>
  );
}

/** Shows everything above the transactions on the screen of a recurring charge. */
export function SubscriptionPage({
  pages,
  charge,
  viewer,
  conversionScreen,
  onHeaderLayout,
}: Props) {
  // `transactions` is undefined while loading, and a skeleton takes the place of the history until
  // then. On the joint page, one active charge is enough for the history to count as active.
  const { charges, isJoint, transactions } = pages;
  return (
    <Box gap={2} pb={2}>
      <Box onLayout={onHeaderLayout}>
        {isJoint ? (
          <JointHeader charge={charge} count={charges.length} />
        ) : (
          <ChargeHeader charge={charge} viewer={viewer} />
        )}
      </Box>
      {charges.length > 1 && (
        <MultiSubscriptionHeaderCarouselProgress
          numItems={charges.length}
          activeItemIndex={pages.index}
          selectSubscription={pages.select}
        />
      )}
      {!isJoint && (
        <ChargeOverview
          key={charge.id}
          charge={charge}
          viewer={viewer}
          transactions={transactions}
          conversionScreen={conversionScreen}
        />
      )}
      {transactions ? (
        <TransactionHistoryContent
          transactions={transactions}
          barChartData={pages.barChartData}
          pairedCreditCardAccount={isJoint ? null : getPairedCard(charge)}
          isManual={charge.manual}
          isLiabilityAccount={charge.liabilityAccount !== null}
          isActive={isJoint ? charges.some(({ active }) => active) : charge.active}
        />
      ) : (
        <SkeletonBarGraph />
      )}
    </Box>
  );
}
