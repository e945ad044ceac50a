/**
 * Builds the savings intro title from the selected sub-goal, or from the user's goal name or a
 * fixed sentence when there is none.
 */
interface Choice {
  isExtendedOnboarding: boolean;
  goalName: string;
  subGoal: { slug: string; goalName: string } | undefined;
}

export function getSimplifiedIntroTitle({
  isExtendedOnboarding,
  goalName,
  subGoal,
}: Choice): string {
  if (!subGoal && isExtendedOnboarding) return 'Let’s start saving for your financial goals!';
  // Lowercasing comes first so that " My " matches too: "Pay off my loan" becomes "pay off your
  // loan".
  if (!subGoal)
    return `You told us you wanted to save to ${goalName.toLowerCase().replace(' my ', ' your ')}!`;
  if (subGoal.slug === 'savings_other') return 'You told us you have a savings goal!';
  return `You told us you wanted to save ${subGoal.slug === 'pay_off_debt' ? '' : 'for '}${subGoal.goalName.toLowerCase()}!`;
}
