/*
 * Lists the transactions of one day for review. A long list starts closed, with a faded row and a
 * “View all” button at its end, and the card's own buttons appear once all rows are visible.
 * `isExpanded` only goes from false to true, so a list stays open while the card is mounted.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box, BoxGradient, convertToRgba, useTheme } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { logger } from '~/utilities/logger/logger';
import { BottomButtons } from './BottomButtons';
import { ButtonGroup } from './ButtonGroup';
import { CardTitleRow, toBadgeDate } from './CardTitleRow';
import type { CardOfKind, TodoCardProps } from './TodoCardProps';
import { ReviewTransactionsTodoCard_DetailsFragmentDoc } from './TodoCardsList.generated';
import { openTransaction, TransactionRow } from './TransactionRow';

/**
 * Number of rows at full strength while the list is closed; one more is shown faded.
 */
const SHOWN_CLOSED = 3;
const FADED = { opacity: 0.4 };

const getDetails = ({ details }: CardOfKind<'ReviewTransactionsCard'>) =>
  getFragment(ReviewTransactionsTodoCard_DetailsFragmentDoc, details);

export function ReviewTransactionsTodoCard({
  card,
  ...handlers
}: TodoCardProps<'ReviewTransactionsCard'>) {
  const [isExpanded, setIsExpanded] = useState(false);
  const fill = useTheme().color('qz-color-fill-default');
  const details = getDetails(card);
  // Comes after the hooks, which must run on each render. `isSupported` below tests the same
  // condition, so a caller that filters with it does not get here.
  if (!details?.transactions.length) {
    logger.error('Cannot render ReviewTransactionsTodoCard with empty transactions list');
    return null;
  }
  const { transactions, date } = details;
  // Doubles as the sign that the list is closed. With 3 transactions index 3 is undefined, so all
  // rows and the card's buttons show at once. With 5, three rows are followed by the fourth faded,
  // and the fifth appears after expanding.
  const faded = isExpanded ? undefined : transactions[SHOWN_CLOSED];
  // While the list is closed, a tap on a row expands it too; rows open their transaction
  // afterwards. The gradient ignores touches, so the faded row beneath it can still be pressed.
  const expand = () => setIsExpanded(true);
  return (
    <>
      <CardTitleRow title={card.config.title} badgeText={toBadgeDate(date)} />
      {(faded ? transactions.slice(0, SHOWN_CLOSED) : transactions).map((transaction) => (
        <TransactionRow
          key={transaction.id}
          transaction={transaction}
          onPress={faded ? expand : () => openTransaction(transaction)}
        />
      ))}
      {faded ? (
        <>
          <Box>
            <Box style={FADED}>
              <TransactionRow transaction={faded} onPress={expand} />
            </Box>
            <BoxGradient
              style={StyleSheet.absoluteFill}
              colors={[convertToRgba(fill, 0), fill]}
              pointerEvents="none"
            />
          </Box>
          <ButtonGroup buttons={[{ label: 'View all', isPrimary: true, onPress: expand }]} />
        </>
      ) : (
        <BottomButtons config={card.config} {...handlers} />
      )}
    </>
  );
}

ReviewTransactionsTodoCard.isSupported = (card: CardOfKind<'ReviewTransactionsCard'>): boolean =>
  Boolean(getDetails(card)?.transactions.length);
