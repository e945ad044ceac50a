/*
 * Turns a set of flags into the ordered list of onboarding steps. Each possible step is paired
 * with its condition, and the unwanted and completed ones are then filtered out. The order of the
 * pairs is the order of the result.
 */
import { OnboardingStep } from './OnboardingStep';

export interface OnboardingSequenceFlags {
  requireActivateVelmorMoney?: boolean;
  /** Whether the user signed in to an existing account whose onboarding was never finished. */
  isReturning?: boolean;
  showAboutUserScreen?: boolean;
  showSharedFinancesScreen?: boolean;
  needToEnablePushNotifications?: boolean;
  requireAttributionSurvey?: boolean;
  goalsOn?: boolean;
  hasMasterAccountsLinked: boolean;
  shouldResume?: boolean;
  showOnboardingInsightTeaser?: boolean;
  devOnlySkipOnboardingScreens?: boolean;
  completedSteps?: readonly OnboardingStep[];
}

/**
 * These steps are added together or not at all, apart from those already completed.
 */
const EXTENDED_TAIL = [
  OnboardingStep.userJourney,
  OnboardingStep.accountSharingInvite,
  OnboardingStep.dynamicExtendedOnboarding,
  OnboardingStep.financialGoalsSimplifiedIntro,
  OnboardingStep.commitToFinances,
  OnboardingStep.chatbotBetaInitial,
  OnboardingStep.widgets,
  OnboardingStep.challenges,
  OnboardingStep.complete,
];

export function generateOnboardingSequence(flags: OnboardingSequenceFlags): OnboardingStep[] {
  // Ignores all other flags, including `completedSteps`, so finished steps appear again.
  if (flags.devOnlySkipOnboardingScreens) {
    return [OnboardingStep.devExtendedOnboardingIntro, ...EXTENDED_TAIL];
  }
  // With linked accounts and no `shouldResume`, this is false. If no other flag is set either, the
  // sequence is empty.
  const hasTail = flags.shouldResume || !flags.hasMasterAccountsLinked;
  const steps: [OnboardingStep, boolean | undefined][] = [
    [OnboardingStep.activateVelmorMoneyProduct, flags.requireActivateVelmorMoney],
    [OnboardingStep.welcomeBack, flags.isReturning],
    [OnboardingStep.aboutTheUser, flags.showAboutUserScreen],
    [OnboardingStep.sharedFinances, flags.showSharedFinancesScreen],
    [OnboardingStep.enablePush, flags.needToEnablePushNotifications],
    [OnboardingStep.survey, flags.requireAttributionSurvey],
    [OnboardingStep.goals, flags.goalsOn],
    [OnboardingStep.linkAccounts, !flags.hasMasterAccountsLinked],
    [OnboardingStep.onboardingInsightTeaser, hasTail && flags.showOnboardingInsightTeaser],
    ...EXTENDED_TAIL.map((step): [OnboardingStep, boolean] => [step, hasTail]),
  ];
  // A missing flag counts as false, and without `completedSteps` nothing is skipped. For example,
  // if only `hasMasterAccountsLinked: false` is given, the result is `linkAccounts` followed by
  // the whole tail.
  return steps
    .filter(([step, isWanted]) => isWanted && !flags.completedSteps?.includes(step))
    .map(([step]) => step);
}
