/*
 * Lays a hint over the weekly review that shows where to tap to go back or to advance. A tap
 * anywhere on it dismisses it under the key weeklyReviewTapGuidance, and the same key is read to
 * decide whether to show it at all.
 */
import { StyleSheet } from 'react-native';
import {
  Box,
  Icon,
  type IconName,
  Pressable,
  Row,
  Text,
  useIsScreenReaderEnabled,
} from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';

const GuidanceBox = ({ icon, label }: { icon: IconName; label: string }) => (
  <Box
    width={110}
    pv={2}
    gap={1}
    alignItems="center"
    overflow="hidden"
    borderRadius="qz-dimension-border-radius-large"
    backgroundColor="qz-color-fill-alwaysDark"
  >
    <Icon name={icon} size={40} color="qz-color-icon-alwaysLight" />
    <Text.LabelRegular align="center" color="qz-color-text-alwaysLight">
      {label}
    </Text.LabelRegular>
  </Box>
);

export function TapGuidanceOverlay() {
  const wasSeen = useDismissedValue('weeklyReviewTapGuidance');
  // The hook has to stand before wasSeen: the other way round, || would skip it once the hint was
  // dismissed, and React needs the same hooks on every render.
  if (useIsScreenReaderEnabled() || wasSeen) return null;
  // Fills its parent, so the first tap only dismisses the hint and does not also turn the page
  // below.
  return (
    <Pressable
      style={StyleSheet.absoluteFill}
      pressedStyle="none"
      accessibilityRole="button"
      onPress={() => dismiss('weeklyReviewTapGuidance')}
    >
      <Row
        flex={1}
        ph={3}
        alignItems="center"
        justifyContent="space-between"
        backgroundColor="qz-color-surface-scrim"
      >
        <GuidanceBox icon="arrowBack" label={'Tap to go\nback'} />
        <GuidanceBox icon="arrowForward" label={'Tap to\nadvance'} />
      </Row>
    </Pressable>
  );
}
