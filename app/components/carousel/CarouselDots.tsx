import { StyleSheet } from 'react-native';
import {
  Box,
  CarouselPagination,
  type CarouselPaginationProps,
  Pressable,
} from '~/component-library';
import { useKeyActions } from '~/utilities/react/useKeyActions';

interface Props extends Pick<CarouselPaginationProps, 'data' | 'progress' | 'placement' | 'mt'> {
  /** Of the page in front. */
  index: number;
  accessibilityLabel: string;
  pageLabel?: string | undefined;
  /** Keys and screen readers need the place even where no dots are wanted. */
  isDrawn?: boolean;
  onTurn: (by: 1 | -1) => void;
  /** For a finger only: keys and screen readers adjust the dots. */
  onPress?: (() => void) | undefined;
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** The dots of a carousel, by which keys and screen readers turn its pages. */
export function CarouselDots({
  index,
  accessibilityLabel,
  pageLabel,
  onTurn,
  onPress,
  mt,
  isDrawn = true,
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
      {isDrawn ? <CarouselPagination {...dots} /> : <Box width={96} height={4} />}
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
