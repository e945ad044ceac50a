/*
 * Checks who may use the debug menu and its requests, and what those tools change. One test sends
 * the requests directly as an ordinary user and without a session. Another takes a snapshot of a
 * linked bank's figures, imports and deletes sample data around it, and compares the snapshots.
 * The last switches an experiment in staging and asks the service about a second user. Actions
 * that make the app start again are passed to `throughRestart`, while refused ones are pressed
 * directly because the app stays open.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SAMPLE } from './support/app.ts';
import { ADMIN, openDebug, TESTER } from './support/debug.ts';
import { eventually } from './support/eventually.ts';
import { sendAs } from './support/service.ts';
import { signIn } from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';

/**
 * The query must stay first, because the test compares with `CALLS[0]` to choose the answer
 * expected without a session. The others are wrapped as mutations.
 */
const CALLS = [
  '{ viewer { availableFixtures } }',
  ...[
    'importFixtures(input: { fixtures: ["paychecks"] })',
    'deleteFixtureData(input: {})',
    'joinCohortForTesting(input: { experimentSlug: "bulk-edit", cohortSlug: "off" })',
    'debugSyncCoreproTransactions(input: {})',
    'resetViewedContentEvents(input: {})',
    'overrideUserContentSet(input: { newContentSet: [] })',
    'resetServerSideDismissibles(input: { stepNames: ["any"] })',
  ].map((field) => `mutation { ${field} { clientMutationId } }`),
];

test('ordinary users can use neither the debug menu nor debug requests', async (t) => {
  const staging = { buildVariables: { ENVIRONMENT: 'staging' } };
  const phone = await openDebug(t, SAMPLE.email, staging);
  const { app, press, see, control } = phone;
  // Takes the session from the app while it opens a page, so the direct requests below are made as
  // the same signed-in user.
  const session = await phone.sessionIn(() => phone.follow('/dashboard/transactions'));
  const send = async (query: string, headers: object) => {
    const response = await fetch(new URL('/client-api/graphql', app.url), {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify({ query }),
    });
    const { data, errors } = await response.json();
    // Gives the first error's code if there is one, otherwise the data. The status is kept as
    // well, since a refusal can arrive with status 200.
    return [response.status, errors?.[0].extensions.code ?? data];
  };

  for (const call of CALLS) {
    assert.deepEqual(await send(call, { 'x-carvolin-session': session }), [200, 'FORBIDDEN'], call);
    // Without a session the query succeeds with an empty viewer, while the mutations are turned
    // away with 401.
    const refusal =
      call === CALLS[0] ? [200, { viewer: null }] : [401, 'GRAPHQL_REQUIRES_AUTHENTICATION'];
    assert.deepEqual(await send(call, {}), refusal, call);
  }
  await phone.throughRestart();
  await press('Settings Menu');
  // The greeting shows that the menu has opened. Counting does not wait, so without this the
  // missing entry could just mean that the menu was still closed.
  await see(/^Hi Samira/);
  assert.equal(await control('Debug').count(), 0);
});

