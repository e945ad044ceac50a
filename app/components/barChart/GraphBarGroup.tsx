/*
 * Lays out the bars of one column and makes the whole column a single button. The options that
 * concern only the bars pass through to GraphBar unchanged, but the height and the stacking are
 * also read here, because the container must match what the bars assume. Stacking turns the row
 * into a vertical list, so the first bar ends up at the top.
 */
import { Box, type ColorName, Pressable, Text } from '~/component-library';
import { type Bar, type BarOptions, GraphBar } from './GraphBar';

export interface Column {
  /**
   * In the order of the datasets. A dataset without a point for this column adds no bar, so the
   * index of a bar can differ from that of its dataset.
   */
  bars: readonly Bar[];
  label: string;
  isActive: boolean;
  /**
   * Without it, the column is disabled.
   */
  onPress?: (() => void) | undefined;
}

interface Props extends BarOptions {
  listItem: Column;
  columnWidth: number;
  showTimePeriodHighlighting: boolean;
  xAxisLabelColor: ColorName;
  xAxisActiveLabelColor: ColorName;
  xAxisActiveLabelBackgroundColor: ColorName;
}

/** The space for a label above the highest bar, in px. */
export const BAR_LABEL_HEIGHT = 16;

/** A column of the chart: its bars, with the label below them. */
export function GraphBarGroup({
  listItem: { bars, label, isActive, onPress },
  columnWidth,
  showTimePeriodHighlighting,
  xAxisLabelColor,
  xAxisActiveLabelColor,
  xAxisActiveLabelBackgroundColor,
  ...options
}: Props) {
  // Affects only the colours. Screen readers hear that an active column is selected even if
  // highlighting is off.
  const isHighlighted = showTimePeriodHighlighting && isActive;
  return (
    <Pressable
      width={columnWidth}
      alignItems="center"
      disabled={!onPress}
      haptic="impact"
      accessibilityLabel={[label, ...bars.map(({ barLabel }) => barLabel)]
        .filter(Boolean)
        .join(', ')}
      accessibilityState={{ selected: isActive }}
      onPress={onPress}
    >
      <Box
        height={options.height + BAR_LABEL_HEIGHT}
        flexDirection={options.stacked ? 'column' : 'row'}
        alignItems={options.stacked ? 'center' : 'flex-end'}
        justifyContent={options.stacked ? 'flex-end' : 'center'}
      >
        {bars.map((bar, index) => (
          <GraphBar key={bar.key} listItemBar={bar} index={index} {...options} />
        ))}
      </Box>
      <Box
        mt={1}
        pv={0.25}
        width={columnWidth}
        borderRadius={22}
        backgroundColor={isHighlighted ? xAxisActiveLabelBackgroundColor : 'transparent'}
      >
        <Text.CaptionRegular
          align="center"
          numberOfLines={1}
          maxFontSizeMultiplier={1.1}
          color={isHighlighted ? xAxisActiveLabelColor : xAxisLabelColor}
        >
          {label}
        </Text.CaptionRegular>
      </Box>
    </Pressable>
  );
}
