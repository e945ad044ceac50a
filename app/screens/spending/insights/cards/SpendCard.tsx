import { Fragment, useState, type ReactNode } from 'react';
import { Box, Card, CardText, CardTitle, toTestID } from '~/component-library';
import {
  TransactionRow,
  type TransactionRowProps,
} from '~/components/transactions/row/TransactionRow';
import { FooterButton } from '../../FooterButton';

export interface InsightProps<Viewer> {
  viewer: Viewer;
  /** "See more" opens a list of its own instead of unfolding the card. */
  isSpendingInsightsScreensOn: boolean;
}

interface Props<Item> {
  title: string;
  description?: string;
  data: readonly Item[];
  renderItem: (item: Item, isLast: boolean) => ReactNode;
  keyExtractor: (item: Item) => string;
  numberToDisplay?: number;
  handleSeeMore: () => void;
  isSpendingInsightsScreensOn: boolean;
}

/** The first few entries of a list. Without any there is no card. */
export function SpendCard<Item>({
  title,
  description,
  data,
  numberToDisplay = 3,
  ...card
}: Props<Item>) {
  const [isExpanded, setIsExpanded] = useState(false);
  if (data.length === 0) return null;

  const shown = isExpanded ? data : data.slice(0, numberToDisplay);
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

/** How the cards that list transactions draw and tell apart their entries. */
export const TRANSACTION_ITEMS = {
  keyExtractor: ({ id }: { id: string }) => id,
  renderItem: (transaction: TransactionRowProps['transaction'], isLast: boolean) => (
    <TransactionRow transaction={transaction} isInCard hasBorder={!isLast} />
  ),
};
