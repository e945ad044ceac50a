/*
 * Lays a full-size pressable with a hint bar at its bottom over the parent, until a press stores
 * the dismissal.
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

const Arrow = ({ name }: { name: IconName }) => <Icon name={name} color="qz-color-icon-inverse" />;

/**
 * Explains once how to move through the review by tapping, because there are no visible buttons for
 * that.
 */
export function TapGuidanceOverlay() {
  // The key must match the one passed to dismiss below, or the hint would come back after a press.
  const wasSeen = useDismissedValue('weeklyReviewTapGuidance');
  // The hook call stands first in the condition so that it runs on each render. After wasSeen, it
  // would be skipped once the hint is dismissed, which breaks React's rule of a constant hook
  // order. Screen reader users get visible buttons, so they don't need the hint.
  if (useIsScreenReaderEnabled() || wasSeen) return null;
  return (
    <Pressable
      style={StyleSheet.absoluteFill}
      pressedStyle="none"
      accessibilityRole="button"
      onPress={() => dismiss('weeklyReviewTapGuidance')}
    >
      <Box flex={1} p={3} justifyContent="flex-end">
        <Row
          p={2}
          gap={1.5}
          alignItems="center"
          borderRadius="qz-dimension-border-radius-medium"
          backgroundColor="qz-color-fill-bold"
        >
          <Arrow name="arrowBack" />
          <Text.LabelRegular flex={1} color="qz-color-text-inverse">
            {'Tap to go\nback'}
          </Text.LabelRegular>
          <Text.LabelRegular flex={1} align="right" color="qz-color-text-inverse">
            {'Tap to\nadvance'}
          </Text.LabelRegular>
          <Arrow name="arrowForward" />
        </Row>
      </Box>
    </Pressable>
  );
}
