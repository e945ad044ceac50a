/*
 * Tells a user who is already in a challenge that a second one can't be joined. The screen holds
 * no state and decides nothing: its single button hands control back through `onDone`.
 */
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Box, Button, SafeAreaBox, Text } from '~/component-library';

/**
 * Hidden from screen readers, as the heading below says the same in words. The mark's dot is a
 * stroke only half a unit long; its round caps, 7 wide, make it look like a point.
 */
const WarningPictogram = () => (
  <Svg width={140} height={140} aria-hidden>
    <Defs>
      <LinearGradient id="warningFill" x1={0} y1={0} x2={1} y2={1}>
        <Stop offset={0} stopColor="#fff5e4" />
        <Stop offset={1} stopColor="#ffbf51" />
      </LinearGradient>
    </Defs>
    <Path d="M59 22Q70 4 81 22L130 106Q140 125 119 125H21Q0 125 10 106Z" fill="url(#warningFill)" />
    <Path
      d="M64 41Q70 31 76 41L111 101Q117 111 105 111H35Q23 111 29 101Z"
      fill="url(#warningFill)"
      opacity={0.76}
    />
    <Path d="M70 60V83M70 97V97.5" stroke="#c78b23" strokeWidth={7} strokeLinecap="round" />
  </Svg>
);

/**
 * The inner box takes all the free height, which keeps the button at the bottom edge.
 */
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
