/**
 * Holds one sample savings goal with its template, accounts and milestones. Amounts are whole
 * cents, so 15_032 saved of 100_000 means $150.32 of $1,000. The helper builds the milestones:
 * those counted in deposits use its third argument, and those counted in money pass null there and
 * use the fourth. Achieved milestones have a date and 100 percent; open ones have a null date and
 * state what is left, such as 9 more deposits for the tenth contribution at 10 percent. These
 * figures are literals, so a change to the saved amount does not carry over to them.
 */
const milestone = (
  achievedDate: string | null,
  progressPercent: number,
  depositsToAchieve: number | null = null,
  centsToAchieve: number | null = null,
) =>
  ({
    achievedDate,
    progressPercent,
    depositsToAchieve,
    centsToAchieve,
  }) as const;

/**
 * Used for the goal, its template and the destination account, so that all three carry the same
 * text.
 */
const NAME = 'Save for an Emergency';
/**
 * Serves the template as well as both colours of the institution.
 */
const COLOR = 'purpleBright500';

/**
 * The const assertion keeps __typename a literal type, which a plain object would widen to string.
 */
const institution = {
  __typename: 'Institution',
  id: 'SW5zdGl0dXRpb246MTI3OTYx',
  icon_url: null,
  name: 'Chase',
  short_name: 'Chase',
  light_color: COLOR,
  primary_color: COLOR,
} as const;

/** A savings goal that will be closed as soon as a pending transfer is complete. */
export const SAMPLE_GOAL = {
  id: 118,
  name: NAME,
  desiredAchievedDate: '2036-02-22',
  totalCentsToSave: 100_000,
  targetBalanceCents: 100_000,
  currentCentsSaved: 15_032,
  isArchived: false,
  isComplete: false,
  isPrimaryOnboardingGoal: false,
  pausedAt: null,
  markedForClosureAt: '2025-02-15T12:00:00Z',
  createdAt: '2025-01-06',
  hasPendingTransaction: true,
  savingsProjection: {
    projectedAmountCents: 23_367,
    monthsProjected: 6,
    isProjectionBasedOnCurrentSavingsRate: true,
  },
  monthlySavings: {
    minSavingsCents: 749,
    maxSavingsCents: 3748,
  },
  template: {
    __typename: 'FinancialGoalTemplate',
    id: 1,
    name: NAME,
    description: 'Based off your current savings and account balance.',
    icon: 'umbrella',
    color: COLOR,
    recommendationPriority: null,
    templateType: 'Emergency',
  } as const,
  config: {
    __typename: 'AutomatedSavingsGoalConfig' as const,
    riskTolerance: 'moderate' as const,
    sourceAccount: {
      id: 'QWNjb3VudDo0Nzg=',
      name: 'ACH Checking',
      customType: 'checking',
      number: '7252',
      available_balance: 53_141,
      displayedBalance: 53_141,
      masterAccount: { id: 'TWFzdGVyQWNjb3VudDo0MzU=', institution },
    } as const,
    destinationAccount: {
      id: 'QWNjb3VudDo0Nzk=',
      name: NAME,
      customType: 'unknown',
      savingsPlan: {
        id: 'U2F2aW5nc1BsYW46MTg0',
        min_source_balance: 20_000,
      },
      balanceHistoryFast: [],
    },
    milestones: {
      goalCreated: milestone('2025-01-06', 100),
      madeFirstContribution: milestone('2025-01-06', 100, 0),
      madeSecondContribution: milestone(null, 50, 1),
      madeTenthContribution: milestone(null, 10, 9),
      saved25Percent: milestone(null, 3, null, 24_100),
      saved50Percent: milestone(null, 1, null, 49_100),
      saved75Percent: milestone(null, 1, null, 74_100),
      completedGoal: milestone(null, 0, null, 99_100),
    },
  },
};
