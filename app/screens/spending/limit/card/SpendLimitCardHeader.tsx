/*
 * Shows a gauge or an info icon beside the sentence about the month. The hook reduces the month to
 * what the header needs, and the component takes its props type from the hook's result, so the two
 * cannot drift apart.
 */
import { Box, Icon, Row } from '~/component-library';
import { SpendLimitGauge } from '~/components/spending/gauge/SpendLimitGauge';
import { getSpendLimitHeaderTextProps } from './getSpendLimitHeaderTextProps';
import type { LimitMonth } from './LimitMonth';
import { SpendLimitHeaderText } from './SpendLimitHeaderText';

/**
 * The gauge does not depend on whether the month is current, but the sentence does. A past month
 * with a projection therefore has a gauge beside a sentence about actual spending.
 */
export const useSpendLimitCardHeader = (month: LimitMonth) => ({
  spendLimitStatus: month.spendLimitStatus,
  trackGaugeAnalytics: month.trackGaugeAnalytics,
  // The gauge shows the projected spending. Without a projection, an icon replaces the gauge.
  hasGauge: month.spendProjectionEnabled && month.isProjectionAvailable,
  spendLimitHeaderTextProps: getSpendLimitHeaderTextProps(month),
});

export const SpendLimitCardHeader = (header: ReturnType<typeof useSpendLimitCardHeader>) => (
  <Row ph={2.5} pt={2.5} pb={1} gap={2} alignItems="center">
    {header.hasGauge ? (
      <SpendLimitGauge
        status={header.spendLimitStatus}
        emitAnalyticsEvent={header.trackGaugeAnalytics}
      />
    ) : (
      <Icon name="info" />
    )}
    <Box flex={1}>
      <SpendLimitHeaderText {...header.spendLimitHeaderTextProps} />
    </Box>
  </Row>
);
