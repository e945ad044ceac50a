/*
 * Congratulates the user on the new account, with confetti and a picture, and waits for a press on
 * the button. The plan's id arrives as a prop and goes back unchanged through `onComplete`; only
 * the name is read from the onboarding answers.
 */
import { useWindowDimensions } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, Text, useConfetti, useTheme } from '~/component-library';
import { ContentContainer } from '~/components/goals/layout/ContentContainer';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { HYSACongratulationsPictogram } from '~/components/pictures/savingsPictograms';
import { useHYSAOnboarding } from './HYSAOnboardingProvider';

interface Props {
  savingsPlanId: string;
  onComplete: (savingsPlanId: string) => void;
}

export function HYSAOnboardingConfirmationScreen({ savingsPlanId, onComplete }: Props) {
  // Null if no name was stored, in which case the heading reads "Congrats there!".
  const { legalFirstName } = useHYSAOnboarding().data;
  // Users who ask their device for reduced motion get no confetti at the start. The node is
  // rendered last, so that it is drawn over the other content.
  const { confettiNode } = useConfetti({ startImmediately: !useReducedMotion() });
  // The picture is as wide as the window, and its height follows: a width of 400 gives 505.6.
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const isDark = useTheme().colorScheme === 'dark';
  return (
    <Box
      flex={1}
      backgroundColor={isDark ? 'qz-color-surface-default' : 'qz-color-fill-semantic-info-subtle'}
      style={{ paddingTop: top }}
    >
      <ContentContainer>
        <Box flexGrow={1} justifyContent="flex-end" p={3} gap={1}>
          <Text.HeadingLarge accessibilityRole="header">{`Congrats ${legalFirstName ?? 'there'}!`}</Text.HeadingLarge>
          <Text.ParagraphLarge>
            You're all set! Your savings account is officially open, here's to building steady
            progress towards your goals.
          </Text.ParagraphLarge>
        </Box>
        <HYSACongratulationsPictogram width={width} height={width * 1.264} />
      </ContentContainer>
      <Box position="absolute" left={0} right={0} p={3} style={{ bottom }}>
        <FooterButton label="Continue" onPress={() => onComplete(savingsPlanId)} />
      </Box>
      {confettiNode}
    </Box>
  );
}
