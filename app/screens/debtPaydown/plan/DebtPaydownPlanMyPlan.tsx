/*
 * Shows the cards of the current plan in payoff order, with their total payment and the ways to
 * edit or delete the plan. The month query decides between three states: a notice when the plan is
 * gone, a skeleton while there is no plan id, and otherwise the cards. Both kinds of edit open the
 * onboarding modal, and a successful deletion calls `goHome`.
 */
import { DateTime } from 'luxon';
import { Box, Button, SkeletonScreen } from '~/component-library';
import { convertDebtPaydownPlanAccountsToOnboardingAccounts } from '~/models/debtPaydown/planAccounts';
import { DebtPaydownEditMode } from '~/models/debtPaydown/setUpNames';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { DebtPaydownAccountCard } from '../shared/DebtPaydownAccountCard';
import { DebtPaydownTotalPaymentChip } from '../shared/DebtPaydownTotalPaymentChip';
import { useDebtPaydownPlanViewCurrentMonth } from '../shared/useDebtPaydownPlanViewMonthQuery';
import { DeleteDebtPaydownPlanButton } from './DeleteDebtPaydownPlanButton';
import { NoCards, PlanGone } from './NoCards';
import { TabBody } from './TabBody';

/**
 * `accountId` is given only when a single card is edited; an edit of the whole plan leaves it
 * undefined.
 */
const edit = (mode: DebtPaydownEditMode, accountId?: string) =>
  void openModal(Route.AppModal_DebtPaydownPlan_Onboarding, {
    mode,
    accountId,
    entryPoint: 'My Plan',
  });

export function DebtPaydownPlanMyPlan({ goHome }: { goHome: () => void }) {
  const { planId, planAccounts, totalOriginalCommitmentCents, isGone } =
    useDebtPaydownPlanViewCurrentMonth();
  // Must come before the check for a plan id, or a plan that is gone and has no id would show the
  // skeleton instead of the notice.
  if (isGone) {
    return (
      <TabBody coverHeight={80}>
        <Box mh={2}>
          <PlanGone />
        </Box>
      </TabBody>
    );
  }
  if (!planId) return <SkeletonScreen.DebtPaydownPlanMyPlan />;

  // Sorts ascending, so payoff order 1 comes first. `sort` reorders the converted array in place,
  // not a copy.
  const cards = convertDebtPaydownPlanAccountsToOnboardingAccounts(planAccounts).sort(
    (a, b) => a.payoffOrder - b.payoffOrder,
  );
  // An empty plan shows `NoCards` for the present month, but the total, the edit button and the
  // delete button remain, so cards can still be added.
  return (
    <TabBody coverHeight={80}>
      <Box mh={2} gap={2}>
        {cards.length === 0 && <NoCards month={DateTime.local()} />}
        {cards.map((card) => (
          <DebtPaydownAccountCard
            key={card.account.id}
            debt={card}
            variant="primary"
            showPayment
            showPriority
            isEditable
            onEdit={() => edit(DebtPaydownEditMode.UPDATE_CARD, card.account.id)}
          />
        ))}
        <DebtPaydownTotalPaymentChip totalPaymentCents={totalOriginalCommitmentCents} />
        <Button
          label="Edit plan"
          width="full-width"
          onPress={() => edit(DebtPaydownEditMode.UPDATE_PLAN)}
        />
        <Box alignItems="center">
          <DeleteDebtPaydownPlanButton planId={planId} onDeleteSuccess={goHome} />
        </Box>
      </Box>
    </TabBody>
  );
}
