/*
 * Runs a debt plan through its life on a phone: editing, removing cards, deleting, setting up
 * again and reordering by drag. `openHome` starts on the dashboard and `openPlan` goes on to the
 * plan, so a test can arrange a failure between the two. `seePlanGone` leaves the app on the first
 * page of the set-up, which is where `makePlan` has to begin. Checks of the plan ask the service,
 * and `seeFiguresAgree` also compares the page, the card details and the dashboard with the
 * transactions.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { DateTime } from 'luxon';
import { PHONE } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { signedCents, wholeDollars } from './support/money.ts';
import { openRecurring } from './support/recurring.ts';

const [CASH_BACK, REWARDS, TRAVEL] = [
  'Summit Cash Back',
  'Harborview Rewards Card',
  'Crestline Travel Card',
];

const GOAL = 'Monthly pay down goal';

interface Entry {
  account: { id: string; name: string };
  originalCommitmentCents: number;
  monthlyCommitmentCents: number;
  monthlyObligationCents: number;
  paidCappedThisMonthCents: number;
  leftToPayCents: number;
}

/**
 * Passes the experiment variants on, and starts at the dashboard so that the plan's page is not
 * loaded yet.
 */
const openHome = (t: TestContext, variants?: Record<string, string>) =>
  openRecurring(t, { variants, link: '/' });

