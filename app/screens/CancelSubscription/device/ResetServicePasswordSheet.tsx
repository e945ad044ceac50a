/*
 * Asks the user to come back and continue after resetting a password.
 */
import { Box, Button, Text } from '~/component-library';

/**
 * The result of onContinue is dropped, so if it returns a promise, the caller has to deal with a
 * rejection.
 */
export const ResetServicePasswordSheet = ({ onContinue }: { onContinue: () => unknown }) => (
  <Box p={3} gap={1}>
    <Text.LabelLarge weight="demibold" align="center" accessibilityRole="header">
      Reset complete? Continue here
    </Text.LabelLarge>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      Once you’ve reset your password, return to this screen and tap ‘Continue’ to finish canceling.
    </Text.ParagraphRegular>
    <Button mt={2} width="full-width" label="Continue" onPress={() => void onContinue()} />
  </Box>
);
