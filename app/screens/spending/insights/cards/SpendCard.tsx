/*
 * Provides the common card for the insights: a title, the first few items and a button when there
 * are more. Callers supply the data and decide how an item is rendered and keyed, and
 * `TRANSACTION_ITEMS` does this for plain transactions. Depending on a flag, the button either
 * calls the caller's handler or expands the card in place.
 */
import { Fragment, useState, type ReactNode } from 'react';
import { Box, Card, CardText, CardTitle, toTestID } from '~/component-library';
import {
  TransactionRow,
  type TransactionRowProps,
} from '~/components/transactions/row/TransactionRow';
import { FooterButton } from '../../FooterButton';

export interface InsightProps<Viewer> {
  viewer: Viewer;
  /** Whether "See more" opens a separate screen instead of expanding the card. */
  isSpendingInsightsScreensOn: boolean;
}

interface Props<Item> {
  title: string;
  description?: string;
  data: readonly Item[];
  /**
   * `isLast` refers to the items on display, not to the full data, so the last visible row can
   * drop its border while collapsed.
   */
  renderItem: (item: Item, isLast: boolean) => ReactNode;
  keyExtractor: (item: Item) => string;
  numberToDisplay?: number;
  handleSeeMore: () => void;
  isSpendingInsightsScreensOn: boolean;
}

/** Shows the first items of a list, or nothing if the list is empty. */
export function SpendCard<Item>({
  title,
  description,
  data,
  numberToDisplay = 3,
  ...card
}: Props<Item>) {
  // The state must be set up before the early return, since hooks have to run in the same order on
  // every render.
  const [isExpanded, setIsExpanded] = useState(false);
  if (data.length === 0) return null;

  const shown = isExpanded ? data : data.slice(0, numberToDisplay);
  // With the flag on, nothing changes `isExpanded`, so the card stays short. The button needs more
  // than `numberToDisplay` items: by default 3 items show none and 4 do.
  const seeMore = card.isSpendingInsightsScreensOn
    ? card.handleSeeMore
    : () => setIsExpanded(!isExpanded);
  return (
    <Card
      mb={3}
      testID={toTestID(title)}
      title={<CardTitle title={title} />}
      text={description && <CardText description={description} />}
    >
      <Box bt={description ? 1 : 0} borderColor="qz-color-border-default">
        {shown.map((item, index) => (
          <Fragment key={card.keyExtractor(item)}>
            {card.renderItem(item, index === shown.length - 1)}
          </Fragment>
        ))}
      </Box>
      {data.length > numberToDisplay && (
        <FooterButton label={isExpanded ? 'See less' : 'See more'} onPress={seeMore} />
      )}
    </Card>
  );
}

/** Props for a `SpendCard` that lists transactions. */
export const TRANSACTION_ITEMS = {
  keyExtractor: ({ id }: { id: string }) => id,
  renderItem: (transaction: TransactionRowProps['transaction'], isLast: boolean) => (
    <TransactionRow transaction={transaction} isInCard hasBorder={!isLast} />
  ),
};