async function openPlan(phone: Awaited<ReturnType<typeof openHome>>) {
  const { page, inFront, ask, press, text, follow, row } = phone;

  const readMonth = async (
    monthsAgo = 0,
  ): Promise<{ oldestDebitDate: string; accounts: Entry[] } | null> => {
    // Formats the month as year and month only. Luxon keeps a shorter month's last day when it
    // goes back, so a test on the 31st still reads the month before.
    const month = DateTime.local().minus({ months: monthsAgo }).toFormat('yyyy-MM');
    const viewer = await ask(`month: debtPaydownMonthlyDetails(month: "${month}") { oldestDebitDate
      accounts { account { id name } originalCommitmentCents monthlyCommitmentCents
        monthlyObligationCents paidCappedThisMonthCents leftToPayCents } }`);
    return viewer.month;
  };

  const inOrder = page.getByRole('slider').locator(inFront);
  const listed = page.getByTestId('transaction_row').locator(inFront);

  await follow('/link/debtpaydown');
  await text('Pay off debt').waitFor();
  return {
    ...phone,
    readMonth,
    // Tries again for a while, because the service may not have the new goals at the moment when
    // the page changes. The order of the pairs has to match too.
    seeGoals: (goals: [string, number][]) =>
      eventually(async () =>
        assert.deepEqual(
          (await readMonth())?.accounts.map((card) => [
            card.account.name,
            card.originalCommitmentCents,
          ]),
          goals,
        ),
      ),
    /** Waits until the deleted plan has disappeared. Then starts a new plan from the dashboard. */
    async seePlanGone() {
      await page.getByText('Pay off debt', { exact: true }).waitFor({ state: 'detached' });
      // The page's disappearance and the service's answer are checked separately, since one does
      // not prove the other.
      await eventually(async () => assert.equal(await readMonth(), null));
      await press('Create your pay down plan');
      await text(/^Say goodbye/).waitFor();
    },
    /**
     * Selects exactly these credit cards. The initial selection depends on the day, because it
     * leaves out cards without a balance.
     */
    async tick(...names: string[]) {
      for (const name of [CASH_BACK, REWARDS, TRAVEL]) {
        // Playwright matches a name given as a string anywhere in the label, so leaving out the
        // word before "account" finds the box whether or not it is ticked.
        const card = page.getByRole('checkbox', { name: ` account ${name}` }).locator(inFront);
        // The attribute holds the text "true" or "false", so the wish is turned into text before
        // it is compared.
        const wanted = String(names.includes(name));
        if ((await card.getAttribute('aria-checked')) !== wanted) await card.click();
        // Waits for the new state before going to the next card, so that `Continue` is not pressed
        // while a click is still taking effect.
        await card.and(page.locator(`[aria-checked="${wanted}"]`)).waitFor();
      }
      await press('Continue');
    },
    // Finds a card by its current position, not by its name. The same call can therefore mean
    // another card after a move.
    cardAt: (position: number) => inOrder.and(page.locator(`[aria-valuenow="${position}"]`)),
    // Waits until `Continue` is disabled, which is the sign that a card is being held. It returns
    // no answer, but fails if the sign does not appear.
    isCardLifted: () =>
      page.getByRole('button', { name: 'Continue', disabled: true }).locator(inFront).waitFor(),
    /**
     * Enters a credit card's monthly goal. Waits for the card's name first, because the previous
     * card's page has the same field.
     */
    async enterGoal(name: string, goal: string) {
      await text('How much will you pay each month?').waitFor();
      await text(name).waitFor();
      await phone.type(GOAL, goal);
    },
    openTab: (name: string) => page.getByRole('tab', { name }).locator(inFront).click(),
    async goOnFrom(heading: string | RegExp) {
      await text(heading).waitFor();
      await press('Continue');
    },
    /**
     * Checks the amounts on the plan's page and on its dashboard card against the transactions of
     * the credit cards.
     */
    async seeFiguresAgree({ opensCards = false } = {}) {
      const { accounts, oldestDebitDate } = (await readMonth())!;
      const start = DateTime.local().startOf('month');
      let left = 0;
      for (const card of accounts) {
        const { transactions } =
          await ask(`transactions(accountIds: ["${card.account.id}"], first: 500,
          gteDate: "${start.toISODate()}") { edges { node { amount date } } }`);
        let [paid, due] = [0, card.monthlyCommitmentCents];
        const amounts: number[] = [];
        for (const { node } of transactions.edges) {
          // Leaves out purchases made before `oldestDebitDate`, but keeps payments from the whole
          // month. What is kept should also be exactly what the card's own list shows.
          if (node.amount >= 0 && node.date < oldestDebitDate) continue;
          amounts.push(node.amount);
          // With a commitment of 20,000, a payment of -25,000 and a counted purchase of 1,000,
          // `paid` is 25,000 and `due` is 21,000. The row then shows 21,000 of 21,000, and the
          // card adds nothing to `left`.
          if (node.amount < 0) paid -= node.amount;
          else due += node.amount;
        }
        assert.deepEqual(
          [card.paidCappedThisMonthCents, card.monthlyObligationCents],
          [Math.min(paid, due), due],
        );
        await row(card.account.name)
          .filter({ hasText: `${wholeDollars(Math.min(paid, due))} / ${wholeDollars(due)}` })
          .waitFor();
        left += Math.max(0, due - paid);
        // Comes after the sum, so skipping the details does not change the total that is expected
        // below.
        if (!opensCards) continue;
        await row(card.account.name).click();
        await text('Transactions').waitFor();
        // Repeats the reading because the rows may still be loading. The amounts must come in the
        // order in which the service returned them.
        await eventually(async () =>
          assert.deepEqual((await listed.allInnerTexts()).map(signedCents), amounts),
        );
        // The list has to be closed before the next card's row, or the button to go back, can be
        // used.
        await press('Close Modal');
      }
      const amountIn = (testID: string) =>
        page.getByTestId(testID).getByText(wholeDollars(left), { exact: true });
      await amountIn('debt-paydown-ring-card').waitFor();
      // Leaves the plan for the dashboard, where the method ends. Callers that need the plan again
      // have to open it.
      await press('Go Back');
      await amountIn('debt-paydown-card').waitFor();
    },
  };
}

type Plan = Awaited<ReturnType<typeof openPlan>>;

/**
 * Creates a plan for two credit cards and swaps their order. Begins on the first page of the setup.
 */
