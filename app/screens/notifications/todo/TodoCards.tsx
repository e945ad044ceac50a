/*
 * Connects the to-do cards from `useTodoCards` to the card stack, lets the parent refetch them
 * through a ref, and tracks views of the top card.
 */
import { useEffect, useEffectEvent, useImperativeHandle, type Ref } from 'react';
import { Box, Text } from '~/component-library';
import { useIsFocusedScreenRoute } from '~/navigation/frames/tracking/focusedScreenRoute';
import { Route } from '~/navigation/helpers/Route';
import { CardStack } from './cardStack/CardStack';
import { TodoCard } from './TodoCard';
import { trackTodoCard, useTodoCards } from './useTodoCards';

const NoTodoCards = ({ mt = 1 }: { mt?: number }) => (
  <Box mt={mt} ph={2} accessibilityLiveRegion="polite">
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      {"😇 You're all caught up, enjoy your day!"}
    </Text.ParagraphRegular>
  </Box>
);

export interface TodoCardsHandle {
  refetch: () => void;
}

export function TodoCards({ ref }: { ref?: Ref<TodoCardsHandle> }) {
  const { todoCards, shouldShowNoTodoCards, refetch, ...handlers } = useTodoCards();
  const isFocused = useIsFocusedScreenRoute(Route.AppModal_Notifications);
  useImperativeHandle(ref, () => ({ refetch }), [refetch]);

  // An effect event reads the latest cards without being a dependency, so the count is current but
  // a change of the count alone tracks nothing.
  const trackTop = useEffectEvent(() => {
    if (todoCards?.[0]) trackTodoCard('Viewed', todoCards[0], todoCards.length);
  });
  const topId = todoCards?.[0]?.id;
  // Runs when another card reaches the top. A refetch that keeps the same top card is not a new
  // view.
  useEffect(() => trackTop(), [topId]);

  // Null renders nothing, but an empty list still goes to the stack, so that the last card can
  // finish leaving before the empty text replaces it.
  if (!todoCards) return null;
  return (
    <CardStack
      label="TO-DO LIST"
      showProgress={todoCards.length > 0}
      cards={todoCards}
      renderCard={(card) => <TodoCard card={card} {...handlers} />}
      isFocused={isFocused}
      emptyComponent={shouldShowNoTodoCards ? <NoTodoCards mt={3} /> : null}
      mt={3}
      mh={2}
      zIndex={1}
    />
  );
}
