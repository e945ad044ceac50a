/*
 * Shows a goal's payout as two rows: the amount with the goal it leaves, then the account it goes
 * to with the expected time. The closure status does nothing but pick that time.
 */
import { Card, ContentRow, IconContained, InstitutionLogo } from '~/component-library';
import { formatShortAccountLabel } from '~/models/accounts/formatShortAccountLabel';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { ClosureResult } from './tryCloseFinancialGoalAndSubmitSurvey';

/**
 * The keys must cover ClosureResult, because the card indexes this table with it directly and has
 * no fallback.
 */
const TIMES = { closed: '3-5 Business Days', marked_for_closure: '5-7 Business Days' };

export function RemainingBalanceWithdrawalCard({
  goal,
  closureStatus,
}: {
  goal: SavingsGoal;
  closureStatus: ClosureResult;
}) {
  // The receiving account is read from the goal's own config, so the card needs no query.
  const {
    number,
    masterAccount: { institution },
  } = goal.config.sourceAccount;
  return (
    <Card variant="secondary">
      <ContentRow
        border
        logo={
          <IconContained
            name="internalTransfer"
            size={36}
            color="qz-color-category-nonSpending-internalTransfers"
            containerColor="qz-color-fill-iconContainer"
          />
        }
        label={`Withdrawal of ${formatCurrency({ amount: goal.currentCentsSaved })}`}
        description={`From ${goal.name}`}
      />
      <ContentRow
        logo={<InstitutionLogo institution={institution} size={36} />}
        label={{
          text: `Sent to ${formatShortAccountLabel({ accountName: institution.name, accountNumber: number })}`,
          numberOfLines: 2,
        }}
        description={TIMES[closureStatus]}
      />
    </Card>
  );
}
