/*
 * Walks high-yield savings accounts through applying, opening, depositing, withdrawing, closing
 * and statements in a simulated household. Each test builds its own `Home` with `openSavings` and
 * moves that household's clock by hand, so nothing carries over between tests. `open` runs the
 * full sequence that an account needs, and `balanceOn` moves the clock before it reads. Amounts
 * are in cents, and the expected days follow the ledger: a deposit settles after two business
 * days, a withdrawal after three.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openSavings, SOURCE } from '../goals/testSavings.ts';
import type { RestRequest } from '../../service.ts';
import controls from './controls.ts';
import routes from './routes.ts';

const MONDAY = '2027-03-01';
const REFUSED = 'VALIDATION_FAILED';
const APPLICATION = {
  firstName: 'Ada',
  lastName: 'Byron',
  // The applicant turns 18 today, which is the minimum age in most states.
  dateOfBirth: '2009-03-01',
  address: { addressLine1: '12 Maple Street', city: 'Madison', state: 'WI', postalCode: '53703' },
  ssnToken: 'tok_sandbox_abc123',
};
/**
 * `minSourceBalance` does not hold back deposits made by hand. In the test of the returned
 * deposit, one of them takes the source account down to 0 and still goes through.
 */
const funding = (initialDepositAmountCents: number) => ({
  sourceAccountNodeId: SOURCE,
  minSourceBalance: 10_000,
  initialDepositAmountCents,
});

type Home = ReturnType<typeof openSavings>;

/**
 * The last name decides the outcome: 'Byron' is approved and 'Denied' is denied. The answers must
 * follow the application, because they update its row and a new application clears them.
 */
async function applyAs(home: Home, lastName: string) {
  const { status } = await home.send('requestOpenHYSA', { ...APPLICATION, lastName }, 'status');
  await home.send('submitHYSACddAnswers', {
    employmentStatus: 'Employed',
    occupationChoiceId: 'education',
  });
  return status;
}

async function open(home: Home, cents: number): Promise<string> {
  await applyAs(home, 'Byron');
  await home.send('trackConsentAgreement', { agreement: 'hysa_disclosures' });
  return (await home.send('createHYSA', funding(cents), 'savingsPlan { id }')).savingsPlan.id;
}

/**
 * Leaves the clock on `day`, so calls within a test must go forward in time. It reads the first
 * plan only, which is enough while the household has a single one.
 */
const balanceOn = async (home: Home, day: string) => {
  home.moveTo(day);
  const { viewer } = await home.ada.ask(
    '{ viewer { savingsPlanAccounts { edges { node { displayedBalance } } } } }',
  );
  return viewer.savingsPlanAccounts.edges[0].node.displayedBalance;
};

test('a savings account opens only with an approved application, accepted terms and a valid deposit', async () => {
  const home = openSavings(MONDAY);
  // Yields the error code, or null if the account was opened. A successful call therefore changes
  // the household for the calls after it.
  const create = (cents = 10_000) => home.refusal('createHYSA', funding(cents));
  // Each case breaks one rule. On 2027-03-01 the applicant is 18, but NE requires 19. In MS, which
  // requires 21, someone born on 2006-03-02 is one day too young.
  for (const wrong of [
    { ssnToken: '123456789' },
    { lastName: 'Byr0n' },
    { address: { ...APPLICATION.address, state: 'NE' } },
    { address: { ...APPLICATION.address, state: 'MS' }, dateOfBirth: '2006-03-02' },
  ]) {
    assert.equal(await home.refusal('requestOpenHYSA', { ...APPLICATION, ...wrong }), REFUSED);
  }
  assert.equal(await applyAs(home, 'Byron'), 'approved');
  // High-yield savings have terms of their own, so accepting the terms of savings goals is not
  // enough.
  await home.send('trackConsentAgreement', { agreement: 'savings_plan_terms' });
  assert.equal(await create(), REFUSED);
  await home.send('trackConsentAgreement', { agreement: 'hysa_disclosures' });
  // A new application deletes the occupation that the user entered before. Without an occupation,
  // no account can be opened.
  await home.send('requestOpenHYSA', APPLICATION, 'status');
  assert.equal(await create(), REFUSED);
  // The denial replaces the earlier approval. The consent and the new answers are in place, so
  // only the status can cause the next refusal.
  assert.equal(await applyAs(home, 'Denied'), 'denied');
  assert.equal(await create(), REFUSED);

  await applyAs(home, 'Byron');
  // The order matters. 499 and 500,001 lie just outside the accepted range, and these failed
  // attempts must leave no plan behind, or the third call could not succeed. The fourth is refused
  // because the account now exists.
  assert.deepEqual(
    [await create(499), await create(500_001), await create(), await create()],
    [REFUSED, REFUSED, null, REFUSED],
  );
  assert.equal(await balanceOn(home, MONDAY), 10_000);
  home.assertBooksAgree();
});

