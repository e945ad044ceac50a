/*
 * Shows the projected spending of the month as a total, a chart and a breakdown into current
 * spend, upcoming bills and discretionary spend. The screen runs the query, and
 * useProjectedSpendDetails turns the answer into formatted texts and chart data. Depending on
 * both, the user sees a loader, a waiting message or the full page. From the page, two rows lead
 * to further screens, and a link asks for confirmation before the projection is disabled.
 */
import {
  Box,
  Card,
  ContentRow,
  Link,
  Pictogram,
  Row,
  ScreenLoader,
  ScrollBoxIfNeeded,
  Text,
} from '~/component-library';
import { MemoizedSpendLimitChart } from '~/components/spending/chart/SpendLimitChart';
import { useQuery } from '~/graphql/useQuery';
import { getSpendLimitFragmentArgs } from '~/models/spending/getSpendLimitFragmentArgs';
import { navigateToSpendingMetaCategory } from '~/navigation/helpers/categories/navigateToSpendingMetaCategory';
import { openSpendProjectionUpcomingBills } from '~/navigation/helpers/spending/spendLimitNavigation';
import { ProjectedSpendDetailsDocument } from './ProjectedSpendDetails.generated';
import {
  showDisableProjectionModal,
  showProjectedDiscretionaryInfoModal,
} from './projectionAlerts';
import { useProjectedSpendDetails } from './useProjectedSpendDetails';

/**
 * Evaluated on each render instead of once when the module loads, so that a later render can pick
 * up a changed date.
 */
const getProjectedSpendDetailsQueryArgs = () => ({
  spendLimitDate: getSpendLimitFragmentArgs().spendLimitDate,
});

const navigateToSpending = () =>
  void navigateToSpendingMetaCategory({ excludeBillsAndUtilities: false });

/**
 * Takes the place of the page when the data has arrived but there is no spending limit, or its
 * projection does not have the status 'ok'.
 */
const InProgress = () => (
  <Box flex={1} p={3} pb={10} gap={2} alignItems="center" justifyContent="center">
    <Pictogram name="saveTime" />
    <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
      In progress, check back tomorrow
    </Text.ParagraphLarge>
  </Box>
);

export function ProjectedSpendDetailsScreen({ onRequestClose }: { onRequestClose: () => void }) {
  const [{ data, fetching }] = useQuery({
    query: ProjectedSpendDetailsDocument,
    variables: getProjectedSpendDetailsQueryArgs(),
    isEssential: true,
  });
  // Hooks must run in the same order on each render, so this call has to come before the early
  // returns below. It therefore also runs while the query is loading, with an undefined viewer,
  // and returns undefined then.
  const details = useProjectedSpendDetails({
    projectedSpendDetailsViewer: data?.viewer,
    chartHeight: 120,
  });
  // This check must come before the one for details, which are also undefined while nothing has
  // loaded. In the opposite order, the first load would show "In progress, check back tomorrow"
  // instead of the loader.
  if (fetching || !data) return <ScreenLoader loading />;
  if (!details) return <InProgress />;

  // These analytics properties pass through the confirmation alert to the events sent after the
  // attempt to disable. onRequestClose takes the same way, so this screen closes after a
  // successful request and not at the press of the link.
  const { disableProjectionEventProps } = details;
  return (
    <ScrollBoxIfNeeded safeBottom ph={2} pt={3} pb={4} testID="projected-spend">
      <Text.HeadingXLarge align="center" color="qz-color-text-data" accessibilityRole="header">
        {details.formattedProjectedSpendAmount}
      </Text.HeadingXLarge>
      <Text.CaptionRegular align="center" color="qz-color-text-subtle" mt={1} mb={3} mh={2}>
        You have{' '}
        <Text.Decoration weight="medium" color="qz-color-text-data">
          {details.decoratedHeaderText}
        </Text.Decoration>
        As you progress through a month, your Projected Spend will dial in.
      </Text.CaptionRegular>
      <MemoizedSpendLimitChart
        {...details.chartData}
        showSpendLimit={false}
        variant="projectedSpendDetails"
      />
      <Row mt={3} mb={1.5} ph={1} alignItems="center" justifyContent="space-between">
        <Text.CaptionRegular weight="medium">BREAKDOWN</Text.CaptionRegular>
        <Link
          label="Disable Projection"
          onPress={() =>
            showDisableProjectionModal({ disableProjectionEventProps, onRequestClose })
          }
        />
      </Row>
      <Card variant="secondary">
        <ContentRow
          border
          icon="addCircle"
          label="Current Spend"
          value={details.formattedCurrentSpendAmount}
          indicator="chevronRight"
          onPress={navigateToSpending}
        />
        <ContentRow
          border
          icon="addCircle"
          label="Upcoming Bills"
          value={details.formattedUpcomingBillsAmount}
          indicator="chevronRight"
          onPress={openSpendProjectionUpcomingBills}
        />
        <ContentRow
          icon="addCircle"
          label={{ text: 'Proj. Discretionary', numberOfLines: 2 }}
          value={details.formattedProjectedDiscretionaryAmount}
          indicator={{
            name: 'info',
            color: 'qz-color-icon-subtle',
            accessibilityLabel: 'What is Projected Discretionary?',
            onPress: showProjectedDiscretionaryInfoModal,
          }}
        />
        <Box
          height={6}
          bt={1}
          bb={1}
          borderColor="qz-color-border-default"
          backgroundColor="qz-color-fill-accent"
        />
        <ContentRow
          icon="circleEqual"
          label={{ text: 'Projected Spend', numberOfLines: 2 }}
          value={details.formattedProjectedSpendAmount}
          indicator={{ name: 'chevronRight', color: 'transparent' }}
        />
      </Card>
    </ScrollBoxIfNeeded>
  );
}
