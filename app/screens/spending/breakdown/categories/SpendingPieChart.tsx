/*
 * Draws spending as a ring of slices, with icon badges on it and the given children in its middle.
 * layOut turns the entries into paths and badge positions around the point (0, 0), and the
 * component shifts both to the middle of a frame that is larger than the ring. A press on a slice
 * or a badge opens the category.
 */
import { arc, pie } from 'd3-shape';
import { useMemo, type ReactNode } from 'react';
import { Circle, G, Path, Svg } from 'react-native-svg';
import {
  Box,
  CVColor,
  Icon,
  Pressable,
  useMediaQueries,
  useTheme,
  type ColorName,
} from '~/component-library';
import { getPieSlices } from '~/models/spending/categoryShares';
import { navigateToTransactionCategoryV2FromSpendingPieChart } from '~/navigation/helpers/categories/transactionCategoryScreen';
import type { SpendingBreakdown_ViewerFragment } from '../SpendingBreakdown.generated';

type Entry = SpendingBreakdown_ViewerFragment['spendingByCategories'][number];

/**
 * The width and height of a badge, and also the inset of the text box in the middle.
 */
const BADGE = 40;
/**
 * The gap between slices in radians, a little over one degree.
 */
const PAD_ANGLE = 0.02;
/** The largest diameter of the ring, which would otherwise fill the whole screen of a tablet. */
const LARGEST = 340;

const open = ({ id, label, iconKey, colors }: Entry['transactionCategory']) =>
  navigateToTransactionCategoryV2FromSpendingPieChart({
    transactionCategoryId: id,
    title: label,
    iconKey,
    colors,
    isSpending: true,
  });

/**
 * Gives each slice its path and the point halfway along and across it, where a badge is centred.
 * sort(null) keeps the order of getPieSlices; by default d3 would put the largest value first.
 */
function layOut(spending: readonly Entry[], size: number) {
  const slices = getPieSlices(spending);
  // For a size of 340 the radii are 159.8 and 170, so the ring is 10.2 thick. The circle for an
  // empty chart covers the same band, with radius 164.9 and a stroke of 10.2, so change these
  // factors together.
  const ring = { innerRadius: size * 0.47, outerRadius: size / 2 };
  return pie<(typeof slices)[number]>()
    .value(({ amount }) => amount)
    .sort(null)
    .padAngle(PAD_ANGLE)(slices)
    .map((slice) => ({
      ...slice.data,
      path: arc()({ ...slice, ...ring }) ?? '',
      labelPoint: arc().centroid({ ...slice, ...ring }),
    }));
}

interface Props {
  spending: readonly Entry[];
  /** Shown in the middle of the ring. */
  children: ReactNode;
}

/**
 * The text box lets presses through, because its corners can reach over the ring and would
 * otherwise block the slices there.
 */
export function SpendingPieChart({ spending, children }: Props) {
  const theme = useTheme();
  // A screen 390 wide gives 0.75 * 350 = 262.5. The limit takes effect from a width of about 494.
  const size = Math.min(LARGEST, 0.75 * (useMediaQueries().screenWidth - 40));
  // Relies on a stable spending array from the caller; a new array on each render would repeat the
  // layout each time.
  const slices = useMemo(() => layOut(spending, size), [spending, size]);
  // Makes the frame large enough for the badges around the ring. Android ignores presses on the
  // part of a badge outside of the frame.
  const frame = size + BADGE;
  // The ring and the badges are both placed from this point. With a size of 340 the frame is 380
  // and the middle 190, so a badge centred at x = 0 gets a left of 190 - 20 = 170.
  const middle = frame / 2;

  return (
    <Box width={frame} height={frame} mb={2} alignSelf="center">
      <Svg width={frame} height={frame} aria-hidden>
        <G transform={`translate(${middle} ${middle})`}>
          {slices.length === 0 && (
            <Circle
              r={size * 0.485}
              fill="none"
              stroke={theme.color('qz-color-fill-track')}
              strokeWidth={size * 0.03}
            />
          )}
          {slices.map(({ transactionCategory: category, path }) => (
            <Path
              key={category.id}
              d={path}
              fill={CVColor.render(category.colors.base, theme)}
              onPress={() => open(category)}
            />
          ))}
        </G>
      </Svg>
      <Box
        position="absolute"
        top={BADGE}
        right={BADGE}
        bottom={BADGE}
        left={BADGE}
        alignItems="center"
        justifyContent="center"
        pointerEvents="none"
      >
        {children}
      </Box>
      {slices
        .filter(({ hasBadge }) => hasBadge)
        .map(({ transactionCategory: category, labelPoint: [x, y] }) => (
          <Pressable
            key={category.id}
            position="absolute"
            width={BADGE}
            height={BADGE}
            alignItems="center"
            justifyContent="center"
            borderRadius="qz-dimension-border-radius-round"
            backgroundColor="qz-color-fill-default"
            style={{ left: middle + x - BADGE / 2, top: middle + y - BADGE / 2 }}
            hitSlop={12}
            accessibilityRole="button"
            accessibilityLabel={category.label}
            onPress={() => void open(category)}
          >
            <Icon name={category.iconKey} color={category.colors.base as ColorName} />
          </Pressable>
        ))}
    </Box>
  );
}
