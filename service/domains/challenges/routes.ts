/*
 * Serves one fixed page for each challenge badge. Every entry of the table becomes a GET route, so
 * 'weekly-snapshot' is found at /www/badges/weekly-snapshot, and a new badge needs only a new
 * entry.
 */
import { hostedPage } from '../../pages/hostedPage.ts';
import type { Route } from '../../service.ts';

const BADGES: [path: string, title: string, text: string][] = [
  ['challenge-accepted', 'Challenge accepted', 'The badge for accepting a challenge.'],
  ['financial-pulse', 'Financial Pulse', 'The badge for checking in on three days.'],
  ['weekly-snapshot', 'Weekly Snapshot', 'The badge for reviewing two weeks of spending.'],
  ['bad-habit-breaker', 'Bad Habit Breaker', 'The badge for 30 days within a limit.'],
];

export default BADGES.map(([path, title, text]): Route => ({
  method: 'GET',
  path: `/www/badges/${path}`,
  handler: () => hostedPage({ brand: 'Velmor Money', title, text }),
}));
