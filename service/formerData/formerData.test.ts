import '../testEvening.ts';
import assert from 'node:assert/strict';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { mock, test } from 'node:test';
import { brotliDecompressSync } from 'node:zlib';
import { sampleSignIn } from '../sampleSignIn.ts';
import { startService } from '../server.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { ENTERED } from './entered.ts';

// A file that the last release has left, as somebody finds it who updates. README.md says more.

/** Tables and columns that were taken away on purpose, as `table` or `table.column`. */
const GONE: string[] = [];

const MADE = '2027-02-10';
const WEEKS_LATER = '2027-03-24';

const read = (name: string) => readFileSync(join(import.meta.dirname, name));
const entered = JSON.parse(read('entered.json').toString()) as Record<string, unknown>;

test('who signed up before an update has all that they entered, also weeks later', async () => {
  mock.timers.enable({ apis: ['Date'], now: new Date(`${MADE}T21:00`) });
  const said = mock.method(console, 'info', () => {});
  const databasePath = join(mkdtempSync(join(tmpdir(), 'former-')), 'data.sqlite');
  writeFileSync(databasePath, brotliDecompressSync(read('data.sqlite.br')));

  const service = await startService({ port: 0, databasePath, webRoot: 'missing', quiet: true });
  const [first = '', ...others] = said.mock.calls.map((call) => String(call.arguments[0]));
  assert.match(first, /Who signed up keeps everything/);
  assert.deepEqual(
    others.map((sentence) => /: (.*)\.$/.exec(sentence)![1]),
    GONE.length > 0 ? [GONE.join(', ')] : [],
    'What was renamed needs a line in formerNames.ts, and what has gone on purpose one in GONE',
  );
  for (const name of ['ada', 'bea', 'cleo', 'sam']) {
    const signIn = { ...sampleSignIn, email: `${name}@example.com` };
    const body = new URLSearchParams(signIn);
    const { status } = await fetch(`${service.url}/client-api/login`, { method: 'POST', body });
    assert.equal(status, 200, name);
  }
  await service.close();

  const { as, moveTo } = openTestHousehold(MADE, databasePath);
  for (const day of [MADE, WEEKS_LATER]) {
    moveTo(day);
    for (const [name, before] of Object.entries(entered))
      assert.deepEqual((await as(name).ask(ENTERED)).viewer, before, `${name} on ${day}`);
  }
});
