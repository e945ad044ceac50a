import { Box, Button, Icon, Pressable, Row } from '~/component-library';
import { CARD_FOOTER_HEIGHT } from '~/components/dashboard/chartCard/chartCardSizes';
import { SpendLimitGauge } from '../gauge/SpendLimitGauge';
import type { SpendLimitProjection } from '../useSpendLimitProjection';
import { SpendLimitText } from './SpendLimitText';

export function SimpleSpendLimitCardFooter({
  handlePress,
  handleEnablePress,
  emitAnalyticsEvent,
  ...limit
}: SpendLimitProjection['footerData']) {
  const isEnabled = limit.spendLimitStatus !== 'NotEnabled';
  const content = (
    <Row mh={2} gap={2} height={CARD_FOOTER_HEIGHT} alignItems="center">
      {limit.isProjectionAvailable ? (
        <SpendLimitGauge status={limit.spendLimitStatus} emitAnalyticsEvent={emitAnalyticsEvent} />
      ) : (
        <SpendLimitGauge status="NotEnabled" />
      )}
      <Box flex={1}>
        <SpendLimitText {...limit} />
      </Box>
      {isEnabled ? (
        <Icon name="chevronRight" />
      ) : (
        <Button variant="secondary" size="medium" label="Enable" onPress={handleEnablePress} />
      )}
    </Row>
  );
  return isEnabled ? (
    <Pressable accessibilityRole="button" onPress={handlePress}>
      {content}
    </Pressable>
  ) : (
    content
  );
}
