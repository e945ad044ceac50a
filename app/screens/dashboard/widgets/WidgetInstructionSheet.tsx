/*
 * Shows a looping video about adding a widget, with a button and a link below it. The sheet
 * decides nothing itself: both presses go to handlers from the props.
 */
import {
  Box,
  Button,
  Link,
  Text,
  useMediaQueries,
  useReducedMotion,
  useTheme,
} from '~/component-library';
import { getStaticUrl } from '~/config/getStaticUrl';
import { LoopingVideo } from '~/platform/video/video';

interface Props {
  handleButtonPress: () => void;
  handleLinkPress: () => void;
}

/**
 * The video's address contains the color scheme, so each scheme needs its own file. The size is
 * the screen's width less 48, for example 342 on a screen 390 wide. Users who prefer reduced
 * motion get it with `isStill`.
 */
function WidgetInstructionsVideo() {
  const { colorScheme } = useTheme();
  return (
    <Box
      borderRadius="qz-dimension-border-radius-large"
      overflow="hidden"
      importantForAccessibility="no-hide-descendants"
    >
      <LoopingVideo
        uri={getStaticUrl(`videos/add-widgets-${colorScheme}.mp4`)}
        size={useMediaQueries().screenWidth - 48}
        isStill={useReducedMotion()}
      />
    </Box>
  );
}

/**
 * The arrow functions around the handlers keep the press event from reaching them, as they take no
 * arguments.
 */
export const WidgetInstructionSheet = ({ handleButtonPress, handleLinkPress }: Props) => (
  <Box p={3} alignItems="center">
    <WidgetInstructionsVideo />
    <Text.LabelLarge weight="medium" align="center" accessibilityRole="header" mt={3}>
      Add a Velmor Money Widget
    </Text.LabelLarge>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle" mt={1} mb={3}>
      Press and hold the home screen to find and add a financial widget to your phone
    </Text.ParagraphRegular>
    <Button
      label="I installed the widget"
      alignSelf="center"
      mb={2}
      onPress={() => handleButtonPress()}
    />
    <Link label="I'll do this later" onPress={() => handleLinkPress()} />
  </Box>
);
