/*
 * Checks `describeChanges` against a table of transactions, rule updates and expected lines. Each
 * case states only the fields it is about: its transaction is laid over `plain` and its updates
 * over the default ones. The resulting changes are flattened to text, so a failure shows the label
 * and both values at once.
 */
import { defaultRuleState, type RuleUpdates } from '~/models/transactionRules/RuleState';
import { describeChanges } from './describeChanges';

const shopping = { id: 'shopping', label: 'Shopping' };
const kids = { id: 'kids', tagName: 'Kids' };
/**
 * The expected text "Our gym" comes from `custom_name`, whereas the subscription in a rule carries
 * a plain `name`.
 */
const gym = { id: 'gym', custom_name: 'Our gym', service: null };
const plain = {
  shortName: 'Target',
  category: shopping,
  subscription: null,
  ignoredFrom: null,
  taxDeductible: false,
  transactionTags: [],
};

// The last case sets each update to what the transaction already has and expects no lines. The tag
// cases show that existing tags stay listed and are not repeated.
test.each<[object, Partial<RuleUpdates>, string[]]>([
  [{}, { name: 'Corner Shop' }, ['Name: Target > Corner Shop']],
  [{}, { category: { id: 'pets', name: 'Pets' } }, ['Category: Shopping > Pets']],
  [
    { category: null, subscription: gym },
    { category: { id: 'pets', name: 'Pets' }, subscription: { id: 'pool', name: 'Pool' } as never },
    ['Category: None > Pets', 'Bill: Our gym > Pool'],
  ],
  [{}, { subscription: { id: 'gym', name: 'Our gym' } as never }, ['Bill: None > Our gym']],
  [
    { transactionTags: [kids] },
    { tags: [kids, { id: 'trip', tagName: 'Trip' }] },
    ['Tags: Kids > Kids, Trip'],
  ],
  [{}, { taxDeductible: true, tags: [kids] }, ['Tags: None > Tax Deductible, Kids']],
  [{ ignoredFrom: 'budget' }, { ignoredFrom: 'everything' }, ['Ignored from: Budget > Everything']],
  [
    { subscription: gym, taxDeductible: true, transactionTags: [kids], ignoredFrom: 'budget' },
    {
      name: 'Target',
      // The rule contains an older name of the same category, which does not count as a change.
      category: { id: 'shopping', name: 'Shops' },
      subscription: { id: 'gym', name: 'Gym' } as never,
      ignoredFrom: 'budget',
      taxDeductible: true,
      tags: [kids],
    },
    [],
  ],
])(
  'if a transaction has %j and a rule sets %j, the preview shows the changes %j',
  (transaction, updates, expected) => {
    const changes = describeChanges({ ...plain, ...transaction } as never, {
      ...defaultRuleState.updates,
      ...updates,
    });
    expect(changes.map(({ label, from, to }) => `${label}: ${from} > ${to}`)).toEqual(expected);
  },
);
