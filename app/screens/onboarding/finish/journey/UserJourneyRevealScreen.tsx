import { useState } from 'react';
import Animated from 'react-native-reanimated';
import { Box, SafeAreaBox, ScreenLoader, ScrollBox } from '~/component-library';
import { JourneyCard } from '~/components/journey/JourneyCard';
import { UserJourneyRevealDocument } from '~/components/journey/JourneyCard.generated';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { useQuery } from '~/graphql/useQuery';
import { useTimeout } from '~/utilities/react/useTimeout';
import { finishUserJourneyOnboarding } from './finishUserJourneyOnboarding';
import { useJourneyRevealAnimation } from './journeyAnimations';

const PAGE = 'qz-color-surface-subtle';
/**
 * The longest wait until the button to the dashboard appears. Usually, it appears once the journey
 * card has opened, but some users have no such card.
 */
const LONGEST_REVEAL_MS = 7000;

export function UserJourneyRevealScreen() {
  const [{ data, fetching }] = useQuery({ query: UserJourneyRevealDocument, isEssential: true });
  const [surfaceReady, setSurfaceReady] = useState(false);
  useTimeout(() => setSurfaceReady(true), LONGEST_REVEAL_MS);
  const { footerAnimatedStyle } = useJourneyRevealAnimation({ surfaceReady });

  return (
    <SafeAreaBox flex={1} overflow="hidden" edges={['bottom']} backgroundColor={PAGE}>
      <ScrollBox flex={1}>
        <Box ph={2} pb={2}>
          {data && (
            <JourneyCard
              viewer={data.viewer}
              reveal={{ fetching, onExpandAnimationComplete: () => setSurfaceReady(true) }}
            />
          )}
        </Box>
      </ScrollBox>
      <ScreenLoader loading={!data && !surfaceReady} />
      {surfaceReady && (
        <Animated.View style={footerAnimatedStyle}>
          <OnboardingFooterButton
            pb={3}
            // The primary button is "Get Started" in the card above, which opens the user's next
            // step.
            variant="secondary"
            label="Go to my dashboard"
            background={PAGE}
            onPress={() => void finishUserJourneyOnboarding()}
          />
        </Animated.View>
      )}
    </SafeAreaBox>
  );
}
