import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openBudget } from './support/budget.ts';
import { liveOn } from './support/calendar.ts';
import { inDays } from './support/days.ts';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { waitForHome } from './support/home.ts';
import { amountOf, amountsIn, wholeDollars } from './support/money.ts';
import { linkBank } from './support/onboarding.ts';

const FILINGS = '/test/requests?operation=SetTransactionsCategory';

const LISTS = [
  /^Uncheck any bills/,
  'Next up: Utilities',
  /^Do you consider/,
  /[Oo]ther recurring expenses\.$/,
];

test('starting over leads to a new plan, through a failed reset and a failed save', async (t) => {
  const budget = await openBudget(t);
  const {
    app,
    page,
    inFront,
    text,
    press,
    control,
    checkbox,
    choice,
    follow,
    fail,
    ask,
    goOnFrom,
  } = budget;

  await follow('/link/budget');
  await press('Manage budget options');
  await fail('ResetBudgetPlanDefault');
  await press('Start Over');
  await press('Yes, reset budget');
  await page.getByText('Budget reset was unsuccessful').first().waitFor();
  const halfReset = await budget.readPlan();
  assert.deepEqual([halfReset.budgetItems, halfReset.custom_income > 0], [[], true]);
  await press('Start Over');
  await press('Yes, reset budget');
  await press('Start My Budget');

  const lastMonthTotal = () => amountOf(text(/ total$/));
  const before = await lastMonthTotal();
  await checkbox(/^Lakeside Health/)
    .first()
    .click();
  await checkbox(/^Lakeside Health/)
    .and(page.locator('[aria-checked=false]'))
    .waitFor();
  assert.ok(Math.abs(before - (await lastMonthTotal()) - 348_216) <= 100);

  // A tick that the search then hides is saved all the same, and shown.
  await press('Add Missing Income');
  await budget.type(/Search your/, 'Expenses');
  await checkbox(/^From /)
    .first()
    .waitFor({ state: 'detached' });
  await checkbox(/^Lakeside Health Expenses/)
    .first()
    .click();
  await budget.type(/Search your/, 'no such payer');
  await text(/^No other deposits/).waitFor();
  await press('Save');
  await checkbox(/^Lakeside Health Expenses/)
    .and(page.locator('[aria-checked=true]'))
    .waitFor();
  await goOnFrom(/^First, let’s confirm/);

  await choice('Custom').click();
  const custom = control(/^Custom Amount/);
  const opening = await amountOf(custom);
  const sheetTop = (await custom.boundingBox())!.y;
  const handle = page.getByTestId('budget-line-handle');
  await moveFinger(page, await middleOf(handle), [0, 60], {
    beforeLifting: async () => assert.equal((await custom.boundingBox())!.y, sheetTop),
  });
  const lowered = await amountOf(custom);
  assert.ok(lowered < opening && lowered % 500 === 0, `${opening} became ${lowered}`);
  await budget.dragByMouse('budget-line-handle', 0, -30);
  assert.ok((await amountOf(custom)) > lowered);
  await custom.click();
  await budget.typeOnKeys('99999999');
  await control('Custom Amount $9,999,999').waitFor();
  await budget.typeOnKeys('11990');
  await press('Set Amount');
  await moveFinger(page, await middleOf(control('Increase amount')), [0, 0], {
    beforeLifting: () => control(/^Custom Amount \$12,0/).waitFor(),
  });
  await custom.click();
  await budget.typeOnKeys('12001');
  await press('Set Amount');
  await press('Decrease amount');
  await press('Save');
  await goOnFrom(/^How much do you expect/);

  await text('$12,000').waitFor();
  await goOnFrom('Great! Next is Bills & Utilities.');
  await goOnFrom('What are Bills & Utilities?');
  await checkbox(/^Verizon/).click();
  for (const heading of LISTS) await goOnFrom(heading);
  const average = await amountOf(text('Monthly Average').locator('../..'));
  await goOnFrom('Here are all of your recurring expenses.');
  await choice('Average').click();
  await goOnFrom(/^How much do you want/);
  await goOnFrom(/^You have \$/);

  const target = () => amountOf(control(/^Savings target:/));
  const suggested = await target();
  await budget.dragByMouse('split-thumb', -40, 0);
  const byMouse = await target();
  await moveFinger(page, await middleOf(page.getByTestId('split-thumb')), [-40, 0]);
  const chosen = await target();
  assert.ok(suggested < byMouse && byMouse < chosen, `${suggested}, ${byMouse}, ${chosen}`);

  const operation = 'SaveBudgetPlanAndUpdateSubscriptionCategories';
  await fail(operation);
  await press('Continue');
  await page.getByText('Error saving budget plan', { exact: true }).first().waitFor();
  assert.equal(await target(), chosen);
  assert.equal((await budget.readPlan()).custom_income, null);
  const filingsOfFirstTry = await app.service<unknown[]>('GET', FILINGS);
  await fail(operation, { delayMs: 300 });
  await control('Continue').dblclick();
  await text('Your budget is all set!').waitFor();
  await text('Savings Target').waitFor();
  // Each try files the ticked and the unticked income first, and the document is known by then.
  const filings = await app.service<unknown[]>('GET', FILINGS);
  assert.equal(filings.length - filingsOfFirstTry.length, 2);

  const plan = await budget.readPlan();
  assert.deepEqual(
    [plan.custom_income, wholeDollars(plan.custom_bills), wholeDollars(plan.savings_target)],
    [1_200_000, wholeDollars(average), wholeDollars(chosen)],
  );
  const shown = await page.getByTestId('saved-plan').locator(inFront).innerText();
  assert.deepEqual(
    amountsIn(shown).map(wholeDollars),
    [plan.custom_income, plan.custom_bills, plan.amountBudgeted, plan.savings_target].map(
      wholeDollars,
    ),
  );
  const filed = async (query: string) =>
    (
      await ask(
        `transactions(query: "${query}", first: 30) { edges { node { category { iconKey } } } }`,
      )
    ).transactions.edges.map(
      ({ node }: { node: { category: { iconKey: string } } }) => node.category.iconKey,
    );
  // The payments of earlier months, which had a budget, stay as they were filed.
  const billFiled = async (name: string) =>
    (
      await ask(
        `found: subscriptions(query: "${name}") { edges { node { transactionCategory { iconKey } } } }`,
      )
    ).found.edges[0].node.transactionCategory.iconKey;
  assert.equal(await billFiled('Verizon'), 'other');
  assert.equal(await billFiled('Harborview Mortgage'), 'bills_utilities');
  assert.ok((await filed('DES:PAYROLL')).includes('other'));
  assert.ok((await filed('EXP REIMB')).includes('income'));

  const seeMonth = async () => {
    await text(`${wholeDollars(plan.amountBudgeted)} budgeted`).waitFor();
    await text(`Of ${wholeDollars(plan.savings_target)} Target`).waitFor();
    await press('Budget options');
    await press('Manage Budget');
    await budget.seeBalancedPlan();
  };
  await press('Done');
  await seeMonth();
  await page.reload();
  await waitForHome(page);
  await follow('/link/budgets');
  await seeMonth();
});

