/*
 * Places the cards above the two category buttons and the link that opens the transaction's
 * details. The layout keeps no state: the intro, the highlighted button and the current
 * transaction come in as props. While the intro shows, the content stays mounted behind it but is
 * inert and takes no touches, so a card cannot be swiped by accident.
 */
import type { ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  LinkInline,
  Row,
  SafeAreaBox,
  ScrollBoxIfNeeded,
  useInertRef,
} from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';
import { ReviewCategoriesIntro } from '../ReviewCategoriesIntro';
import {
  type CategoryButtonsProps,
  ChangeCategoryButton,
  ConfirmCategoryButton,
} from './categoryButtons';

export interface Intro {
  /**
   * Passed on to the intro, which calls for its own removal.
   */
  showIntroScreen: boolean;
  dismissIntro: () => void;
}

interface Props extends Intro, CategoryButtonsProps {
  /**
   * Undefined if no card is left.
   */
  currentTransaction: CategoryReviewTransaction | undefined;
  /**
   * Used here only as a property of the tracked event.
   */
  categoryReviewV2Cohort: string;
  children: ReactNode;
}

const FILLING = { flexGrow: 1 };

/**
 * Adds the buttons, the “Manage Transaction” link and the intro to the cards. Both the current and
 * the legacy review use this layout.
 */
export function ReviewLayout({
  showIntroScreen,
  dismissIntro,
  currentTransaction,
  categoryReviewV2Cohort: cohort,
  children,
  ...buttons
}: Props) {
  const manageTransaction = () => {
    // The link stays on the screen when the pile is empty, and a press then does nothing.
    if (!currentTransaction) return;
    const { id: transactionId, category } = currentTransaction;
    trackEvent('Category Review Manage Transaction Pressed', {
      transactionId,
      currentCategory: category.label,
      cohort,
    });
    // Nothing waits for the modal, so the event above is tracked whether or not it opens.
    void openModal(Route.AppModal_TransactionDetail, { transactionId });
  };

  return (
    <SafeAreaBox
      flex={1}
      edges={['bottom']}
      overflow="hidden"
      backgroundColor="qz-color-surface-subtle"
    >
      <Box
        ref={useInertRef(showIntroScreen)}
        collapsable={false}
        flex={1}
        pointerEvents={showIntroScreen ? 'none' : 'auto'}
      >
        <ScrollBoxIfNeeded flex={1} flexGrow={1} contentContainerStyle={FILLING}>
          {children}
          <Row gap={3} justifyContent="center" alignItems="stretch">
            <ChangeCategoryButton {...buttons} />
            <ConfirmCategoryButton {...buttons} />
          </Row>
          <Box pv={3} alignItems="center">
            <LinkInline onPress={manageTransaction}>Manage Transaction</LinkInline>
          </Box>
        </ScrollBoxIfNeeded>
      </Box>
      {showIntroScreen && <ReviewCategoriesIntro dismissIntro={dismissIntro} />}
    </SafeAreaBox>
  );
}
