import { useHydrateAtoms } from 'jotai/utils';
import { OverlayHost } from '~/component-library';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { getFirstStep, routeOfStep } from '~/screens/debtPaydown/setup/stepNavigation';
import { debtPaydownPlanOnboarding } from '~/screens/debtPaydown/shared/debtPaydownPlanOnboarding';
import { createStackNavigator } from '../createStackNavigator';
import { useHeaderStyles } from '../useHeaderStyles';
import { AnimatedOnboardingScreens, OnboardingScreens } from './onboardingScreens';

const { Navigator, Screen } = createStackNavigator();

export function DebtPaydownOnboardingNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_DebtPaydownPlan_Onboarding>) {
  const { headerPrimary } = useHeaderStyles();
  const first = getFirstStep(params?.mode);
  useHydrateAtoms([
    [debtPaydownPlanOnboarding.userAccountList, params?.accounts ?? []],
    [debtPaydownPlanOnboarding.currentStep, first],
  ]);
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={routeOfStep(first)}
        screenOptions={{ headerStyle: headerPrimary, headerTitle: '', headerBackVisible: false }}
      >
        {Object.values({ ...OnboardingScreens, ...AnimatedOnboardingScreens }).map(
          ({ step, Component, options }) => (
            <Screen
              key={step}
              name={routeOfStep(step)}
              component={Component}
              initialParams={step === first ? params : undefined}
              options={options}
            />
          ),
        )}
      </Navigator>
    </OverlayHost>
  );
}
