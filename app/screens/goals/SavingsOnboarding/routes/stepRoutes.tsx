/*
 * Connects the component of each setup step to the navigator. Most screens call `useStep` with the
 * name of their step, spread the returned props and pass `next` to the component, which calls it
 * with the changes the user made. The setup state travels in the route params, so a screen works
 * on the state it was opened with and hands an updated one to the next. The message about a failed
 * goal creation is different: it sits in the setup context, where several screens read it.
 */
import { Unavailable } from '~/components/goals/layout/Unavailable';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps, ScreenWith } from '~/navigation/helpers/ScreenProps';
import { GoalsOnboardingSavingsValueProps } from '../../Intros/GoalsOnboardingSavingsValueProps';
import { askForIncome } from '../../Plan/askForIncome';
import { AutomaticSavingsPlanGoalCalculator } from '../../Plan/AutomaticSavingsPlanGoalCalculator';
import { CustomSavingsPlanGoalCalculator } from '../../Plan/CustomSavingsPlanGoalCalculator';
import { MoneySelector, type MoneySelectorParams } from '../../Plan/MoneySelector';
import { TARGET_ENTRY } from '../../Plan/moneySelectorTexts';
import { SavingMethodSelection } from '../../Plan/SavingMethodSelection';
import {
  continueFinancialGoalSetUp,
  dispatchAfterInitialStep,
} from '../continueFinancialGoalSetUp';
import { useFinancialGoalsSetupContext } from '../FinancialGoalsSetupContext';
import { SavingsNameConfirmation } from '../identity/SavingsNameConfirmation';
import {
  DateOfBirthVaporScreen,
  LegalAddressVaporScreen,
  SocialSecurityNumberVaporScreen,
} from '../identity/vaporScreens';
import { checkIfEmergencyGoal, getGoalDefaultName, transition } from '../setupState';
import { AssociatedMasterAccountRelinkDocument } from '../steps/AssociatedMasterAccountRelink.generated';
import { ChooseGoalTemplate } from '../steps/ChooseGoalTemplate';
import { FixSourceAccountConnection } from '../steps/FixSourceAccountConnection';
import { GoalsOnboardingChooseHowMuchToSave } from '../steps/GoalsOnboardingChooseHowMuchToSave';
import { GoalsOnboardingNameGoal } from '../steps/GoalsOnboardingNameGoal';
import { ReviewPlan } from '../steps/ReviewPlan';
import { SavingsPlanTOS } from '../steps/SavingsPlanTOS';
import { useStep, useStepControls, type StepScreen } from './useStep';

/**
 * The step number that the state gets when the reconnect screen sends the user back to the terms.
 * It replaces the number that the state has reached by then.
 */
const TERMS_STEP = 4;

/**
 * There is no earlier state at this point, so the screen builds the first one from the chosen
 * template instead of calling `next`.
 */
export function ChooseGoalTemplateScreen({ navigation }: ScreenProps) {
  return (
    <ChooseGoalTemplate
      {...useStepControls(navigation)}
      onSelectGoal={(goalTemplate) =>
        dispatchAfterInitialStep(
          { creationModeDetail: { creationMode: 'create', goalTemplate }, step: 0 },
          navigation,
        )
      }
    />
  );
}

