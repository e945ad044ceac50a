import { entriesOf } from '../tour/entries.ts';
import { fill, press } from '../tour/steps.ts';
import { stepsTo } from '../tour/stepsTo.ts';
import type { Step, Stop } from '../tour/Stop.ts';
import { openHousehold, type Household } from './household.ts';
import { openPhone } from './phone.tsx';
import { readAtRest, toPlain } from './readAndTry.ts';

type Form = [
  /**
   * `table` is a file in `../tour/tables`. The entry with this `title` in that file opens the form.
   */
  table: string,
  title: string,
  save: string,
  /** The steps that edit the form. */
  change: Step[],
  /** The database columns that must change when the edited form is saved. */
  moves: string[],
  /** Columns that change even if the form is saved without an edit. */
  restates?: string[],
];

const rename = [fill(/Name/, 'Lighthouse')];

/** Every form that edits existing data. */
const FORMS: Form[] = [
  ['accounts', 'AccountScreen_Edit', 'Save', rename, ['accounts.custom_name']],
  [
    'balanceAlerts',
    'BalanceAlert_Edit',
    'Save alert',
    [
      press('goes below'),
      press('Above'),
      press('$1,000.00'),
      fill('Amount', '2000'),
      press('Save amount'),
      // Opens the amount again and saves it unedited. It must still be the amount entered above.
      press('$2,000.00'),
      press('Save amount'),
      press('Active'),
    ],
    [
      'balance_alerts.active',
      'balance_alerts.amount',
      // Saving an alert also stores the current balance. The alert is sent only if the balance
      // crosses the limit after that.
      'balance_alerts.balance_then',
      'balance_alerts.direction',
      'balance_alerts.since',
    ],
  ],
  [
    'budget',
    'AppModal_EditCategoryBudgetItem',
    'Save',
    [fill(/./, '1234')],
    ['budget_items.amount', 'budget_plans.everything_else'],
  ],
  ['categories', 'HomeStack_SettingsEditCategory', 'Save Category', rename, ['categories.label']],
  [
    'goals',
    'FinancialGoalsDetails_Edit',
    'Save',
    rename,
    ['accounts.name', 'financial_goals.name'],
  ],
  [
    'goals',
    'FinancialGoalsDetails_Edit (open)',
    'Save',
    rename,
    ['accounts.name', 'financial_goals.name'],
  ],
  ['netWorth', 'AssetScreen_Edit', 'Save', rename, ['assets.name']],
  ['netWorth', 'AssetBackedLoanScreen_Edit', 'Save', rename, ['assets.name']],
  ['recurring', 'EditSubscription_EditSubscription', 'Save', rename, ['subscriptions.custom_name']],
  [
    'recurring',
    'AppModal_EditFreeTrial',
    'Save',
    rename,
    ['subscriptions.custom_name', 'subscriptions.service_id'],
    [
      'subscriptions.amount_given_on',
      'subscriptions.due_date_given_on',
      'subscriptions.first_due_date',
      'subscriptions.given_amount',
    ],
  ],
  [
    'savingsAccount',
    'AppModal_HYSAEditSavingsMethod',
    'Save',
    [fill(/./, '123')],
    ['savings_plans.monthly_cents'],
    // The steps that open this form also select another savings method. So these columns change
    // even if the form is saved without an edit.
    ['cadence', 'first_transfer_on', 'monthly_cents', 'risk', 'strategy'].map(
      (column) => `savings_plans.${column}`,
    ),
  ],
  [
    'settings',
    'SettingsProfile_Main',
    'Save',
    rename,
    ['users.first_name', 'users.last_name', 'users.name'],
  ],
  [
    'spending',
    'AppModal_EditSpendLimitSheet',
    'Save',
    [fill(/./, '1234')],
    ['spend_limits.amount'],
    ['more spend_limits'],
  ],
  [
    'transactions',
    'AppModal_TransactionNote',
    'Save',
    [fill('Note', 'Lunch')],
    ['transactions.note'],
  ],
  [
    'tags',
    'AppModal_TransactionTagEditModal',
    'Save Updates',
    [
      ...rename,
      press('Select tag color'),
      press('Crimson Blaze color swatch'),
      press('Save Changes'),
    ],
    ['tags.color', 'tags.name'],
  ],
];

/**
 * Changes other than saving a form in `FORMS`, such as deleting an alert. The entry `title` in
 * `../tour/tables/<table>.ts` opens the page, and the steps in `change` make the change there.
 */
