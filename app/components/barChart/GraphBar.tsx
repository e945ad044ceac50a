/*
 * Draws one bar of a chart from sizes that are already in px. The height comes with its sign from
 * the scale, and the body, its corners and its offset are derived from that sign, from the
 * stacking and from the bar's index. A negative bar takes one of two paths: a rotated cap below
 * the axis, or a full body with rounded bottom corners. Labels and icons are laid over or around
 * the body without changing the bar's width.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { Box, type ColorName, Icon, type IconName, Text, useTheme } from '~/component-library';
import { BarOutlierCap } from '~/images/bar-outlier-cap';
import type { ScaledBar } from './linearScale';

export interface Bar extends ScaledBar {
  /**
   * Must differ between the bars of a column, because GraphBarGroup uses it as the React key.
   */
  key: string;
  color?: ColorName | undefined;
  width: number;
  barLabel?: string | undefined;
  barLabelColor?: ColorName | undefined;
  opacity?: number | undefined;
  icon?: IconName | undefined;
}

export interface BarOptions {
  stacked: boolean;
  /** In px, like the heights below. */
  marginBetweenBars: number;
  /** Shows a negative bar as a short stub below the axis. */
  collapseNegatives: boolean;
  /** Puts all labels at the top of the chart, so that a line for the budget does not cross them. */
  hasLabelsOnTop?: boolean | undefined;
  height: number;
  /**
   * Zero, or the negative height of the lowest bar if the chart has no positive value. Bars that
   * do not go below the axis are moved up by this distance.
   */
  minBarHeight: number;
}

interface Props extends BarOptions {
  listItemBar: Bar;
  index: number;
}

/**
 * The space on each side of a bar that its label can use without touching the next label, in px.
 */
const BESIDE_BAR = 9;

/**
 * How far the cap sticks out of the body, in px. As the body of an outlier is 6 px shorter, the
 * cap's edge ends 2 px above the bar's normal height.
 */
const CAP = 8;
const CUT_FOR_CAP = 6;

const topCorners = (radius: number) => ({
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
});

/**
 * The order of the checks matters: in a stack, only the first bar is rounded, because it is at the
 * top, whatever its sign. An outlier keeps square corners so that its cap joins the body without
 * gaps.
 */
function getCorners({ barHeight, isOutlier }: Bar, index: number, stacked: boolean): ViewStyle {
  if (stacked) return topCorners(index === 0 ? 12 : 0);
  if (barHeight < 0) return { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 };
  return topCorners(isOutlier ? 0 : 6);
}

export function GraphBar({
  listItemBar: bar,
  index,
  stacked,
  marginBetweenBars,
  collapseNegatives,
  hasLabelsOnTop = false,
  height,
  minBarHeight,
}: Props) {
  const color = useTheme().color(bar.color ?? 'white');
  const { barHeight, isOutlier, isNegative, width, opacity = 1 } = bar;
  const cap = <BarOutlierCap width={width} color={color} />;
  // The height is kept between 1 px and the chart's height, so a value of 0 still shows as a thin
  // line. At a chart height of 80, an outlier of 90 px is limited to 80 and then cut to 74 to make
  // room for the cap.
  const body: ViewStyle = {
    width,
    height: Math.min(Math.max(Math.abs(barHeight), 1), height) - (isOutlier ? CUT_FOR_CAP : 0),
    top: barHeight >= 0 ? Math.min(minBarHeight, 0) : 0,
    backgroundColor: color,
    ...getCorners(bar, index, stacked),
  };
  // Only the bar at index 1 gets a margin, which separates a pair. The label of a bar 36 px wide
  // gets 54 px, but its negative margins take back 18, so that it does not push the neighbours
  // apart.
  return (
    <Box
      height={hasLabelsOnTop ? '100%' : undefined}
      alignItems="center"
      justifyContent="flex-end"
      style={{ marginLeft: index === 1 ? marginBetweenBars : 0, opacity }}
    >
      {Boolean(bar.barLabel) && (
        <Box
          alignItems="center"
          mb={isOutlier ? 1 : 0}
          style={{
            width: width + 2 * BESIDE_BAR,
            marginHorizontal: -BESIDE_BAR,
            ...(hasLabelsOnTop && { marginBottom: 'auto' }),
          }}
        >
          <Text.CaptionRegular
            align="center"
            numberOfLines={1}
            adjustsFontSizeToFit
            color={bar.barLabelColor}
            maxFontSizeMultiplier={1}
          >
            {bar.barLabel}
          </Text.CaptionRegular>
        </Box>
      )}
      {collapseNegatives && isNegative ? (
        <Box style={{ width }}>
          <Box style={styles.stub}>{cap}</Box>
        </Box>
      ) : (
        <Box style={body}>{isOutlier && !stacked && <Box style={styles.cap}>{cap}</Box>}</Box>
      )}
      {bar.icon && (
        <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
          <Icon name={bar.icon} size={20} color="white" />
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  cap: { position: 'absolute', top: -CAP },
  stub: { position: 'absolute', bottom: -CAP, transform: [{ rotate: '180deg' }] },
});
