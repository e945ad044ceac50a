/*
 * Loads the upcoming charges and lays out the page around them: a summary on top, then the view
 * switch, the charges and the promotional cards. The chosen view lives in the recurring store, not
 * in this component. Pressing the switch writes to the store, which renders
 * `UpcomingSubscriptions` again and gives its query the new view. `Body` is mounted only once a
 * viewer has arrived, so its hooks can rely on one.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box, ButtonToggle, Card, SkeletonContentRow, SkeletonScreen } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { setPaydayView, useRecurringStore } from '~/state/stores/paydayView/paydayView';
import { useToday } from '~/state/slices/appState/useToday';
import { isWithinSevenDays } from '~/utilities/dates/isWithinSevenDays';
import { PageStructure } from '../page/PageStructure';
import { SubscriptionRow_ViewerFragmentDoc } from '../page/SubscriptionRow_viewer.generated';
import { useCanEnrollCreditCards } from '../page/useCanEnrollCreditCards';
import { BlurredRecurringCard } from './cards/BlurredRecurringCard';
import { StartBillNegotiationCard } from './cards/StartBillNegotiationCard';
import { StartCreditCardsFlowCard } from './cards/StartCreditCardsFlowCard';
import { useBlurredCardExperiment } from './cards/useBlurredCardExperiment';
import { PaydayView } from './payday/PaydayView';
import { PaydayViewHeader } from './payday/PaydayViewHeader';
import { SevenDayView } from './SevenDayView';
import { SummaryCard } from './SummaryCard';
import { type UpcomingViewer, useCalendarData } from './useCalendarData';
import { useUpcomingSubscriptions } from './useUpcomingSubscriptions';

/**
 * The values must stay in step with `Body`, which selects one of them by name and compares the
 * pressed one with 'payday'.
 */
const VIEWS = [
  { value: 'sevenDays', label: '7 days', accessibilityLabel: 'Next 7 days' },
  { value: 'payday', label: 'Payday', accessibilityLabel: 'Payday view' },
] as const;

/**
 * Stands in for the charges alone while a query runs, so the switch and the cards around it stay
 * in place.
 */
const Switching = () => (
  <SkeletonScreen>
    {[1, 2, 3].map((charge) => (
      <Card key={charge} mb={1.5}>
        <SkeletonContentRow variant="b" />
      </Card>
    ))}
  </SkeletonScreen>
);

/**
 * Takes the state of the query without `data`, because the parent has already checked the data and
 * passes the viewer by itself.
 */
interface BodyProps extends Omit<ReturnType<typeof useUpcomingSubscriptions>, 'data'> {
  viewer: UpcomingViewer;
  paydayView: boolean;
}

function Body({ viewer, paydayView, fetching, refetching, refetch }: BodyProps) {
  // Lets the payday view scroll the whole page, which it does not own, back to the top.
  const page = useRef<ScrollViewInstance>(null);
  const rowViewer = getFragment(SubscriptionRow_ViewerFragmentDoc, viewer);
  const data = useCalendarData(
    viewer,
    false,
    viewer.upcomingSubscriptionCharges,
    isWithinSevenDays,
  );
  const canEnrollCards = useCanEnrollCreditCards(rowViewer);
  const { showBlurredRecurring } = useBlurredCardExperiment(viewer);

  // Both views get the same calendar data. Only the payday view needs the scroll callback, because
  // a press on its bills total leads back up to the charges.
  const charges = paydayView ? (
    <PaydayView
      data={data}
      viewer={rowViewer}
      scrollToCharges={() => page.current?.scrollTo({ y: 0 })}
    />
  ) : (
    <SevenDayView data={data} viewer={rowViewer} />
  );
  const viewSwitch = (
    <ButtonToggle
      size="small"
      isFullWidth={false}
      options={VIEWS}
      selectedOption={paydayView ? 'payday' : 'sevenDays'}
      onPress={(view) => setPaydayView(view === 'payday')}
    />
  );

  return (
    <PageStructure
      ref={page}
      viewer={viewer}
      refetching={refetching}
      refetch={() => refetch()}
      hasOwnContent={viewer.activeCharges.edges.length > 0}
      headerElements={<SummaryCard data={data} inPayday={paydayView} isLoading={fetching} />}
      bodyElements={
        <Box ph={2} pt={3} pb={4} gap={3}>
          {showBlurredRecurring && <BlurredRecurringCard />}
          <Box gap={2}>
            <PaydayViewHeader action={viewSwitch} />
            {fetching ? <Switching /> : charges}
          </Box>
          {canEnrollCards && <StartCreditCardsFlowCard />}
          {viewer.subscriptionGroupCounts.negotiable > 0 && <StartBillNegotiationCard />}
        </Box>
      }
    />
  );
}

/**
 * Shows the charges of the next seven days, or those before the next paycheck if the user selects
 * that view.
 */
export function UpcomingSubscriptions() {
  // This value goes both to the query and to `Body`, so the request and the layout follow the same
  // setting.
  const paydayView = useRecurringStore((state) => state.paydayView);
  const { data, ...query } = useUpcomingSubscriptions({ paydayView });
  const today = useToday();
  // Covers the time before the first data arrives, and also a response without a viewer.
  if (!data?.viewer) return <SkeletonScreen.RecurringUpcoming />;
  // Renders the whole page again each day, because it shows how many days are left until each
  // charge.
  return <Body key={today} viewer={data.viewer} paydayView={paydayView} {...query} />;
}
