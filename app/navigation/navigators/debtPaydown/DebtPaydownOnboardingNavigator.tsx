/*
 * Opens the steps for setting up or editing a debt plan. The modal's `mode` chooses between two
 * loaders, one for an existing plan and one for a new plan. Each shows a loading page until its
 * data has arrived, then renders `Steps`, which puts the data into shared atoms and starts the
 * navigator. Both can also close the modal without showing a step, if the plan to edit is gone or
 * a plan already exists.
 */
import { useHydrateAtoms } from 'jotai/utils';
import { DateTime } from 'luxon';
import { useEffect, useEffectEvent } from 'react';
import { OverlayHost } from '~/component-library';
import { markStale } from '~/graphql/markStale';
import { useFormQuery } from '~/graphql/useFormQuery';
import {
  convertDebtPaydownPlanAccountsToOnboardingAccounts,
  type DebtPaydownOnboardingAccount,
} from '~/models/debtPaydown/planAccounts';
import { DebtPaydownEditMode, type SetUpParams } from '~/models/debtPaydown/setUpNames';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { IsDebtPaydownSetupDocument } from '~/navigation/links/actions/IsDebtPaydownSetup.generated';
import { getFirstStep, routeOfStep } from '~/screens/debtPaydown/setup/stepNavigation';
import { debtPaydownPlanOnboarding } from '~/screens/debtPaydown/shared/debtPaydownPlanOnboarding';
import { type EditedPlan, useEditedPlan } from '~/screens/debtPaydown/shared/useEditedPlan';
import { setUserHasDebtPaydownPlan } from '~/state/slices/appState/setUserHasDebtPaydownPlan';
import { useFirst } from '~/utilities/react/useFirst';
import { createStackNavigator } from '../createStackNavigator';
import { ModalLoader } from '../ModalLoader';
import { useHeaderStyles } from '../useHeaderStyles';
import { AnimatedOnboardingScreens, OnboardingScreens } from './onboardingScreens';

const { Navigator, Screen } = createStackNavigator();

/**
 * A new plan passes neither accounts nor a plan, so `Steps` starts with an empty list and null.
 */
interface Props {
  params: SetUpParams | undefined;
  accounts?: DebtPaydownOnboardingAccount[];
  plan?: EditedPlan;
}

function Steps({ params, accounts = [], plan }: Props) {
  const { headerPrimary } = useHeaderStyles();
  const first = getFirstStep(params?.mode);
  // Fills the atoms during the first render, before the steps below read them. Later renders don't
  // write again, so new props can't overwrite what the user has entered. That is why both callers
  // wait for their data before they render `Steps`.
  useHydrateAtoms([
    [debtPaydownPlanOnboarding.userAccountList, accounts],
    [debtPaydownPlanOnboarding.editedPlan, plan ?? null],
    [debtPaydownPlanOnboarding.currentStep, first],
  ]);
  // Each step becomes a screen, with its route derived from its name. Only the first step gets the
  // modal's parameters.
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

/** Lets the user edit a debt plan, starting with its current values. */
function EditSteps({ params }: { params: SetUpParams }) {
  // Keeps the first loaded plan, so that a refetch during editing doesn't change the values that
  // the user started from.
  const plan = useFirst(useEditedPlan());
  const closeModal = useCloseModal();
  const accounts =
    plan &&
    convertDebtPaydownPlanAccountsToOnboardingAccounts(plan.planAccounts)
      .filter(({ account }) => !params.accountId || account.id === params.accountId)
      .sort((a, b) => a.payoffOrder - b.payoffOrder);
  // Closes the modal if the plan no longer exists, or no longer contains the edited credit card.
  // The page below already shows this, so no message is needed.
  const isGone = params.accountId ? accounts?.length === 0 : plan?.planId === null;
  // While the plan loads, both comparisons give false, because undefined is neither 0 nor null.
  // The modal therefore can't close before the answer is known.
  useEffect(() => {
    if (isGone) void closeModal();
  }, [isGone, closeModal]);

  // `isGone` is needed as well, because an empty list of accounts is truthy. The loader stays
  // visible until the modal has closed.
  if (!accounts || isGone) return <ModalLoader />;
  return <Steps {...{ params, accounts, plan }} />;
}

/**
 * Lets the user set up a debt plan. If their household partner has already created one, opens that
 * plan instead.
 */
function NewPlanSteps({ params }: { params: SetUpParams | undefined }) {
  const [{ data }] = useFormQuery({
    query: IsDebtPaydownSetupDocument,
    variables: { currentMonth: DateTime.local().toFormat('yyyy-MM') },
  });
  // Uses only the first response, because later ones contain the plan that this setup itself has
  // created.
  const answer = useFirst(data);
  // Also false while the answer is still loading, so the return below checks `answer` separately.
  const hasPlan = Boolean(answer?.viewer?.debtPaydownMonthlyDetails?.planId);
  const closeModal = useCloseModal();
  // An effect event sees the latest `params` and `closeModal` without being a dependency. The
  // effect below therefore runs again only if `hasPlan` changes, and doesn't open the plan twice.
  const openPlan = useEffectEvent(async () => {
    // Marks the cached plan as stale and records that a plan exists before the plan's page opens.
    // The modal closes last, so the page is already in place beneath it.
    markStale('debtPaydownPlan');
    setUserHasDebtPaydownPlan(true);
    await navigateHomeStack(Route.HomeStack_DebtManagerPaydownPlan, {
      entryPoint: params?.entryPoint,
    });
    await closeModal();
  });
  useEffect(() => {
    if (hasPlan) void openPlan();
  }, [hasPlan]);

  // The loader also stays while an existing plan is being opened, so the setup steps never flash
  // up for a household that has one.
  return answer && !hasPlan ? <Steps params={params} /> : <ModalLoader />;
}

export function DebtPaydownOnboardingNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_DebtPaydownPlan_Onboarding>) {
  // A missing mode counts as creating a plan. Only the editing branch can rely on `params` being
  // defined.
  return params?.mode && params.mode !== DebtPaydownEditMode.CREATE ? (
    <EditSteps params={params} />
  ) : (
    <NewPlanSteps params={params} />
  );
}
