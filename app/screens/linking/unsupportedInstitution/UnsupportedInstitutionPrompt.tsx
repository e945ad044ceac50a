/*
 * Gives the user two ways out of the prompt: the button only asks to close it, while the link asks
 * to close it and then lets the caller continue.
 */
import { Box, Button, Chip, Link, Text } from '~/component-library';

interface Props {
  onContinue?: (() => void) | undefined;
  onRequestClose: () => void;
}

/** Asks new users to link another bank if theirs is not supported. */
export const UnsupportedInstitutionPrompt = ({ onContinue, onRequestClose }: Props) => (
  <Box gap={2}>
    <Chip
      alignSelf="flex-start"
      variant="systemWarningLight"
      iconLeft="info"
      label="Bank not supported"
    />
    <Text.HeadingXSmall accessibilityRole="header">
      Have accounts with a different institution?
    </Text.HeadingXSmall>
    <Text.ParagraphLarge color="qz-color-text-subtle">
      Our partner, Plaid, currently doesn’t support this institution. Please link any other accounts
      you have.
    </Text.ParagraphLarge>
    <Button label="Link other accounts" width="full-width" onPress={onRequestClose} />
    <Link
      alignSelf="center"
      label="No other accounts? Continue"
      onPress={() => {
        // Asks for the close first, so `onContinue` runs after that request. Without an
        // `onContinue`, the link does the same as the button.
        onRequestClose();
        onContinue?.();
      }}
    />
  </Box>
);
