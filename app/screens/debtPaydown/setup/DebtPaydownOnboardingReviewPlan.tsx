/*
 * Shows the chosen cards with their payments and priorities, and the monthly total, before the
 * setup goes on to its explanations. All figures come from the shared setup atoms, so this screen
 * keeps no copy. Editing goes back a step with the chosen card as the current one.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { Box } from '~/component-library';
import {
  DebtPaydownPlanOnboardingStep as Step,
  DebtPaydownScreenName,
} from '~/models/debtPaydown/setUpNames';
import { DebtPaydownAccountCard } from '../shared/DebtPaydownAccountCard';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';
import { DebtPaydownTotalPaymentChip } from '../shared/DebtPaydownTotalPaymentChip';
import { DebtPaydownOnboardingScreen } from './DebtPaydownOnboardingScreen';
import { type StepProps, useGoToStep, useStepBack } from './stepNavigation';
import { useDebtPaydownAnimatedExplainScreens } from './useDebtPaydownAnimatedExplainScreens';

export function DebtPaydownOnboardingReviewPlan(screen: StepProps) {
  const cards = useAtomValue(debtPaydownPlanOnboarding.userAccountList);
  const total = useAtomValue(debtPaydownPlanOnboarding.totalMonthlyPayment);
  const setIndex = useSetAtom(debtPaydownPlanOnboarding.currentAccountIndex);
  // `isEnabled` chooses between the two explanation flows, so Continue stays disabled while it is
  // being fetched; an early tap could otherwise open the wrong one.
  const { fetching, isEnabled } = useDebtPaydownAnimatedExplainScreens();
  const goTo = useGoToStep(screen);
  const goBack = useStepBack(Step.ReviewPlan, screen);

  // The index is the card's position in `userAccountList`, so editing the third card stores 2. It
  // is set before going back, so that the step that opens finds the right card.
  const edit = (index: number) => {
    setIndex(index);
    goBack();
  };
  return (
    <DebtPaydownOnboardingScreen
      title="Review your pay down plan"
      description="You can change your cards and goals at any time."
      content={
        <Box ph={2} gap={1.5}>
          {cards.map((card, index) => (
            <DebtPaydownAccountCard
              key={card.account.id}
              debt={card}
              showPayment
              showPriority
              isEditable
              onEdit={() => edit(index)}
            />
          ))}
        </Box>
      }
      footer={<DebtPaydownTotalPaymentChip totalPaymentCents={total} />}
      disableContinue={fetching}
      onContinue={() => goTo(isEnabled ? Step.AnimatedExplainTextIntro : Step.RingExplain1)}
      debtPaydownScreenName={DebtPaydownScreenName.ONBOARDING_REVIEW_PLAN}
    />
  );
}
