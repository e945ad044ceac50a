import type {
  DashboardState,
  StoredDashboardCard,
} from '~/state/slices/dashboard/dashboardReducer';
import { refillSlots } from './refillSlots';

/**
 * A new user may start with a limited dashboard, which disables some cards and sets their
 * `hasRendered` to false. These cards are enabled when the dashboard is no longer limited.
 */
export function shouldEnableUserCard(
  entry: StoredDashboardCard | undefined,
  isLimitedDashboardCohort: boolean,
): boolean {
  if (entry?.isEnabled === undefined) return false;
  return entry.isEnabled || (entry.hasRendered === false && !isLimitedDashboardCohort);
}

interface Lists<Card> {
  userCardsMap: DashboardState['userDashboardCardsConfig'];
  sortedSystemCards: readonly Card[];
  isLimitedDashboardCohort: boolean;
}

export function mergeUserCardsWithSystemCards<Card extends { cardType: string }>({
  userCardsMap,
  sortedSystemCards,
  isLimitedDashboardCohort,
}: Lists<Card>) {
  return refillSlots(sortedSystemCards, userCardsMap).map((card) => {
    const entry = userCardsMap[card.cardType];
    return {
      ...card,
      isEnabled:
        entry?.isEnabled === undefined || shouldEnableUserCard(entry, isLimitedDashboardCohort),
      hasRendered: entry?.hasRendered,
    };
  });
}
