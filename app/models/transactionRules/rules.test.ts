/*
 * Checks that rules survive the way from the API to the editor and back. Most tests open a stored
 * rule with `deserializeRule` or `deserializeDuplicateRule` and compare what `serializeRule` would
 * send, or the label that the user would see. The others cover the search conditions made from a
 * transaction and the check for a rule that changes nothing.
 */
import { mapAmountFilterToFormData, mapFormDataToAmountFilter } from './amountForm';
import { createMatchRulesFromTransaction } from './createMatchRulesFromTransaction';
import { deserializeDuplicateRule, deserializeRule } from './deserializeRule';
import { areUpdatesEmpty } from './emptiness';
import type { FlatMatchRules } from './FlatRule';
import { getFilterLabels } from './getFilterLabels';
import { defaultRuleState } from './RuleState';
import { serializeRule, toFlatMatchRules } from './serializeRule';

/**
 * Both ends share one flag, as in the ranges that `serializeRule` writes for amounts.
 */
const range = (min: number | string, max: number | string, inclusive: boolean) => ({
  min: { value: min, inclusive },
  max: { value: max, inclusive },
});
const reopen = (matchRules: FlatMatchRules) => deserializeRule({ matchRules });
/**
 * These two members are sent as null when they are not set, while the others are left out, so the
 * expected objects must contain them.
 */
const NO_OTHERS = { accountIdIsIn: null, postedDateBetween: null };

// Each row has the stored condition, the saved condition and the label. The first four rows use
// older-style single members that are all saved as `absAmountBetween`, while credits and debits
// keep their own member.
test.each<[FlatMatchRules, object, string]>([
  [{ amountIs: 500 }, { absAmountBetween: range(500, 500, true) }, 'Is $5.00'],
  [
    { amountIsLess: 2000 },
    { absAmountBetween: range('-Infinity', 2000, false) },
    'Is Less Than $20.00',
  ],
  [
    { amountIsGreater: 2000 },
    { absAmountBetween: range(2000, 'Infinity', false) },
    'Is Greater Than $20.00',
  ],
  [
    { amountBetween: { min: 1000, max: 2500 } },
    { absAmountBetween: range(1000, 2500, true) },
    'Is Between $10.00 and $25.00',
  ],
  [
    { amountCreditBetween: range(5000, 'Infinity', false) },
    { amountCreditBetween: range(5000, 'Infinity', false) },
    'Is Credit Greater Than $50.00',
  ],
  [
    { amountDebitBetween: range(1000, 2500, true) },
    { amountDebitBetween: range(1000, 2500, true) },
    'Is Debit Between $10.00 and $25.00',
  ],
])('the amount condition %j is saved as %j and described as "%s"', (stored, saved, label) => {
  const rule = reopen(stored);
  expect(getFilterLabels(rule.filter).amount).toBe(label);
  // Sends the amount through the form as well, so a bound lost in either direction would change
  // the saved range. For example, 2000 to `Infinity` becomes `greaterThan` with a lower amount of
  // 2000, and then the same range again.
  const amount = mapFormDataToAmountFilter(mapAmountFilterToFormData(rule.filter.amount));
  expect(serializeRule({ ...rule, filter: { ...rule.filter, amount } }).matchRules.v1).toEqual({
    ...saved,
    ...NO_OTHERS,
  });
});

test('a stored rule stays the same if it is opened and saved', () => {
  const v1 = {
    transactionNameContains: 'gym',
    amountDebitBetween: range(1000, 2500, true),
    accountIdIsIn: ['account'],
    postedDateBetween: range('2024-03-01', 'Infinity', false),
  };
  // The added null conditions must disappear, because the result is compared with `v1` alone. The
  // changes are wrapped in objects, as the API returns them.
  const stored = {
    id: 'rule',
    matchRules: { v1: { ...v1, transactionNameIs: null, amountIs: null, service: null } },
    operation: {
      transactionCategory: { transactionCategory: { id: 'category', label: 'Sport' } },
      customName: { value: 'Club' },
      subscription: { subscription: { id: 'bill', custom_name: null } },
      ignoredFrom: { value: 'budget' },
      taxDeductible: { value: true },
      transactionTags: { transactionTags: [{ id: 'tag', tagName: 'Home' }] },
    },
  };
  // Category, subscription and tags come back as ids only, although the editor holds whole
  // objects.
  expect(serializeRule(deserializeDuplicateRule(stored as never))).toEqual({
    id: 'rule',
    matchRules: { v1 },
    transactionCategoryId: 'category',
    customName: 'Club',
    subscriptionId: 'bill',
    ignoredFrom: 'budget',
    taxDeductible: true,
    transactionTagIds: ['tag'],
  });
});