async function makePlan(plan: Plan, explanations: RegExp[], { isDragged = false } = {}) {
  const { page, press, text, fail, goOnFrom, cardAt, enterGoal } = plan;
  await press('Continue');
  await plan.tick(CASH_BACK, REWARDS);

  // Both names are read before the swap, because afterwards the positions belong to the other
  // cards.
  const second = (await cardAt(2).getAttribute('aria-label'))!;
  const first = second === REWARDS ? CASH_BACK : REWARDS;
  if (!isDragged) await cardAt(2).press('ArrowUp');
  else {
    // Hovering scrolls the card into view if necessary, so the points measured next are still
    // right when the finger goes down.
    await cardAt(2).hover();
    const [from, to] = [await middleOf(cardAt(2)), await middleOf(cardAt(1))];
    // Moves to 10 pixels above the middle of the first card. With middles at 300 and 400, the
    // finger goes up by 110.
    await moveFinger(page, from, [0, to.y - from.y - 10], {
      beforeMoving: plan.isCardLifted,
      // Keeps holding until the card in first position has moved down by more than 20 pixels to
      // make room. Letting go sooner could drop the card back in its old place.
      beforeLifting: () =>
        eventually(async () => assert.ok((await middleOf(cardAt(1))).y > to.y + 20)),
    });
  }
  await cardAt(1).and(page.getByLabel(second)).waitFor();
  await press('Continue');

  // The moved card is now first, so its goal is asked for first. The two goals, 125,000 and 8,000
  // cents, give the total of $1,330.
  await enterGoal(second, '$1,250');
  await press('Continue');
  await enterGoal(first, '$80');
  await goOnFrom('Total card payments: $1,330 / mo');
  for (const heading of ['Review your pay down plan', ...explanations]) await goOnFrom(heading);

  await fail('CreateDebtPaydownPlan', { drop: true });
  await press('Done');
  await text('Unable to create plan').waitFor();
  await press('OK');
  await press('Done');
  await text('Pay off debt').waitFor();
  await plan.seeGoals([
    [second, 125_000],
    [first, 8000],
  ]);
  await plan.seeFiguresAgree({ opensCards: true });
}

test('editing a debt plan leaves past months unchanged, and a deleted plan can be replaced by a new one', async (t) => {
  const phone = await openHome(t, { 'debt-paydown-animated-explain-screens': 'off' });
  // Has to be arranged before `openPlan` follows the link, or the history would already have
  // loaded.
  await phone.fail('DebtPaydownPlanView', { code: 'INTERNAL_SERVER_ERROR' });
  const plan = await openPlan(phone);
  const { page, press, text, fail } = plan;
  await press('Try again');
  await text('Something not looking right?').waitFor();

  // Starts listening before the press. If the new page opened first, its event would be missed and
  // the test would wait in vain.
  const [survey] = await Promise.all([
    page.context().waitForEvent('page'),
    press('Leave feedback'),
  ]);
  await survey.getByLabel('Your feedback').fill('My refund counts as a payment');
  await survey.getByRole('button', { name: 'Send' }).click();
  await survey.getByRole('heading', { name: 'Thank you' }).waitFor();

  await plan.seeFiguresAgree();
  const lastMonth = await plan.readMonth(1);
  // Needed because the check of the figures has just ended on the dashboard.
  await press('Visit your pay down plan');
  await plan.openTab('My plan');

  await press(`Edit monthly payment for ${REWARDS}`);
  await plan.enterGoal(REWARDS, '$325');
  // Covers a server error as well as a dropped request. After each one the typed goal must
  // survive, because `Continue` is pressed again without entering $325 anew.
  for (const how of [{ status: 500 }, { drop: true }]) {
    await fail('UpdateDebtPaydownPlan', how);
    await press('Continue');
    await press('OK');
  }
  await press('Continue');
  await text('Total card payments: $525 / mo').waitFor();

  const remove = async (name: string, confirmation: string) => {
    await press(`Edit monthly payment for ${name}`);
    await press('Options');
    await press('Remove from Plan');
    await press(confirmation);
    await page.getByText('How much will you pay each month?').waitFor({ state: 'detached' });
  };
  await remove(CASH_BACK, 'Remove card from plan');
  await text('Total card payments: $325 / mo').waitFor();
  await plan.seeGoals([[REWARDS, 32_500]]);
  // Last month was read before the edit, so this shows that neither the new goal nor the removed
  // card reached back into it.
  assert.deepEqual(await plan.readMonth(1), lastMonth);

  await remove(REWARDS, 'Delete pay down plan');
  await plan.seePlanGone();

  // The removal of the last card has led to the first page of the set-up, so the new plan can
  // begin here. This run drags the card, while the other test uses the arrow key.
  await makePlan(plan, [/^Here's an example/, /^Pay your monthly goal/, /^Try not to spend/], {
    isDragged: true,
  });
});

