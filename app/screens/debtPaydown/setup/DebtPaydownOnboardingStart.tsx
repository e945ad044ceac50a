/*
 * Introduces the pay down plan and starts its setup. Opening the screen reports a view with the
 * entry point. Continue prepares the shared setup atoms and moves to the choice of cards, passing
 * the entry point along.
 */
import { useStore } from 'jotai';
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Icon, Row, Text } from '~/component-library';
import { DebtPaydownOnboardingSplashGraphic } from '~/components/debtPaydown/DebtPaydownOnboardingSplashGraphic';
import {
  DebtPaydownEditMode,
  DebtPaydownPlanOnboardingStep,
  DebtPaydownScreenName,
} from '~/models/debtPaydown/setUpNames';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';
import { DebtPaydownOnboardingScreen } from './DebtPaydownOnboardingScreen';
import { type StepProps, useGoToStep } from './stepNavigation';

/**
 * Each text is also the React key of its row, so the texts must differ from one another.
 */
const PROMISES = [
  'Create a personalized credit card pay down strategy',
  'Make meaningful progress with each payment',
  'Achieve financial freedom by sticking to your plan',
];

export function DebtPaydownOnboardingStart(screen: StepProps) {
  // The route may have no parameters, in which case the entry point is undefined.
  const entryPoint = screen.route.params?.entryPoint;
  const store = useStore();
  const goTo = useGoToStep(screen);
  useEffect(() => {
    trackEvent('Debt Paydown Onboarding Intro Screen Viewed', { entryPoint });
  }, [entryPoint]);

  const begin = () => {
    store.set(debtPaydownPlanOnboarding.onboardingActive, true);
    // Empties the list left by an earlier setup. The next step passes the existing list to
    // `chooseCards`, so old entries would otherwise be part of its input.
    store.set(debtPaydownPlanOnboarding.userAccountList, []);
    // Navigation comes last, so the next screen opens with the atoms already reset.
    goTo(DebtPaydownPlanOnboardingStep.ConfirmCards, {
      mode: DebtPaydownEditMode.CREATE,
      entryPoint,
    });
  };
  return (
    <DebtPaydownOnboardingScreen
      splash={<DebtPaydownOnboardingSplashGraphic />}
      title="Say goodbye to credit card debt with a personalized plan"
      content={
        <Box ph={3} gap={2}>
          {PROMISES.map((promise) => (
            <Row key={promise} gap={2} alignItems="center">
              <Icon name="check" />
              <Text.ParagraphLarge flex={1} numberOfLines={2} color="qz-color-text-subtle">
                {promise}
              </Text.ParagraphLarge>
            </Row>
          ))}
        </Box>
      }
      onContinue={begin}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_START}
    />
  );
}
