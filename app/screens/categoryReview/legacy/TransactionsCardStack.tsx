/*
 * Fills the shared card pile with legacy cards and adds a button for going back.
 */
import { memo } from 'react';
import { ButtonIcon } from '~/component-library';
import { CardPile, type PileProps } from '../stack/CardPile';
import { MemoizedCategoryReviewCard } from './CategoryReviewCard';

interface Props extends PileProps {
  /**
   * Marks the one card that is to be brought back. With null, no card gets the undo flag.
   */
  undoTransactionWithId: string | null;
  previousTransaction: () => void;
}

export const MemoizedTransactionsCardStack = memo(function TransactionsCardStack({
  undoTransactionWithId,
  previousTransaction,
  ...pile
}: Props) {
  // The button appears once something has been reviewed, and is disabled while a card is being
  // animated, so going back cannot interrupt that.
  return (
    <CardPile
      {...pile}
      renderCard={(card) => (
        <MemoizedCategoryReviewCard
          {...card}
          v2UI={pile.v2UI}
          undo={card.transaction.id === undoTransactionWithId}
        />
      )}
      control={
        pile.reviewedTransactionCount > 0 && (
          <ButtonIcon
            icon="undo"
            accessibilityLabel="Go back to the previous transaction"
            isDisabled={pile.animateTransactionWithId !== null}
            onPress={previousTransaction}
          />
        )
      }
    />
  );
});
