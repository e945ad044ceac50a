/*
 * Combines the draggable frame with the card's face and memoizes both, so that a card renders
 * again only if its own props or the state its hooks use change.
 */
import { memo } from 'react';
import { Icon } from '~/component-library';
import { CardFace, type FaceProps } from './CardFace';
import { type CardProps, DraggableCard } from './DraggableCard';
import { useFinancialReviewCardRenderDetails } from './useFinancialReviewCardRenderDetails';

/**
 * Has its own memo because `renderFace` is a new function on each render of the frame.
 */
const MemoizedReviewTransactionCategory = memo(function ReviewTransactionCategory(face: FaceProps) {
  const { displayedShortName, v2UI } = useFinancialReviewCardRenderDetails(face.transaction);
  const { iconKey, color } = face.transaction.category;
  return (
    <CardFace
      {...face}
      {...{ displayedShortName, v2UI }}
      icon={<Icon name={iconKey} color={color} />}
    />
  );
});

export const MemoizedFinancialReviewCard = memo(function FinancialReviewCard(card: CardProps) {
  return (
    <DraggableCard
      {...card}
      undo={false}
      renderFace={(face) => <MemoizedReviewTransactionCategory {...face} />}
    />
  );
});
