/*
 * Maps the transaction screens to the steps that show them. List entries start from `tab` and grow
 * into `filters` or `selection`. Entries about a single transaction use `detail` or `splitPart`,
 * which ask the service for a fitting one, open it and then press the given labels in order. The
 * lookups run when an entry is used, so no ids are fixed here, but the data must contain a match.
 */
import { fill, hold, nothing, open, press, see, swipe, type Tour } from '../steps.ts';
import type { ServiceAccess } from '../Stop.ts';

const tab = open('Home_Transactions');
/**
 * The six filter sheets and the sort tab each add one press to this path.
 */
const filters = [tab, press('Apply filter')];
/**
 * Matches a whole label that is an amount, with an optional plus sign: '$12.50' and '+$1,234.00'
 * match, while '-$5.00', '$5' and a sentence containing a price do not. The anchors keep a press
 * on a list row from landing on other text.
 */
const PRICE = /^\+?\$[\d,]+\.\d\d$/;
/**
 * Holding a row's amount starts the bulk edit with that one transaction selected, which is why the
 * rename entry later presses 'Apply to 1 transaction'.
 */
const selection = [tab, hold(PRICE)];

/**
 * Opens the details of the newest booked transaction. With `hasRule`, opens the newest one to which
 * a rule applies.
 */
const detail =
  (presses: (string | RegExp)[] = [], { hasRule = false, query = null as string | null } = {}) =>
  async ({ ask }: ServiceAccess) => {
    // Fetches one page of at most 40, so a match further down is not found. A `query` such as
    // 'payroll' narrows the list first; the default is null.
    const { viewer } = await ask(
      'query ($query: String) { viewer { transactions(first: 40, query: $query) { edges { node { id pending transactionRuleNodeIds } } } } }',
      { query },
    );
    const edges: { node: { id: string; pending: boolean; transactionRuleNodeIds: string[] } }[] =
      viewer.transactions.edges;
    // Takes the first match in the order received. Pending ones are passed over, and with
    // `hasRule` so are those with an empty rule list: given a pending one, a booked one without
    // rules and a booked one with one rule, the third is chosen. If none fits, `find` returns
    // undefined and the destructuring throws.
    const { node } = edges.find(
      ({ node: { pending, transactionRuleNodeIds: rules } }) =>
        !pending && (!hasRule || rules.length > 0),
    )!;
    // The details must be open before the presses. `detail(['Rename'])` gives two steps and
    // `detail()` just the opening one.
    return [open('AppModal_TransactionDetail', { transactionId: node.id }), ...presses.map(press)];
  };

/** Opens the details of one part of a split purchase. */
const splitPart =
  (...presses: (string | RegExp)[]) =>
  async ({ ask }: ServiceAccess) => {
    // The search is fixed to 'target', so the data needs a split purchase under that name among
    // the first 40 results.
    const { viewer } = await ask(
      '{ viewer { transactions(first: 40, query: "target") { edges { node { id splitParentTransaction { id } } } } } }',
    );
    const edges: { node: { id: string; splitParentTransaction: object | null } }[] =
      viewer.transactions.edges;
    // A part of a split has a parent object and other transactions have null, so checking for a
    // value is enough. With no part in the page, this throws instead of opening an unsplit
    // transaction.
    const { node } = edges.find((edge) => edge.node.splitParentTransaction)!;
    // The presses build on each other: /^Edit Split/ alone ends at the edit sheet, and adding
    // 'Update Split' goes on to the split sheet.
    return [open('AppModal_TransactionDetail', { transactionId: node.id }), ...presses.map(press)];
  };

/**
 * The filter patterns accept singular and plural labels, since the wording can vary: /^Categor\w+:
 * / matches both 'Category: ' and 'Categories: '. The pattern for the type has no anchor and
 * ignores case, so words may stand before 'Type: '. The 'edited for good' entry really renames a
 * transaction and is marked `changesData`, while the bulk edit sheets stop before anything is
 * applied.
 */
