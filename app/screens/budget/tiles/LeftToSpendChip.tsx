/*
 * Shows a chip over the spending tile that sums up how the month stands, and opens the info modal
 * with the same figures when pressed. Past months take their text from the percentage, the current
 * month from the amount remaining.
 */
import { Chip } from '~/component-library';
import { BudgetTileLabel } from '~/models/budget/budgetConstants';
import {
  getChipIcon,
  getChipVariant,
  getCurrentMonthChipLabel,
  getPastMonthChipLabel,
} from '~/models/budget/budgetTile';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

interface Props {
  amount: number;
  totalAmount: number;
  spentPercent: number;
  isPastMonth: boolean;
  selectedTimePeriod: TimePeriod;
}

export function LeftToSpendChip({ amount, totalAmount, ...standing }: Props) {
  // Negative when overspent: a total of 300 with 350 spent gives -50.
  const amountRemaining = totalAmount - amount;
  const chipText = standing.isPastMonth
    ? getPastMonthChipLabel(standing)
    : getCurrentMonthChipLabel({ amountRemaining });
  // An empty label means there is nothing to say, so no chip is drawn and the modal cannot be
  // opened from here.
  if (!chipText) return null;

  return (
    <Chip
      position="absolute"
      top={12}
      right={12}
      testID="spending-chip"
      label={chipText}
      variant={getChipVariant(standing)}
      iconRight={getChipIcon(standing)}
      onPress={() =>
        void openModal(Route.AppModal_BudgetExperienceInfoModal, {
          ...standing,
          amountRemaining,
          chipText,
          label: BudgetTileLabel.SPENDING,
        })
      }
    />
  );
}
