/*
 * Shows the current streak as a chip that opens the streak details. Inside that sheet, the same
 * chip can't be pressed and has no tooltip.
 */
import { Box, Chip } from '~/component-library';
import { useAbTest } from '~/experiments/useAbTest';
import { useQuery } from '~/graphql/useQuery';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { StreakBadgeDocument } from './StreakBadge.generated';
import { StreakTooltip } from './StreakTooltip';

const openSheet = () => void openModal(Route.AppModal_StreaksDetailSheet);

export function StreakBadge({ isSheetBadge = false }: { isSheetBadge?: boolean }) {
  const [{ data }] = useQuery({ query: StreakBadgeDocument });
  // Undefined means not loaded, while 0 is a real count, so the badge tests for undefined and not
  // for a falsy value.
  const count = data?.viewer?.streak.currentStreakCount;
  return (
    // Hides the badge until the streak is loaded, but keeps its space, so the header does not move.
    <Box style={{ opacity: count === undefined ? 0 : 1 }}>
      <Chip
        variant="secondaryOnDark"
        iconLeft="streakFlame"
        label={String(count ?? 0)}
        accessibilityLabel={`Streak: ${count ?? 0}`}
        onPress={isSheetBadge ? null : openSheet}
      />
      {!isSheetBadge && <StreakTooltip />}
    </Box>
  );
}

/**
 * Outside the test, `StreakBadge` is not mounted, so its query does not run either.
 */
export const HomeStreakBadge = () => (useAbTest('streaks') ? <StreakBadge /> : null);
