import { DateTime } from 'luxon';
import { Box, Button, SkeletonScreen } from '~/component-library';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { handleMutationError } from '~/graphql/handleMutationError';
import { DebtPaydownPlanViewMonthDocument } from '~/models/debtPaydown/DebtPaydownPlanViewMonth.generated';
import {
  convertDebtPaydownPlanAccountsToOnboardingAccounts,
  type PlanAccount,
} from '~/models/debtPaydown/planAccounts';
import { DebtPaydownEditMode } from '~/models/debtPaydown/setUpNames';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBusy } from '~/utilities/react/useBusy';
import { DebtPaydownAccountCard } from '../shared/DebtPaydownAccountCard';
import { DebtPaydownTotalPaymentChip } from '../shared/DebtPaydownTotalPaymentChip';
import { useDebtPaydownPlanViewCurrentMonth } from '../shared/useDebtPaydownPlanViewMonthQuery';
import { DeleteDebtPaydownPlanButton } from './DeleteDebtPaydownPlanButton';
import { NoCards, PlanGone } from './NoCards';
import { TabBody } from './TabBody';

const toCards = (planAccounts: readonly PlanAccount[]) =>
  convertDebtPaydownPlanAccountsToOnboardingAccounts(planAccounts).sort(
    (a, b) => a.payoffOrder - b.payoffOrder,
  );

export function DebtPaydownPlanMyPlan({ goHome }: { goHome: () => void }) {
  // The whole plan is saved: what another phone has changed since would be taken back.
  const [isOpening, run] = useBusy();
  const { planId, planAccounts, totalOriginalCommitmentCents, isGone } =
    useDebtPaydownPlanViewCurrentMonth();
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

  const cards = toCards(planAccounts);
  const edit = (mode: DebtPaydownEditMode, cardId?: string) =>
    void run(async () => {
      const { data, error } = await executeGraphQLQuery(
        DebtPaydownPlanViewMonthDocument,
        { selectedMonth: DateTime.local().toFormat('yyyy-MM') },
        { requestPolicy: 'network-only' },
      );
      if (error) return handleMutationError(error);
      const current = toCards(data?.viewer?.debtPaydownMonthlyDetails?.accounts ?? []);
      const accounts = current.filter(({ account }) => !cardId || account.id === cardId);
      // Gone meanwhile, it is gone from this page too by now.
      if (accounts.length === 0) return undefined;
      const params = { mode, accounts, entryPoint: 'My Plan' };
      return openModal(Route.AppModal_DebtPaydownPlan_Onboarding, params);
    });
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
          isLoading={isOpening}
          onPress={() => edit(DebtPaydownEditMode.UPDATE_PLAN)}
        />
        <Box alignItems="center">
          <DeleteDebtPaydownPlanButton planId={planId} onDeleteSuccess={goHome} />
        </Box>
      </Box>
    </TabBody>
  );
}
