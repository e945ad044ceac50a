/*
 * Shows one line of the expense summary: a label, the number of selected charges, a few
 * overlapping logos and the amount. Charges beyond the logo limit are counted in a final disc. The
 * row is a single element for screen readers, with the logos hidden because the count already
 * covers them.
 */
import { Box, Row, ServiceLogo, Text } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { Charge } from '../state/atoms';

const MOST_LOGOS = 3;

/**
 * The negative margin makes each disc overlap the one before it. The surrounding row has a left
 * padding of the same size, which makes up for the shift of the first disc.
 */
const DISC = {
  b: 2,
  borderColor: 'qz-component-badge-border',
  borderRadius: 'qz-dimension-border-radius-round',
  ml: -1.75,
} as const;

interface Props {
  label: string;
  amount: number;
  subscriptions: Charge[];
  border?: boolean;
}

export function BudgetWorkflowContentRow({ label, amount, subscriptions, border }: Props) {
  // Zero or negative when all logos fit, and then no counter is drawn: 5 charges give "+2", 3 give
  // 0 and 2 give -1. The counter's minimum width of 32 matches a 28 logo with a border of 2 on
  // each side.
  const further = subscriptions.length - MOST_LOGOS;
  return (
    <Row
      p={2}
      gap={1.5}
      alignItems="center"
      bb={border ? 1 : 0}
      borderColor="qz-color-border-default"
      accessible
    >
      <Box flex={1}>
        <Text.ParagraphLarge numberOfLines={1}>{label}</Text.ParagraphLarge>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          {subscriptions.length} selected
        </Text.ParagraphRegular>
      </Box>
      <Row pl={1.75} accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
        {subscriptions.slice(0, MOST_LOGOS).map(({ id, subscription }) => (
          <Box key={id} {...DISC}>
            <ServiceLogo subscription={subscription} size={28} />
          </Box>
        ))}
        {further > 0 && (
          <Box
            {...DISC}
            minWidth={32}
            alignItems="center"
            justifyContent="center"
            backgroundColor="qz-color-fill-subtle"
          >
            <Text.CaptionRegular weight="demibold">+{further}</Text.CaptionRegular>
          </Box>
        )}
      </Row>
      <Text.LabelRegular>{formatWholeAmount(amount)}</Text.LabelRegular>
    </Row>
  );
}
