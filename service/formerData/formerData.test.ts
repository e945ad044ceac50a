import '../testEvening.ts';
import assert from 'node:assert/strict';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { brotliDecompressSync } from 'node:zlib';
import { FORMER_NAMES } from '../formerNames.ts';
import { sampleSignIn } from '../sampleSignIn.ts';
import { startService } from '../server.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { ENTERED } from './entered.ts';

// Opens a data file of the last release, as the service does after an update. `README.md` explains
// what to do if a test fails.

/** Tables and columns that were removed on purpose, as `table` or `table.column`. */
const GONE: string[] = [];

const MADE = '2027-02-10';
const WEEKS_LATER = '2027-03-24';

const read = (name: string) => readFileSync(join(import.meta.dirname, name));
const entered = JSON.parse(read('entered.json').toString()) as Record<string, unknown>;

test('users who signed up before an update still have everything that they entered, even weeks later', async (context) => {
  const { mock } = context;
  mock.timers.enable({ apis: ['Date'], now: new Date(`${MADE}T21:00`) });
  const said = mock.method(console, 'info', () => {});
  const databasePath = join(mkdtempSync(join(tmpdir(), 'former-')), 'data.sqlite');
  writeFileSync(databasePath, brotliDecompressSync(read('data.sqlite.br')));

  const service = await startService({ port: 0, databasePath, webRoot: 'missing', quiet: true });
  context.after(() => service.close());
  const [first = '', ...others] = said.mock.calls.map((call) => String(call.arguments[0]));
  assert.match(first, /Accounts that you signed up keep everything/);
  assert.deepEqual(
    others.map((sentence) => /: (.*)\.$/.exec(sentence)![1]),
    GONE.length > 0 ? [GONE.join(', ')] : [],
    'Add renamed tables and columns to formerNames.ts, and removed ones to GONE',
  );
  for (const name of ['ada', 'bea', 'cleo', 'sam']) {
    const signIn = { ...sampleSignIn, email: `${name}@example.com` };
    const body = new URLSearchParams(signIn);
    const { status } = await fetch(`${service.url}/client-api/login`, { method: 'POST', body });
    assert.equal(status, 200, name);
  }

  const { db, as, moveTo } = openTestHousehold(MADE, databasePath);
  // A new required column needs an entry in formerNames.ts, even if its table is empty in this data
  // file. In other users' data files, the table may have rows.
  db.exec(`ATTACH '${first.split(' in ').at(-1)}' AS former`);
  const required = db
    .prepare(
      `SELECT today.name || '.' || column.name AS name
       FROM former.sqlite_schema AS today, pragma_table_info(today.name, 'main') AS column
       WHERE today.type = 'table' AND "notnull" AND dflt_value IS NULL
         AND column.name NOT IN (SELECT name FROM pragma_table_info(today.name, 'former'))`,
    )
    .all();
  for (const { name } of required)
    assert.ok(
      FORMER_NAMES[name as string],
      `${String(name)} must not be empty: see formerNames.ts`,
    );
  for (const day of [MADE, WEEKS_LATER]) {
    moveTo(day);
    for (const [name, before] of Object.entries(entered))
      assert.deepEqual((await as(name).ask(ENTERED)).viewer, before, `${name} on ${day}`);
  }
});
