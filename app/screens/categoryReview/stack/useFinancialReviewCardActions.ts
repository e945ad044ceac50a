/*
 * Turns swipes and presses on the top card into a confirmation or a change of category, and tracks
 * them. Both ways end in `leave`, which starts the slide, waits, and then reports the card as
 * done. A confirmation sends the approval while the card leaves, whereas a change opens a sheet
 * and the card leaves when that sheet calls `onRequestClose`. `isLeaving` is shared by both, so
 * neither can start while a card is on its way out.
 */
import { useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { useAbTest } from '~/experiments/useAbTest';
import type { Naming } from '~/models/categoryReview/naming';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useLatestCallback } from '~/utilities/react/useLatestCallback';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { sleep } from '~/utilities/timing/sleep';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';
import type { Approval } from '../useApprovals';
import { LEAVE_MS, type SelectedButton, type SwipeDirection } from './useTransactionCardGestures';

export interface ReviewActions {
  approve: (id: string, approval: Approval) => void;
  nextTransaction: (id: string) => void;
  /**
   * Called if an approval fails, to undo `nextTransaction`.
   */
  returnTransaction: (id: string) => void;
}

/**
 * The times from a change of category until the card slides out, and until the next card follows.
 * They leave the category sheet time to close.
 */
const LEAVE_AFTER_CHANGE_MS = 200;
const NEXT_AFTER_CHANGE_MS = 1000;

export function useFinancialReviewCardActions(
  card: CategoryReviewTransaction | undefined,
  naming: Naming,
  { approve, nextTransaction, returnTransaction }: ReviewActions,
) {
  const cohort = useAbTest('categoryReviewV2');
  const [selectedButton, setSelectedButton] = useState<SelectedButton>(null);
  const [animateTransactionWithId, setAnimateTransactionWithId] = useState<string | null>(null);
  // A ref, so that a second press is ignored even if it arrives before the next render.
  const isLeaving = useRef(false);
  // `leave` sleeps before it calls this, and the screen may be gone by then.
  const finish = useWhileMounted(nextTransaction);

  const namesOf = (named: CategoryReviewTransaction) => ({
    cohort,
    originalDescription: named.longName,
    nameSource: naming.nameSource(named, cohort),
    pending: named.pending,
  });
  // Undefined without a card.
  const getEventData = () =>
    card && {
      ...namesOf(card),
      transactionId: card.id,
      currentCategory: card.category.label,
      category: card.category.label,
      suggestedName: naming.suggestedName(card, cohort),
    };

  // Both times count from the call. A confirmation uses 0 and 300, so the slide starts at once and
  // the card is done after 300 ms. A change uses 200 and 1000, so the slide starts after 200 ms
  // and the second sleep lasts 800 ms.
  async function leave(id: string, startMs: number, endMs: number): Promise<void> {
    // Set before the first `await`, so it already holds when the press handler returns.
    isLeaving.current = true;
    if (startMs > 0) await sleep(startMs);
    setAnimateTransactionWithId(id);
    await sleep(endMs - startMs);
    setAnimateTransactionWithId(null);
    // Cleared together with the removal of the card, so that the next card does not start with a
    // highlighted button.
    setSelectedButton(null);
    finish(id);
    isLeaving.current = false;
  }

  const confirm = useLatestCallback(() => {
    if (!card || isLeaving.current) return;
    const { id } = card;
    setSelectedButton('confirmButton');
    trackEvent('Category Review Confirmed', getEventData());
    // The request and the slide run side by side. `left` is the promise of this very slide, so a
    // card that comes back cannot be removed again by its own `leave`.
    approve(id, { left: leave(id, 0, LEAVE_MS), bringBack: () => returnTransaction(id) });
  });

  const changeCategory = useLatestCallback(() => {
    if (!card || isLeaving.current) return;
    // Removes the highlight from the button now, because `onRequestClose` is not called if the user
    // closes the sheet without a choice.
    setSelectedButton(null);
    void openModal(Route.AppModal_ChangeTransactionCategoryBottomSheet, {
      transaction: card,
      feedbackSource: 'transaction_review',
      categoryReviewEventData: {
        ...namesOf(card),
        suggestedName: card.merchantShortName || card.name,
      },
      onRequestClose() {
        // `card` is the one for which the sheet was opened, even if another has become current
        // since.
        if (!isLeaving.current) void leave(card.id, LEAVE_AFTER_CHANGE_MS, NEXT_AFTER_CHANGE_MS);
      },
    });
  });

  // A card that returns to the center only loses its highlight.
  const swipes = { right: confirm, left: changeCategory, recenter: () => setSelectedButton(null) };
  return {
    selectedButton,
    setSelectedButton,
    isConfirmCategoryButtonSelected: selectedButton === 'confirmButton',
    isChangeCategoryButtonSelected: selectedButton === 'changeButton',
    animateTransactionWithId,
    swipe: useLatestCallback((direction: SwipeDirection) => swipes[direction]()),
    onPressConfirmCategory: confirm,
    onPressChangeCategory: changeCategory,
    onPressCardCategory: changeCategory,
    onCorrectName: useLatestCallback(() =>
      trackEvent('Category Review Name Corrected', getEventData()),
    ),
    trackCardPressAttempt: useLatestCallback(() =>
      trackEvent('Category Review Card Pressed', getEventData()),
    ),
  };
}
