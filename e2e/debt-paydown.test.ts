/*
 * Takes a debt plan through deletion, new set-up, editing and removal of its last card, as a user
 * would on the phone. `openPlan` opens the plan's page and returns the phone's helpers together
 * with some for the plan. Those read the plan from the service by month and compare its figures
 * with the cards' transactions and with the text on the screen. `seeFiguresAgree` ends on the
 * dashboard, so a test that goes on with the plan has to open it again.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { DateTime } from 'luxon';
import { middleOf, moveFinger } from './support/finger.ts';
import { dollars, openRecurring } from './support/recurring.ts';

const [CASH_BACK, REWARDS, TRAVEL] = [
  'Summit Cash Back',
  'Harborview Rewards Card',
  'Crestline Travel Card',
];

/**
 * Passes 2 decimals for amounts from 1 to 99 cents, which would otherwise lose their cents, and 0
 * for the rest: 45 gets 2, while 0 and 100 get 0.
 */
const whole = (cents: number) => dollars(cents, cents > 0 && cents < 100 ? 2 : 0);

/**
 * The goal that a user enters is read back as `originalCommitmentCents`. The obligation is the
 * monthly commitment plus new purchases, and the capped payment never exceeds that obligation in
 * the checks below.
 */
interface Entry {
  account: { id: string; name: string };
  originalCommitmentCents: number;
  monthlyCommitmentCents: number;
  monthlyObligationCents: number;
  paidCappedThisMonthCents: number;
  leftToPayCents: number;
}

async function openPlan(t: TestContext, variants: Record<string, string> = {}) {
  const phone = await openRecurring(t, { variants });
  const { page, inFront, ask, press, text, follow, row } = phone;

  // Gives null if there is no plan, which is how the tests recognise a deleted one.
  const readMonth = async (
    monthsAgo = 0,
  ): Promise<{ oldestDebitDate: string; accounts: Entry[] } | null> => {
    // Luxon moves to the last valid day if the earlier month is shorter, so one month before 31
    // March is still in February.
    const month = DateTime.local().minus({ months: monthsAgo }).toFormat('yyyy-MM');
    const viewer = await ask(`month: debtPaydownMonthlyDetails(month: "${month}") { oldestDebitDate
      accounts { account { id name } originalCommitmentCents monthlyCommitmentCents
        monthlyObligationCents paidCappedThisMonthCents leftToPayCents } }`);
    return viewer.month;
  };

  await follow('/link/debtpaydown');
  await text('Pay off debt').waitFor();
  return {
    ...phone,
    readMonth,
    // Gives undefined without a plan. The pairs keep the order of the plan's cards, so comparing
    // them also checks the order.
    readGoals: async () =>
      (await readMonth())?.accounts.map((card) => [
        card.account.name,
        card.originalCommitmentCents,
      ]),
    openTab: (name: string) => page.getByRole('tab', { name }).and(inFront).click(),
    async goOnFrom(heading: string | RegExp) {
      await text(heading).waitFor();
      await press('Continue');
    },
    /** Rows, ring and dashboard card show what the cards' transactions add up to. */
    async seeFiguresAgree() {
      // Needs an existing plan, because a null month cannot be taken apart.
      const { accounts, oldestDebitDate } = (await readMonth())!;
      const start = DateTime.local().startOf('month');
      let left = 0;
      for (const card of accounts) {
        const { transactions } =
          await ask(`transactions(accountIds: ["${card.account.id}"], first: 500,
          gteDate: "${start.toISODate()}") { edges { node { amount date } } }`);
        // Payments are negative amounts and all count from the start of the month, while purchases
        // count only from `oldestDebitDate` on. With a commitment of 10,000, a payment of -4,000
        // and a counted purchase of 2,500, `paid` is 4,000 and `due` is 12,500.
        let [paid, due] = [0, card.monthlyCommitmentCents];
        for (const { node } of transactions.edges) {
          if (node.amount < 0) paid -= node.amount;
          else if (node.date >= oldestDebitDate) due += node.amount;
        }
        assert.deepEqual(
          [card.paidCappedThisMonthCents, card.monthlyObligationCents],
          [Math.min(paid, due), due],
        );
        await row(card.account.name)
          .filter({ hasText: `${dollars(Math.min(paid, due), 0)} / ${whole(due)}` })
          .waitFor();
        // A card that was overpaid adds 0, so its surplus does not lower what is left on the other
        // cards.
        left += Math.max(0, due - paid);
      }
      const amountIn = (testID: string) =>
        page.getByTestId(testID).getByText(whole(left), { exact: true });
      await amountIn('debt-paydown-ring-card').waitFor();
      await press('Go Back');
      await amountIn('debt-paydown-card').waitFor();
    },
  };
}

/**
 * The headings are in the order in which the set-up shows them, because the test continues from
 * one page to the next. The keys are also the values of the experiment.
 */
