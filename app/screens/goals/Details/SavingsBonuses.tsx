/*
 * Shows the bonuses earned so far as a single row. A tap opens a sheet that receives the same
 * total, in cents, together with the date of the next bonus, which the card itself doesn't
 * display.
 */
import { Card, ContentRow } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Props {
  bonusInfo: { totalAmountEarnedCents: number; nextBonusDate: string };
}

export const SavingsBonuses = ({ bonusInfo: { totalAmountEarnedCents, nextBonusDate } }: Props) => (
  <Card title="Savings bonuses">
    <ContentRow
      label="Bonuses earned"
      value={formatCurrency({ amount: totalAmountEarnedCents })}
      indicator="chevronRight"
      onPress={() =>
        void openModal(Route.AppModal_FinancialGoalBonusesEarnedSheet, {
          nextBonusDate,
          totalEarnedBonusesCents: totalAmountEarnedCents,
        })
      }
    />
  </Card>
);
