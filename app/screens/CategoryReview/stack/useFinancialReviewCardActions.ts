/*
 * Holds what a user can do with the top card, whether by button or by swipe, and the state that
 * lights the buttons and sends the card off. Confirming and changing the category both end in
 * `leave`, which starts the animation, waits, clears the state and only then asks for the next
 * transaction. A ref locks both paths while a card is leaving. Analytics events take their data
 * from the card of the current render.
 */
import { useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import type { CategoryReviewTransaction } from '~/models/categoryReview/CategoryReviewTransaction';
import type { Naming } from '~/models/categoryReview/naming';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { sleep } from '~/utilities/timing/sleep';
import type { Approval } from '../useApprovals';
import { LEAVE_MS, type SelectedButton, type SwipeDirection } from './useTransactionCardGestures';

export interface ReviewActions {
  naming: Naming;
  approve: (id: string, approval: Approval) => void;
  nextTransaction: (id: string) => void;
  returnTransaction: (id: string) => void;
}

/** After a change the sheet closes first, and the card is seen with its new category. */
const LEAVE_AFTER_CHANGE_MS = 200;
/**
 * Counted from the start of `leave`, not from the start of the animation: the card starts moving
 * at 200 ms and the next one is asked for 800 ms later.
 */
const NEXT_AFTER_CHANGE_MS = 1000;

export function useFinancialReviewCardActions(
  card: CategoryReviewTransaction,
  cohort: string,
  { naming, approve, nextTransaction, returnTransaction }: ReviewActions,
) {
  const [selectedButton, setSelectedButton] = useState<SelectedButton>(null);
  const [animateTransactionWithId, setAnimateTransactionWithId] = useState<string | null>(null);
  // Two presses can arrive before the screen is drawn again.
  const isLeaving = useRef(false);

  // Shared by the events here and the data handed to the category sheet, which adds a
  // `suggestedName` of its own.
  const names = {
    cohort,
    originalDescription: card.longName,
    nameSource: naming.nameSource(card, cohort),
    pending: card.pending,
  };
  const eventData = {
    ...names,
    transactionId: card.id,
    currentCategory: card.category.label,
    category: card.category.label,
    suggestedName: naming.suggestedName(card, cohort),
  };

  // Both times count from the call, so the second sleep is only the difference. `card` is the one
  // from the render in which the action began, so the ids stay right even if the screen is drawn
  // again during the waits.
  async function leave(startMs: number, endMs: number): Promise<void> {
    // Set before the first await, so a second press in the same tick already finds it. It is
    // released last, after `nextTransaction` has been called.
    isLeaving.current = true;
    if (startMs > 0) await sleep(startMs);
    setAnimateTransactionWithId(card.id);
    await sleep(endMs - startMs);
    setAnimateTransactionWithId(null);
    setSelectedButton(null);
    nextTransaction(card.id);
    isLeaving.current = false;
  }

  // `leave` starts while the argument is being built, so `approve` receives a promise that is
  // already running and resolves once the card has gone. `bringBack` lets the receiver return this
  // very transaction.
  function confirm(): void {
    if (isLeaving.current) return;
    setSelectedButton('confirmButton');
    trackEvent('Category Review Confirmed', eventData);
    approve(card.id, { left: leave(0, LEAVE_MS), bringBack: () => returnTransaction(card.id) });
  }

  function changeCategory(): void {
    if (isLeaving.current) return;
    // The sheet says nothing when it is left without a choice, so nothing may stay lit.
    setSelectedButton(null);
    void openModal(Route.AppModal_ChangeTransactionCategoryBottomSheet, {
      transaction: card,
      feedbackSource: 'transaction_review',
      categoryReviewEventData: { ...names, suggestedName: card.merchantShortName || card.name },
      // The card leaves from here and not when the sheet opens, so a sheet left without a choice
      // keeps it in place. The check stops a second call from skipping a transaction.
      onRequestClose() {
        if (!isLeaving.current) void leave(LEAVE_AFTER_CHANGE_MS, NEXT_AFTER_CHANGE_MS);
      },
    });
  }

  // Swipes run the same functions as the buttons and so share their lock and events. A card that
  // springs back to the middle only puts out the lit button.
  const swipes = { right: confirm, left: changeCategory, recenter: () => setSelectedButton(null) };
  return {
    selectedButton,
    setSelectedButton,
    animateTransactionWithId,
    swipe: (direction: SwipeDirection) => swipes[direction](),
    onPressConfirmCategory: confirm,
    onPressChangeCategory: changeCategory,
    onCorrectName: () => trackEvent('Category Review Name Corrected', eventData),
    trackCardPressAttempt: () => trackEvent('Category Review Card Pressed', eventData),
    // Opens the details without touching the lock or the stack, so the card stays on top.
    onManageTransaction: () => {
      trackEvent('Category Review Manage Transaction Pressed', {
        transactionId: card.id,
        currentCategory: card.category.label,
        cohort,
      });
      void openModal(Route.AppModal_TransactionDetail, { transactionId: card.id });
    },
  };
}

export type CardActions = ReturnType<typeof useFinancialReviewCardActions>;
