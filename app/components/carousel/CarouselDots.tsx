import { StyleSheet } from 'react-native';
import {
  Box,
  CarouselPagination,
  type CarouselPaginationProps,
  Pressable,
} from '~/component-library';
import { useKeyActions } from '~/utilities/react/useKeyActions';

interface Props extends Pick<CarouselPaginationProps, 'data' | 'progress' | 'placement' | 'mt'> {
  /** The index of the current page. */
  index: number;
  accessibilityLabel: string;
  pageLabel?: string | undefined;
  /** If false, the dots are invisible, but keyboards and screen readers can still use them. */
  isVisible?: boolean;
  onTurn: (by: 1 | -1) => void;
  /** Called when the user taps the dots. Keyboards and screen readers call `onTurn` instead. */
  onPress?: (() => void) | undefined;
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** The dots of a carousel. Users of a keyboard or a screen reader turn the pages with them. */
export function CarouselDots({
  index,
  accessibilityLabel,
  pageLabel,
  onTurn,
  onPress,
  mt,
  isVisible = true,
  ...dots
}: Props) {
  const keys = useKeyActions({ ArrowRight: () => onTurn(1), ArrowLeft: () => onTurn(-1) });
  const count = dots.data.length;
  const place = `${index + 1} of ${count}`;
  return (
    <Box
      alignSelf="center"
      mt={mt}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{
        min: 1,
        max: count,
        now: index + 1,
        text: pageLabel ? `${pageLabel}, ${place}` : place,
      }}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }) =>
        onTurn(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      {...keys}
    >
      {isVisible ? <CarouselPagination {...dots} /> : <Box width={96} height={4} />}
      {onPress && (
        <Pressable
          style={StyleSheet.absoluteFill}
          pressedStyle="none"
          hitSlop={12}
          accessibilityRole="none"
          accessible={false}
          focusable={false}
          testID="carousel_dots"
          onPress={onPress}
        />
      )}
    </Box>
  );
}
