import { Fragment, type ReactNode } from 'react';
import { Box, Row, Text, useAccidentalPressGuard, useMediaQueries } from '~/component-library';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';
import type { CardProps } from './DraggableCard';

export interface Pile {
  /** The first transaction is on top. */
  transactions: CategoryReviewTransaction[];
  totalTransactionCount: number;
  reviewedTransactionCount: number;
  playAnimation: boolean;
}

export interface PileProps
  extends
    Pile,
    Pick<
      CardProps,
      | 'selectedButton'
      | 'setSelectedButton'
      | 'swipe'
      | 'onPressCardCategory'
      | 'onCorrectName'
      | 'trackCardPressAttempt'
    > {
  v2UI: boolean;
  animateTransactionWithId: string | null;
}

interface Props extends PileProps {
  renderCard: (card: CardProps) => ReactNode;
  /** Shown to the left of the progress text, such as “3 of 10”. */
  control?: ReactNode;
}

/** The number of cards to render. Further cards would be completely hidden behind these. */
const DRAWN_CARDS = 3;
const FIRST_STACK = 10;
const BESIDE_CARD = 48;

export function CardPile(props: Props) {
  const { transactions, reviewedTransactionCount: reviewed, renderCard } = props;
  const cardWidth = useMediaQueries().screenWidth - BESIDE_CARD;
  const cardHeight = cardWidth * (props.v2UI ? 1.06 : 1.03);
  // In a later stack, `reviewed` also counts the cards of earlier stacks, but
  // `totalTransactionCount` does not.
  const isLaterStack = reviewed + transactions.length > props.totalTransactionCount;
  const [top] = transactions;
  useAccidentalPressGuard(top?.id);
  if (!top) return null;

  const toCard = (transaction: CategoryReviewTransaction, index: number): CardProps => ({
    transaction,
    index,
    cardWidth,
    cardHeight,
    animateNextTransaction: transaction.id === props.animateTransactionWithId,
    playAnimation: props.playAnimation && reviewed === 0 && index === 0,
    // `selectedButton` changes during a drag. Only the top card gets it, so that the cards below do
    // not render again.
    selectedButton: index === 0 ? props.selectedButton : null,
    setSelectedButton: props.setSelectedButton,
    swipe: props.swipe,
    onPressCardCategory: props.onPressCardCategory,
    onCorrectName: props.onCorrectName,
    trackCardPressAttempt: props.trackCardPressAttempt,
  });

  return (
    <Box flexGrow={1} pt={2} alignItems="center" justifyContent="center">
      <Box
        width={cardWidth}
        height={cardHeight}
        role="group"
        accessibilityLabel={`Transaction for ${top.name} on ${top.date} for ${formatCurrency({ amount: top.amount })} in the category ${top.category.label}`}
      >
        {transactions.slice(0, DRAWN_CARDS).map((transaction, index) => (
          <Fragment key={transaction.id}>{renderCard(toCard(transaction, index))}</Fragment>
        ))}
      </Box>
      <Row width={cardWidth} height={48} alignItems="center">
        {props.control}
        <Text.LabelSmall flex={1} align="right" color="qz-color-text-subtle">
          {reviewed >= FIRST_STACK || isLaterStack
            ? `${reviewed} reviewed`
            : `${reviewed + 1} of ${props.totalTransactionCount}`}
        </Text.LabelSmall>
      </Row>
    </Box>
  );
}
