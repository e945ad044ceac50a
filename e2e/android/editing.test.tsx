import { entriesOf } from '../tour/entries.ts';
import { fill, press } from '../tour/steps.ts';
import { stepsTo } from '../tour/stepsTo.ts';
import type { Step, Stop } from '../tour/Stop.ts';
import { openHousehold, type Household } from './household.ts';
import { openPhone } from './phone.tsx';

type Form = [
  /** Where the tour opens it. */
  table: string,
  title: string,
  save: string,
  /** What the user changes, and the columns that may then be another. */
  change: Step[],
  moves: string[],
  /** What is written down by saving alone, and means what it meant before. */
  restates?: string[],
];

const rename = [fill(/Name/, 'Lighthouse')];

/** Every form that changes something which is there already. */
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
      // Opened once more, it holds the amount just given.
      press('$2,000.00'),
      press('Save amount'),
      press('Active'),
    ],
    ['balance_alerts.active', 'balance_alerts.amount', 'balance_alerts.direction'],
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
    ['subscriptions.due_date_given_on', 'subscriptions.first_due_date'],
  ],
  [
    'savingsAccount',
    'AppModal_HYSAEditSavingsMethod',
    'Save',
    [fill(/./, '123')],
    ['savings_plans.monthly_cents'],
    // On the way there another method is chosen.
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

/** What the service notes about the phone. */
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

test.each(FORMS)(
  '%s: %s changes what the user changes, and nothing else',
  async (table, title, save, change, moves, restates = []) => {
    const { tour } = require(`../tour/tables/${table}.ts`) as { tour: Record<string, Stop> };
    const { stop, route } = entriesOf(tour).find((entry) => entry.title === title)!;
    const { user = 'sam@example.com' } = stop;
    await phone.stop();
    await phone.start(user);
    const steps = await stepsTo(route, stop, household.backstageFor(user));

    async function saveAfter(changes: Step[]): Promise<string[]> {
      for (const step of steps) await phone.take(step);
      await household.findChanges();
      for (const step of [...changes, press(save)]) await phone.take(step);
      await phone.settle();
      const changed = await household.findChanges();
      await phone.goToStart();
      return changed.filter((name) => !NOTES.test(name));
    }
    expect(await saveAfter([])).toEqual(restates);
    expect(await saveAfter(change)).toEqual(moves);
    expect(phone.errors).toEqual([]);
  },
);
