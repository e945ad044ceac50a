/*
 * Searches the app's source text for experiment names and variants and compares them with those
 * that the service defines. Only names written as literals in the expected forms are found.
 */
import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { experiments } from '../../variantOf.ts';

const root = join(import.meta.dirname, '../../..');
const read = (pattern: string) =>
  globSync(pattern, { cwd: root })
    .filter((file) => !/\.(test|generated)\.|\/tests\//.test(file))
    .map((file) => readFileSync(join(root, file), 'utf8'))
    .join('\n');

const app = read('app/**/*.{graphql,ts,tsx}');
const found = (pattern: RegExp) => [...app.matchAll(pattern)].map(([, ...groups]) => groups);
const HELP = 'List it in service/domains/<domain>/experiments.ts';

test('every experiment that the app uses is defined in the service', () => {
  const names = found(/(?:\bexperiment:\s*"|useDeviceCohortSlug\(\s*')([^"']+)/g).flat();
  // Without this check, a pattern that stopped matching would leave nothing to compare and the
  // test would pass.
  assert.ok(names.includes('bulk-edit') && names.includes('dark-mode-device'));
  assert.deepEqual([...new Set(names.filter((name) => !experiments().has(name)))], [], HELP);
});

test('every experiment variant that the app checks for is defined in the service', () => {
  // Splits 'bulk-edit_off' into bulk-edit and off.
  const whole = found(/'([a-z][\w.-]+)_([\w.-]+)'/g);
  const cast = found(/createCohortCast\(\s*'([^']+)',\s*\[([^\]]+)/g).flatMap(([name, list]) =>
    [...list!.matchAll(/'([^']+)'/g)].map(([, variant]) => [name, variant]),
  );
  assert.ok(cast.length > 0);
  // Other quoted text can have the same form. For a name that is no experiment, the result is
  // undefined and not false, so it is skipped.
  const unknown = [...whole, ...cast].filter(
    ([name, variant]) => experiments().get(name!)?.variants.includes(variant!) === false,
  );
  assert.deepEqual(unknown, [], HELP);
});
