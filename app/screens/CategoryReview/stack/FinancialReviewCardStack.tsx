/*
 * Lays out the category review: a stack of cards, a progress line with an undo button, the two
 * category buttons and a link to manage the transaction. The first transaction drives everything
 * outside the cards, namely the spoken label, the button icon and the action handlers. One
 * `actions` object goes to the cards and the buttons alike, so a swipe and a press light the same
 * button and start the same work. While the intro is shown it is drawn last, and the review under
 * it is inert.
 */
import {
  Box,
  ButtonIcon,
  LinkInline,
  Row,
  SafeAreaBox,
  ScrollBoxIfNeeded,
  Text,
  useInertRef,
  useMediaQueries,
} from '~/component-library';
import { useAbTest } from '~/experiments/useAbTest';
import type { CategoryReviewTransaction } from '~/models/categoryReview/CategoryReviewTransaction';
import { hasV2UI } from '~/models/categoryReview/naming';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { ReviewCategoriesIntro } from '../ReviewCategoriesIntro';
import type { useIntro } from '../useIntro';
import { ChangeCategoryButton, ConfirmCategoryButton } from './categoryButtons';
import { FinancialReviewCard } from './FinancialReviewCard';
import { type ReviewActions, useFinancialReviewCardActions } from './useFinancialReviewCardActions';

/**
 * `showIntroScreen`, `dismissIntro` and `playAnimation` come in through the return type of
 * `useIntro`; the naming and the callbacks come from `ReviewActions`.
 */
interface Props extends ReviewActions, ReturnType<typeof useIntro> {
  /** At least one; the first lies on top. */
  transactions: CategoryReviewTransaction[];
  totalTransactionCount: number;
  reviewedTransactionCount: number;
  isLegacy?: boolean;
  /**
   * The drawn card with this id gets `undo`; null or undefined matches no card.
   */
  undoTransactionWithId?: string | null;
  /**
   * Without it the undo button is not drawn, however many transactions have been reviewed.
   */
  previousTransaction?: () => void;
}

/** The others lie exactly under these, and can't be seen. */
const DRAWN_CARDS = 3;
/**
 * From this many reviewed on, the line under the card drops the total. With 12 in all, 9 reviewed
 * reads "10 of 12" and 10 reviewed reads "10 reviewed".
 */
const FIRST_STACK = 10;
/**
 * Taken off the screen width for both sides together: a screen 390 wide gives a card 342 wide.
 */
const BESIDE_CARD = 48;
const FILLING = { flexGrow: 1 };

export function FinancialReviewCardStack(props: Props) {
  const {
    transactions,
    reviewedTransactionCount: reviewed,
    naming,
    isLegacy = false,
    showIntroScreen,
    previousTransaction,
  } = props;
  // Relies on the list not being empty; the hooks and labels below read fields of `top` without a
  // check.
  const top = transactions[0]!;
  const cohort = useAbTest('categoryReviewV2');
  const actions = useFinancialReviewCardActions(top, cohort, props);
  // The top card decides the height for the whole stack, so cards of both designs keep one size
  // while they lie together. A card 342 wide is about 363 high with the V2 design and about 352
  // without it. In legacy mode this value also sets the face of each card; otherwise each card
  // asks for its own.
  const v2UI = hasV2UI(naming, top, cohort);
  const cardWidth = useMediaQueries().screenWidth - BESIDE_CARD;
  const cardHeight = cardWidth * (v2UI ? 1.06 : 1.03);

  // Cards are keyed by transaction id, so when the top one goes, the next keeps its component and
  // merely moves from index 1 to 0. The opening animation is limited to the top card before
  // anything has been reviewed. Undo is disabled while a card is animating away, as the list is
  // about to change then.
  return (
    <SafeAreaBox
      flex={1}
      edges={['bottom']}
      overflow="hidden"
      backgroundColor="qz-color-surface-subtle"
    >
      <Box
        ref={useInertRef(showIntroScreen)}
        flex={1}
        pointerEvents={showIntroScreen ? 'none' : 'auto'}
      >
        <ScrollBoxIfNeeded flex={1} flexGrow={1} contentContainerStyle={FILLING}>
          <Box flexGrow={1} pt={2} alignItems="center" justifyContent="center">
            <Box
              width={cardWidth}
              height={cardHeight}
              role="group"
              accessibilityLabel={`Transaction for ${top.name} on ${top.date} for ${formatCurrency({ amount: top.amount })} in the category ${top.category.label}`}
            >
              {transactions.slice(0, DRAWN_CARDS).map((transaction, index) => (
                <FinancialReviewCard
                  key={transaction.id}
                  {...{ transaction, index, cardWidth, cardHeight, actions }}
                  displayedShortName={naming.displayedName(transaction, cohort)}
                  v2UI={isLegacy ? v2UI : hasV2UI(naming, transaction, cohort)}
                  hasContainedIcon={isLegacy}
                  playAnimation={props.playAnimation && reviewed === 0 && index === 0}
                  undo={transaction.id === props.undoTransactionWithId}
                />
              ))}
            </Box>
            <Row width={cardWidth} height={48} alignItems="center">
              {previousTransaction && reviewed > 0 && (
                <ButtonIcon
                  icon="undo"
                  accessibilityLabel="Go back to the previous transaction"
                  isDisabled={actions.animateTransactionWithId !== null}
                  onPress={previousTransaction}
                />
              )}
              <Text.LabelSmall flex={1} align="right" color="qz-color-text-subtle">
                {reviewed >= FIRST_STACK
                  ? `${reviewed} reviewed`
                  : `${reviewed + 1} of ${props.totalTransactionCount}`}
              </Text.LabelSmall>
            </Row>
          </Box>
          <Row gap={3} justifyContent="center" alignItems="stretch">
            <ChangeCategoryButton
              isSelected={actions.selectedButton === 'changeButton'}
              onPress={actions.onPressChangeCategory}
            />
            <ConfirmCategoryButton
              iconKey={top.category.iconKey}
              iconColor={top.category.color}
              isSelected={actions.selectedButton === 'confirmButton'}
              onPress={actions.onPressConfirmCategory}
            />
          </Row>
          <Box pv={3} alignItems="center">
            <LinkInline onPress={actions.onManageTransaction}>Manage Transaction</LinkInline>
          </Box>
        </ScrollBoxIfNeeded>
      </Box>
      {showIntroScreen && <ReviewCategoriesIntro dismissIntro={props.dismissIntro} />}
    </SafeAreaBox>
  );
}
