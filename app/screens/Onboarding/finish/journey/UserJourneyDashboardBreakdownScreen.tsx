import { useState } from 'react';
import {
  Box,
  BoxGradient,
  Link,
  SafeAreaBox,
  ScreenTitle,
  useReducedMotion,
  useTheme,
} from '~/component-library';
import { Arriving } from '~/components/onboarding/Arriving';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { useTimeout } from '~/utilities/react/useTimeout';
import { finishUserJourneyOnboarding } from './finishUserJourneyOnboarding';
import { PHONE_INTRO_DELAY_MS, PhoneFrame } from './PhoneFrame';
import { UserJourneyMeshBackground } from './UserJourneyMeshBackground';

const steps = [
  { title: "Here's an example of how this works", description: undefined, offset: 0 },
  {
    title: 'At the top are your financial highlights',
    description: 'You can swipe between them to get the full picture',
    offset: 0,
  },
  {
    title: 'Accounts let you see everything in one place',
    description: 'Securely link all of your accounts to get the full picture',
    offset: 150,
  },
  {
    title: 'The next step in your financial journey lives here',
    description: 'Come back to your dashboard at any time to take the next step',
    offset: 300,
  },
];

const LAST_DASHBOARD_BREAKDOWN_STEP = steps.length - 1;
const UI_AFTER_PHONE_INTRO_DELAY_MS = 300;
const PAGE = 'qz-color-surface-subtle';

export function UserJourneyDashboardBreakdownScreen({ onContinue }: { onContinue: () => void }) {
  const { color, motion } = useTheme();
  const duration = motion.duration('qz-motion-duration-subtle');
  const uiDelay = PHONE_INTRO_DELAY_MS + duration + UI_AFTER_PHONE_INTRO_DELAY_MS;
  const [isInteractive, setIsInteractive] = useState(useReducedMotion());
  useTimeout(() => setIsInteractive(true), uiDelay + duration);
  const [step, setStep] = useState(0);
  const { title, description, offset } = steps[step]!;

  return (
    <SafeAreaBox flex={1}>
      <UserJourneyMeshBackground />
      <Box ph={3} pt={4} pb={2} minHeight={170}>
        <Arriving key={step} rise={0} duration={duration} delay={step === 0 ? uiDelay : 0}>
          <ScreenTitle align="center" title={title} description={description} />
        </Arriving>
      </Box>
      <Box flex={1} overflow="hidden" alignItems="center">
        <PhoneFrame isZoomed={step > 0} offset={offset} />
        <BoxGradient
          position="absolute"
          left={0}
          right={0}
          bottom={0}
          height={125}
          colors={[color.fade(PAGE, 1), color.fade(PAGE, 0.55), color(PAGE)]}
        />
      </Box>
      <Box pb={3} backgroundColor={PAGE} pointerEvents={isInteractive ? 'auto' : 'none'}>
        <Arriving rise={0} duration={duration} delay={uiDelay}>
          <OnboardingFooterButton
            label="Continue"
            background={PAGE}
            onPress={step === LAST_DASHBOARD_BREAKDOWN_STEP ? onContinue : () => setStep(step + 1)}
            link={
              <Link
                mt={2}
                alignSelf="center"
                label="Skip"
                onPress={() => void finishUserJourneyOnboarding()}
              />
            }
          />
        </Arriving>
      </Box>
    </SafeAreaBox>
  );
}
