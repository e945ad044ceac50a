/*
 * Picks the component for a card by its `__typename` and binds the list's handlers to that card.
 * The backend can send kinds that the app does not know, so both rendering and `isSupported` treat
 * a missing entry as normal: they log a warning and give null or false. Callers can use
 * `isSupported` to drop such cards beforehand.
 */
import type { ReactNode } from 'react';
import { Box } from '~/component-library';
import { logger } from '~/utilities/logger/logger';
import { GenericTodoCard } from './GenericTodoCard';
import { MonthlySpendReviewTodoCard } from './MonthlySpendReviewTodoCard';
import { ReviewTransactionsTodoCard } from './ReviewTransactionsTodoCard';
import type { CardOfKind, TodoCardData, TodoCardProps } from './TodoCardProps';
import { CategorizeTransactionTodoCard, CheckClearedTodoCard } from './transactionCards';

type KindName = TodoCardData['__typename'];

type Kind<Name> = ((props: TodoCardProps<Name>) => ReactNode) & {
  /**
   * Left out by kinds that can render whatever data their card has.
   */
  isSupported?: (card: CardOfKind<Name>) => boolean;
};

/**
 * The mapped type demands an entry for each `__typename` in the query's type, so a kind added to
 * the query does not compile until it has a component here.
 */
const KINDS: { [Name in KindName]: Kind<Name> } = {
  CheckClearedCard: CheckClearedTodoCard,
  CategorizeTransactionCard: CategorizeTransactionTodoCard,
  ReviewTransactionsCard: ReviewTransactionsTodoCard,
  MonthlySpendReviewCard: MonthlySpendReviewTodoCard,
  GenericTodoCard,
};

/** Returns undefined for a kind of card that this version of the app does not know. */
const kindOf = (card: TodoCardData) => KINDS[card.__typename] as Kind<KindName> | undefined;

/**
 * Logs the id and kind but not the card's contents.
 */
const warn = ({ id, __typename }: TodoCardData) =>
  logger.warn('Unable to render TodoCard', { card: { id, __typename } });

interface Props {
  card: TodoCardData;
  handleDismiss: (card: TodoCardData) => void;
  handleFulfill: (card: TodoCardData) => void;
}

export function TodoCard({ card, handleDismiss, handleFulfill }: Props) {
  const Body = KINDS[card.__typename] as Kind<KindName> | undefined;
  if (!Body) {
    warn(card);
    return null;
  }
  return (
    <Box backgroundColor="qz-color-fill-default">
      <Body
        card={card}
        onDismiss={() => handleDismiss(card)}
        onFulfill={() => handleFulfill(card)}
      />
    </Box>
  );
}

TodoCard.isSupported = (card: TodoCardData): boolean => {
  const kind = kindOf(card);
  if (!kind) warn(card);
  // A known kind without a check of its own counts as supported.
  return kind !== undefined && (kind.isSupported?.(card) ?? true);
};
