/*
 * Walks the user through the dashboard step by step, with text above, an animated phone in the
 * middle and buttons below. The progress hook holds the current step, whose title, description and
 * offset feed the text and the phone. Continue goes through the transition hook, which was given
 * setStep, instead of setting the step directly. The intro hook animates the text and footer, and
 * its progress value is shared with the phone so that they arrive together.
 */
import Animated from 'react-native-reanimated';
import { Box, BoxGradient, Link, SafeAreaBox, ScreenTitle, useTheme } from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import {
  useDashboardBreakdownIntroAnimation,
  useDashboardBreakdownStepTransition,
} from './journeyAnimations';
import { PhoneFrame } from './PhoneFrame';
import {
  LAST_DASHBOARD_BREAKDOWN_STEP,
  useDashboardBreakdownProgress,
} from './useDashboardBreakdownProgress';
import { UserJourneyMeshBackground } from './UserJourneyMeshBackground';

const PAGE = 'qz-color-surface-subtle';
const MOCKUP_FOOTER_GRADIENT_HEIGHT = 125;
/**
 * Pairs one to one with the six gradient colours, so both lists must keep the same length. From
 * 0.88 on the colour is solid: the last 15 of the 125 units match the footer, and no edge shows
 * between them.
 */
const MOCKUP_FOOTER_GRADIENT_LOCATIONS = [0, 0.22, 0.48, 0.72, 0.88, 1] as const;

export function UserJourneyDashboardBreakdownScreen({ onContinue }: { onContinue: () => void }) {
  const { color } = useTheme();
  // The step number is needed only to find the next and the last step; what is displayed comes
  // from activeStep.
  const { step, setStep, activeStep, isZoomPreviewMode, onSkip } = useDashboardBreakdownProgress();
  const { isIntroUiInteractive, introProgress, uiAnimatedStyle } =
    useDashboardBreakdownIntroAnimation();
  // The same style wraps the title and description, so both change as one when a step advances. On
  // the last step Continue calls onContinue instead, and the number never passes the end.
  const { copyStyle, advanceStep } = useDashboardBreakdownStepTransition(setStep);
  // A share of 1 stands at the top of the gradient and smaller ones follow towards the footer, so
  // the phone fades out gradually into the page colour.
  const faded = (share: number) => color.fade(PAGE, share);

  // The text box has a minimum height, which keeps the phone from moving when a step has a shorter
  // description. The footer takes no touches until the intro hook reports it as interactive, so an
  // early tap can't skip a step while it is still appearing.
  return (
    <SafeAreaBox flex={1}>
      <UserJourneyMeshBackground />
      <Animated.View style={uiAnimatedStyle}>
        <Animated.View style={copyStyle}>
          <Box ph={3} pt={4} pb={2} minHeight={170}>
            <ScreenTitle
              align="center"
              title={activeStep.title}
              description={activeStep.description}
            />
          </Box>
        </Animated.View>
      </Animated.View>
      <Box flex={1} overflow="hidden" alignItems="center">
        <PhoneFrame
          introProgress={introProgress}
          isZoomed={isZoomPreviewMode}
          offset={activeStep.offset}
        />
        <BoxGradient
          position="absolute"
          left={0}
          right={0}
          bottom={0}
          height={MOCKUP_FOOTER_GRADIENT_HEIGHT}
          locations={MOCKUP_FOOTER_GRADIENT_LOCATIONS}
          colors={[faded(1), faded(0.92), faded(0.55), faded(0.12), color(PAGE), color(PAGE)]}
        />
      </Box>
      <Box pb={3} backgroundColor={PAGE} pointerEvents={isIntroUiInteractive ? 'auto' : 'none'}>
        <Animated.View style={uiAnimatedStyle}>
          <OnboardingFooterButton
            label="Continue"
            background={PAGE}
            onPress={
              step === LAST_DASHBOARD_BREAKDOWN_STEP ? onContinue : () => advanceStep(step + 1)
            }
            link={<Link mt={2} alignSelf="center" label="Skip" onPress={onSkip} />}
          />
        </Animated.View>
      </Box>
    </SafeAreaBox>
  );
}
