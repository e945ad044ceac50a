import assert from 'node:assert/strict';
import { test } from 'node:test';
import { allRoutes, builtRoutes, unframedRoutes } from '../../scripts/lib/routes.mjs';
import { experiments, usualVariant } from '../../service/variantOf.ts';
import { SAMPLE } from '../support/app.ts';
import { readTables } from './readTables.ts';
import { visitsOf } from './visitsOf.ts';

// A route without a screen. Its name only identifies a part of another screen in the analytics.
const ONLY_TRACKED = ['CreditScoreEnroll_Intro'];

// Variants that the tests need not open, because they do not change the look of any screen.
const WITHOUT_A_LOOK = [
  'account-sharing-vapor: on',
  'add-account-dashboard-link: on',
  'agent-tier-mvp-04-26: on',
  'agent-tier-onboarding-iteration-05-26: on',
  'cancellation-active-actions-redesign: on',
  'drag-and-drop-dashboard: on',
  // The variant `off` only skips the question whether the user wants to link the same bank again.
  'limit-duplicate-master-accounts-with-intent-screen-march-2026: off',
  'onboarding-chatbot-beta-ios: on',
  'pride-loading-progress-bar: on',
  // The variant `off` only makes a restarted app open the dashboard instead of the unfinished
  // onboarding.
  'resume-onboarding: off',
  'unsupported-institution-swap: on',
];

test('every route has a screen', () => {
  const built = builtRoutes();
  assert.deepEqual(
    allRoutes().filter((route) => !built.has(route!)),
    ONLY_TRACKED,
  );
  assert.deepEqual(unframedRoutes(), [], 'Add them to navigators/appModal or navigators/homeStack');
});

test('every route has an entry in the tests that open all screens', async () => {
  const entered = new Set((await readTables()).flatMap(({ stops }) => Object.keys(stops)));
  const missing = [...builtRoutes()].filter((route) => !entered.has(route));
  assert.ok(missing.length === 0, `Add to a table in e2e/tour/tables: ${missing.join(', ')}`);
});

test('the tests that open all screens also open every experiment variant that changes a screen', async () => {
  const visits = (await readTables())
    .flatMap(({ stops }) => Object.values(stops))
    .flatMap(visitsOf);
  const undrawn = [...experiments()].flatMap(([name, { variants }]) => {
    const drawn = visits.map(
      ({ user = SAMPLE.email, variants: own }) =>
        own?.[name] ?? (user && usualVariant(name, user.split('@')[0]!)),
    );
    return variants
      .filter((variant) => !drawn.includes(variant))
      .map((variant) => `${name}: ${variant}`);
  });
  const help = 'Name the variant in an entry of e2e/tour/tables, on a screen that it changes';
  assert.deepEqual(undrawn.toSorted(), WITHOUT_A_LOOK, help);
});
