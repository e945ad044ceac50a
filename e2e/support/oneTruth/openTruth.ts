import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import { setDay } from '../calendar.ts';
import { eventually } from '../eventually.ts';
import { openOrganize } from '../organize.ts';
import { readFigures, type Figures } from './figures.ts';
import { SCREENS, toTab } from './screens.ts';

type Sums = Figures['sums'];

/**
 * On this day, last week lies within the current month. So one edit changes both the week's sum and
 * the month's.
 */
const FIRST_DAY = '2025-03-12';

export const GYM = 'Planet Fitness';

/**
 * Opens a phone on which a test changes the user's money step by step. After each step, the test
 * checks the amounts on every screen.
 */
export async function openTruth(t: TestContext) {
  const calendar = setDay(t, FIRST_DAY);
  const phone = await openOrganize(t, {
    variants: { 'educational-guidance': 'off' },
    link: '/',
    prepare: calendar.setPhone,
  });
  const { page, press, follow } = phone;
  page.setDefaultTimeout(45_000);

  // Prepares the screens for all steps. Expands the account groups on the dashboard, and closes the
  // introductions that would cover other screens.
  for (const group of [/^Checking, /, /^Credit Cards, /, /^Savings, /]) await press(group);
  await toTab(phone, 'Spending');
  await press('View my spending');
  await follow('/dashboard/weeklyReplay');
  await press(/Tap to go/);

  const truth = {
    phone,
    calendar,
    /** Charges that are due within the next week, because the dashboard shows no later ones. */
    charges: ['Adobe Creative Cloud', GYM],
    figures: undefined as unknown as Figures,
    /**
     * Runs an action, and then checks the amounts on every screen. The action returns the expected
     * change of each sum in cents, or `anew` to accept any change.
     */
    step: (name: string, act: () => Promise<Partial<Sums> | 'anew'>) =>
      t.test(name, async (changed) => {
        await toTab(phone, 'Transactions');
        truth.figures = await readFigures(phone, truth.charges);
        const before = truth.figures.sums;
        const moves = await act();
        await eventually(async () => {
          truth.figures = await readFigures(phone, truth.charges);
          if (moves === 'anew') return;
          for (const key of Object.keys(before) as (keyof Sums)[]) {
            assert.equal(truth.figures.sums[key], before[key] + (moves[key] ?? 0), key);
          }
        });
        for (const [screen, read] of Object.entries(SCREENS)) {
          await changed.test(screen, () => read(phone, truth.figures));
        }
      }),
  };
  return truth;
}