test('a deposit that the source account cannot cover returns on its due day and earns no interest', async () => {
  const home = openSavings(MONDAY, 100_500);
  const savingsPlanNodeId = await open(home, 500);
  // The first deposit uses up the source account, so the second one is not covered.
  for (const amount of [100_000, 400_000])
    await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount });
  // Pending deposits count at once: 500 + 100,000 + 400,000 = 500,500. Monday's deposits fall due
  // on Wednesday, when the uncovered 400,000 goes back.
  assert.equal(await balanceOn(home, '2027-03-02'), 500_500);
  assert.equal(await balanceOn(home, '2027-03-03'), 100_500);
  assert.deepEqual(home.transfers('return'), [['2027-03-03', 400_000]]);
  // March earns 278 cents on 100,500. At a yield of 3.30%, the returned 400,000 would have added
  // about 36 cents for each day it counted.
  assert.equal(await balanceOn(home, '2027-04-01'), 100_778);
  home.assertBooksAgree();
  const told = home.mail.filter(({ subject }) => subject === 'Your savings deposit was returned');
  assert.deepEqual(
    told.map(({ text }) => text.split(' because')[0]),
    ['$4,000.00 to High-Yield Savings was returned'],
  );
  const { viewer } = await home.ada.ask(
    '{ viewer { notificationFeedEvents { edges { node { data } } } } }',
  );
  const kinds = viewer.notificationFeedEvents.edges.map(
    ({ node }: { node: { data: { kind: string } } }) => node.data.kind,
  );
  assert.ok(kinds.includes('deposit_returned'));
});

test('closing an account pays out the balance with its interest, even above the daily withdrawal limit', async () => {
  const home = openSavings(MONDAY);
  const savingsPlanNodeId = await open(home, 500_000);
  const afterYear = await balanceOn(home, '2028-03-01');
  // With a yield of 3.30%, $5,000 grows to $5,165 in a year. The leap day adds another 46 cents.
  assert.ok(Math.abs(afterYear - 516_546) <= 6, `${afterYear}`);
  // Interest for a month is paid once the next month has begun, so the payments run from April
  // 2027 to March 2028.
  assert.equal(home.transfers('interest').length, 12);

  home.moveTo('2028-03-11');
  await home.send('closeSavingsPlan', { savingsPlanNodeId });
  // The 460 cents are the interest for the ten days from March 1 to March 10, which no monthly
  // payment has covered yet.
  assert.deepEqual(home.transfers('closure'), [['2028-03-11', afterYear + 460]]);
  home.moveTo('2028-03-20');
  assert.notEqual(await open(home, 10_000), savingsPlanNodeId);
  home.assertBooksAgree();
});

