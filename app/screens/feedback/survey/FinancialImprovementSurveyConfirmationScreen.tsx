/*
 * Thanks the user for a survey answer and, on leaving, also closes the survey that is still open
 * behind it. There are two ways out, the "Done" button and any other unmount, and both run the
 * same callback through one shared guard.
 */
import { useEffect, useEffectEvent } from 'react';
import { Box, Button, SafeAreaBox, Text } from '~/component-library';
import { SuccessIcon } from '~/components/pictures/savingsPictograms';
import { useOnce } from '~/utilities/react/useOnce';

interface Props {
  onCloseConfirmationScreen: () => void;
  onRequestClose: () => void;
}

export function FinancialImprovementSurveyConfirmationScreen({
  onCloseConfirmationScreen,
  onRequestClose,
}: Props) {
  // Pressing "Done" is followed by the unmount, so both paths must share this guard; separate ones
  // would let the callback run twice.
  const once = useOnce();
  // Closes the answered survey behind this screen, even if the user leaves without pressing "Done".
  const closeSheet = useEffectEvent(() => once(onCloseConfirmationScreen));
  // With no dependencies, the cleanup waits for the unmount, and the effect event still calls the
  // callback of the latest render.
  useEffect(() => () => closeSheet(), []);

  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
      <Box flex={1} ph={3} gap={1.5} alignItems="center" justifyContent="center">
        <SuccessIcon width={120} height={120} />
        <Text.HeadingSmall align="center" accessibilityRole="header">
          Thank you for your feedback
        </Text.HeadingSmall>
        <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
          Your answers will help us improve your Velmor Money experience.
        </Text.ParagraphLarge>
      </Box>
      <Box p={3}>
        <Button
          label="Done"
          onPress={() => {
            once(onCloseConfirmationScreen);
            onRequestClose();
          }}
        />
      </Box>
    </SafeAreaBox>
  );
}
