/*
 * Reveals the user's journey card and then brings in the button that finishes onboarding. The
 * button waits for surfaceReady, which is set either by the end of the card's expand animation or
 * by a timeout, whichever comes first. The loader shows only while there is neither data nor a
 * ready surface, so after the timeout the user can go on even if the query has brought nothing.
 */
import { useState } from 'react';
import {
  Box,
  SafeAreaBox,
  ScreenLoader,
  ScrollBox,
  useMediaQueries,
  useTheme,
} from '~/component-library';
import { JourneyCard } from '~/components/journey/JourneyCard';
import { UserJourneyRevealDocument } from '~/components/journey/JourneyCard.generated';
import { Arriving } from '~/components/onboarding/Arriving';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { useQuery } from '~/graphql/useQuery';
import { useTimeout } from '~/utilities/react/useTimeout';
import { finishUserJourneyOnboarding } from './finishUserJourneyOnboarding';

const PAGE = 'qz-color-surface-subtle';
/** A user without a journey has no card that could report its end, and must get on as well. */
const LONGEST_REVEAL_MS = 7000;

export function UserJourneyRevealScreen() {
  const [{ data, fetching }] = useQuery({ query: UserJourneyRevealDocument });
  // Only ever goes from false to true, so the second of the two signals changes nothing.
  const [surfaceReady, setSurfaceReady] = useState(false);
  // Runs from the start of the screen and not from the arrival of the data, so a slow query uses
  // up part of the same 7 seconds.
  useTimeout(() => setSurfaceReady(true), LONGEST_REVEAL_MS);
  // How far the footer travels, as 18 percent of the screen height within limits: a height of 800
  // gives 144, 500 would give 90 and is raised to 100, and 1000 would give 180 and is cut to 160.
  const rise = Math.min(160, Math.max(100, 0.18 * useMediaQueries().screenHeight));
  const duration = useTheme().motion.duration('qz-motion-duration-subtle');

  return (
    <SafeAreaBox flex={1} overflow="hidden" backgroundColor={PAGE}>
      <ScrollBox flex={1}>
        <Box ph={2} pt={6} pb={2}>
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
        <Arriving rise={rise} duration={duration}>
          <OnboardingFooterButton
            pb={3}
            label="Go to my dashboard"
            background={PAGE}
            onPress={() => void finishUserJourneyOnboarding()}
          />
        </Arriving>
      )}
    </SafeAreaBox>
  );
}