const TRACKS = {
  off: [/^Here's an example/, /^Pay your monthly goal/, /^Try not to spend/],
  on: [
    /^Here's how it works/,
    /^Your ring represents/,
    /^Make credit card payments/,
    /^New spending/,
    /^Pay back additional/,
  ],
};

for (const [variant, explanations] of Object.entries(TRACKS)) {
  test(`the plan is deleted and made anew, once (animated explanations ${variant})`, async (t) => {
    const plan = await openPlan(t, { 'debt-paydown-animated-explain-screens': variant });
    const { page, inFront, press, text, type, follow, fail, goOnFrom } = plan;
    await plan.openTab('My plan');
    await text('Delete plan').click();
    await press('Delete pay down plan');
    // Waits for the page to go before reading the month. The next check counts without waiting,
    // and makes sure that the set-up has not opened by itself.
    await page.getByText('Pay off debt', { exact: true }).waitFor({ state: 'detached' });
    assert.equal(await plan.readMonth(), null);
    assert.equal(await page.getByText(/^Say goodbye/).count(), 0);

    await follow('/link/debtpaydown');
    await goOnFrom(/^Say goodbye/);
    await page.getByRole('checkbox', { name: `Deselect account ${TRAVEL}` }).click();
    await press('Continue');

    const cards = page.getByRole('slider').and(inFront);
    const at = (position: number) => cards.and(page.locator(`[aria-valuenow="${position}"]`));
    // Remembers the name of the second card instead of expecting a certain one, so the test works
    // with either starting order.
    const second = (await at(2).getAttribute('aria-label'))!;
    // Each variant moves the card in a different way, so both the keyboard and dragging are
    // covered.
    if (variant === 'on') await at(2).press('ArrowUp');
    else await moveFinger(page, await middleOf(at(2)), [0, -100], { restMs: 400 });
    await at(1).and(page.getByLabel(second)).waitFor();
    await press('Continue');

    await type('Monthly pay down goal', '$1,250');
    await press('Continue');
    // Both cards' pages label the field alike. Without this wait, $80 could be typed over the
    // first card's $1,250.
    await text(/^We recommend paying the minimum/).waitFor();
    await type('Monthly pay down goal', '$80');
    await goOnFrom('Total card payments: $1,330 / mo');
    for (const heading of ['Review your pay down plan', ...explanations]) await goOnFrom(heading);

    await fail('CreateDebtPaydownPlan', { drop: true });
    await press('Done');
    await text('Unable to create plan').waitFor();
    await press('OK');
    // Tries again after the reported failure. The goals read afterwards must hold each card once,
    // with the moved card first.
    await press('Done');
    await text('Pay off debt').waitFor();
    assert.deepEqual(await plan.readGoals(), [
      [second, 125_000],
      [second === REWARDS ? CASH_BACK : REWARDS, 8000],
    ]);
    await plan.seeFiguresAgree();
  });
}

test('edits leave past months alone, and the last card takes the plan with it', async (t) => {
  const plan = await openPlan(t);
  const { page, press, text, type, fail } = plan;
  await plan.seeFiguresAgree();
  // Taken before any change, so that it can be compared with the same month once a goal has
  // changed and a card has gone.
  const lastMonth = await plan.readMonth(1);
  await press('Visit your pay down plan');
  await plan.openTab('My plan');

  await press(`Edit monthly payment for ${REWARDS}`);
  await type('Monthly pay down goal', '$325');
  await fail('UpdateDebtPaydownPlan');
  await press('Continue');
  // Closing the error must leave the typed $325 in place, because the next press sends it without
  // typing it again. With the other card's $200 the total is $525.
  await press('OK');
  await press('Continue');
  await text('Total card payments: $525 / mo').waitFor();

  const remove = async (name: string, confirmation: string) => {
    await press(`Edit monthly payment for ${name}`);
    await press('Options');
    await press('Remove from Plan');
    await press(confirmation);
    // Waits until the goal's page has gone, so the following steps do not find texts or buttons on
    // a page that is closing.
    await page.getByText('How much will you pay each month?').waitFor({ state: 'detached' });
  };
  await remove(CASH_BACK, 'Remove card from plan');
  await text('Total card payments: $325 / mo').waitFor();
  assert.deepEqual(await plan.readGoals(), [[REWARDS, 32_500]]);
  assert.deepEqual(await plan.readMonth(1), lastMonth);

  // Removing the last card asks for a different confirmation, because it deletes the whole plan.
  await remove(REWARDS, 'Delete pay down plan');
  await page.getByText('Pay off debt', { exact: true }).waitFor({ state: 'detached' });
  assert.equal(await plan.readMonth(), null);
  assert.equal(await page.getByText(/^Say goodbye/).count(), 0);
});

test('a history that fails to load offers another try, not a new set-up', async (t) => {
  const { follow, fail, press, text } = await openRecurring(t);
  // Set before the link is opened, since that is when the app loads the history.
  await fail('DebtPaydownPlanView', { code: 'INTERNAL_SERVER_ERROR' });
  await follow('/link/debtpaydown');
  await press('Try again');
  await text(/left to pay in/).waitFor();
});
