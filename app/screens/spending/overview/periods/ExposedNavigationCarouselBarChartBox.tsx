/*
 * Draws one period of the strip: an optional year marker, then a pressable box with an income bar,
 * a spending bar and a label. It also exports the width of the boxes, from which the strip
 * calculates how many fit on the screen and how much space the missing ones need. These sizes must
 * agree with what is drawn here.
 */
import type { HostInstance } from 'react-native';
import { Box, DotPatternBackground, Pressable, Row, Spinner, Text } from '~/component-library';
import { OutlierCap } from '~/images/spending/OutlierCap';
import type { CarouselItem } from './transformConsolidatedDataToCarouselData';

interface Props extends Omit<CarouselItem, 'uniqueKey'> {
  /** Receives the view of the selected box, or null once the box is no longer selected. */
  onSelected: (view: HostInstance | null) => void;
}

const SMALL = 'qz-dimension-border-radius-small';
const TOP_CORNERS = { topLeft: SMALL, topRight: SMALL } as const;
/**
 * The width of 56 and the 8 between two boxes make a step of 64. If the margin of the pressable
 * area changes, the step must change too, or the space reserved for missing boxes is wrong.
 */
const BOX = { width: 56, height: 88 };
/**
 * Added once for each year marker. Thirteen months with one January take up 13 * 64 + 20 = 852.
 */
const MARKER_WIDTH = 20;
const BAR_WIDTH = 8;
const INCOME = 'qz-component-chartNavigation-fill-incomeBar';
/**
 * Dims the bars and the label while the period loads. The spinner and the outline lie outside the
 * dimmed box and keep their full strength.
 */
const DIMMED = { opacity: 0.5 };
const UPRIGHT = { transform: [{ rotate: '-90deg' }] };

/** The width of a box including the space around it. */
export const BOX_STEP = BOX.width + 8;

/** Returns the width that the boxes take up, including markers for years. */
export const getBoxesWidth = (bars: readonly Pick<Props, 'verticalIndicatorText'>[]): number =>
  bars.length * BOX_STEP + bars.filter((bar) => bar.verticalIndicatorText).length * MARKER_WIDTH;

const Line = () => <Box width={1} height={20} backgroundColor="qz-color-border-translucent" />;

/**
 * The year is laid out 48 wide and then rotated, so it runs upward inside a marker that is only 20
 * wide. Its text does not grow with the system's text size, because the width of the marker is
 * fixed.
 */
const YearMarker = ({ year }: { year: string }) => (
  <Box width={MARKER_WIDTH} height={BOX.height} alignItems="center" justifyContent="space-between">
    <Line />
    <Box width={48} style={UPRIGHT}>
      <Text.CaptionRegular
        color="qz-color-text-alwaysLight"
        align="center"
        allowFontScaling={false}
      >
        {year}
      </Text.CaptionRegular>
    </Box>
    <Line />
  </Box>
);

/**
 * The outline is a separate layer, so its thicker border does not move the bars. Its key changes
 * with the selection, which mounts it anew. React clears old refs before it sets new ones, so
 * `onSelected` gets null from the old box first and then the view of the new one. For an outlier,
 * the income bar gives 2 of its height to the cap, so a height of 40 leaves 38 for the bar, and
 * its corners stay square below the cap.
 */
export const ExposedNavigationCarouselBarChartBox = (bar: Props) => (
  <>
    {bar.verticalIndicatorText && <YearMarker year={bar.verticalIndicatorText} />}
    <Pressable
      mh={0.5}
      accessibilityRole="button"
      accessibilityLabel={bar.label}
      accessibilityHint={`Change the time period. ${bar.description}`}
      accessibilityState={{ selected: bar.isBoxSelected, busy: bar.isLoadingState }}
      onPress={bar.onPress}
    >
      <Box
        {...BOX}
        key={String(bar.isBoxSelected)}
        ref={bar.isBoxSelected ? bar.onSelected : undefined}
        collapsable={false}
        position="absolute"
        borderRadius={SMALL}
        b={bar.isBoxSelected ? 2 : 1}
        borderColor={
          bar.isBoxSelected ? 'qz-color-border-alwaysLight' : 'qz-color-border-translucent'
        }
      />
      <Box
        {...BOX}
        alignItems="center"
        justifyContent="flex-end"
        style={bar.isLoadingState && DIMMED}
      >
        <Row alignItems="flex-end" gap={0.5}>
          <Box>
            {bar.showOutlierCap && <OutlierCap color={INCOME} />}
            <Box
              width={BAR_WIDTH}
              backgroundColor={INCOME}
              borderRadius={bar.showOutlierCap ? undefined : TOP_CORNERS}
              style={{ height: bar.earningBarHeight - (bar.showOutlierCap ? 2 : 0) }}
            />
          </Box>
          <DotPatternBackground
            width={BAR_WIDTH}
            height={bar.spendingBarHeight}
            borderRadius={TOP_CORNERS}
          />
        </Row>
        <Text.CaptionRegular
          color="qz-color-text-alwaysLight"
          mt={0.5}
          mb={0.5}
          numberOfLines={1}
          maxFontSizeMultiplier={bar.isQuarter ? 1.2 : 1.4}
        >
          {bar.label}
        </Text.CaptionRegular>
      </Box>
      {bar.isLoadingState && (
        <Box position="absolute" top={20} left={0} right={0} alignItems="center">
          <Spinner size="small" variant="primaryOnDark" accessibilityRole="none" />
        </Box>
      )}
    </Pressable>
  </>
);
