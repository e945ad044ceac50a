import assert from 'node:assert/strict';
import { test } from 'node:test';
import { allRoutes, builtRoutes } from '../../scripts/lib/routes.mjs';
import { readTables } from './readTables.ts';

// A name under which a part of another screen reports itself.
const ONLY_TRACKED = ['CreditScoreEnroll_Intro'];

test('every route has a screen', () => {
  const built = builtRoutes();
  assert.deepEqual(
    allRoutes().filter((route) => !built.has(route!)),
    ONLY_TRACKED,
  );
});

test('every route has its entry in the tour', async () => {
  const entered = new Set((await readTables()).flatMap(({ stops }) => Object.keys(stops)));
  const missing = [...builtRoutes()].filter((route) => !entered.has(route));
  assert.ok(missing.length === 0, `Add to a table in e2e/tour/tables: ${missing.join(', ')}`);
});
