/*
 * Turns each row of PAGES into a GET route under /www/ whose text is fixed, so a new page needs
 * only a new row.
 */
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';

const PITCH =
  'One calm place for your money. See every subscription, know what you spend, and save without thinking about it.';

/**
 * The handlers never read the request, so refer/:code shows the same invitation for each code,
 * even one that belongs to nobody.
 */
const PAGES: [path: string, title: string, text: string][] = [
  ['share', 'Meet Velmor Money', PITCH],
  ['refer/:code', 'A friend invited you to Velmor Money', PITCH],
  ['badges/challenge-accepted', 'Challenge accepted', 'The badge for accepting a challenge.'],
  ['badges/financial-pulse', 'Financial Pulse', 'The badge for checking in on three days.'],
  ['badges/weekly-snapshot', 'Weekly Snapshot', 'The badge for reviewing two weeks of spending.'],
  ['badges/bad-habit-breaker', 'Bad Habit Breaker', 'The badge for 30 days within a limit.'],
];

export default PAGES.map(([path, title, text]): Route => ({
  method: 'GET',
  path: `/www/${path}`,
  handler: () => hostedPage({ brand: 'Velmor Money', title, text }),
}));
