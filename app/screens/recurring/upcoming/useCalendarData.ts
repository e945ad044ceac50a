/*
 * Turns the upcoming charges fragment into the lists and counts that the upcoming screen needs. It
 * unmasks the fragment, then splits the visible items into those shown at first and those due
 * later, using `showAll` and the caller's window test. Everything is derived inside one memo, so
 * the result keeps its identity until an input changes.
 */
import { useMemo } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { UpcomingItem } from './UpcomingItem';
import {
  UpcomingSubscriptionChargesFragmentDoc,
  type UpcomingSubscriptionItem_ItemFragmentDoc,
  type UpcomingSubscriptionsMonitoredQuery,
} from './UpcomingSubscriptionsMonitored.generated';

export type UpcomingViewer = NonNullable<UpcomingSubscriptionsMonitoredQuery['viewer']>;
export type CalendarData = ReturnType<typeof useCalendarData>;

/** How many later charges are shown at first if none is due in the selected period. */
const LATER_CHARGES_SHOWN = 3;

/**
 * Changes only the type; the item itself passes through as it is.
 */
const readItem = (item: FragmentType<typeof UpcomingSubscriptionItem_ItemFragmentDoc>) =>
  item as UpcomingItem;

const isPaycheck = ({ subscription }: { subscription: { isIncome: boolean } }) =>
  subscription.isIncome;

export function useCalendarData(
  { checkingAccounts }: Pick<UpcomingViewer, 'checkingAccounts'>,
  showAll: boolean,
  answer: FragmentType<typeof UpcomingSubscriptionChargesFragmentDoc>,
  isInWindow: (date: string) => boolean,
) {
  // `isInWindow` is a dependency, so the caller must keep the function stable, or the lists are
  // rebuilt on each render.
  return useMemo(() => {
    const charges = getFragment(UpcomingSubscriptionChargesFragmentDoc, answer);
    const { recentItems } = charges;
    const visibleItems = charges.visibleItems.map(readItem);
    const itemsBeforePaycheck = charges.itemsBeforePaycheck.map(readItem);
    const itemsAfterPaycheck = charges.itemsAfterPaycheck.map(readItem);
    // Both lists below use this one test, so each visible item lands in exactly one of them. With
    // five visible items, two of them in the window, two are shown at first, three are due later
    // and the later list starts at 0. With none in the window, all five are due later and it
    // starts at 3.
    const isShown = ({ chargeDate }: UpcomingItem) => showAll || isInWindow(chargeDate);
    const initialItemsToShow = visibleItems.filter(isShown);
    const lists = [recentItems, visibleItems, itemsBeforePaycheck, itemsAfterPaycheck];
    return {
      recentItems,
      visibleItems,
      itemsBeforePaycheck,
      itemsAfterPaycheck,
      numPaychecks: lists.flat().filter(isPaycheck).length,
      paycheck: charges.paycheck && readItem(charges.paycheck),
      isPaycheckWithinSevenDays: charges.isPaycheckWithinSevenDays,
      checkingAccounts,
      initialItemsToShow,
      moreChargesDueLater: visibleItems.filter((item) => !isShown(item)),
      recentItemsWithoutPaychecks: recentItems.filter((item) => !isPaycheck(item)),
      seeChargesDueLaterInitialValue: initialItemsToShow.length > 0 ? 0 : LATER_CHARGES_SHOWN,
    };
  }, [checkingAccounts, showAll, answer, isInWindow]);
}
