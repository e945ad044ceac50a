/*
 * Sends the three lists of selected ids as one mutation, then either runs the caller's callback
 * and confirms, or warns the user. A failed request does not reject the returned promise, so
 * callers learn of success only through `onSave`.
 */
import { trackWatchListError } from '~/analytics/watchlistEvents';
import { Toast } from '~/component-library';
import { isWatchListFull } from '~/components/watchlist/isWatchListFull';
import { setWatchListItems } from '~/mutations/watchlist/setWatchListItems';
import type { WatchKind } from './searchSections';

const LIMIT_MESSAGE =
  'You have reached the maximum number of watchlist items. Please remove some items before adding more.';

/** Replaces the watchlist, and shows the user whether that succeeded. */
export async function saveWatchList(
  ids: Record<WatchKind, string[]>,
  onSave: () => void,
): Promise<void> {
  try {
    const { data } = await setWatchListItems({
      transactionCategoryItems: ids.category.map((transactionCategoryId) => ({
        transactionCategoryId,
        targetAmount: null,
      })),
      transactionTagItems: ids.tag.map((tagId) => ({ tagId, targetAmount: null })),
      serviceWatchListItems: ids.service.map((serviceId) => ({ serviceId, targetAmount: null })),
      screenSource: 'Dashboard',
    });
    // Demo mode returns no `data`, because it shows an alert instead of sending the request.
    if (!data) return;
  } catch (error) {
    trackWatchListError({ action: 'Setting WatchLists' });
    Toast.show({
      variant: 'warning',
      description: isWatchListFull(error)
        ? LIMIT_MESSAGE
        : 'An error occurred while saving your changes.',
    });
    // Leaves before `onSave`, so the caller does not move on and the user can try again with the
    // same selection.
    return;
  }
  // This stands outside the `try`, so an error thrown by the callback is not reported as a failed
  // save.
  onSave();
  Toast.show({ variant: 'success', description: 'Watchlist updated', duration: 1500 });
}
