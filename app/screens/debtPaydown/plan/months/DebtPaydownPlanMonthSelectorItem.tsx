/*
 * Draws one month as a button with a small progress ring and a short name. The outer box measures
 * itself for the parent's scrolling, while the inner pressable handles taps. A disabled tile is
 * dimmed, ignores presses and gives no pressed effect.
 */
import { Box, Icon, Pressable, Text } from '~/component-library';
import { DebtPaydownRing } from '~/components/debtPaydown/ring/DebtPaydownRing';
import { type MonthTile, startOfTile } from '~/models/debtPaydown/monthRecords';
import type { Span } from './getScrollOperation';

interface Props extends MonthTile {
  isSelected: boolean;
  onPress: () => void;
  /**
   * Called on each layout, with `x` relative to the row, since the measured box is the row's
   * direct child.
   */
  onPlaced: (place: Span) => void;
}

const DIMMED = { opacity: 0.5 };

export function DebtPaydownPlanMonthSelectorItem({
  isSelected,
  onPress,
  onPlaced,
  ...tile
}: Props) {
  // `LLL` gives the short month name, such as "Mar", which also serves as the accessibility label.
  const name = startOfTile(tile).toFormat('LLL');
  // The size is fixed at 57 by 70 and includes the border, so a selected tile's thicker border
  // does not move its neighbors. The check appears from 100 percent on; 99.5 still shows an empty
  // ring.
  return (
    <Box
      style={tile.disabled ? DIMMED : undefined}
      onLayout={({ nativeEvent }) => onPlaced(nativeEvent.layout)}
    >
      <Pressable
        width={57}
        height={70}
        gap={1}
        alignItems="center"
        justifyContent="center"
        b={isSelected ? 2 : 1}
        borderColor={isSelected ? 'qz-color-border-alwaysLight' : 'qz-color-border-translucent'}
        borderRadius="qz-dimension-border-radius-medium"
        pressedStyle={tile.disabled ? 'none' : 'opacity'}
        isDisabled={tile.disabled}
        accessibilityRole="button"
        accessibilityLabel={name}
        accessibilityHint="Change the time period"
        accessibilityState={{ selected: isSelected }}
        onPress={onPress}
      >
        <DebtPaydownRing
          size={23}
          strokeWidth={2}
          ringStroke="butt"
          ringColor="qz-color-fill-alwaysLight"
          trackColor="qz-color-fill-track-alwaysLight"
          percentage={tile.percentComplete}
        >
          {tile.percentComplete >= 100 && (
            <Icon name="check" size={14} color="qz-color-icon-alwaysLight" />
          )}
        </DebtPaydownRing>
        <Text.CaptionRegular weight="demibold" color="white">
          {name}
        </Text.CaptionRegular>
      </Pressable>
    </Box>
  );
}