const PRESSES: [table: string, title: string, ...change: Step[]][] = [
  [
    'credit',
    'AppModal_CreditScoreAccountRename',
    ...rename,
    press('Save'),
    press('Rename account'),
    press('Reset'),
  ],
  ['netWorth', 'Grow_Assets', press('Include checking in Net Worth')],
  ['netWorth', 'AppModal_GrowUpdateAmount', press('7'), press('Save')],
  ['transactions', 'AppModal_TransactionDetail', press('Tax Deductible')],
  ['transactions', 'AppModal_TransactionIgnore', press('Ignore from Budgets')],
  ['transactions', 'AppModal_ChangeTransactionCategory', press('Auto & Transport')],
  ['goals', 'FinancialGoalsDetails_Goal (paused)', press(/^This goal is paused/)],
  ['recurring', 'AppModal_SubscriptionRemovalOptions', press('Move to inactive')],
  ['watchlist', 'AppModal_WatchListRemoveConfirmation', press('Remove from Watchlist')],
  ['budget', 'AppModal_AddCategoryBudgetItem', fill(/./, '50'), press('Save')],
  ['protection', 'AppModal_FendWell', press('Enable Insurance Scanner')],
  ['balanceAlerts', 'BalanceAlert_Edit', press('Delete')],
];

/**
 * Matches changes that the tests ignore, because the service writes to these tables whatever the
 * user edits.
 */
const NOTES = /^(more )?(device_tokens|dismissibles|persisted_queries|service_keys)/;

let household: Household;
let phone: ReturnType<typeof openPhone>;

beforeAll(async () => {
  household = await openHousehold();
  phone = openPhone(household.url);
});
afterAll(async () => {
  await phone.stop();
  household.close();
});

/**
 * Starts the app as the user whom the entry `title` in `../tour/tables/<table>.ts` names. Returns
 * the user and the steps that open the entry's screen.
 */
async function startFor(table: string, title: string) {
  const { tour } = require(`../tour/tables/${table}.ts`) as { tour: Record<string, Stop> };
  const { stop, route } = entriesOf(tour).find((entry) => entry.title === title)!;
  const { user = 'sam@example.com' } = stop;
  const steps = await stepsTo(route, stop, household.serviceFor(user));
  await phone.stop();
  await phone.start(user);
  return { user, steps };
}

async function readPage(): Promise<string[]> {
  const { Toast } = await import('~/component-library/toast/Toast');
  await phone.settle();
  Toast.dismissAll();
  await phone.settle();
  return (await readAtRest()).map(({ text }) => toPlain(text));
}

const MOST_PAGES = 4;

/**
 * Reads the open page, then goes back and reads each page behind it. Returns their texts by route.
 */
async function readBack(): Promise<Map<string, string[]>> {
  const { navigationRefs } = await import('~/navigation/helpers/navigationRefs');
  const root = navigationRefs.root.current!;
  const pages = new Map<string, string[]>();
  for (let page = 0; page < MOST_PAGES; page += 1) {
    const lines = await readPage();
    pages.set(phone.routes().join(' '), lines);
    if (!root.canGoBack()) break;
    root.goBack();
  }
  return pages;
}

/**
 * Restarts the app and returns the pages whose texts differ from before. These pages showed stale
 * data.
 */
async function findStale(user: string | null, steps: Step[]) {
  const shown = await readBack();
  await phone.stop();
  await phone.start(user);
  for (const step of steps) {
    await phone.settle();
    // Stops at a missing control, because the tested change may have deleted or renamed it.
    if ('press' in step && !phone.lookFor(step.press)) break;
    await phone.take(step);
  }
  const fresh = await readBack();
  const without = (lines: string[], others: string[]) =>
    lines.filter((line) => !others.includes(line));
  const pages = [...shown].flatMap(([page, lines]) => {
    const now = fresh.get(page);
    return now ? [{ page, stale: without(lines, now), missing: without(now, lines) }] : [];
  });
  expect(pages).not.toEqual([]);
  return pages.filter(({ stale, missing }) => stale.length + missing.length > 0);
}

test.each(FORMS)(
  '%s: the form %s saves only what the user has changed',
  async (table, title, save, change, moves, restates = []) => {
    const { user, steps } = await startFor(table, title);

    async function openForm(): Promise<void> {
      await phone.goToStart();
      for (const step of steps) await phone.take(step);
    }
    async function saveAfter(changes: Step[]): Promise<string[]> {
      await openForm();
      await household.findChanges();
      for (const step of [...changes, press(save)]) await phone.take(step);
      await phone.settle();
      const changed = await household.findChanges();
      return changed.filter((name) => !NOTES.test(name));
    }
    expect(await saveAfter([])).toEqual(restates);
    expect(await saveAfter(change)).toEqual(moves);
    expect(phone.errors).toEqual([]);
    expect(await findStale(user, steps)).toEqual([]);

    // Another phone makes the change while the form shows the old values. Saving the unedited form
    // must not undo that change.
    await household.toggleChanges();
    await phone.stop();
    await phone.start(user);
    await openForm();
    await household.toggleChanges();
    expect(await saveAfter([])).toEqual([]);
  },
);

describe('screens update after a change', () => {
  beforeAll(() => household.renew());

  test.each(PRESSES)(
    '%s: after a change on %s, no open screen shows old data',
    async (table, title, ...change) => {
      const { user, steps } = await startFor(table, title);
      for (const step of [...steps, ...change]) await phone.take(step);
      await phone.settle();
      expect(phone.errors).toEqual([]);
      expect(await findStale(user, steps)).toEqual([]);
    },
  );
});