export function ChooseCustomNameScreen({ route: { params }, navigation }: StepScreen) {
  // Read from the state before the user's change, so it is the suggested name and not the one that
  // was typed.
  const defaultGoalName = getGoalDefaultName(params.currentState);
  const proceed = (update: { goalName: string }) => {
    // The steps below must use this new state. With `params.currentState`, the name that the user
    // just entered would be lost.
    const { currentState } = transition(params.currentState, update);
    // An emergency goal that has a default name gets its own screen for the amount. Other goals
    // enter a target in the general money selector.
    if (defaultGoalName && checkIfEmergencyGoal(currentState))
      return navigation.navigate(Route.FinancialGoalsOnboarding_ChooseHowMuchToSave, {
        currentState,
      });
    // The money selector does not know which step it serves, so the route params bring its texts
    // and its callback. The fields after the spread win over those in `TARGET_ENTRY`.
    navigation.navigate(Route.FinancialGoalsOnboarding_MoneySelector, {
      ...TARGET_ENTRY,
      currentStep: 2,
      disableGoBack: true,
      // Amounts are in cents: a target of $5,000 arrives as 500000 and is stored with the mode
      // `targeted`. The step name is the same as on the `ChooseHowMuchToSave` screen, so both ways
      // of choosing an amount continue from the same point.
      onContinue: (totalCentsToSave) =>
        continueFinancialGoalSetUp(navigation, {
          currentStep: 'TotalCentsToSave',
          currentState,
          stateUpdates: { totalCentsToSave, totalCentsToSaveMode: 'targeted' },
        }),
    });
  };
  return (
    <GoalsOnboardingNameGoal
      {...useStepControls(navigation)}
      currentState={params.currentState}
      defaultGoalName={defaultGoalName}
      onContinue={proceed}
    />
  );
}

/**
 * Has no step name of its own. What happens on Continue comes from the `onContinue` in the route
 * params.
 */
export function MoneySelectorScreen({ route, navigation }: ScreenWith<MoneySelectorParams>) {
  return <MoneySelector {...route.params} {...useStepControls(navigation)} />;
}

export function ChooseHowMuchToSaveScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'TotalCentsToSave');
  return <GoalsOnboardingChooseHowMuchToSave {...step} onFooterButton={next} />;
}

export function SavingsValuePropsScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'ValueProp');
  // Calls `next` without arguments, so nothing that the component passes can end up as a state
  // update.
  return <GoalsOnboardingSavingsValueProps {...step} onContinue={() => next()} />;
}

export function SavingsMethodSelectionScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'SavingsGoalType');
  // With an income, `next` runs directly. Without one, only the automated plan goes straight on;
  // for another choice, the user is asked about the income first, and the setup continues from the
  // callback.
  return (
    <SavingMethodSelection
      {...step}
      onNonZeroIncomeContinue={next}
      onZeroIncomeContinue={(update, amounts) =>
        update.savingsGoalType === 'automated'
          ? next(update)
          : // Opens the next step directly, because `next` does nothing while the question about the
            // income is still open.
            askForIncome(amounts, () =>
              continueFinancialGoalSetUp(screen.navigation, {
                currentStep: 'SavingsGoalType',
                currentState: step.currentState,
                stateUpdates: update,
              }),
            )
      }
    />
  );
}

/**
 * Uses the same step name as the custom calculator below. The two screens are alternatives for one
 * step, so the setup continues from the same point after either.
 */
export function AutomaticCalculatorScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'SpecificTypeConfigure');
  return <AutomaticSavingsPlanGoalCalculator {...step} flow="creation" onContinue={next} />;
}

export function CustomCalculatorScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'SpecificTypeConfigure');
  return <CustomSavingsPlanGoalCalculator {...step} flow="creation" onContinue={next} />;
}

export function SavingsPlanTOSScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'SourceAccount');
  const { goalCreationErrorMessage, setGoalCreationErrorMessage } = useFinancialGoalsSetupContext();
  return (
    <SavingsPlanTOS
      {...step}
      goalCreationErrorMessage={goalCreationErrorMessage}
      onSubmit={(updates) => {
        // Removes the message of an earlier attempt before going on. The name and review screens
        // read the same value and would otherwise still show it.
        setGoalCreationErrorMessage(null);
        next(updates);
      }}
    />
  );
}

