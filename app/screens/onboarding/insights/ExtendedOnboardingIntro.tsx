/*
 * Shows a plain title with a Continue button that hands control back to the caller through
 * onContinue.
 */
import { useState } from 'react';
import { Box, SafeAreaBox, Text } from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';

/** Appears only if the later steps of onboarding are opened from the debug menu. */
export function ExtendedOnboardingIntro({ onContinue }: { onContinue: () => void }) {
  const [isLoading, setIsLoading] = useState(false);
  return (
    <SafeAreaBox flex={1} pb={3} edges={['bottom']}>
      <Box flex={1} justifyContent="center">
        <Text.HeadingRegular align="center" accessibilityRole="header">
          Extended Onboarding
        </Text.HeadingRegular>
      </Box>
      <OnboardingFooterButton
        label="Continue"
        isLoading={isLoading}
        onPress={() => {
          // The flag goes up before the callback and nothing here lowers it, so the button keeps
          // its loading state while this screen stays mounted.
          setIsLoading(true);
          onContinue();
        }}
      />
    </SafeAreaBox>
  );
}
