/*
 * Shows the spending budget and the savings target side by side, each as a button that opens the
 * edit modal for that amount. The modal receives the whole split together with `onDone`, through
 * which the new split returns to the owner of the state.
 */
import { Box, Pressable, Row, Text } from '~/component-library';
import type { Split } from '~/models/budget/spendingSavingSplit';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { COLORS } from './COLORS';

/**
 * `openedWith` must match the split's field names without `Cents`, and `as const` keeps it a
 * literal type so that the lookup below is checked. `spoken` is used for the accessibility texts.
 */
const FLAVOURS = [
  {
    openedWith: 'spendingBudget',
    caption: 'Spending Budget',
    spoken: 'Spending budget',
    colors: COLORS.spending,
    side: 'flex-start',
  },
  {
    openedWith: 'savingsTarget',
    caption: 'Savings Target',
    spoken: 'Savings target',
    colors: COLORS.savings,
    side: 'flex-end',
  },
] as const;

/**
 * Serves both as these props and as the modal's parameters. `onDone` takes both amounts at once,
 * so neither can change without the other.
 */
export interface SplitToEdit extends Split {
  totalAmountToAllocateCents: number;
  onDone: (split: Split) => void;
}

export const SavingsTargetInputs = (split: SplitToEdit) => (
  <Row justifyContent="space-between" wrap gap={2}>
    {FLAVOURS.map(({ openedWith, caption, spoken, colors, side }) => {
      // Picks the field by name: `spendingBudget` reads `spendingBudgetCents`.
      const amount = formatWholeAmount(split[`${openedWith}Cents`]);
      return (
        <Pressable
          key={openedWith}
          flexGrow={1}
          alignItems={side}
          accessibilityLabel={`${spoken}: ${amount}`}
          accessibilityHint={`Tap to set your ${spoken.toLowerCase()}`}
          onPress={() =>
            void openModal(Route.AppModal_Budget_Workflow_EditSavingsTargetModal, {
              ...split,
              openedWith,
            })
          }
        >
          <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
          <Box>
            <Text.HeadingLarge color={colors.text}>{amount}</Text.HeadingLarge>
            <Box height={2} mt={0.25} backgroundColor={colors.underline} style={{ opacity: 0.5 }} />
          </Box>
        </Pressable>
      );
    })}
  </Row>
);
