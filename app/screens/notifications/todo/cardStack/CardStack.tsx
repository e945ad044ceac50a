/*
 * Shows the first of `cards` with the next one mounted behind it, and keeps a removed card on
 * screen until its exit is over. The parent controls the stack by changing `cards`;
 * `useLeavingCards` supplies the cards that are on their way out, and these are put in front of
 * the current ones. Progress, block height and the places of the two mounted cards all follow from
 * that joined list. Cards report their measured heights back, so the block can move to the height
 * of the card that comes up.
 */
import { useState, type ReactNode } from 'react';
import { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  Row,
  Text,
  type LayoutProps,
  useAccidentalPressGuard,
} from '~/component-library';
import { CardStackCard, FADE, PEEK_LIFT, PEEK_SCALE, RADIUS, SPRING } from './CardStackCard';
import { CheckedDone } from './CheckedDone';
import { LEAVE_MS, useLeavingCards } from './useLeavingCards';

interface Props<Card> extends LayoutProps {
  label?: string;
  showProgress?: boolean;
  /**
   * Pass the same array until its contents change, because a new array makes the stack render
   * twice.
   */
  cards: readonly Card[];
  renderCard: (card: Card) => ReactNode;
  /** Whether the screen is in front. Changes behind another screen are not animated. */
  isFocused: boolean;
  emptyComponent?: ReactNode;
}

/**
 * Style of the strip that hints at further cards. It is a plain box at the bottom of the block,
 * not one of the cards.
 */
const PEEK = { transform: [{ translateY: PEEK_LIFT }, { scale: PEEK_SCALE }] };

/** Shows one card at a time. The top card flies away when the parent removes it from `cards`. */
export function CardStack<Card extends { id: string }>(props: Props<Card>) {
  const { label, showProgress, cards, renderCard, isFocused, emptyComponent, ...layout } = props;
  // The argument changes when another card reaches the top and is false while another screen is in
  // front.
  useAccidentalPressGuard(isFocused && cards[0]?.id);
  const leaving = useLeavingCards(cards, isFocused);
  // Keeps the count from the first render, so “2 of 5” does not turn into “1 of 4” when a card is
  // removed.
  const [firstTotal] = useState(cards.length);
  // Measured heights by card id. Layouts with a height of 0 are ignored, so they can't overwrite a
  // real one.
  const [heights, setHeights] = useState<Record<string, number>>({});

  const shown = [...leaving, ...cards];
  const isLeaving = leaving.length > 0;
  // The first leaving card already counts as done, so progress and height move on as its exit
  // starts and not when it ends.
  const remaining = isLeaving ? shown.slice(1) : shown;
  // A stack that mounted empty has a first count of 0 and uses the current number of cards
  // instead.
  const total = firstTotal || shown.length;
  // With a total of 5, five remaining cards give 5 - 5 + 1 = 1 and four give 2. None would give 6,
  // which is cut to 5, and cards added beyond the total can't push it below 1.
  const progress = Math.max(1, Math.min(total, total - remaining.length + 1));
  // Height of the card that stays. While the last card leaves, none remains, so its own height
  // keeps the block open for `CheckedDone`. A card that is not measured yet counts as 0.
  const height = heights[(remaining[0] ?? shown[0])?.id ?? ''] ?? 0;
  const hasMore = remaining.length > 1;

  // The height springs only during an exit; a new measurement of the top card applies at once. The
  // margin makes room for the strip and closes when a single card remains.
  const blockStyle = useAnimatedStyle(() => ({
    height: isLeaving ? withSpring(height, SPRING) : height,
    marginBottom: withTiming(hasMore ? PEEK_LIFT : 0, { duration: LEAVE_MS }),
  }));
  const peekStyle = useAnimatedStyle(() => ({ opacity: withTiming(hasMore ? 1 : 0, FADE) }));

  // Reached after the hooks, and true only when the last card has finished leaving too.
  if (shown.length === 0) return emptyComponent;
  // Matches the first two cards of `shown`, so `index` stays within the pair. When the top card
  // leaves, the second changes from `next` to `top` under the same key and stays mounted.
  const places = isLeaving ? (['leaving', 'top'] as const) : (['top', 'next'] as const);
  return (
    <Box {...layout}>
      {(label || showProgress) && (
        <Row mb={1} alignItems="center" justifyContent="space-between">
          <Text.Tracked color="qz-color-text-subtle" accessibilityRole="header">
            {label}
          </Text.Tracked>
          {showProgress && (
            <Box
              ph={1}
              pv={0.25}
              backgroundColor="qz-color-fill-default"
              borderRadius="qz-dimension-border-radius-round"
            >
              <Text.Tracked color="qz-color-text-subtle">{`${progress} of ${total}`}</Text.Tracked>
            </Box>
          )}
        </Row>
      )}
      <BoxAnimated style={blockStyle}>
        <BoxAnimated
          position="absolute"
          left={0}
          right={0}
          bottom={0}
          height={30}
          borderRadius={RADIUS}
          backgroundColor="qz-color-fill-accent"
          shadow="shadow03"
          style={[PEEK, peekStyle]}
        />
        {remaining.length === 0 && <CheckedDone />}
        {shown.slice(0, 2).map((card, index) => (
          <CardStackCard
            key={card.id}
            place={places[index]!}
            contents={renderCard(card)}
            onCardLayout={({ nativeEvent: { layout: size } }) =>
              setHeights((known) =>
                size.height > 0 ? { ...known, [card.id]: size.height } : known,
              )
            }
          />
        ))}
      </BoxAnimated>
    </Box>
  );
}
