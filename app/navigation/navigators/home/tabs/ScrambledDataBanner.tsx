/*
 * Shows a strip above the tab bar while demo mode is on, and offers a way out of it. A press only
 * opens an alert; demo mode ends, and the event is tracked, when the user confirms there.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Pressable, Text } from '~/component-library';
import { setIsScrambled, useIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { showAlert } from '~/navigation/helpers/showAlert';

/**
 * Serves as both the height and the negative `top`, so that the strip ends exactly where its
 * parent begins. Being positioned absolutely, it adds nothing to the height that
 * `AnimatedCollapse` measures.
 */
const HEIGHT = 34;

const askToLeave = (): void =>
  void showAlert({
    title: 'Do you want to leave Demo Mode?',
    message: "If you'd like to see your real data again, tap below to leave Demo Mode.",
    canClose: false,
    buttons: [
      { text: 'Stay In Demo Mode', variant: 'secondary', closeOnPress: true },
      {
        text: 'Exit Demo Mode',
        variant: 'primary',
        onPress: () => {
          // The banner renders only in demo mode, so it needs no separate step to hide it.
          setIsScrambled(false);
          trackEvent('Data Unscrambled');
        },
      },
    ],
  });

/** Reminds the user during demo mode that the amounts are not real. */
export function ScrambledDataBanner() {
  if (!useIsScrambled()) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="You are now in Demo Mode"
      onPress={askToLeave}
      style={{ position: 'absolute', top: -HEIGHT, left: 0, right: 0, height: HEIGHT }}
    >
      <Box flex={1} justifyContent="center" backgroundColor="gray600">
        <Text.CaptionRegular color="white" align="center" style={{ marginHorizontal: 12 }}>
          🎲 You are now in Demo Mode
        </Text.CaptionRegular>
      </Box>
    </Pressable>
  );
}
