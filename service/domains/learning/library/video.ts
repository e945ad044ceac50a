import { ACTIONS, type Video } from './pieces.ts';

/** `scripts/media/libraryVideo.mjs` creates this video and prints its length in seconds. */
export const video: Video = {
  slug: 'pay-yourself-first',
  title: 'Pay yourself first',
  description: 'Why saving on payday works better than saving what is left.',
  picture: 'payday',
  action: ACTIONS.goals,
  seconds: 35,
  scenes: [
    {
      picture: 'spendReport',
      headline: 'Spending fills the room it has',
      speech:
        'Most people plan to save what is left at the end of the month. But spending tends to fill the room it has.',
    },
    {
      picture: 'payday',
      headline: 'Save on payday',
      speech:
        'So turn the order around. Move your savings on the day that you are paid, and live on the rest.',
    },
    {
      picture: 'savePiggyBank',
      headline: '$50 × 26 = $1,300',
      speech:
        'Fifty dollars from a paycheck that comes every two weeks is thirteen hundred dollars in a year.',
    },
    {
      picture: 'recurring',
      headline: 'Decide once',
      speech:
        'Make the transfer automatic, so that you only have to decide once. Start with an amount that you will not need to take back.',
    },
    {
      picture: 'netWorth',
      headline: 'Raise it with your pay',
      speech:
        'And when your pay goes up, raise the transfer first, before you get used to the extra money.',
    },
  ],
};
