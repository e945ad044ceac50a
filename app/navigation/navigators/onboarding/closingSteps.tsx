/*
 * Pairs the onboarding screens for goals, account sharing, saving, commitment, widgets and
 * challenges with their routes by means of `step`. Most of them hand their finish callback to
 * `endStep`, which checks that the screen is on top, runs an optional report and lets
 * `handleNextStep` pick what follows. The order of the list therefore does not decide the order
 * that the user sees, which comes from the sequence in the store. The commitment differs: its
 * first screen opens the confirmation itself, so one step spans two screens.
 */
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { HeaderButton_Deprecated, ScreenLoader, SkipButton_Deprecated } from '~/component-library';
import { AccountSharingInviteCohortDocument } from '~/components/onboarding/OnboardingCohorts.generated';
import { useQuery } from '~/graphql/useQuery';
import { Route } from '~/navigation/helpers/Route';
import { CommitToFinancesCommitmentScreen } from '~/screens/onboarding/finish/commitment/CommitToFinancesCommitmentScreen';
import { CommitToFinancesConfirmationScreen } from '~/screens/onboarding/finish/commitment/CommitToFinancesConfirmationScreen';
import { OnboardingComplete } from '~/screens/onboarding/finish/complete/OnboardingComplete';
import { OnboardingWidgets } from '~/components/onboarding/widgets/OnboardingWidgets';
import { DynamicExtendedOnboardingScreen } from '~/screens/onboarding/insights/DynamicExtendedOnboardingScreen';
import { ExtendedOnboardingIntro } from '~/screens/onboarding/insights/ExtendedOnboardingIntro';
import { AccountSharingInvite } from '~/screens/onboarding/questions/AccountSharingInvite';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { getStore } from '~/state/store/getStore';
import { ChallengesNavigator } from '../challenges/ChallengesNavigator';
import {
  FinancialGoalsSetupExtendedOnboardingEntryPoint,
  StackFinancialGoalsSetupNavigator,
} from '../goals/FinancialGoalsSetupNavigator';
import { endStep, type StepScreen } from './leaveStep';
import { OnboardingMaritalStatusDocument } from './OnboardingNavigator.generated';
import { NO_HEADER, step } from './stepFrame';

/**
 * Needs two queries in a row, since the experiment to ask about depends on the user's marital
 * status. Both hooks stand before the early return for the loader, because React requires the same
 * hooks in the same order on each render.
 */
function Invite(screen: StepScreen) {
  const [status] = useQuery({ query: OnboardingMaritalStatusDocument, isEssential: true });
  const isMarried = status.data?.viewer?.attributes.isMarried ?? false;
  // Stays paused until the status has arrived. Without the pause, `isMarried` would still be its
  // default `false`, so a married user would first be looked up in
  // `account-sharing-invite-not-married` instead of `account-sharing-invite-married`. A status
  // answer without a viewer counts as not married.
  const [cohort] = useQuery({
    query: AccountSharingInviteCohortDocument,
    variables: { experimentSlug: `account-sharing-invite-${isMarried ? '' : 'not-'}married` },
    pause: !status.data,
    isEssential: true,
  });
  // Shows the loader only until there is data. If it replaced the page during later requests, the
  // user's input would be lost.
  if (!cohort.data) return <ScreenLoader loading />;
  // Undefined if the answer has no viewer. The screen then shows `benefits`, as it does for a slug
  // that does not contain `nextSteps`.
  const slug = cohort.data.viewer?.accountSharingInvite.slug;
  return (
    <AccountSharingInvite
      variant={slug?.includes('nextSteps') ? 'nextSteps' : 'benefits'}
      isMarried={isMarried}
      onContinue={() => endStep(screen, OnboardingStep.accountSharingInvite)}
    />
  );
}

/**
 * Completes the same step as the screen's own `onComplete`, so the walk goes on alike and only the
 * event differs. `endStep` runs the report behind its guard, so a double press tracks one event.
 */
