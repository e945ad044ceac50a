/*
 * Asks the user to confirm that they want to skip the AI Companion, and offers a way back.
 */
import { Box, Button, Text } from '~/component-library';

interface Props {
  /**
   * Called by “Confirm skipping”, so continuing means going on without the companion.
   */
  onContinue: () => void;
  /**
   * Called by “Get access now”. The component doesn't hide itself, so the caller has to.
   */
  onRequestClose: () => void;
}

export const OnboardingChatbotBetaSkipModal = ({ onContinue, onRequestClose }: Props) => (
  <Box gap={2}>
    <Text.LabelRegular weight="demibold" align="center" accessibilityRole="header">
      You can always opt-in to the AI Companion at a later time
    </Text.LabelRegular>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      We’ll send you an email so you can opt-in later if you are eligible. If you want to finish the
      process now, select the option below to pick up where you left off.
    </Text.ParagraphRegular>
    <Button label="Confirm skipping" onPress={onContinue} />
    <Button label="Get access now" variant="secondary" onPress={onRequestClose} />
  </Box>
);
