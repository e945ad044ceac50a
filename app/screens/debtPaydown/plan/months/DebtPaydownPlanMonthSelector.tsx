/*
 * Lets the user pick a month from a row of tiles, which continues past the known months with
 * future ones. Each tile reports its place after layout, and the place of the selected tile goes
 * to the scrolling row so that it can bring that tile into view.
 */
import { Fragment, useState } from 'react';
import { Box, SkeletonScreen, Text } from '~/component-library';
import { getFutureDates, type MonthTile } from '~/models/debtPaydown/monthRecords';
import { DebtPaydownPlanMonthSelectorItem } from './DebtPaydownPlanMonthSelectorItem';
import { DynamicHorizontalScrollableRow } from './DynamicHorizontalScrollableRow';
import type { Span } from './getScrollOperation';

interface Props {
  months: MonthTile[];
  fetching: boolean;
  selected: Pick<MonthTile, 'month' | 'year'>;
  setSelected: (tile: MonthTile) => void;
}

/**
 * A transform does not change layout: the year is laid out 40 wide and then turned to fit the 16
 * wide column.
 */
const TURNED = { transform: [{ rotate: '-90deg' }] };

const Line = () => <Box width={1} height={20} backgroundColor="qz-color-border-translucent" />;

const VerticalIndicator = ({ year }: { year: number }) => (
  <Box width={16} height={70} alignItems="center" justifyContent="space-between">
    <Line />
    <Box width={40} alignItems="center" style={TURNED}>
      <Text.CaptionSmall color="qz-color-text-alwaysLight">{year}</Text.CaptionSmall>
    </Box>
    <Line />
  </Box>
);

/**
 * The year is part of the key, as in "2025-3", because the row can hold the same month of two
 * years.
 */
const keyOf = ({ month, year }: Props['selected']): string => `${year}-${month}`;

/**
 * A year marker precedes each January except at the start of the row: November, December, January
 * 2026 shows "2026" before the third tile.
 */
export function DebtPaydownPlanMonthSelector({ months, fetching, selected, setSelected }: Props) {
  // Holds no entry for a tile until its first layout. Tiles may report together, so each update
  // builds on the latest state rather than on the rendered one.
  const [places, setPlaces] = useState<Record<string, Span>>({});
  if (fetching) return <SkeletonScreen.DebtPaydownPlanProgressRings />;
  return (
    <DynamicHorizontalScrollableRow selected={places[keyOf(selected)]}>
      {[...months, ...getFutureDates(months)].map((tile, index) => (
        <Fragment key={keyOf(tile)}>
          {index > 0 && tile.month === 1 && <VerticalIndicator year={tile.year} />}
          <DebtPaydownPlanMonthSelectorItem
            {...tile}
            isSelected={!tile.disabled && keyOf(tile) === keyOf(selected)}
            onPress={() => setSelected(tile)}
            onPlaced={({ x, width }) =>
              setPlaces((known) => ({ ...known, [keyOf(tile)]: { x, width } }))
            }
          />
        </Fragment>
      ))}
    </DynamicHorizontalScrollableRow>
  );
}