test('a user can reorder the cards of a debt plan by dragging, even if the list has to scroll', async (t) => {
  const plan = await openPlan(await openHome(t, { 'debt-paydown-animated-explain-screens': 'on' }));
  const { page, press, text, cardAt, enterGoal } = plan;
  await plan.openTab('My plan');
  await press('Edit plan');
  await plan.tick(CASH_BACK, REWARDS, TRAVEL);

  // Shrinks the window until only the first card is visible. So the list has to scroll during the
  // drag.
  await cardAt(3).and(page.getByLabel(TRAVEL)).waitFor();
  // Done only after the third card's name is known, because the later checks rely on this starting
  // order.
  await page.setViewportSize({ width: 412, height: 580 });
  // Brings the card into view in the smaller window before its middle is measured.
  await cardAt(1).hover();
  const grip = await middleOf(cardAt(1));
  await page.mouse.down();
  // Without this wait the pointer could move before the app has picked up the card, and nothing
  // would be dragged.
  await plan.isCardLifted();
  await page.mouse.move(grip.x, grip.y + 60, { steps: 6 });
  // The pointer now rests while the list scrolls beneath it. The third card has to end more than
  // 60 pixels above the held one: with the held card at 500, above 440.
  await eventually(async () =>
    assert.ok((await middleOf(cardAt(3))).y < (await middleOf(cardAt(1))).y - 60),
  );
  await page.mouse.up();
  await cardAt(3).and(page.getByLabel(CASH_BACK)).waitFor();
  // Restores the usual size, because the pages that follow are used without scrolling in mind.
  await page.setViewportSize(PHONE);
  await press('Continue');

  // Uses the dots to skip the page of the newly added credit card. The app must ask for that card's
  // goal at the end.
  const dots = page.getByRole('slider', { name: 'Cards in your plan' });
  // Starts on the first card, so one step right reaches the new card and a second one the last.
  // The new card is passed without a goal.
  for (const name of [TRAVEL, CASH_BACK]) {
    // Waits until the goal's field has the focus. Otherwise the field would take the focus later,
    // and receive the arrow key.
    await page.locator('input:focus').locator(plan.inFront).waitFor();
    await dots.press('ArrowRight');
    await dots.and(page.locator(`[aria-valuetext^="${name}"]`)).waitFor();
  }
  await press('Continue');
  await text('Enter a monthly goal').waitFor();
  // The app has returned to the skipped card. After it, the last card's page comes again and gets
  // a new goal.
  await enterGoal(TRAVEL, '$60');
  await press('Continue');
  await enterGoal(CASH_BACK, '$210');
  await press('Continue');
  // The first card keeps its $100 because nothing was typed for it. Together with $60 and $210
  // this makes the $370 shown below.
  await plan.seeGoals([
    [REWARDS, 10_000],
    [TRAVEL, 6000],
    [CASH_BACK, 21_000],
  ]);
  await page.getByText('How much will you pay each month?').waitFor({ state: 'detached' });
  await text('Total card payments: $370 / mo').waitFor();

  await text('Delete plan').click();
  await press('Delete pay down plan');
  await plan.seePlanGone();
  await makePlan(plan, [
    /^Here's how it works/,
    /^Your ring represents/,
    /^Make credit card payments/,
    /^New spending/,
    /^Pay back additional/,
  ]);
});