const skipSaving = (screen: StepScreen) =>
  endStep(screen, OnboardingStep.dynamicExtendedOnboarding, () =>
    trackEvent('Onboarding Dynamic Extended Onboarding Skipped'),
  );

/**
 * Ends the whole commitment step from its first screen, so the walk goes past the confirmation.
 */
const skipCommitment = (screen: StepScreen) =>
  endStep(screen, OnboardingStep.commitToFinances, () => {
    trackEvent('Commitment Selected Commitment Skipped');
    // Reads the store at the moment of the press, because this is a plain function and cannot use
    // a hook. Without a user id the trait is left out, but the step still ends.
    const { userId } = getStore().getState().session;
    if (userId) setUserTraits(userId, { unsubscribed_commitment_reminder: true });
  });

/**
 * Both commitment screens belong to `OnboardingStep.commitToFinances`, which is completed by the
 * confirmation or by Skip. The first screen only passes its params on, and the confirmation takes
 * `cadence` from them for its event.
 */
export const closingSteps = [
  step(Route.Onboarding_FinancialGoals_EntryPoint, StackFinancialGoalsSetupNavigator, NO_HEADER),
  step(Route.Onboarding_DevExtendedOnboardingIntro, (screen) => (
    <ExtendedOnboardingIntro
      onContinue={() => endStep(screen, OnboardingStep.devExtendedOnboardingIntro)}
    />
  )),
  step(Route.Onboarding_AccountSharingInvite, Invite),
  step(
    Route.Onboarding_DynamicExtendedOnboarding,
    (screen) => (
      <DynamicExtendedOnboardingScreen
        conversionScreen={Route.Onboarding_DynamicExtendedOnboarding}
        onComplete={() => endStep(screen, OnboardingStep.dynamicExtendedOnboarding)}
      />
    ),
    {
      // A function rather than a plain object, since the button needs the `screen` that
      // `skipSaving` ends.
      options: (screen) => ({
        headerRight: () => (
          <SkipButton_Deprecated color="qz-color-text-default" onPress={() => skipSaving(screen)} />
        ),
      }),
    },
  ),
  step(
    Route.Onboarding_FinancialGoals_ExtendedOnboardingEntryPoint,
    (screen) => (
      <FinancialGoalsSetupExtendedOnboardingEntryPoint
        onContinueOnboarding={() => endStep(screen, OnboardingStep.financialGoalsSimplifiedIntro)}
      />
    ),
    NO_HEADER,
  ),
  step(
    Route.Onboarding_CommitToFinancesCommitmentScreen,
    ({ navigation }) => (
      <CommitToFinancesCommitmentScreen
        onContinue={(params) =>
          navigation.navigate(Route.Onboarding_CommitToFinancesConfirmationScreen, params)
        }
      />
    ),
    {
      options: (screen) => ({
        headerRight: () => (
          <HeaderButton_Deprecated
            label="Skip"
            color="qz-color-text-default"
            onPress={() => skipCommitment(screen)}
          />
        ),
      }),
    },
  ),
  step(Route.Onboarding_CommitToFinancesConfirmationScreen, (screen) => (
    <CommitToFinancesConfirmationScreen
      onComplete={() =>
        endStep(screen, OnboardingStep.commitToFinances, () =>
          trackEvent('Commitment Selected', { cadence: screen.route.params.cadence }),
        )
      }
    />
  )),
  step(Route.Onboarding_Widgets, (screen) => (
    <OnboardingWidgets onComplete={() => endStep(screen, OnboardingStep.widgets)} />
  )),
  step(
    Route.Challenges,
    (screen) => (
      <ChallengesNavigator
        entryPoint="onboarding"
        onContinue={() => endStep(screen, OnboardingStep.challenges)}
      />
    ),
    NO_HEADER,
  ),
  step(
    Route.Onboarding_Complete,
    (screen) => <OnboardingComplete onComplete={() => endStep(screen, OnboardingStep.complete)} />,
    NO_HEADER,
  ),
];
