/*
 * Confirms the user's choice to customize later, and calls `onRequestClose` after a fixed time.
 */
import { Box, ProgressBar, Text } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';

/**
 * Half a second longer than the progress bar's 3 seconds, so that the bar can fill up before the
 * message closes.
 */
const SHOWN_MS = 3500;

export function CustomizeLater({ onRequestClose }: { onRequestClose: () => void }) {
  useTimeout(onRequestClose, SHOWN_MS);
  return (
    <Box p={3} gap={2}>
      <Text.HeadingSmall align="center" accessibilityRole="header">
        Sounds good!
      </Text.HeadingSmall>
      <Text.ParagraphRegular align="center">
        You can always customize this later from the bottom of the dashboard.
      </Text.ParagraphRegular>
      <ProgressBar isAnimated durationInSeconds={3} />
    </Box>
  );
}
