/*
 * Renders the amount options as a radio group of cards. It holds no selection of its own: the
 * caller passes the selected key, and a press reports the pressed key back through `onSelect`.
 */
import { Box, CardSectionHeader, CardSelectable, CardText } from '~/component-library';
import type { AmountOption, PossibleSelections } from '~/models/budget/amountOptions';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Props {
  /**
   * Keys must be unique, as they identify the cards for React and decide which one is selected.
   * Two recommended options would also share one test ID, because that ID replaces the key.
   */
  options: AmountOption[];
  selection: PossibleSelections;
  onSelect: (key: PossibleSelections) => void;
}

export const BudgetWorkflowSelectionCards = ({ options, selection, onSelect }: Props) => (
  <Box ph={3} pb={2} gap={2} accessibilityRole="radiogroup">
    {options.map(({ key, title, subtext, amount, recommended }) => (
      <CardSelectable
        key={key}
        control="radio"
        variant="secondary"
        cardContent="text"
        testID={`budget-workflow-selection-card-${recommended ? 'recommended' : key}`}
        sectionHeader={
          recommended ? <CardSectionHeader label="Recommended" variant="success" /> : undefined
        }
        text={
          <CardText headline={title} largeValue={formatWholeAmount(amount)} description={subtext} />
        }
        formProps={{
          selected: selection === key,
          // Reports every press, even on the card already selected, which lets the user reopen the
          // custom amount sheet.
          onPress: () => onSelect(key),
          accessibilityLabel: `Select ${title} option`,
          accessibilityHint: `Select this option to set your budget to ${formatWholeAmount(amount)}`,
        }}
      />
    ))}
  </Box>
);
