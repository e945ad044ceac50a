/*
 * Walks the user through an example dashboard, with a text at the top, a drawn phone in the middle
 * and the buttons at the bottom. The progress hook holds the current step, and the transition hook
 * delays a change of step until the old text has faded out. The phone gets the target step early,
 * so the picture moves ahead of the text. The last step hands over to `onContinue`, while "Skip"
 * ends onboarding directly.
 */
import Animated from 'react-native-reanimated';
import {
  Box,
  BoxGradient,
  Link,
  SafeAreaBox,
  ScreenTitle,
  useAccidentalPressGuard,
  useTheme,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import {
  useDashboardBreakdownIntroAnimation,
  useDashboardBreakdownStepTransition,
} from './journeyAnimations';
import {
  buildMockupFooterGradientColors,
  dashboardBreakdownStyles,
  MOCKUP_FOOTER_GRADIENT_LOCATIONS,
} from './journeyGeometry';
import { PhoneFrame } from './PhoneFrame';
import {
  LAST_DASHBOARD_BREAKDOWN_STEP,
  useDashboardBreakdownProgress,
} from './useDashboardBreakdownProgress';
import { UserJourneyMeshBackground } from './UserJourneyMeshBackground';

/**
 * The gradient over the lower edge of the phone ends in this same color, so the phone seems to
 * sink behind the footer.
 */
const PAGE = 'qz-color-surface-subtle';

export function UserJourneyDashboardBreakdownScreen({ onContinue }: { onContinue: () => void }) {
  const theme = useTheme();
  const progress = useDashboardBreakdownProgress();
  const { step, setStep, steps, activeStep, onSkip } = progress;
  useAccidentalPressGuard(step);
  const { isIntroUiInteractive, introProgress, uiAnimatedStyle } =
    useDashboardBreakdownIntroAnimation();
  // `nextStep` is null except during a fade, when it holds the step that `step` will become.
  const { copyStyle, nextStep, advanceStep } = useDashboardBreakdownStepTransition(setStep);

  // `step` keeps its old value during a fade. A second tap while step 1 fades to step 2 therefore
  // asks for step 2 again, and a tap on the way to the last step cannot call `onContinue` yet.
  function goOn() {
    if (step === LAST_DASHBOARD_BREAKDOWN_STEP) return onContinue();
    // This takes effect at once, so the zoom starts with the first press although `step` is still
    // 0.
    progress.setTallMockupRevealed(true);
    return advanceStep(step + 1);
  }

  // The footer is laid out while it is still transparent, so `pointerEvents` has to block presses
  // until the intro is over.
  return (
    <SafeAreaBox flex={1}>
      <UserJourneyMeshBackground />
      <Animated.View style={uiAnimatedStyle}>
        <Animated.View style={copyStyle}>
          <Box ph={3} pt={4} minHeight={160}>
            <ScreenTitle
              align="center"
              title={activeStep.title}
              description={activeStep.description}
            />
          </Box>
        </Animated.View>
      </Animated.View>
      <Box flex={1} pt={2} overflow="hidden" alignItems="center">
        <PhoneFrame
          introProgress={introProgress}
          tallMockupRevealed={progress.tallMockupRevealed}
          isZoomed={progress.isZoomPreviewMode}
          // The mockup already scrolls while the old text fades out.
          offset={steps[nextStep ?? step]!.offset}
        />
        <BoxGradient
          style={dashboardBreakdownStyles.mockupFooterGradient}
          locations={MOCKUP_FOOTER_GRADIENT_LOCATIONS}
          colors={buildMockupFooterGradientColors(theme)}
        />
      </Box>
      <Box
        collapsable={false}
        pb={3}
        backgroundColor={PAGE}
        pointerEvents={isIntroUiInteractive ? 'auto' : 'none'}
      >
        <Animated.View style={uiAnimatedStyle}>
          <OnboardingFooterButton
            label="Continue"
            background={PAGE}
            onPress={goOn}
            link={<Link mt={2} alignSelf="center" label="Skip" onPress={onSkip} />}
          />
        </Animated.View>
      </Box>
    </SafeAreaBox>
  );
}
