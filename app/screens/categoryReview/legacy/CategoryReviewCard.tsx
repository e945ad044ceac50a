/*
 * Adapts the shared draggable card to the legacy review by giving it a face with the category's
 * icon and color. The card handles movement, and the face only draws.
 */
import { memo } from 'react';
import { IconContained } from '~/component-library';
import { LEGACY_NAMING } from '~/models/categoryReview/naming';
import { CardFace, type FaceProps } from '../stack/CardFace';
import { type CardProps, DraggableCard } from '../stack/DraggableCard';
import { useFinancialReviewCardRenderDetails } from '../stack/useFinancialReviewCardRenderDetails';

/**
 * Reads the category without a null check, so the transaction must already have one filled in.
 */
const MemoizedTransactionCard = memo(function TransactionCard(face: FaceProps & { v2UI: boolean }) {
  const { displayedShortName } = useFinancialReviewCardRenderDetails(
    face.transaction,
    LEGACY_NAMING,
  );
  const { iconKey, color } = face.transaction.category;
  return (
    <CardFace
      {...face}
      displayedShortName={displayedShortName}
      icon={
        <IconContained
          name={iconKey}
          size={32}
          variant="spendingCategory"
          color="qz-color-icon-alwaysDark"
          containerColor={color}
        />
      }
    />
  );
});

/**
 * Takes v2UI out of the card's props and hands it to the face. Although renderFace is new on each
 * render, the memoized face can skip drawing while its props are equal.
 */
export const MemoizedCategoryReviewCard = memo(function CategoryReviewCard({
  v2UI,
  ...card
}: CardProps & { undo: boolean; v2UI: boolean }) {
  return (
    <DraggableCard
      {...card}
      renderFace={(face) => <MemoizedTransactionCard {...face} v2UI={v2UI} />}
    />
  );
});
