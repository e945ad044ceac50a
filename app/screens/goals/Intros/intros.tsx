/*
 * Provides three savings intro screens that share `IntroFrame`, which supplies the header, a
 * scroll area and the "Start Saving" button. Each screen passes its own content as children and
 * may set the frame's colors. Presses go directly to the caller's callbacks, and no state is kept
 * here.
 */
import type { ReactNode } from 'react';
import {
  Box,
  SafeAreaBox,
  ScreenTitle,
  ScrollBoxIfNeeded,
  SkipButton_Deprecated,
  type ColorName,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { HandWithCoinPictogram } from '~/components/pictures/savingsPictograms';
import {
  BONUSES_ONBOARDING_TITLE,
  financialGoalFeatureName,
  SMART_SAVINGS_FEATURE_NAME,
} from '~/models/goals/financialGoalFeatureName';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { OnboardingHeader } from './OnboardingHeader';
import { BonusesAnimation } from '../pictures/animations';
import { OpenGoalsIntroPicture } from '../pictures/illustrations';

interface Props {
  headerRight?: ReactNode;
  isLoading?: boolean;
  onContinue: () => void;
}

const EDGES = ['bottom'] as const;
/**
 * Lets the scroll content fill the free height when it is short. The children's own `flexGrow` and
 * centering depend on this.
 */
const GROW = { flexGrow: 1 };
const PANEL = 'qz-color-fill-semantic-info-subtle';
/**
 * Rounds the bottom of the colored panel and leaves its top square, so that it joins the header
 * above, which has the same color.
 */
const LOWER_CORNERS = {
  bottomLeft: 'qz-dimension-border-radius-large',
  bottomRight: 'qz-dimension-border-radius-large',
} as const;

/**
 * Adds what the individual screens decide to the props that their callers pass.
 */
interface FrameProps extends Props {
  background?: ColorName;
  headerColor?: ColorName;
  children: ReactNode;
}

/**
 * The background goes to both the safe area and the footer button, so the two match. Without
 * `isLoading`, the button counts as not loading.
 */
const IntroFrame = ({
  background = 'qz-color-surface-default',
  headerColor,
  headerRight,
  isLoading,
  onContinue,
  children,
}: FrameProps) => (
  <SafeAreaBox flex={1} edges={EDGES} backgroundColor={background}>
    <HomeScreenPseudoHeader headerColor={headerColor} headerRight={headerRight} />
    <ScrollBoxIfNeeded flexGrow={1} contentContainerStyle={GROW}>
      {children}
    </ScrollBoxIfNeeded>
    <OnboardingFooterButton
      footerButtonMarginBottom={3}
      label="Start Saving"
      background={background}
      isLoading={isLoading ?? false}
      onPress={onContinue}
    />
  </SafeAreaBox>
);

/**
 * Takes out `title` for the content and forwards the remaining props to the frame. The title is
 * made by the caller, so any personalized wording must be ready before this renders.
 */
export const OnboardingFinancialGoalsSimplifiedIntro = ({
  title,
  ...props
}: Props & { title: string }) => (
  <IntroFrame {...props}>
    <ScreenTitle
      flexGrow={1}
      justifyContent="center"
      p={3}
      title={title}
      pictogram={{
        size: 'large',
        isCustomPicto: <HandWithCoinPictogram />,
        accessibilityLabel: 'Illustration of a hand holding a coin with a dollar sign',
        accessibilityHint: 'This illustration represents receiving or saving money.',
      }}
    />
  </IntroFrame>
);

/**
 * `background` stands after the spread, so a caller's value cannot replace it. The growing box
 * takes up the spare height and keeps the header text at the bottom of the content.
 */
export const OnboardingFinancialGoalsBonusIntro = (props: Props) => (
  <IntroFrame {...props} background="qz-color-surface-subtle">
    <Box flexGrow={1} justifyContent="center">
      <BonusesAnimation mh={1} height={347} />
    </Box>
    <OnboardingHeader title={BONUSES_ONBOARDING_TITLE} />
  </IntroFrame>
);

/**
 * Translates its own callback names into the frame's props. It passes no `isLoading`, so the
 * button here never shows a loading state.
 */
export const OpenGoalsNewIntro = ({
  onSkipPress,
  onStartSavingPress,
}: {
  onSkipPress: () => void;
  onStartSavingPress: () => void;
}) => (
  <IntroFrame
    headerColor={PANEL}
    headerRight={
      <SkipButton_Deprecated color="qz-color-text-alwaysDark" onPress={() => onSkipPress()} />
    }
    onContinue={onStartSavingPress}
  >
    <Box
      flexGrow={1}
      justifyContent="center"
      ph={3}
      pb={3}
      mb={3}
      backgroundColor={PANEL}
      borderRadius={LOWER_CORNERS}
    >
      <Box height={200}>
        <OpenGoalsIntroPicture />
      </Box>
    </Box>
    <OnboardingHeader
      title={`${financialGoalFeatureName.titleCasePlural} users save $180 in the first 90 days on average`}
      description={`We do this by using our ${SMART_SAVINGS_FEATURE_NAME} algorithm which analyzes your account balance to determine how much you can safely set aside.`}
    />
  </IntroFrame>
);