export function SavingsNameConfirmationScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'UserNameCollect');
  // Identity steps are offered only when the goal is being created from a template in `create`
  // mode, not in `onboarding` or `edit` mode. If the user gets them, the name updates are applied
  // with `transition` first, and its result serves as the params of the address screen. Otherwise
  // `next` applies them.
  return (
    <SavingsNameConfirmation
      {...step}
      isKYCVaporExperimentEligible={step.currentState.creationModeDetail.creationMode === 'create'}
      goalCreationErrorMessage={useFinancialGoalsSetupContext().goalCreationErrorMessage}
      onFooterButtonPress={(updates, hasIdentitySteps) =>
        hasIdentitySteps
          ? screen.navigation.navigate(
              Route.FinancialGoalsOnboarding_LegalAddressVapor,
              transition(step.currentState, updates),
            )
          : next(updates)
      }
    />
  );
}

/**
 * Passes no updates, like the two identity screens below, so the setup state is the same after the
 * step as before it, apart from what the move to the next step changes.
 */
export function LegalAddressScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'LegalAddressVapor');
  return <LegalAddressVaporScreen {...step} onFooterButtonPress={() => next()} />;
}

export function DateOfBirthScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'DateOfBirthVapor');
  return <DateOfBirthVaporScreen {...step} onFooterButtonPress={() => next()} />;
}

export function SocialSecurityNumberScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'SocialSecurityNumberVapor');
  return <SocialSecurityNumberVaporScreen {...step} onFooterButtonPress={() => next()} />;
}

export function ReviewPlanScreen(screen: StepScreen) {
  const [step, next] = useStep(screen, 'ReviewPlan');
  // The user only confirms here, so `next` gets no updates and the plan is taken from the state as
  // it is.
  return (
    <ReviewPlan
      {...step}
      goalCreationErrorMessage={useFinancialGoalsSetupContext().goalCreationErrorMessage}
      onSubmit={() => next()}
    />
  );
}

/**
 * Opened when saving failed because the source account must be reconnected. It looks the account
 * up again and either offers the reconnection or sends the user back to choose another one.
 */
export function FixSourceAccountConnectionScreen({ route: { params }, navigation }: StepScreen) {
  const { currentState } = params;
  const { onCloseButtonPress, setGoalCreationErrorMessage } = useFinancialGoalsSetupContext();
  const [{ data }] = useQuery({
    query: AssociatedMasterAccountRelinkDocument,
    variables: { nodeId: currentState.sourceAccountDetail?.sourceAccountNodeId ?? '' },
    isEssential: true,
  });
  const account = narrowNodeType(data?.sourceAccount, 'Account');
  // The message lives in the context, so it is still there when the terms screen shows. `popTo`
  // returns to that screen instead of putting a second one on top, and the params give it the
  // current state with the step number set back. The rest of the state is kept, including the
  // chosen account, so the user can also continue with it.
  const backToTerms = () => {
    setGoalCreationErrorMessage(
      'We couldn’t reach the account you chose. Pick another one, or continue to reconnect it.',
    );
    navigation.popTo(Route.FinancialGoalsOnboarding_SavingsPlanTOS, {
      currentState: { ...currentState, step: TERMS_STEP },
    });
  };

  // The order of the two checks matters. Without data, the answer is still awaited; with data but
  // no account, the account was not found. The other way round, the "couldn’t find" message would
  // flash while loading.
  if (!data) return <PageLoader />;
  if (!account)
    return (
      <Unavailable
        title="We couldn’t find this account"
        description="It may have been unlinked. Your goal hasn’t been created yet."
        buttonLabel="Choose Another Account"
        onPress={backToTerms}
      />
    );
  return (
    <FixSourceAccountConnection
      {...{ currentState, onCloseButtonPress }}
      disconnectedAccount={account}
      onBackButtonPress={backToTerms}
      // Tries to save the goal again. The new screen sends the request when it opens.
      onDone={() =>
        navigation.replace(Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked, {
          currentState,
          didUserAlreadyTryToFixSourceAccountConnection: true,
        })
      }
    />
  );
}
