import { useEffect, useState } from 'react';

export const LEAVE_MS = 500;
const DONE_HOLD_MS = 500;

/**
 * Returns the removed cards that still have to fly away, in the order of their removal. A timer
 * ends each flight, because reduced motion may skip the animation.
 */
export function useLeavingCards<Card extends { id: string }>(
  cards: readonly Card[],
  isFocused: boolean,
) {
  const [state, setState] = useState({ cards, leaving: [] as Card[] });
  let { leaving } = state;
  if (state.cards !== cards || (!isFocused && leaving.length > 0)) {
    const stays = (card: Card) => cards.some(({ id }) => id === card.id);
    const before = [...leaving, ...state.cards];
    const firstKept = before.findIndex(stays);
    leaving = isFocused ? before.slice(0, firstKept < 0 ? undefined : firstKept) : [];
    setState({ cards, leaving });
  }

  const leavingId = leaving[0]?.id;
  const isLast = leaving.length + cards.length === 1;
  useEffect(() => {
    if (leavingId === undefined) return undefined;
    const timer = setTimeout(
      () => setState((now) => ({ ...now, leaving: now.leaving.slice(1) })),
      LEAVE_MS + (isLast ? DONE_HOLD_MS : 0),
    );
    return () => clearTimeout(timer);
  }, [leavingId, isLast]);

  return leaving;
}