test('typed earnings make a plan; bills above them leave out the savings step', async (t) => {
  const budget = await openBudget(t, { email: 'new@example.com' });
  const { page, text, press, control, choice, follow, goOnFrom } = budget;

  const due = inDays(5);

  await follow('/link/budgets');
  await press('Start My Budget');
  await press('Set Earnings Manually');
  await budget.type('Total Monthly Earnings', '1');
  await budget.type('Total Monthly Earnings', '');
  await page.keyboard.press('Tab');
  await text('Please enter your monthly earnings.').waitFor();
  await eventually(async () => assert.equal(await control('Continue').isDisabled(), true));
  await budget.type('Total Monthly Earnings', '3000');
  await press('Continue');
  await goOnFrom('Great! Next is Bills & Utilities.');
  await goOnFrom('What are Bills & Utilities?');
  for (const heading of LISTS) await goOnFrom(heading);

  await press('Close Modal');
  await press('Go Back');
  // A service that is no bill counts as well.
  const expenses = [
    ['Rent', /^Add “Rent”/, '3100'],
    ['Netflix', /^Netflix/, '100'],
  ] as const;
  for (const [name, result, amount] of expenses) {
    await press('Add A Missing Recurring Expense');
    await budget.type(/Search/, name);
    await press(result);
    await press(/^(Skip|Continue)/);
    await budget.type('Amount', amount);
    await press(/Next bill due/);
    await budget.turnTo(due, 'Next month');
    await press(due.toFormat('EEEE, MMMM d, yyyy'));
    await press('Save');
  }
  await press('Continue with 2 Expenses');
  await choice('Average').click();
  await goOnFrom(/^How much do you want/);

  await text('All set!').waitFor();
  await text('-$200').waitFor();
  const { custom_income, custom_bills, savings_target, amountBudgeted } = await budget.readPlan();
  assert.deepEqual(
    [custom_income, custom_bills, savings_target, amountBudgeted],
    [300_000, 320_000, null, 0],
  );

  await press('Set Up Category Budgets');
  await press(/^Groceries/);
  await budget.type('Budget amount', '$50');
  await press('Save');
  await page.getByLabel(/^Projected Savings budgeted amount is -\$250/).waitFor();
  await press('Close Modal');
  await text('$50 budgeted').waitFor();
});

test('the few days of the first month that a new bank shows lower no expected earnings', async (t) => {
  const calendar = liveOn(t, '2025-05-14');
  const budget = await openBudget(t, {
    email: 'new@example.com',
    link: '/',
    prepare: calendar.setPhone,
  });
  const { page, text, press, follow, goOnFrom } = budget;
  await press('Link an account');
  await linkBank(page, 'Northline Credit Union');

  await follow('/link/budgets');
  await press('Start My Budget');
  const totalOf = (month: string) =>
    amountOf(
      text(month)
        .locator('../..')
        .getByText(/ total$/),
    );
  const [april, march, february] = [
    await totalOf('April'),
    await totalOf('March'),
    await totalOf('February'),
  ];
  assert.ok(february < Math.min(april, march), `${february}, ${march}, ${april}`);
  await goOnFrom(/^First, let’s confirm/);
  await text(wholeDollars(Math.min(april, march))).waitFor();
});