test('withdrawals from all plans together are limited to $5,000 a day', async () => {
  const home = openSavings(MONDAY);
  const highYield = await open(home, 500_000);
  const goal = (await home.addGoal()).savingsPlanNodeId;
  await home.send('depositToSavingsPlan', { savingsPlanNodeId: goal, amount: 25_000 });
  const withdraw = (savingsPlanNodeId: string, amount: number) =>
    home.refusal('withdrawFromSavingsPlan', { savingsPlanNodeId, amount });

  home.moveTo('2027-03-03');
  // The limit is exact: 499,000 + 1,001 is one cent over 500,000, while 499,000 + 1,000 just
  // reaches it. The refused attempt must not use up any of the limit.
  assert.deepEqual(
    [await withdraw(highYield, 499_000), await withdraw(goal, 1001), await withdraw(goal, 1000)],
    [null, 'EXCEED_MAXIMUM_PERIODIC_WITHDRAW_ERROR', null],
  );
  const { errors } = await home.ada.answer(
    `mutation ($id: ID!) {
      withdrawFromSavingsPlan(input: { savingsPlanNodeId: $id, amount: 500 }) { __typename } }`,
    { id: goal },
  );
  assert.match(errors![0]!.message, /limited to \$5,000 a day. You can withdraw again tomorrow/);
  home.moveTo('2027-03-04');
  // The limit starts afresh on the new day. After 499,000 and 600, the account holds 400.
  // Withdrawing 399 would leave a cent behind and is refused, but the same small size is accepted
  // when it empties the account.
  assert.deepEqual(
    [
      await withdraw(highYield, 600),
      await withdraw(highYield, 399),
      await withdraw(highYield, 400),
    ],
    [null, REFUSED, null],
  );
});

test('closing an account does not count toward the daily limit of withdrawals', async () => {
  const home = openSavings(MONDAY);
  const highYield = await open(home, 500_000);
  const goal = { savingsPlanNodeId: (await home.addGoal()).savingsPlanNodeId, amount: 25_000 };
  await home.send('depositToSavingsPlan', goal);
  home.moveTo('2027-03-03');
  // The closure pays out at least 500,000, the whole daily limit. If it counted, the withdrawal
  // from the goal on the same day would fail.
  await home.send('closeSavingsPlan', { savingsPlanNodeId: highYield });
  assert.equal(await home.refusal('withdrawFromSavingsPlan', goal), null);
});

test('withdrawn money can be neither spent nor deposited again before it arrives', async () => {
  const home = openSavings(MONDAY, 600_000);
  const highYield = await open(home, 500_000);
  const goal = await home.addGoal({}, { runs: true });
  home.moveTo('2027-03-03');
  // The answer is not used. The request only makes the service handle the new day before the
  // checking balance is set to a known amount.
  await home.ada.ask('{ viewer { id } }');
  home.setChecking(21_000);
  const checking = async () => {
    const { node } = await home.ada.ask(
      `{ node(id: "${SOURCE}") { ... on Account { displayedBalance available_balance
        balanceHistoryFast(interval: month) { balanceCents } } } }`,
    );
    const { displayedBalance, available_balance: available, balanceHistoryFast: history } = node;
    return [displayedBalance, available, history.at(-1).balanceCents];
  };

  await home.send('withdrawFromSavingsPlan', { savingsPlanNodeId: highYield, amount: 480_000 });
  // The 480,000 is on its way, so the displayed balance, the available balance and the latest
  // point of the history must all leave it out.
  assert.deepEqual(await checking(), [21_000, 21_000, 21_000]);
  controls.deposit(home.contextOf('ada'));
  // The only automatic deposit is still the one from the day before, so the money on its way has
  // not set off another.
  assert.deepEqual(home.transfers('automatic'), [['2027-03-02', 2308]]);
  // 21,100 is 100 more than the account holds without the withdrawal. A goal refuses such a
  // deposit outright, whereas the high-yield account below accepts 30,000 and returns it later.
  const toGoal = { savingsPlanNodeId: goal.savingsPlanNodeId, amount: 21_100 };
  assert.equal(await home.refusal('depositToSavingsPlan', toGoal), REFUSED);
  await home.send('depositToSavingsPlan', { savingsPlanNodeId: highYield, amount: 30_000 });

  // Keeps automatic deposits from changing the checking balance during the days that follow.
  home.db.prepare("UPDATE savings_plans SET strategy = 'no_auto_deposits'").run();
  home.moveTo('2027-03-08');
  const [shown] = await checking();
  assert.equal(shown, home.checking());
  assert.ok(shown > 400_000);
  // The deposit of March 3 falls due on Friday, March 5, but the withdrawal arrives only on
  // Monday, March 8. Money that comes later does not rescue the deposit.
  assert.deepEqual(home.transfers('return'), [['2027-03-05', 30_000]]);
  home.assertBooksAgree();
});