// The empty name is the important case: it must lead to the merchant's name, like null.
test.each([
  ['My gym', 'My gym'],
  ['', 'Gym Inc'],
  [null, 'Gym Inc'],
])('a rule shows a bill from Gym Inc with the custom name %j as "%s"', (custom_name, name) => {
  const subscription = { id: 'bill', custom_name, service: { name: 'Gym Inc' } };
  const stored = { matchRules: {}, operation: { subscription: { subscription } } };
  expect(deserializeDuplicateRule(stored as never).updates.subscription?.name).toBe(name);
});

const cafe = { id: 's', name: 'Cafe' };

// The rows follow the order of preference: the transaction's own merchant, the subscription's
// merchant, the bank's text and finally the short name.
test.each([
  [{ service: cafe, subscription: { service: { id: 'club', name: 'Club' } } }, { service: cafe }],
  [{ service: null, subscription: { service: cafe } }, { service: cafe }],
  [{ service: null, subscription: { service: null } }, { transactionNameContains: 'SQ CAFE' }],
  [{ service: null, subscription: null, name: null }, { transactionNameContains: 'My cafe' }],
])('transactions similar to %j are found by the condition %j', (changes, rules) => {
  // The changes come last, so that a row can replace the default name with null.
  const transaction = { name: 'SQ CAFE', shortName: 'My cafe', ...changes };
  expect(createMatchRulesFromTransaction(transaction as never)).toEqual(rules);
});

test('a rule’s merchant is saved as an id, but passed as an object in the search for duplicate rules', () => {
  // The spaces around the name show that it is trimmed before it becomes a condition.
  const rule = reopen({ service: { id: 's', name: ' Cafe ' } });
  expect(serializeRule(rule).matchRules.v1).toEqual({
    transactionNameIs: 'Cafe',
    serviceIdIs: 's',
    ...NO_OTHERS,
  });
  // The editor keeps only the merchant's id, so the name in this object is taken from the name
  // condition and is trimmed too.
  expect(toFlatMatchRules(rule)).toEqual({
    transactionNameIs: 'Cafe',
    service: { id: 's', name: 'Cafe' },
  });
});

test('editing a rule for a merchant keeps its more specific condition for the transaction’s name', () => {
  // The name and the merchant differ on purpose. The exact name must win, and the merchant's id
  // must still be saved.
  const rule = reopen({ service: { id: 's', name: 'Cafe' }, transactionNameIs: 'Cafe Airport' });
  expect(serializeRule(rule).matchRules.v1).toMatchObject({
    transactionNameIs: 'Cafe Airport',
    serviceIdIs: 's',
  });
});

test('a rule still shows the condition for an unlinked account, so the user can remove it', () => {
  // An empty `accountsIn` next to an id stands for an unlinked account. Without any id there is no
  // condition and no label.
  const labelOf = (rules: FlatMatchRules) => getFilterLabels(reopen(rules).filter).accounts;
  expect([
    labelOf({ accountIdIsIn: ['a'], accountsIn: [{ id: 'a', name: 'Checking' }] }),
    labelOf({ accountIdIsIn: ['a'], accountsIn: [] }),
    labelOf({}),
  ]).toEqual(['Is Checking', 'Is no longer linked', undefined]);
});

test('fields that the cache adds to a stored date are not sent to the API', () => {
  const { min, max } = range('2024-03-01', 'Infinity', false);
  // Has the extra field both on the range and on a bound, because both levels are copied member by
  // member when the rule is saved.
  const stored = { __typename: 'RuleRange', min: { ...min, __typename: 'RuleBound' }, max };
  expect(
    serializeRule(reopen({ postedDateBetween: stored })).matchRules.v1?.postedDateBetween,
  ).toStrictEqual({ min, max });
});

test.each([
  [{}, true],
  [{ tags: [] }, true],
  [{ taxDeductible: true }, false],
  [{ name: 'Rent' }, false],
])('a rule with the changes %j counts as empty only if it changes nothing', (updates, isEmpty) => {
  // Starts from the default changes, so each row shows the effect of a single field.
  expect(areUpdatesEmpty({ ...defaultRuleState.updates, ...updates })).toBe(isEmpty);
});
