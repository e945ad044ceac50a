/*
 * Shows a hint below the streak badge once the user has completed a streak. The close button and a
 * timer both store the same dismissal, and that stored value is what hides the hint and keeps it
 * from returning.
 */
import { Box, Icon, Pressable, Row, Text } from '~/component-library';
import { useFocusedScreenRoute } from '~/navigation/frames/tracking/focusedScreenRoute';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useTimeout } from '~/utilities/react/useTimeout';

const SHOWN_MS = 5000;
/**
 * Turns a square of 12 into the arrow. Its middle is at 42 + 6 = 48, the top edge of the row, so
 * only the upper corner sticks out.
 */
const TIP = { transform: [{ rotate: '45deg' }] };
const putAway = () => dismiss('streakTooltip');

function useStreakTooltipVisibility(): boolean {
  const wasSeen = useDismissedValue('streakTooltip');
  const completedDate = useDismissedValue('streakCompletedDate');
  // The route hook must come first in this condition. After `!wasSeen`, it would be skipped in
  // some renders, which breaks the rules of hooks.
  const isVisible =
    useFocusedScreenRoute() === Route.Home_Dashboard && !wasSeen && Boolean(completedDate);
  // The delay is null while the hint is hidden, so its five seconds belong to the time on the
  // dashboard.
  useTimeout(putAway, isVisible ? SHOWN_MS : null);
  return isVisible;
}

export function StreakTooltip() {
  if (!useStreakTooltipVisibility()) return null;
  return (
    <>
      <Box
        position="absolute"
        top={42}
        left={20}
        width={12}
        height={12}
        backgroundColor="qz-color-fill-bold"
        style={TIP}
      />
      <Row
        position="absolute"
        top={48}
        left={-30}
        width={260}
        p={2}
        gap={1}
        alignItems="center"
        backgroundColor="qz-color-fill-bold"
        borderRadius="qz-dimension-border-radius-medium"
      >
        <Text.ParagraphRegular flex={1} color="qz-color-text-inverse">
          Streak started! Check it out here
        </Text.ParagraphRegular>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Dismiss"
          hitSlop={8}
          onPress={putAway}
        >
          <Icon name="close" size={20} color="qz-color-icon-inverse" />
        </Pressable>
      </Row>
    </>
  );
}