export const tour: Tour = {
  AppModal_TransactionAdd: [
    {},
    { name: 'no account', variants: { 'manual-transaction-account-selection': 'off' } },
  ],
  AppModal_TransactionsExport: [
    { params: { formArea: 'transactionDetails' } },
    {
      name: 'sent',
      changesData: true,
      steps: [
        open('AppModal_TransactionsExport', { formArea: 'transactionDetails' }),
        press('Export'),
        see('Export sent!'),
      ],
    },
  ],
  AppModal_TransactionRelatedHistory: { steps: splitPart(/History/i) },
  AppModal_ReportDataIssueSheet: { steps: detail(['Report data issue']) },
  AppModal_SetSplitTransaction: { params: { afterClose: nothing } },
  AppModal_EditSplitTransaction: { steps: splitPart(/^Edit Split/) },
  AppModal_SplitTransaction: { steps: splitPart(/^Edit Split/, 'Update Split') },
  Home_Transactions: [
    { steps: [tab] },
    { name: 'bulk edit', steps: selection },
    {
      name: 'no bulk edit',
      variants: {
        'bulk-edit': 'off',
        'transaction-swipe-quick-edit-reset-education-button': 'on',
      },
      steps: [tab],
    },
    {
      name: 'quick edits without tags',
      variants: { 'transaction-swipe-quick-edit-tags': 'off' },
      steps: [tab, swipe(PRICE)],
    },
    {
      name: 'edited for good',
      variants: { 'bulk-edit-undo-action': 'off' },
      steps: [
        ...selection,
        press('Rename Transactions'),
        fill('Name', 'Dinner'),
        press('Apply to 1 transaction'),
        see(/^Renamed 1 transaction/),
      ],
      changesData: true,
    },
    {
      name: 'campaign',
      user: 'limits@example.com',
      steps: [tab, see('Know when your balance is low')],
    },
    { name: 'nothing linked', user: 'new@example.com', steps: [tab] },
  ],
  AppModal_TransactionsListMoreOptions: { steps: [tab, press('More options')] },
  TransactionsList_FilterSort: { hosts: 'the two tabs' },
  TransactionsList_Filter: { steps: filters },
  TransactionsList_Sort: { steps: [...filters, press('Sort')] },
  AppModal_TransactionsListFilterByAccount: { steps: [...filters, press(/^Financial Accounts: /)] },
  AppModal_TransactionsListFilterByAmount: { steps: [...filters, press(/^Amounts?: /)] },
  AppModal_TransactionsListFilterByCategory: { steps: [...filters, press(/^Categor\w+: /)] },
  AppModal_TransactionsListFilterByDate: { steps: [...filters, press(/^Dates?: /)] },
  AppModal_TransactionsListFilterByTag: { steps: [...filters, press(/^Tags?: /)] },
  AppModal_TransactionsListFilterByTransactionType: { steps: [...filters, press(/Type: /i)] },
  AppModal_TransactionDetail: [
    { steps: detail() },
    { name: 'income', steps: detail([], { query: 'payroll' }) },
    { name: 'transfer', steps: detail([], { query: 'transfer' }) },
    { name: 'part', steps: splitPart() },
  ],
  AppModal_TransactionIgnore: { steps: detail([/^Ignore/]) },
  AppModal_TransactionRename: { steps: detail(['Rename']) },
  AppModal_TransactionNote: { steps: detail(['Note']) },
  AppModal_TransactionAppliedRules: {
    steps: detail([/Rules?$/], { hasRule: true, query: 'soccer' }),
  },
  AppModal_TransactionTagsApplicationSheet: [
    { steps: detail([/Tags Row/]) },
    {
      name: 'one list',
      variants: { 'improved-tags-management': 'off' },
      steps: detail([/Tags Row/]),
    },
  ],
  AppModal_ChangeTransactionCategory: [
    { steps: [tab, press(/category/i)] },
    {
      name: 'recommendation',
      variants: {
        'custom-category-top-drawer': 'on',
        'transaction-category-ai-recommendation': 'on',
      },
      steps: detail(['Uncategorized'], { query: 'corner stand' }),
    },
  ],
  AppModal_ChangeTransactionCategoryBottomSheet: {
    params: {
      transaction: {
        id: 'sample',
        name: 'Corner Bakery',
        amount: 1250,
        date: '2026-03-02',
        category: null,
      },
    },
  },
  AppModal_BulkEditTransactionsChangeDate: {
    variants: { 'bulk-edit': 'date' },
    steps: [...selection, press('Date')],
  },
  AppModal_BulkEditTransactionsIgnore: { steps: [...selection, press(/^Ignore/)] },
  AppModal_BulkEditTransactionsRename: { steps: [...selection, press('Rename Transactions')] },
  AppModal_BulkEditTransactionsChangeCategory: { steps: [...selection, press(/^Change Category/)] },
  AppModal_BulkEditTransactionsApplyTags: { steps: [...selection, press('Apply Tags')] },
};
