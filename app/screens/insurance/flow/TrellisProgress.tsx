/*
 * Entertains the user while quotes are being searched for, with an animation and a short text. For
 * the first minute the view adds no close button to the header. After that, it shows a notice that
 * the search is slow and adds the button, so the user can leave. Both follow from one flag,
 * isLate, which never turns back to false.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { AdaptiveMedia, Box, Text } from '~/component-library';
import { LoadingShapes } from '~/components/onboarding/LoadingShapes';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { TrellisHeaderCloseButton } from './TrellisHeaderCloseButton';

/**
 * How often the elapsed time is checked, so the notice appears up to about a second after the
 * limit.
 */
const TICK_MS = 1000;
const PATIENCE_MS = 60_000;
const SIZE = 128;

const LoadingAnimation = () => (
  <Box width={SIZE} height={SIZE}>
    <AdaptiveMedia
      accessibilityLabel="Searching"
      animated={<LoadingShapes size={SIZE} isStill={false} />}
      static={<LoadingShapes size={SIZE} isStill />}
    />
  </Box>
);

interface Props {
  setNavigationOptions: SetNavigationOptions;
  returnHomeOnClose: boolean | undefined;
}

export function TrellisProgress({ setNavigationOptions, returnHomeOnClose }: Props) {
  const [isLate, setIsLate] = useState(false);

  useEffectOnce(() => {
    trackEvent('Trellis Loading Screen Seen');
    // Compares clock times, because timers pause while the app is in the background.
    const start = Date.now();
    // If the user leaves the app after 10 seconds and returns five minutes later, the first tick
    // after the return already shows the notice. Further ticks set the same value and change
    // nothing.
    const timer = setInterval(() => {
      if (Date.now() - start >= PATIENCE_MS) setIsLate(true);
    }, TICK_MS);
    return () => clearInterval(timer);
  });

  // Waits for isLate, so the header is left alone until then. An undefined returnHomeOnClose falls
  // back to the button's own default, true.
  useEffectOnce(() => {
    setNavigationOptions({
      headerRight: () => <TrellisHeaderCloseButton returnHomeOnClose={returnHomeOnClose} />,
    });
  }, isLate);

  return (
    <Box
      flex={1}
      p={3}
      gap={2}
      alignItems="center"
      justifyContent="center"
      color="qz-color-surface-default"
    >
      {isLate && (
        <Box
          position="absolute"
          top={0}
          left={0}
          right={0}
          p={2}
          color="qz-color-fill-subtle"
          accessibilityRole="alert"
        >
          <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
            This is taking longer than expected. Feel free to close this screen, and we’ll notify
            you.
          </Text.ParagraphRegular>
        </Box>
      )}
      <LoadingAnimation />
      <Text.HeadingSmall align="center" letterSpacing={-0.4} accessibilityRole="header">
        Fishing for quotes
      </Text.HeadingSmall>
      <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
        On average, Velmor Money users{' '}
        <Text.ParagraphLarge color="qz-color-text-brand">save 28%</Text.ParagraphLarge> on their car
        insurance bill.
      </Text.ParagraphLarge>
    </Box>
  );
}
