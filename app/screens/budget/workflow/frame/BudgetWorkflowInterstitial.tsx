/*
 * Renders the pause between two parts of the setup: three rows with the amounts chosen so far, one
 * of them emphasized, inside the usual step layout. The amounts come from the shared workflow
 * state rather than from props, so a caller supplies only the texts, the footer and the row to
 * emphasize.
 */
import type { ReactNode } from 'react';
import { Box, Card, Icon, type IconName, Row, Text } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useChosenAmounts } from '../state/workflowState';
import { BudgetWorkFlowTemplate } from './BudgetWorkFlowTemplate';

interface RowProps {
  label: string;
  icon: IconName;
  description: string;
  /**
   * In cents. Undefined means there is no amount to show yet, and the row then leaves its right
   * side empty. An amount of 0 is a real value and is shown, which is why the row compares with
   * `undefined` instead of testing for a truthy value.
   */
  value: number | undefined;
  isRowHighlighted: boolean;
}

export const BudgetInterstitialRow = ({
  label,
  icon,
  description,
  value,
  isRowHighlighted,
}: RowProps) => (
  <Card variant={isRowHighlighted ? 'emphasized' : 'secondary'}>
    <Row p={2} gap={2} alignItems="center" accessible>
      <Icon name={icon} />
      <Box flex={1}>
        <Text.LabelRegular weight="regular">{label}</Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
      </Box>
      {value !== undefined && <Text.LabelRegular>{formatWholeAmount(value)}</Text.LabelRegular>}
    </Row>
  </Card>
);

interface Props {
  highlightedRow: 'income' | 'bills' | 'remaining';
  headingText: string;
  paragraphText?: string | undefined;
  footer: ReactNode;
}

/** Shows the amounts chosen so far: earnings, bills, and the difference. */
export function BudgetWorkflowInterstitial({ highlightedRow, ...template }: Props) {
  // The three values are taken as they come; nothing is added up or subtracted here.
  const { earnings, bills, remaining } = useChosenAmounts();
  return (
    <BudgetWorkFlowTemplate {...template}>
      <Box ph={3} pb={2} gap={2}>
        <BudgetInterstitialRow
          label="Monthly Earnings"
          icon="addCircle"
          description="After taxes"
          value={earnings}
          isRowHighlighted={highlightedRow === 'income'}
        />
        <BudgetInterstitialRow
          label="Bills & Utilities"
          icon="removeCircle"
          description="Fixed expenses"
          value={bills}
          isRowHighlighted={highlightedRow === 'bills'}
        />
        <BudgetInterstitialRow
          label="Budget Remaining"
          icon="circleEqual"
          description="For Spending & Savings"
          value={remaining}
          isRowHighlighted={highlightedRow === 'remaining'}
        />
      </Box>
    </BudgetWorkFlowTemplate>
  );
}