test('a withdrawal leaves the net worth unchanged while the money is on its way', async () => {
  const home = openSavings(MONDAY, 600_000);
  const savingsPlanNodeId = await open(home, 500_000);
  home.moveTo('2027-03-03');
  // Besides adding up the assets, this checks that the source account is listed at its current
  // balance and that the last point of the history equals the sum.
  const readTotal = async () => {
    const { node, viewer } = await home.ada.ask(`{
      node(id: "${SOURCE}") { ... on Account { currentBalance } }
      viewer { netWorth { netWorthHistory(interval: day) { asset } assets { valueCents
        ... on AccountNetWorthAsset { accountNodeId } } } } }`);
    const assets: { valueCents: number; accountNodeId?: string }[] = viewer.netWorth.assets;
    const listed = assets.find(({ accountNodeId }) => accountNodeId === SOURCE);
    assert.equal(listed?.valueCents, node.currentBalance);
    const total = assets.reduce((sum, { valueCents }) => sum + valueCents, 0);
    assert.equal(viewer.netWorth.netWorthHistory.at(-1).asset, total);
    return total;
  };
  const before = await readTotal();
  await home.send('withdrawFromSavingsPlan', { savingsPlanNodeId, amount: 100_000 });
  assert.equal(await readTotal(), before);
  // The withdrawal has arrived by now. Only the checks inside `readTotal` matter here, because
  // other activity may have changed the total since.
  home.moveTo('2027-03-08');
  await readTotal();
});

test('each monthly statement starts with the balance at which the previous one ended', async ({
  mock,
}) => {
  const home = openSavings('2026-03-30');
  // Writes the application directly, because `apply` would refuse it: on this date the applicant,
  // born on 2009-03-01, is only 17.
  home.db.exec(`INSERT INTO hysa_applications
    VALUES ('user_ada', 'approved', 'Ada Byron', 'Employed', 'education')`);
  await home.send('trackConsentAgreement', { agreement: 'hysa_disclosures' });
  const { savingsPlan } = await home.send('createHYSA', funding(500_000), 'savingsPlan { id }');
  const savingsPlanNodeId = savingsPlan.id;
  home.moveTo('2026-04-30');
  await home.send('withdrawFromSavingsPlan', { savingsPlanNodeId, amount: 20_000 });
  await home.send('depositToSavingsPlan', { savingsPlanNodeId, amount: 1000 });
  // The page with the statements uses the clock of this process, not the household's.
  mock.timers.enable({ apis: ['Date'], now: Date.parse('2026-04-30T21:00') });
  const { link } = await home.ada.ask('mutation { link: createHYSAStatementsLink { url } }');
  const request = { service: home.contextOf(null), query: new URL(link.url).searchParams };
  const { body } = await routes[0]!.handler(request as unknown as RestRequest);
  // The page lists the newest month first, so April comes before March in the matches.
  const [april, march] = String(body)
    .match(/Opened at [^<]*/g)!
    .slice(-2);
  // The 89 cents were earned on March 30 and 31 but are paid in April, so they belong to April's
  // statement: 5,000.00 + 10.00 + 0.89 − 200.00 = 4,810.89.
  assert.deepEqual(
    [march, april],
    [
      'Opened at $0.00. Deposits $5,000.00, interest $0.00, withdrawals $0.00. Balance $5,000.00.',
      'Opened at $5,000.00. Deposits $10.00, interest $0.89, withdrawals $200.00. Balance $4,810.89.',
    ],
  );
});
