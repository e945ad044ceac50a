// Creates the data file of this version, which later versions must be able to open. `README.md`
// explains when to run this script.
import { openTwin, type Person } from '../twins/openTwin.ts';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { callsOf, undoes } from '../access/calls.ts';
import { ownValueOf } from '../access/ownValues.ts';
import { variablesOf } from '../access/variablesOf.ts';
import { digestPassword } from '../auth/passwords.ts';
import { openSession } from '../auth/sessions.ts';
import { issueTokens } from '../auth/ssoTokens.ts';
import { findVelmorAccountOfUser } from '../auth/velmorAccounts.ts';
import { enrol } from '../domains/agent/enrolments.ts';
import { sampleSignIn } from '../sampleSignIn.ts';
import { makeHousehold } from '../twins/makeHousehold.ts';
import { ENTERED } from './entered.ts';

const twin = openTwin(await makeHousehold());
const { db, schema, as, find, send } = twin;

// Adds Cleo, a user outside the household of Ada and Bea. To fill many tables, she sends every
// mutation except those that undo others.
const cleo = 'cleo' as Person;
twin.addUser(cleo);
for (const bank of ['harborview', 'lakeshore']) await twin.link(bank, cleo, cleo);
for (const call of callsOf(schema)) {
  if (!call.name.startsWith('Mutation.') || undoes(call)) continue;
  const variables = variablesOf(call.variables, (place, isRequired) =>
    ownValueOf(db, [cleo], place, isRequired),
  );
  await as(cleo).answer(call.query, variables);
}
const ofCleo = (sql: string) =>
  find(`SELECT id FROM ${sql} AND user_id = 'user_cleo' ORDER BY rowid`);
await send(
  'unlinkMasterAccount',
  { id: ofCleo("master_accounts WHERE id LIKE '%lakeshore'") },
  { by: cleo },
);
const purchase = ofCleo("transactions WHERE amount > 1000 AND type = 'purchase' AND hidden = 0");
const cents = Number(find('SELECT amount FROM transactions WHERE id = ?', purchase));
const parts = [
  { amount: 400, note: 'For a friend', ignoredFrom: 'everything' },
  { amount: cents - 400, customName: 'The rest', ignoredFrom: 'budget' },
];
await send('splitTransaction', { transactionNodeId: purchase, splits: parts }, { by: cleo });

const deposit = (amount: number) =>
  send(
    'depositToSavingsPlan',
    { savingsPlanNodeId: ofCleo("savings_plans WHERE type = 'high_yield'"), amount },
    { by: cleo },
  );
// The account cannot cover both deposits, so the bank returns one of them.
await deposit(500_000);
await deposit(500_000);
twin.pass(10);
await deposit(500);
for (const product of ['companion', 'agent'] as const)
  enrol(twin.contextOf(cleo), product, '+16085550177');

const PEOPLE = ['ada', 'bea', cleo];
const passwordDigest = digestPassword(sampleSignIn.password);
for (const name of PEOPLE) {
  const id = `user_${name}`;
  db.prepare('UPDATE users SET password_digest = ? WHERE id = ?').run(passwordDigest, id);
  db.prepare('UPDATE velmor_accounts SET password_digest = ? WHERE user_id = ?').run(
    passwordDigest,
    id,
  );
  for (const kind of ['password', 'sso'] as const)
    openSession(db, id, kind, { 'x-carvolin-device-uid': 'phone' });
  issueTokens(db, findVelmorAccountOfUser(db, id)!.id, 3600);
}

// Requires a row for each word that a column's CHECK allows. So the test notices if a later version
// no longer accepts one of these words.
for (const { name, sql } of db.prepare("SELECT * FROM sqlite_schema WHERE type = 'table'").all())
  for (const [, column, words] of String(sql).matchAll(/CHECK \((\w+) IN \((.+?)\)/g))
    for (const word of words!.split(', '))
      find(`SELECT 1 FROM "${String(name)}" WHERE "${column}" = ${word}`);

const write = (name: string, content: string | Uint8Array) =>
  writeFileSync(join(import.meta.dirname, name), content);
const told: Record<string, unknown> = {};
for (const name of ['ada', cleo]) told[name] = (await as(name).ask(ENTERED)).viewer;
write('entered.json', `${JSON.stringify(told, null, 2)}\n`);
// Marks the data file as outdated, so that the service updates it even if the tables have not
// changed.
db.exec('PRAGMA user_version = 1');
write('data.sqlite.br', brotliCompressSync(db.serialize()));
