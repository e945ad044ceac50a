import { useHydrateAtoms } from 'jotai/utils';
import { useEffect } from 'react';
import { OverlayHost } from '~/component-library';
import {
  convertDebtPaydownPlanAccountsToOnboardingAccounts,
  type DebtPaydownOnboardingAccount,
} from '~/models/debtPaydown/planAccounts';
import { DebtPaydownEditMode, type SetUpParams } from '~/models/debtPaydown/setUpNames';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { getFirstStep, routeOfStep } from '~/screens/debtPaydown/setup/stepNavigation';
import { debtPaydownPlanOnboarding } from '~/screens/debtPaydown/shared/debtPaydownPlanOnboarding';
import { type EditedPlan, useEditedPlan } from '~/screens/debtPaydown/shared/useEditedPlan';
import { useFirst } from '~/utilities/react/useFirst';
import { createStackNavigator } from '../createStackNavigator';
import { ModalLoader } from '../ModalLoader';
import { useHeaderStyles } from '../useHeaderStyles';
import { AnimatedOnboardingScreens, OnboardingScreens } from './onboardingScreens';

const { Navigator, Screen } = createStackNavigator();

interface Props {
  params: SetUpParams | undefined;
  accounts?: DebtPaydownOnboardingAccount[];
  plan?: EditedPlan;
}

function Steps({ params, accounts = [], plan }: Props) {
  const { headerPrimary } = useHeaderStyles();
  const first = getFirstStep(params?.mode);
  useHydrateAtoms([
    [debtPaydownPlanOnboarding.userAccountList, accounts],
    [debtPaydownPlanOnboarding.editedPlan, plan ?? null],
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

/** The steps that change a plan begin with what it is now. */
function EditSteps({ params }: { params: SetUpParams }) {
  const plan = useFirst(useEditedPlan());
  const closeModal = useCloseModal();
  const accounts =
    plan &&
    convertDebtPaydownPlanAccountsToOnboardingAccounts(plan.planAccounts)
      .filter(({ account }) => !params.accountId || account.id === params.accountId)
      .sort((a, b) => a.payoffOrder - b.payoffOrder);
  // Gone meanwhile, it is gone from the page beneath too by now.
  const isGone = accounts?.length === 0;
  useEffect(() => {
    if (isGone) void closeModal();
  }, [isGone, closeModal]);

  if (!accounts || isGone) return <ModalLoader />;
  return <Steps {...{ params, accounts, plan }} />;
}

export function DebtPaydownOnboardingNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_DebtPaydownPlan_Onboarding>) {
  return params?.mode && params.mode !== DebtPaydownEditMode.CREATE ? (
    <EditSteps params={params} />
  ) : (
    <Steps params={params} />
  );
}
