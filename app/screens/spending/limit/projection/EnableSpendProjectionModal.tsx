/*
 * Offers to turn on the spending projection and does so when the button is pressed. The request
 * runs through useBusy, whose flag drives the button's loading state. handleEnableProjection shows
 * the outcome itself and calls onRequestClose after a success, which is why this component has no
 * error branch of its own.
 */
import { Box, Button, Text } from '~/component-library';
import { GoodStatusGauge } from '~/components/spending/gauge/statusGauges';
import { useBusy } from '~/utilities/react/useBusy';
import { handleEnableProjection, type Enabling } from './switchProjection';

export function EnableSpendProjectionModal(screen: Enabling) {
  const [isMutating, run] = useBusy();
  return (
    <Box flex={1} ph={3} backgroundColor="qz-color-surface-default">
      <Box flex={1} justifyContent="center" alignItems="flex-start">
        <GoodStatusGauge width={60} height={36} backgroundColor="qz-color-surface-default" />
        <Text.HeadingRegular mv={1} accessibilityRole="header">
          Stay on track with a Spend Projection
        </Text.HeadingRegular>
        <Text.ParagraphLarge color="qz-color-text-subtle">
          {
            "Our proprietary model will forecast your remaining monthly spend, and let you know if you're on track to reach your goals."
          }
        </Text.ParagraphLarge>
      </Box>
      <Button
        mb={6}
        label="Enable Spend Projection"
        isLoading={isMutating}
        onPress={() => void run(() => handleEnableProjection(screen))}
      />
    </Box>
  );
}
