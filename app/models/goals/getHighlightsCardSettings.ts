/**
 * Chooses the highlights card texts from the deposit streak and the paused state. A streak of zero
 * is decided first, so someone who has not saved yet sees the starting texts even when all goals
 * are paused.
 */
interface HighlightsCardSettings {
  headerText: string;
  topStreakText: string;
  bottomStreakText: string | null;
}

const HAS_UPDATES = 'Your goals have updates. Check out your changes.';

export function getHighlightsCardSettings(
  depositStreak: number,
  allGoalsPaused: boolean,
): HighlightsCardSettings {
  if (depositStreak === 0) {
    return {
      headerText: 'Check back here for updates once you start saving.',
      topStreakText: 'Your savings will appear here once you start saving!',
      bottomStreakText: null,
    };
  }
  return depositStreak > 0 && allGoalsPaused
    ? {
        headerText: HAS_UPDATES,
        topStreakText: 'Deposits are on hold while your goals are paused!',
        bottomStreakText: null,
      }
    : {
        headerText: HAS_UPDATES,
        topStreakText: 'Deposits towards your goals.',
        bottomStreakText: 'Keep up the savings!',
      };
}
