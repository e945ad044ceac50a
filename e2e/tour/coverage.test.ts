import assert from 'node:assert/strict';
import { test } from 'node:test';
import { builtRoutes } from '../../scripts/lib/routes.mjs';
import { readTables } from './readTables.ts';

test('every built route has its entry in the tour', async () => {
  const entered = new Set((await readTables()).flatMap(({ stops }) => Object.keys(stops)));
  const missing = [...builtRoutes()].filter((route) => !entered.has(route));
  assert.ok(missing.length === 0, `Add to a table in e2e/tour/tables: ${missing.join(', ')}`);
});
