import type { RequestPolicy } from '@urql/core';
import { determineInsightTeaserEligibility } from '~/components/onboarding/determineInsightTeaserEligibility';
import { GoalsAtSignUpDocument } from '~/components/onboarding/GoalsAtSignUp.generated';
import { hasGoal } from '~/components/onboarding/hasGoal';
import {
  ChatbotBetaAndroidDocument,
  UserJourneyCohortDocument,
} from '~/components/onboarding/OnboardingCohorts.generated';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { Route } from '~/navigation/helpers/Route';
import { isIOS17OrHigher } from '~/navigation/helpers/widgets/widgetInstructions';
import type { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { sleep } from '~/utilities/timing/sleep';
import { OnboardingIsPartnerDocument } from './OnboardingNavigator.generated';

const isOn = (slug: string | undefined) => slug !== undefined && !slug.endsWith('_off');

// Asks the service, because the app stores "off" for each experiment until all of them have loaded.
const isInJourney = async () =>
  isOn((await executeGraphQLQuery(UserJourneyCohortDocument)).data?.viewer?.cutWasteJourney.slug);

const isInAgentBeta = async () =>
  isOn((await executeGraphQLQuery(ChatbotBetaAndroidDocument)).data?.viewer?.experiment.slug);

const PATIENCE_MS = 1000;

const readGoals = async (requestPolicy: RequestPolicy) => {
  const { data } = await executeGraphQLQuery(GoalsAtSignUpDocument, {}, { requestPolicy });
  return hasGoal(data?.viewer);
};

/**
 * Asks the service, because the user may have created a goal in the previous step. If the response
 * takes too long, uses the goals in the cache.
 */
async function hasNoGoal() {
  const known = await readGoals('cache-only');
  const answer = await Promise.race([readGoals('network-only'), sleep(PATIENCE_MS)]);
  return (answer ?? known) === false;
}

/**
 * Asks the service, because the user may have just accepted an invitation. If the request fails or
 * takes too long, assumes that the user is not a partner.
 */
async function isNoPartner() {
  const answer = await Promise.race([
    executeGraphQLQuery(OnboardingIsPartnerDocument, {}, { requestPolicy: 'network-only' }),
    sleep(PATIENCE_MS),
  ]);
  return !answer?.data?.viewer?.secondary;
}

const STEPS = {
  activateVelmorMoneyProduct: { route: Route.Onboarding_ActivateVelmorMoneyProduct },
  welcomeBack: { route: Route.Onboarding_WelcomeBack },
  aboutTheUser: { route: Route.Onboarding_AboutTheUser },
  sharedFinances: { route: Route.Onboarding_SharedFinances },
  enablePush: { route: Route.Onboarding_RequestPushNotifications },
  survey: { route: Route.Onboarding_AttributionSurvey },
  goals: { route: null },
  linkAccounts: { route: Route.Onboarding_LinkAccounts },
  onboardingInsightTeaser: {
    route: Route.Onboarding_InsightTeaser,
    checkEligible: determineInsightTeaserEligibility,
  },
  userJourney: { route: Route.Onboarding_UserJourney, checkEligible: isInJourney },
  accountSharingInvite: {
    route: Route.Onboarding_AccountSharingInvite,
    checkEligible: isNoPartner,
  },
  dynamicExtendedOnboarding: { route: Route.Onboarding_DynamicExtendedOnboarding },
  financialGoalsSimplifiedIntro: {
    route: Route.Onboarding_FinancialGoals_ExtendedOnboardingEntryPoint,
    checkEligible: hasNoGoal,
  },
  commitToFinances: { route: Route.Onboarding_CommitToFinancesCommitmentScreen },
  chatbotBetaInitial: { route: Route.Onboarding_ChatbotBetaInitial, checkEligible: isInAgentBeta },
  widgets: {
    route: Route.Onboarding_Widgets,
    checkEligible: () => Promise.resolve(isIOS17OrHigher()),
  },
  challenges: { route: Route.Challenges },
  complete: { route: Route.Onboarding_Complete },
  devExtendedOnboardingIntro: { route: Route.Onboarding_DevExtendedOnboardingIntro },
} as const;

/**
 * The route of an onboarding step. Steps open without parameters, so their routes must not require
 * any.
 */
export type StepRoute = NonNullable<(typeof STEPS)[keyof typeof STEPS]['route']>;

/** The route of each onboarding step. If the route is null, the step is skipped. */
export const OnboardingSequenceStepToRoute: Record<
  OnboardingStep,
  { route: StepRoute | null; checkEligible?: () => Promise<boolean> }
> = STEPS;
