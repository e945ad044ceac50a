/*
 * Overlays a tile's top right corner with a colored quarter-disc and an icon, which together act
 * as a button. `getIndicatorProps` decides from the tile's standing whether the badge appears and
 * how it looks. A press passes that same standing on to the info modal, so the explanation rests
 * on the values that produced the badge.
 */
import { Box, Icon, Pressable } from '~/component-library';
import type { BudgetTileLabel } from '~/models/budget/budgetConstants';
import { getIndicatorProps } from '~/models/budget/budgetTile';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

interface Props {
  /**
   * Must arrive uncapped, since only a value over 100 is announced as above plan.
   */
  spentPercent: number;
  label: BudgetTileLabel;
  isPastMonth: boolean;
  selectedTimePeriod: TimePeriod;
}

/** A badge in the tile's corner. Pressing it explains why the amount is above or below plan. */
export function BudgetTileIndicator(standing: Props) {
  const badge = getIndicatorProps(standing);
  if (!badge.shouldShowIndicator) return null;

  // The disc is 85 wide and shifted 29 beyond both edges, so 85 - 29 = 56 of it remains inside,
  // exactly the size of the pressable. `overflow="hidden"` cuts off the rest and leaves the
  // rounded corner shape.
  return (
    <Pressable
      position="absolute"
      top={0}
      right={0}
      width={56}
      height={56}
      overflow="hidden"
      borderRadius={{ topRight: 'qz-dimension-border-radius-large' }}
      accessibilityLabel={`${standing.label} ${standing.spentPercent > 100 ? 'above' : 'below'} plan`}
      accessibilityHint="Explains what this means"
      onPress={() => void openModal(Route.AppModal_BudgetExperienceInfoModal, standing)}
    >
      <Box
        position="absolute"
        top={-29}
        right={-29}
        width={85}
        height={85}
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={badge.backgroundColor}
      />
      <Icon name={badge.iconKey} color={badge.iconColor} position="absolute" top={11} right={11} />
    </Pressable>
  );
}