test('importing and deleting sample data in the debug menu leaves a linked bank’s data unchanged', async (t) => {
  const phone = await openDebug(t, TESTER);
  const { page, inFront, press, see, fail, follow, openMenu, throughRestart } = phone;
  // Accounts, spending and earnings together form the snapshot. Comparing all three shows a
  // leftover account even if the sums agree.
  const money = async () =>
    (
      await phone.ask(`{ viewer {
        accounts { edges { node { name displayedBalance } } }
        spent: transactionAmountSum(type: spent)
        earned: transactionAmountSum(type: earned)
      } }`)
    ).viewer;
  const chooseTwo = async () => {
    await follow('/dashboard');
    await openMenu('Fixtures');
    for (const name of ['paychecks', 'subscriptions_and_bills'])
      await page.getByRole('checkbox', { name }).locator(inFront).click();
  };

  await follow('/link/bankaccount');
  await page.getByPlaceholder('Search all institutions').fill('Pinecrest Savings');
  await press('Connect to Pinecrest Savings');
  await signInToBank(page);
  // Tries again until some spending has arrived, because the bank's transactions may come after
  // the sign-in. The snapshot that passed is the one kept.
  const byHand = await eventually(async () => {
    const now = await money();
    assert.ok(now.spent);
    return now;
  });

  await chooseTwo();
  await fail('ImportFixtures');
  await press('Import 2 fixtures');
  await see('Something went wrong');
  await press('OK');
  // A failed import must change nothing. The two boxes have to stay ticked as well, because the
  // next press still expects a button for 2 fixtures.
  assert.deepEqual(await money(), byHand);
  await throughRestart(() => press('Import 2 fixtures'));
  const imported = await money();
  // Earnings are compared without their sign, so the check holds whether the service reports them
  // as negative or positive.
  assert.ok(imported.spent > byHand.spent && Math.abs(imported.earned) > Math.abs(byHand.earned));
  await follow('/dashboard/accounts');
  await see(/^Payroll Checking/);
  await see(/^Bills Checking/);
  await follow('/dashboard/transactions');
  await page.getByTestId('transaction_row').locator(inFront).first().waitFor();
  await page
    .getByRole('searchbox')
    .or(page.getByRole('textbox'))
    .locator(inFront)
    .fill('Maple County');
  await page
    .getByTestId('transaction_row')
    .locator(inFront)
    .getByText('+$2,247.30')
    .first()
    .waitFor();

  await chooseTwo();
  // Imports the same two sets once more. The figures must equal those after the first import, so
  // nothing may be counted twice.
  await fail('ImportFixtures', { drop: true });
  await press('Import 2 fixtures');
  await see('Something went wrong');
  await press('OK');
  assert.deepEqual(await money(), imported);

  await fail('DeleteFixtureData');
  await press('Delete all fixture data');
  await see('Something went wrong');
  await press('OK');
  assert.deepEqual(await money(), imported);
  await throughRestart(() => press('Delete all fixture data'));
  // Equal to the snapshot from before the first import, so the deletion took the sample data and
  // left the linked bank alone.
  assert.deepEqual(await money(), byHand);
});

test('an admin can switch an experiment in staging without affecting other users', async (t) => {
  const { app, page, inFront, press, see, type, control, openMenu, throughRestart } =
    await openDebug(t, ADMIN);
  // Only fills in the form and presses the button. The caller decides whether to expect an error
  // or a restart.
  const join = async (cohort: string) => {
    await type('Experiment Slug', 'bulk-edit');
    await type('Cohort Slug', cohort);
    await press('Join');
  };
  const openTransactions = async () => {
    await page.getByRole('tab', { name: 'Transactions' }).click();
    await page.getByTestId('transaction_row').locator(inFront).first().waitFor();
  };
  const JOIN = ['Environment & Cohorts', 'Join Cohort For Testing'];
  // A button that appears only if the experiment `bulk-edit` is on. Without the experiment, the
  // Transactions tab has separate buttons to export and to add transactions.
  const OPTIONS = 'More options';

  // Cancels the switch first, to show that the app then stays in production, where joining a
  // cohort is not offered.
  await openMenu('Environment & Cohorts', 'Switch to staging', 'Cancel');
  await see(/^You are in production/);
  assert.equal(await control('Join Cohort For Testing').count(), 0);
  await press('Switch to staging', 'Yes, Switch Environment');
  // The switch ends at the sign-in, so the admin has to sign in again before the menu can be
  // opened.
  await signIn(page, { ...SAMPLE, email: ADMIN });

  await openMenu(...JOIN);
  await join('of');
  await see(/has no cohort "of"\. It has: off, on, date/);
  await press('OK');
  // After the error is closed, the form must still hold what was typed, so that the admin can
  // correct it.
  await eventually(async () =>
    assert.equal(await page.getByRole('textbox', { name: 'Cohort Slug' }).inputValue(), 'of'),
  );
  // Uses the cohort's full name with the experiment in front, while the last step uses the short
  // form. Both have to be accepted.
  await throughRestart(() => join('bulk-edit_off'));

  // Restarts the service and then the app, so the choice must have been stored and not just kept
  // in memory.
  await app.restartService();
  await throughRestart();
  await openTransactions();
  // Waits for the button of the version without the experiment. Only then does a count of zero for
  // the other button mean anything.
  await control(/^Export/i).waitFor();
  assert.equal(await control(OPTIONS).count(), 0);
  const ofSam = await (
    await sendAs(app)
  )('{ viewer { cohort(experiment: "bulk-edit") { slug } } }');
  // The admin is in the "off" cohort at this point, so "on" for this user shows that the switch
  // did not spread.
  assert.equal(ofSam.viewer.cohort.slug, 'bulk-edit_on');

  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await openMenu(...JOIN);
  await throughRestart(() => join('on'));
  await openTransactions();
  await control(OPTIONS).waitFor();
});
