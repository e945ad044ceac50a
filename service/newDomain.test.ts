import assert from 'node:assert/strict';
import {
  appendFileSync,
  mkdirSync,
  mkdtempSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { cp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import { pathToFileURL } from 'node:url';
import { dataVersion } from './dataVersion.ts';
import { inOrder } from './discover.ts';

// Adds one folder and one schema file to a copy of the service. A new domain must not need any
// other change.
const root = mkdtempSync(join(tmpdir(), 'domain-'));
after(() => rmSync(root, { recursive: true }));
const own = (path: string) => join(import.meta.dirname, '..', path);
for (const folder of ['service', 'schema'])
  await cp(own(folder), join(root, folder), { recursive: true });
symlinkSync(own('node_modules'), join(root, 'node_modules'), 'junction');

writeFileSync(join(root, 'schema/jars.graphql'), 'extend type User { jarCents: Int }');
mkdirSync(join(root, 'service/domains/jars'));
const FILL = `(db, userId, cents) => void db.prepare('INSERT INTO jars VALUES (?, ?)').run(userId, cents)`;
for (const [name, value] of Object.entries({
  tables: `'CREATE TABLE jars (user_id TEXT, cents INTEGER)'`,
  resolvers: `{ User: { jarCents: ({ id }, _, { db }) =>
    db.prepare('SELECT sum(cents) AS cents FROM jars WHERE user_id = ?').get(id).cents } }`,
  samples: `{
    users: { jarred: { name: 'Jo Jar', make: ({ db, userId }) => fill(db, userId, 500) } },
    additions: { waiting: ({ db, userId }) => fill(db, userId, 70) } }`,
  passingTime: `{ onDay: ({ db, userId }) => fill(db, userId, 1) }`,
  experiments: `{ lids: { variants: ['off', 'tin', 'cork'], everyone: 'tin', users: { jarred: 'cork' } } }`,
  controls: `{ fill: ({ db, userId }, { cents }) => fill(db, userId, cents) }`,
  routes: `[{ method: 'GET', path: '/www/jars', handler: () => ({ body: 'Jars' }) }]`,
})) {
  const file = join(root, `service/domains/jars/${name}.ts`);
  writeFileSync(file, `const fill = ${FILL};\nexport default ${value};`);
}

const copied = <Module>(name: string) =>
  import(new URL(name, pathToFileURL(join(root, 'service/'))).href) as Promise<Module>;
const { openTestHousehold } = await copied<typeof import('./testHousehold.ts')>('testHousehold.ts');
const { startService } = await copied<typeof import('./server.ts')>('server.ts');

const CENTS = '{ viewer { jarCents } }';

test('a newly added service feature creates its sample data only once', async () => {
  const { db, as, moveTo } = openTestHousehold('2028-02-27');
  const cents = async (name: string) => (await as(name).ask(CENTS)).viewer.jarCents;
  assert.deepEqual([await cents('jarred'), await cents('jarred')], [500, 500]);
  assert.equal(db.prepare('SELECT 1 FROM transactions').get(), undefined);
  moveTo('2028-03-01');
  assert.deepEqual([await cents('jarred'), await cents('jarred')], [503, 503]);
  assert.equal(await cents('waiting'), 70);
});

test('users get the configured variant of an experiment, unless a test sets another one', async () => {
  const { as, addUser, controls } = openTestHousehold();
  const slugs = () =>
    Promise.all(
      [as('jarred'), as('new'), as('ada')].map(
        async ({ ask }) =>
          (await ask('{ viewer { cohort(experiment: "lids") { slug } } }')).viewer.cohort.slug,
      ),
    );
  addUser('ada');
  assert.deepEqual(await slugs(), ['lids_cork', 'lids_tin', 'lids_tin']);
  controls.add({ user: 'jarred@example.com', experiment: 'lids', cohort: 'lids_off' });
  assert.deepEqual(await slugs(), ['lids_off', 'lids_tin', 'lids_tin']);
});

test('a newly added service feature can define its own web page and test controls', async (context) => {
  const { db, as } = openTestHousehold();
  const service = await startService({
    port: 0,
    databasePath: '',
    webRoot: '',
    hasControls: true,
    database: db,
  });
  context.after(() => service.close());
  assert.equal(await (await fetch(`${service.url}/www/jars`)).text(), 'Jars');
  await fetch(`${service.url}/test/jars/fill`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ user: 'jarred@example.com', cents: 25 }),
  });
  assert.equal((await as('jarred').ask(CENTS)).viewer.jarCents, 525);
  assert.notEqual(db.prepare('PRAGMA user_version').get()!['user_version'], dataVersion());
});

test('the service does not start if a feature has to run after another feature that does not exist', () => {
  const found = (domain: string, after: string[]) => ({
    domain,
    file: `domains/${domain}/samples.ts`,
    path: '',
    value: { after },
  });
  const order = (awaited: string) => () =>
    inOrder([found('jars', [awaited]), found('lids', [])]).map(({ domain }) => domain);
  assert.deepEqual(order('lids')(), ['lids', 'jars']);
  assert.throws(order('cups'), { message: /jars\/samples.ts waits for cups/ });
});

test('the database version changes only when code that fills the database changes', async () => {
  const changes = ['tags/resolvers.ts', 'categories/standardCategories.ts'];
  const versions = [];
  for (const file of ['', ...changes]) {
    if (file) appendFileSync(join(root, 'service/domains', file), 'void 0;');
    const { dataVersion: getVersion } = await copied<typeof import('./dataVersion.ts')>(
      `dataVersion.ts?${file}`,
    );
    versions.push(getVersion());
  }
  assert.equal(versions[1], versions[0]);
  assert.notEqual(versions[2], versions[0]);
});
