import { existsSync, globSync, readFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';

/**
 * Matches the names of mutations that change existing data. Forms must load this data before they
 * save changes.
 */
const CHANGES = /^(change|edit|rename|reorder|save|set|split|toggle|update)[A-Z]/;

/**
 * Mutations for switches and single choices. Their callers need not load data first, because they
 * send only the user's new choice.
 */
const CHOICES = [
  'changeDate',
  'changeDates',
  'renameTransactions',
  // Sends the whole list without loading it again first. The service refuses a list with missing or
  // deleted items.
  'reorderWatchListItems',
  'setCreditCardPaymentPreference',
  'setDefaultPaymentMethod',
  'setExperianAccountAlias',
  'setGrowActivated',
  'setSavingsGoalPaused',
  'setSpendProjectionEnabled',
  'setTaxDeductible',
  'setTransactionCategory',
  'setTransactionIgnored',
  // Replaces all tags of the selected transactions, so the app does not need to load their old tags
  // first.
  'setTransactionTagsForTransactions',
  'setTransactionsCategory',
  'setTransactionsIgnored',
  'setUseMinimumDue',
  'toggleBatchIncludeInNetWorth',
  'toggleProtection',
  'updateChallenge',
  'updateIndividualNotificationPreference',
  // Sends only the fields that the user has changed, so it can't overwrite newer data.
  'updateUser',
  'updateUserAttributes',
  'updateUserUiSettings',
];

/**
 * Callers that need not load the data first, because an earlier step of the same flow has loaded or
 * created it.
 */
const STEPS = [
  'editHYSA by screens/savingsAccount/Opening/offers.tsx',
  'editSavingsGoal by screens/goals/SavingsOnboarding/saving/saveNewGoal.ts',
  'saveBudgetPlanAndUpdateSubscriptionCategories by screens/budget/workflow/save/getSaveBudgetPlan.ts',
  'setFinancialGoalUserInfo by screens/goals/Plan/askForIncome.ts',
  'updateAsset by screens/netWorth/wizard/savePropertyMortgage.ts',
  'updateDebtPaydownPlan by screens/debtPaydown/setup/goals/useSavePlan.ts',
];

const APP = resolve(__dirname, '..');

const sources = new Map(
  globSync('**/*.{ts,tsx}', { cwd: APP })
    .filter((path) => !/\.(test|generated|web)\.|^(testing|graphql)\//.test(path))
    .map((path) => [join(APP, path), readFileSync(join(APP, path), 'utf8')]),
);

function toPath(from: string, name: string): string {
  const path = name.startsWith('~/') ? join(APP, name.slice(2)) : resolve(from, '..', name);
  return ['.ts', '.tsx', '.android.ts', '.android.tsx'].map((end) => path + end).find(existsSync)!;
}

const imports = new Map<string, string[]>();
const importers = new Map<string, string[]>();
/** For each route, the path of its screen's module. */
const screens = new Map<string, string>();
for (const [path, text] of sources) {
  const names = text.matchAll(/^(?:import|export) (?!type)[^;]*? from '([~.].*?)';/gm);
  imports.set(
    path,
    [...names].map(([, name]) => toPath(path, name!)),
  );
  for (const name of imports.get(path)!)
    importers.set(name, [...(importers.get(name) ?? []), path]);
  const loaders = text.matchAll(/\[(Route\.\w+)\]: async \(\) =>\s+\(await import\('(.+?)'\)/g);
  for (const [, route, name] of loaders) screens.set(route!, toPath(path, name!));
}

const routesIn = (path: string): string[] => sources.get(path)?.match(/\bRoute\.\w+/g) ?? [];

/**
 * Whether the module loads its form's data with `useFormQuery`, either itself or through a direct
 * import.
 */
const reads = (path: string): boolean =>
  [path, ...(imports.get(path) ?? [])].some((part) =>
    /\buseFormQuery\(/.test(sources.get(part) ?? ''),
  );

/**
 * Returns the modules that lead to `path`: those that import it and, if it is a screen, the
 * navigators that contain it.
 */
const getLeading = (path: string): string[] => [
  ...(importers.get(path) ?? []),
  ...[...screens]
    .filter(([, screen]) => screen === path)
    .flatMap(([route]) =>
      [...sources.keys()].filter(
        (other) =>
          other.includes('/navigators/') &&
          !other.includes('/features/') &&
          routesIn(other).includes(route),
      ),
    ),
];

/**
 * Whether the module opens a form that loads its own data. If so, the module does not need to load
 * the data itself.
 */
const opensReader = (path: string): boolean =>
  routesIn(path).some((route) => screens.has(route) && reads(screens.get(route)!));

/**
 * Returns whether the data is always loaded before the module saves changes. Either the module
 * itself loads it, or all modules that lead to this module do.
 */
function isReadFirst(path: string, seen: readonly string[] = []): boolean {
  if (seen.includes(path) || reads(path)) return true;
  const leading = getLeading(path);
  return leading.length > 0 && leading.every((other) => isReadFirst(other, [...seen, path]));
}

test('each form loads the current data from the service before it saves changes to that data', () => {
  const unread = [...sources.keys()]
    .filter((path) => path.startsWith(__dirname) && CHANGES.test(basename(path)))
    .flatMap((path) =>
      (importers.get(path) ?? [])
        .filter((sender) => !opensReader(sender) && !isReadFirst(sender))
        .map((sender) => `${basename(path, '.ts')} by ${sender.slice(APP.length + 1)}`),
    );
  const nameOf = (line: string) => line.split(' ')[0]!;
  const isChoice = (line: string) => CHOICES.includes(nameOf(line));
  expect(unread.filter((line) => !isChoice(line)).sort()).toEqual(STEPS);
  expect(new Set(unread.filter(isChoice).map(nameOf))).toEqual(new Set(CHOICES));
});
