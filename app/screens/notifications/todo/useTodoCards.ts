/*
 * Loads the to-do cards and remembers which ones the user has put aside. The server's list is
 * copied into state and filtered by support and by the hidden IDs. The handlers hide a card first
 * and bring it back if its request fails. Once a list that had cards is empty, a notice becomes
 * due until a timer ends it.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { dismissTodoCard } from '~/mutations/notifications/dismissTodoCard';
import { snoozeTodoCard } from '~/mutations/notifications/snoozeTodoCard';
import { openLink } from '~/navigation/helpers/openLink';
import { logger } from '~/utilities/logger/logger';
import { TodoCard } from './TodoCard';
import type { TodoCardData } from './TodoCardProps';
import { TodoCardsListDocument } from './TodoCardsList.generated';

const NOTICE_MS = 5000;

const DISMISSALS = new Map([
  [
    'snooze',
    { send: snoozeTodoCard, log: 'Error snoozing Todo card', title: 'We couldn’t snooze that' },
  ],
  [
    'dismiss',
    { send: dismissTodoCard, log: 'Error dismissing Todo card', title: 'We couldn’t dismiss that' },
  ],
]);

export const trackTodoCard = (action: string, { id, type }: TodoCardData, total: number): void =>
  trackEvent(`Todo Cards ${action}`, { card_id: id, card_type: type, total_cards_in_stack: total });

export function useTodoCards() {
  const [{ data, fetching }, refetch] = useQuery({
    query: TodoCardsListDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Ignores a cached list from an earlier visit, but keeps the current list while it is reloaded.
  const [cards, setCards] = useState<readonly TodoCardData[]>();
  const answered = fetching ? undefined : data?.viewer?.todoCards;
  // React repeats the render at once after this call. The comparison ends the loop, because
  // `cards` is then the same object.
  if (answered && answered !== cards) setCards(answered);

  const [hiddenIds, setHiddenIds] = useState<readonly string[]>([]);
  // Unlike the state, this ref changes at once, so a quick second tap cannot dismiss the same card
  // twice.
  const handled = useRef(new Set<string>());
  // The state is always copied from the ref, so two changes in quick succession cannot undo each
  // other.
  const setHidden = (id: string, isHidden: boolean) => {
    handled.current[isHidden ? 'add' : 'delete'](id);
    setHiddenIds([...handled.current]);
  };
  // Stays undefined until the first answer, which tells loading apart from an empty list.
  const todoCards = useMemo(
    () => cards?.filter((card) => TodoCard.isSupported(card) && !hiddenIds.includes(card.id)),
    [cards, hiddenIds],
  );

  const [firstCount, setFirstCount] = useState<number>();
  // Recorded once. A list that is empty from the start gives 0, so it does not count as finished.
  if (firstCount === undefined && todoCards) setFirstCount(todoCards.length);
  const isEveryCardDone = Boolean(firstCount) && todoCards?.length === 0;
  const [isNoticeDue, setIsNoticeDue] = useState(true);
  // A newly loaded list restarts the five seconds if every card is still done.
  useEffect(() => {
    if (!isEveryCardDone) return undefined;
    const timer = setTimeout(() => setIsNoticeDue(false), NOTICE_MS);
    return () => clearTimeout(timer);
  }, [isEveryCardDone, cards]);

  const handleDismiss = (card: TodoCardData): void => {
    if (!todoCards || handled.current.has(card.id)) return;
    trackTodoCard('Dismissed', card, todoCards.length);
    setHidden(card.id, true);
    // A card whose action is not in the table is hidden without a request.
    const dismissal = DISMISSALS.get(card.config.dismissAction ?? '');
    dismissal?.send({ todoCardNodeId: card.id }).catch((error: unknown) => {
      logger.error(dismissal.log, { error });
      Toast.show({ variant: 'warning', title: dismissal.title, description: 'Please try again.' });
      // `cards` still contains the card, so it reappears in its old position.
      setHidden(card.id, false);
    });
  };

  const handleFulfill = (card: TodoCardData): void => {
    if (!todoCards || handled.current.has(card.id)) return;
    // The press is tracked even if the card has no link to open.
    trackTodoCard('Pressed', card, todoCards.length);
    const { ctaLink, ctaAction } = card.config;
    const fulfills = ctaAction === 'follow_link_and_fulfill';
    if (!ctaLink || (ctaAction !== 'follow_link' && !fulfills)) return;
    try {
      openLink(ctaLink);
      // Comes after `openLink`, so the card stays if that throws.
      if (fulfills) setHidden(card.id, true);
    } catch (error) {
      logger.error('Error opening Todo card CTA link', { error });
    }
  };

  return {
    todoCards,
    handleDismiss,
    handleFulfill,
    shouldShowNoTodoCards: isEveryCardDone && isNoticeDue,
    refetch,
  };
}
