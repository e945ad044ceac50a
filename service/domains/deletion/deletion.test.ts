/*
 * Tests what account deletion removes, what blocks it and who may ask for it. The first three
 * tests work on a test household and call the deletion functions directly. The last one sends
 * requests to the route, so it also covers the order of the route's checks.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { createEmailCode } from '../../auth/emailCodes.ts';
import { countWrongGuess } from '../../auth/guesses.ts';
import { createOneTimeToken } from '../../auth/oneTimeTokens.ts';
import { sign } from '../../auth/secrets.ts';
import { openSession } from '../../auth/sessions.ts';
import { issueTokens } from '../../auth/ssoTokens.ts';
import { createUser, findUser } from '../../auth/users.ts';
import { findVelmorAccountByEmail } from '../../auth/velmorAccounts.ts';
import { SIDE_FILES } from '../../openConnection.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { startTestService } from '../../testing.ts';
import type { RestRequest } from '../../service.ts';
import { PAY_FEE_PATH } from '../billNegotiation/fees.ts';
import paymentRoutes from '../billNegotiation/paymentPlanRoutes.ts';
import { accept, invite, sharingOf } from '../sharing/sharing.ts';
import { openPlans } from '../savingsAccount/rows.ts';
import { deleteUser, selfDeleteIssues } from './deleteUser.ts';

test('deleting a user deletes all of the user’s data, but not the partner’s account', () => {
  const { db, contextOf } = openTestHousehold();
  const tables = db
    .prepare("SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite%'")
    .all();
  // Maps each table name to its number of rows. Tables are read from the schema, so a new table is
  // covered without a change here.
  const count = () =>
    Object.fromEntries(
      tables.map(({ name }) => [name, db.prepare(`SELECT 1 FROM ${String(name)}`).all().length]),
    );
  // The result is unused. The call stands before the count so that any rows it adds are part of
  // `before`.
  contextOf('partner');
  // Creates the key for signing tokens. Its row must exist before the rows are counted.
  sign(db, 'any');
  const before = count();
  invite(contextOf('sam'), { name: 'Parker', email: 'partner@example.com' });
  accept(contextOf(null), sharingOf(db, 'user_sam')!, 'user_partner');
  // The partner is signed in. The deletion must sign them out, because their devices still show the
  // household's data.
  openSession(db, 'user_partner', 'password', {});
  issueTokens(db, findVelmorAccountByEmail(db, 'partner@example.com')!.id, 3600);

  // `deleteUser` compares addresses with `COLLATE NOCASE`, so rows stored under this spelling must
  // go even if the user's own address is in lower case.
  const email = 'Sam@example.com';
  countWrongGuess(db, 'password', email);
  createEmailCode(db, { purpose: 'prove-email', email, lifetimeSeconds: 600 });
  createOneTimeToken(db, 'opt-out', email);

  deleteUser(contextOf('sam'));
  // Compares every table, so anything added after `before` was counted must be gone again,
  // including the partner's session and tokens. A table that keeps rows of deleted users makes
  // this fail.
  assert.deepEqual(count(), {
    ...before,
    users: before['users']! - 1,
    sample_users: before['sample_users']! - 1,
    // Joining the household stored one setting for the partner, which marks earlier notifications
    // as read.
    user_settings: before['user_settings']! + 1,
  });
  assert.ok(findUser(db, 'user_partner'));
});

test('a user cannot delete their account while their savings are still being paid back', async () => {
  const { as, contextOf, moveTo } = openTestHousehold('2027-03-05');
  const { viewer } = await as('leaving').ask(
    '{ viewer { financialGoalFeature { goals { id } } } }',
  );
  for (const { id: goalId } of viewer.financialGoalFeature.goals) {
    await as('leaving').ask(
      `mutation ($input: CloseFinancialGoalInput!) { deleteFinancialGoal(input: $input) { __typename } }`,
      { input: { goalId, deletionReason: 'other' } },
    );
  }
  // Returns the number of open plans and the first issue. `issuesOf` adds the savings issue before
  // the balance, so seeing `outstanding_balance` first proves that the savings issue is gone.
  const standing = () => {
    const context = contextOf('leaving');
    return [openPlans(context).length, selfDeleteIssues(context)[0]];
  };
  moveTo('2027-03-11');
  // No plan is open any more, but the savings still block the deletion until they are settled,
  // which here happens between March 11 and March 12.
  assert.deepEqual(standing(), [0, 'open_savings_accounts']);
  moveTo('2027-03-12');
  assert.deepEqual(standing(), [0, 'outstanding_balance']);
});

test('if a card cannot be charged, the user can pay the fee through an emailed link, but only once', async () => {
  const { contextOf, mail } = openTestHousehold('2027-03-05');
  const issues = () => selfDeleteIssues(contextOf('leaving'));
  assert.ok(issues().includes('outstanding_balance'));
  // Reads the token from the newest mail, so the payment link must be in the last one sent.
  const token = new URL(mail.at(-1)!.link!).searchParams.get('token')!;
  // Calls the route's handler directly, with nobody signed in. The token is passed both as query
  // and as form field, so the same helper serves GET and POST.
  const open = async (method: string) => {
    const { handler } = paymentRoutes.find(
      (route) => route.method === method && route.path === PAY_FEE_PATH,
    )!;
    const query = new URLSearchParams({ token });
    const service = contextOf(null);
    return handler({ service, method, query, fields: { token } } as unknown as RestRequest);
  };
  // The sample user owes 4500 cents, shown as $45.00. Opening the page must not pay the fee, which
  // is why the balance is checked again before the POST.
  assert.match(String((await open('GET')).body), /Pay \$45\.00/);
  assert.ok(issues().includes('outstanding_balance'));
  assert.match(String((await open('POST')).body), /You have paid \$45\.00/);
  assert.ok(!issues().includes('outstanding_balance'));
  // The first POST has used up the link, so the second one gets 410.
  assert.equal((await open('POST')).status, 410);
});

test('users can only delete their own account, and only after all fees are paid', async () => {
  const { database: db, post } = await startTestService();
  const [owner = '', partner = ''] = ['owner', 'guest'].map((name) =>
    createUser(db, { email: `${name}@example.com`, name }),
  );
  // Puts the guest into the owner's household. Without this row the guest's request to delete
  // their own account would not be refused for being linked.
  db.prepare("INSERT INTO organizations VALUES (?, ?, 'Guest', 'guest@example.com', NULL, 0)").run(
    owner,
    partner,
  );
  // One cent is enough, because any amount above zero blocks the deletion.
  db.prepare('INSERT INTO negotiation_fees (user_id, cents) VALUES (?, 1)').run(owner);
  // The route also accepts the row number in place of the id, so the test needs both forms.
  const numberOf = (id: string) =>
    db.prepare('SELECT rowid AS number FROM users WHERE id = ?').get(id)!['number'] as number;
  const remove = async (caller: string, named: string | number) =>
    (
      await post(
        '/client-api/delete-account',
        { user_id: named },
        { 'x-carvolin-session': openSession(db, caller, 'password', {}) },
      )
    ).status;

  assert.equal((await post('/client-api/delete-account', { user_id: owner })).status, 401);
  // In order: the guest names the owner, the guest is still linked to the owner's household, the
  // owner names the guest by number, and the owner has an unpaid fee.
  assert.deepEqual(
    [
      await remove(partner, owner),
      await remove(partner, partner),
      await remove(owner, numberOf(partner)),
      await remove(owner, owner),
    ],
    [403, 403, 403, 409],
  );
  await post('/test/billNegotiation/payFees', { user: 'owner@example.com' });
  // The same caller now succeeds, this time identified by row number, because the fee was the only
  // obstacle.
  assert.equal(await remove(owner, numberOf(owner)), 200);
  assert.equal(findUser(db, owner), undefined);
  // Deleted data must not remain in any of the database's files, not even in unused space.
  for (const suffix of ['', ...SIDE_FILES])
    assert.ok(!readFileSync(db.location()! + suffix).includes(owner), `data file${suffix}`);
});
