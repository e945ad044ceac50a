/*
 * Keeps the marketing cards in the store in step with the messaging service while the component is
 * mounted, and renders its children unchanged.
 */
import { useEffect, type ReactNode } from 'react';
import { messaging } from '~/platform/messaging/messaging';
import type { ContentCard } from '~/platform/messaging/types';
import { setContentCards } from '~/state/slices/contentCards/contentCardsReducer';
import { getStore } from '~/state/store/getStore';
import { equalByValue } from '~/utilities/values/equalByValue';

function keepCards(delivered: ContentCard[]): void {
  const store = getStore();
  // The state is read at delivery, not at subscription, so a card that was dismissed in between is
  // filtered out too.
  const { contentCards, dismissedContentCardIds } = store.getState().contentCards;
  const cards = delivered.filter(({ id }) => !dismissedContentCardIds.includes(id));
  // An equal delivery is not dispatched, so that it does not replace the stored array and
  // re-render whatever reads it.
  if (!equalByValue(cards, contentCards)) store.dispatch(setContentCards(cards));
}

/**
 * Stores the marketing cards that the messaging service delivers, except those that the user has
 * dismissed.
 */
export function InitializeContentCards({ children }: { children: ReactNode }) {
  // The effect passes on the function that the subscription returns, so unmounting ends the
  // subscription.
  useEffect(() => messaging.subscribeToContentCards(keepCards), []);
  return children;
}
