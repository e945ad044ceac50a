/*
 * Congratulates the user on the commitment and adds a line about exploring the app if the chatbot
 * cohorts of both platforms are off.
 */
import {
  Box,
  Pictogram,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  Text,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import {
  useOnboardingChatbotBetaAndroid,
  useOnboardingChatbotBetaIOS,
} from '../../onboardingCohorts';

export function CommitToFinancesConfirmationScreen({ onComplete }: { onComplete: () => void }) {
  // Both hooks run on each render, whatever the platform, which keeps the hook order fixed. The
  // extra line needs both slugs to end in `_off`; a single slug with another ending hides it.
  const cohorts = [useOnboardingChatbotBetaIOS(), useOnboardingChatbotBetaAndroid()];
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={<OnboardingFooterButton label="Let's Go!" onPress={onComplete} />}
    >
      <Box p={3} gap={3} alignItems="center">
        <Pictogram name="dancer" size={200} />
        <ScreenTitle
          align="center"
          title="Love the commitment!"
          description="Congratulations on taking the first step toward improving your financial life. We’ll remind you when it’s time to check in next."
        />
        {cohorts.every((slug) => slug.endsWith('_off')) && (
          <Text.ParagraphLarge align="center">For now, you can go explore!</Text.ParagraphLarge>
        )}
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
