/**
 * Marketing cards that the app shows as a single picture. `scripts/media/pictures.mjs` draws the
 * headline and the text into each picture.
 */
export const BANNERS = {
  bannerWatchlist: {
    picture: 'watchlist',
    headline: 'Keep an eye on a habit',
    text: 'Watch a category, shop or tag',
  },
  bannerTrial: {
    picture: 'timeUp',
    headline: 'On a free trial?',
    text: 'Get a reminder before it ends',
  },
  bannerCalendar: {
    picture: 'recurring',
    headline: 'See your month ahead',
    text: 'Every bill on one calendar',
  },
};
