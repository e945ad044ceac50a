/*
 * Maps the watchlist screens to the steps by which the tour reaches them. The step lists at the
 * top are shared beginnings that the entries extend, because a visit can continue from the current
 * screen if its steps begin with all steps of the visit before it.
 */
import { drag, open, press, type Tour } from '../steps.ts';

/**
 * Opens the screen with reordering on. The case "no reordering" opens the same route without this
 * parameter and turns the variant off instead.
 */
const manage = open('HomeStack_ManageWatchlist', {
  watchlistReorderCohortSlug: 'watchlist-reorder_on',
});
const options = [manage, press('Watchlist Options')];
const onboarding = open('HomeStack_WatchListOnboarding');
const search = [onboarding, press('Get started')];
/**
 * The key becomes part of the id, so `category('pets', 'Pets')` opens `category_pets`.
 */
const category = (key: string, title: string) =>
  open('HomeStack_TransactionCategoryV2', { transactionCategoryId: `category_${key}`, title });

/**
 * For entries with `hosts`, `visitsOf` returns no visits.
 */
export const tour: Tour = {
  HomeStack_ManageWatchlist: { hosts: 'the cards and their search' },
  Watchlist_ManageWatchlistL2: [
    { steps: [manage] },
    {
      name: 'reordering',
      steps: [...options, press('Reorder watchlist'), drag('Dining & Drinks')],
      leavesTraces: true,
      moves: true,
    },
    {
      name: 'no reordering',
      variants: { 'watchlist-reorder': 'off' },
      steps: [open('HomeStack_ManageWatchlist')],
    },
  ],
  Watchlist_AddToWatchlistL2: { steps: [...options, press('Add to watchlist')] },
  AppModal_ManageWatchlistOptions: { steps: options },
  AppModal_WatchlistActionsBottomSheet: { steps: [manage, press(/^Open Watchlist Options Menu/)] },
  HomeStack_WatchListOnboarding: { hosts: 'the steps to a first watchlist' },
  WatchlistOnboarding_GettingStarted: { steps: [onboarding] },
  WatchlistOnboarding_Search: { steps: search },
  WatchlistOnboarding_Confirmation: {
    steps: [onboarding, open('WatchlistOnboarding_Confirmation')],
  },
  AppModal_WatchListAddedSuccess: {
    changesData: true,
    steps: [category('pets', 'Pets'), press('close tooltip'), press('add to watchlist')],
  },
  AppModal_WatchListRemoveConfirmation: {
    steps: [category('groceries', 'Groceries'), press('remove from watchlist')],
  },
};
