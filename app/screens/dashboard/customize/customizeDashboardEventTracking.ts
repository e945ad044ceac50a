/*
 * Reports an edit of the dashboard's card list by comparing the states before and after it. The
 * comparison tells whether cards were switched or moved, and one analytics event carries that
 * result with the new state. If something changed, the first enabled dashboard card is also saved
 * as a user attribute.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { isDashboardCardType } from '~/models/dashboard/DashboardCardType';
import { updateUserAttributes } from '~/mutations/user/updateUserAttributes';
import { logger } from '~/utilities/logger/logger';
import type { CardItem } from './getCardActions';

interface Edit {
  newCardState: readonly CardItem[];
  previousCardState: readonly CardItem[];
}

const typesOf = (cards: readonly CardItem[]) => cards.map(({ cardType }) => cardType);
const enabledOf = (cards: readonly CardItem[]) => typesOf(cards.filter((card) => card.isEnabled));

export function customizeDashboardEventTracking({ newCardState, previousCardState }: Edit): void {
  // Sorting makes the order irrelevant here: enabled A,B against B,A gives false. It sorts the
  // fresh arrays from enabledOf, so the card state keeps its order.
  const toggled =
    enabledOf(newCardState).sort().join() !== enabledOf(previousCardState).sort().join();
  // Disabled cards count too, so moving a hidden card is a reorder.
  const reordered = typesOf(newCardState).join() !== typesOf(previousCardState).join();
  const enabled = enabledOf(newCardState);

  const firstDashboardCard = enabled.find(isDashboardCardType);
  if (firstDashboardCard && (toggled || reordered)) {
    updateUserAttributes({ firstDashboardCard }).catch((error: unknown) =>
      logger.warn('The first dashboard card could not be saved', { error }),
    );
  }
  // Sent even if nothing changed. Positions start at 1 and skip disabled cards.
  trackEvent('Customize Dashboard Edited', {
    toggled,
    reordered,
    ...Object.fromEntries(newCardState.map(({ cardType, isEnabled }) => [cardType, isEnabled])),
    ...Object.fromEntries(enabled.map((cardType, index) => [`position${index + 1}`, cardType])),
  });
}
