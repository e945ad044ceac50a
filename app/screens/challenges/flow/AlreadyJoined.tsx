/*
 * Tells the user that only one challenge can be joined and offers a single button, which calls
 * onDone. The warning sign above the text is drawn as vector paths.
 */
import { Path } from 'react-native-svg';
import { Box, Button, SafeAreaBox, Text } from '~/component-library';
import { ACCENT, Sheet } from '~/components/pictures/ink';

/**
 * The first path is the filled triangle with rounded corners, the second the exclamation mark: a
 * bar and a very short line as its dot.
 */
const WarningPictogram = () => (
  <Sheet width={140} height={140}>
    <Path
      d="M34.8 15.5a6 6 0 0 1 10.4 0l24 42a6 6 0 0 1 -5.2 9H16a6 6 0 0 1 -5.2 -9Z"
      fill={ACCENT}
    />
    <Path d="M40 31V47M40 55V55.5" />
  </Sheet>
);

export const AlreadyJoined = ({ onDone }: { onDone: () => void }) => (
  <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-subtle">
    <Box flex={1} m={3}>
      <WarningPictogram />
      <Text.HeadingRegular mt={2} accessibilityRole="header">
        You’ve already joined a challenge
      </Text.HeadingRegular>
      <Text.ParagraphLarge mt={1.5} color="qz-color-text-subtle">
        You can only join one challenge. Continue your in-progress challenge to earn a badge!
      </Text.ParagraphLarge>
    </Box>
    <Box m={3}>
      <Button label="Got it" onPress={onDone} />
    </Box>
  </SafeAreaBox>
);
