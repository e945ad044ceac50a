/*
 * Each preview puts its own content into the same `Widget` frame, so the pictures share their
 * height, padding and title style and differ in width and content. They take no props and read no
 * state, so their figures can only be changed here.
 */
import type { ReactNode } from 'react';
import { Box, Icon, ProgressBar, ProgressRingCategory, Row, Text } from '~/component-library';

// Pictures of the widgets. All their data is made up.
const Widget = ({
  title,
  width,
  children,
}: {
  title: string;
  /**
   * The height is fixed at 132, so a width of 132 gives a square widget.
   */
  width: number;
  /**
   * `space-between` puts a single child at the bottom and spreads several over the height below
   * the title.
   */
  children: ReactNode;
}) => (
  <Box
    width={width}
    height={132}
    p={1.75}
    justifyContent="space-between"
    color="qz-color-fill-default"
    borderRadius="qz-dimension-border-radius-large"
  >
    <Text.CaptionRegular color="qz-color-text-subtle">{title}</Text.CaptionRegular>
    {children}
  </Box>
);

/**
 * The names serve as React keys, so no two bills may share one. The amounts are finished text and
 * are not formatted again.
 */
const BILLS = [
  ['Water', '$62'],
  ['Mobile plan', '$45'],
  ['Rent', '$1,450'],
];

/**
 * The negative margin pulls the widget to the left, where a parent that hides its overflow cuts it
 * off. The rings are aligned to the right end to stay in the visible part.
 */
export const CutOffBudgetPreview = () => (
  <Box ml={-4}>
    <Widget title="" width={132}>
      <Row gap={1} justifyContent="flex-end" mb={3}>
        <ProgressRingCategory
          size="small"
          category="education"
          categoryColor="spendingEducation"
          progress={0.6}
        />
        <ProgressRingCategory
          size="small"
          category="diningDrinks"
          categoryColor="spendingDiningDrinks"
          progress={0.35}
        />
      </Row>
    </Widget>
  </Box>
);

/**
 * The title and all the bills share the frame's fixed height, so a longer list may not fit.
 */
export const UpcomingBillsPreview = () => (
  <Box mr={2}>
    <Widget title="Upcoming bills" width={200}>
      {BILLS.map(([name, amount]) => (
        <Row key={name} justifyContent="space-between">
          <Text.ParagraphRegular>{name}</Text.ParagraphRegular>
          <Text.LabelSmall>{amount}</Text.LabelSmall>
        </Row>
      ))}
    </Widget>
  </Box>
);

export const PaydayPreview = () => (
  <Widget title="Payday in 8 days" width={140}>
    <Icon name="money" color="qz-color-icon-semantic-success" />
    <Text.HeadingSmall>$1,240</Text.HeadingSmall>
  </Widget>
);

export const BudgetPreview = () => (
  <Widget title="Left for spending" width={140}>
    <Text.HeadingSmall>$612</Text.HeadingSmall>
    <ProgressBar progress={68} />
  </Widget>
);
