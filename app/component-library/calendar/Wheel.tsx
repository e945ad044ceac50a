import { useEffect, useLayoutEffect, useRef } from 'react';
import { type AccessibilityActionEvent, Platform, ScrollView } from 'react-native';
import { useLatest } from '~/utilities/react/useLatest';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { useSliderKeys } from '../slider/useSliderKeys';
import { Text } from '../text/Text';

interface Props {
  label: string;
  items: readonly string[];
  index: number;
  /** Called while the wheel is turning, with the index of the item in the middle. */
  onTurn: (index: number) => void;
  onChange: (index: number) => void;
}

const ITEM_HEIGHT = 44;
const VISIBLE_ITEMS = 5;
const SETTLE_MS = 150;
const PADDING = { paddingVertical: ((VISIBLE_ITEMS - 1) / 2) * ITEM_HEIGHT };
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }] as const;

/** A column of texts that the user turns. The text in the middle is selected. */
export function Wheel({ label, items, index, onTurn, onChange }: Props) {
  const scroller = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  const offset = useRef(0);

  const toIndex = (wanted: number) => Math.max(0, Math.min(items.length - 1, wanted));
  const turnTo = (wanted: number) => {
    const next = toIndex(wanted);
    if (next !== index) onChange(next);
    // Centers the selected item again, because the wheel may have stopped between two items.
    else scroller.current?.scrollTo({ y: index * ITEM_HEIGHT, animated: true });
  };
  const latest = useLatest({ turnTo });

  // Selects the item in the middle after a pause in scrolling, because no platform reports reliably
  // when a wheel stops.
  const settle = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (!isHeld.current) latest.current.turnTo(Math.round(offset.current / ITEM_HEIGHT));
    }, SETTLE_MS);
  };
  useEffect(() => () => clearTimeout(timer.current), []);

  const hold = () => {
    isHeld.current = true;
  };
  const letGo = () => {
    isHeld.current = false;
    settle();
  };
  // Detects whether a finger holds the wheel. Browsers report only touches, not drags. On Android
  // only drags work, because touch events end when scrolling begins.
  const finger =
    Platform.OS === 'web'
      ? { onTouchStart: hold, onTouchEnd: letGo }
      : { onScrollBeginDrag: hold, onScrollEndDrag: letGo };

  useLayoutEffect(() => {
    if (Math.round(offset.current) === index * ITEM_HEIGHT) return;
    offset.current = index * ITEM_HEIGHT;
    scroller.current?.scrollTo({ y: index * ITEM_HEIGHT, animated: false });
  }, [index, items.length]);

  const range = { minimum: 0, maximum: items.length - 1, step: 1 };
  const moveBy = (steps: number) => turnTo(index + steps);
  const keys = useSliderKeys({ range, moveBy, moveTo: turnTo });
  return (
    <Box
      flex={1}
      height={VISIBLE_ITEMS * ITEM_HEIGHT}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ min: 0, max: range.maximum, now: index, text: items[index] }}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      {...keys}
    >
      <Box
        position="absolute"
        top={((VISIBLE_ITEMS - 1) / 2) * ITEM_HEIGHT}
        left={0}
        right={0}
        height={ITEM_HEIGHT}
        bt={1}
        bb={1}
        borderColor="qz-color-border-bold"
      />
      <ScrollView
        ref={scroller}
        contentOffset={{ x: 0, y: index * ITEM_HEIGHT }}
        contentContainerStyle={PADDING}
        showsVerticalScrollIndicator={false}
        snapToInterval={ITEM_HEIGHT}
        decelerationRate="fast"
        scrollEventThrottle={16}
        {...finger}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          onTurn(toIndex(Math.round(offset.current / ITEM_HEIGHT)));
          settle();
        }}
      >
        {items.map((item, position) => (
          <Pressable
            key={item}
            accessible={false}
            accessibilityRole="none"
            height={ITEM_HEIGHT}
            alignItems="center"
            justifyContent="center"
            onPress={() => turnTo(position)}
          >
            <Text.ParagraphLarge
              maxFontSizeMultiplier={1.4}
              color={position === index ? 'qz-color-text-default' : 'qz-color-text-subtle'}
            >
              {item}
            </Text.ParagraphLarge>
          </Pressable>
        ))}
      </ScrollView>
    </Box>
  );
}
