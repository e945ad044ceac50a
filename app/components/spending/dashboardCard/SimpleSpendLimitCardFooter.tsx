/*
 * Draws the footer of the spend limit card as one row: a gauge, a sentence about the projection,
 * and either a chevron or an Enable button. The status decides the layout and also what can be
 * pressed. The remaining props travel on as `limit` to `SpendLimitText`, which chooses the words.
 */
import { Box, Button, Icon, Pressable, Row, useValueWrapping } from '~/component-library';
import { CARD_FOOTER_HEIGHT } from '~/components/dashboard/chartCard/chartCardSizes';
import { useCardPartHeight } from '~/components/dashboard/chartCard/useCardPartHeight';
import { SpendLimitGauge } from '../gauge/SpendLimitGauge';
import type { SpendLimitProjection } from '../useSpendLimitProjection';
import { SpendLimitText } from './SpendLimitText';

const GROWING = { flex: 1 } as const;
const WRAPPED = { wrap: true, justifyContent: 'flex-end', pv: 2 } as const;

export function SimpleSpendLimitCardFooter({
  handlePress,
  handleEnablePress,
  emitAnalyticsEvent,
  ...limit
}: SpendLimitProjection['footerData']) {
  const isEnabled = limit.spendLimitStatus !== 'NotEnabled';
  const size = useCardPartHeight(CARD_FOOTER_HEIGHT);
  // Only the row with the button may wrap. The result is nullish when nothing wraps, and then the
  // text box grows to fill the row instead.
  const wrapping = useValueWrapping(!isEnabled);
  const content = (
    <Row mh={2} gap={2} {...size} {...(wrapping && WRAPPED)} alignItems="center">
      {limit.isProjectionAvailable ? (
        <SpendLimitGauge status={limit.spendLimitStatus} emitAnalyticsEvent={emitAnalyticsEvent} />
      ) : (
        <SpendLimitGauge status="NotEnabled" />
      )}
      <Box {...(wrapping ?? GROWING)}>
        <SpendLimitText {...limit} />
      </Box>
      {isEnabled ? (
        <Icon name="chevronRight" />
      ) : (
        <Button variant="secondary" size="medium" label="Enable" onPress={handleEnablePress} />
      )}
    </Row>
  );
  // Without a limit, the button is the only press target, so it is not nested in another one.
  return isEnabled ? (
    <Pressable accessibilityRole="button" onPress={handlePress}>
      {content}
    </Pressable>
  ) : (
    content
  );
}
