/*
 * Renders the rule editor's screens against scripted API answers and checks which rule comes out
 * when the user picks, saves, clears or deletes something. A small page component puts a starting
 * rule into the shared state, mounts an editor and reports each new state back to the test, so
 * assertions compare the whole rule instead of what one screen shows. Requests recorded by the
 * scripted service show what was previewed or checked, and the list of opened routes stands in for
 * pickers and alerts, which the tests answer directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState, type ComponentProps, type ComponentType } from 'react';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { defaultRuleState, type RuleState } from '~/models/transactionRules/RuleState';
import { serializeRule } from '~/models/transactionRules/serializeRule';
import { Route } from '~/navigation/helpers/Route';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { FilterByAccount } from './filters/FilterByAccount';
import { FilterByAmount } from './filters/FilterByAmount';
import { FilterByDate } from './filters/FilterByDate';
import { FilterByName } from './filters/FilterByName';
import type { EditorProps } from './filters/FilterEditor';
import { NameSearch } from './filters/NameSearch';
import { ManageTransactionRuleScreen } from './rule/ManageTransactionRuleScreen';
import { ApplyTagsScreen } from './updates/ApplyTagsScreen';
import { AssignToBillScreen } from './updates/AssignToBillScreen';
import { ChangeCategoryScreen } from './updates/ChangeCategoryScreen';
import { IgnoreScreen } from './updates/IgnoreScreen';
import { RenameScreen } from './updates/RenameScreen';
import { useTransactionRulesState } from './useTransactionRulesState';

type Openers = ComponentProps<typeof ManageTransactionRuleScreen>;

/**
 * Shared by the tests as the `onDone` or `onContinue` callback. The call counts below are
 * absolute, so the mock is cleared before each test; otherwise calls from an earlier test would be
 * counted too.
 */
const done = jest.fn();
beforeEach(() => done.mockClear());

/**
 * Builds a connection whose ids derive from the names: 'Trip' becomes `{ id: 'tag Trip', tagName:
 * 'Trip' }`. The expectations below rely on that form.
 */
const nodes = (...tagNames: string[]) => ({
  edges: tagNames.map((tagName) => ({ node: { id: `tag ${tagName}`, tagName } })),
});

// "Tax Deductible" looks like a tag in the list but is stored as the boolean `taxDeductible`, so
// it must not turn up in `tags`.
test('a rule gets exactly the tags that the user selects, including “Tax Deductible”', async () => {
  let updates!: RuleState['updates'];
  // Reassigned on each render of the page, so the assertions read the shared rule after the latest
  // save and not a copy from the first render.
  const Page = () => {
    ({ updates } = useTransactionRulesState());
    return <ApplyTagsScreen onDone={done} />;
  };
  await renderScreen(Page, {
    route: Route.TransactionRuleUnifiedFlow_Updates_ApplyTags,
    api: {
      ApplyTransactionTagList: {
        viewer: {
          syntheticTransactionTags: nodes('Tax Deductible'),
          transactionTags: nodes('Home', 'Trip', 'Gift'),
        },
      },
    },
  });
  await screen.findByText('Trip');
  // Nothing is ticked and the default rule has no tags to remove, so there is nothing to save yet.
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
  // Home is pressed twice, so it is ticked and then unticked. The ticked list goes from Home,
  // Trip, Gift to Trip, Gift, which is what the rule must contain.
  for (const name of ['Home', 'Trip', 'Gift', 'Home', 'Tax Deductible', 'Done'])
    await fireEvent.press(screen.getByText(name));
  expect(done).toHaveBeenCalledTimes(1);
  expect(updates).toMatchObject({
    taxDeductible: true,
    tags: [{ id: 'tag Trip' }, { id: 'tag Gift' }],
  });
  // After the user deselects the last tag, "Done" must still work. Otherwise, the rule could never
  // lose all its tags.
  for (const [names, tags, taxDeductible] of [
    [['Tax Deductible'], 2, false],
    [['Trip', 'Gift'], 0, false],
    [['Tax Deductible'], 0, true],
    [['Tax Deductible'], 0, false],
  ] as const) {
    // The screen stays mounted because `done` is a mock, so the ticks carry over from one row to
    // the next. Row one removes the tax flag and leaves two tags, row two empties the tags, and
    // the last two rows switch the flag on and off again with no tags ticked.
    for (const name of [...names, 'Done']) await fireEvent.press(screen.getByText(name));
    expect([updates.tags?.length, updates.taxDeductible]).toEqual([tags, taxDeductible]);
  }
});

/**
 * Builds one edge of the subscriptions connection. The custom name and the service name differ
 * ("New gym" and "New gym Inc"), so a test can tell which of them the rule stores as `name`.
 */
const bill = (id: string, active: boolean) => ({
  node: {
    id,
    custom_name: id,
    service: { id: `s ${id}`, name: `${id} Inc` },
    colors: { base: '#123456' },
    active,
  },
});

/**
 * The rule that most of these tests begin with. Its name filter is tied to merchant `s1` and its
 * bill is inactive, because those are the cases where an edit could leave a stale value behind or
 * hide the current one.
 */
const START: RuleState = {
  ...defaultRuleState,
  filter: {
    ...defaultRuleState.filter,
    accounts: { val: ['a1'], meta: [{ id: 'a1', name: 'Everyday' }] },
    name: { val: 'Gym', op: 'EQ' },
    services: { val: ['s1'] },
  },
  updates: {
    ...defaultRuleState.updates,
    name: 'Sport',
    subscription: { ...bill('Old gym', false).node, name: 'Old gym' },
    ignoredFrom: 'budget',
  },
};

/** Returns a page that edits the rule and passes each new state to `onState`. */
const editRule = (
  Editor: ComponentType<EditorProps>,
  onState: (state: RuleState) => void,
  rule = START,
) =>
  function Page() {
    // The editors copy the rule into local state when they mount. They must therefore mount after
    // `setRule` has run, or they would start from the default rule and ignore the one under test.
    const [isReady, setIsReady] = useState(false);
    const { setRule, state } = useTransactionRulesState();
    useEffect(() => {
      setRule(rule);
      setIsReady(true);
    }, [setRule]);
    // Reports from an effect, so the test receives the state of a committed render, including the
    // default rule before `setRule` takes effect.
    useEffect(() => onState(state), [state]);
    return isReady && <Editor onDone={done} />;
  };

/**
 * Answers for the lists that the editors load. They include the rule's own account and bill along
 * with alternatives, plus the inactive "Old films", which the rule does not use. The preview
 * matches no transactions.
 */
const CHOICES: ApiAnswers = {
  AccountsFilterListUnifiedFlow: {
    viewer: {
      allAccounts: {
        edges: [{ node: { id: 'a1', name: 'Everyday' } }, { node: { id: 'a2', name: 'Joint' } }],
      },
    },
  },
  TransactionsMatchingRule: { viewer: { ruleTransactions: { transactions: { edges: [] } } } },
  UseCategoryList: {
    viewer: {
      transactionCategories: [
        { id: 'c1', label: 'Travel' },
        { id: 'c2', label: 'Pets', iconKey: 'pets', colors: { base: '#654321' } },
      ],
    },
  },
  SubscriptionsList: {
    viewer: {
      subscriptions: {
        edges: [bill('Old gym', false), bill('Old films', false), bill('New gym', true)],
      },
    },
  },
};

// Guards against editors that normalize a value while loading or saving it. The exclusive minimum
// of 1250 and the unlimited maximum must survive, and so must the inactive bill.
test('a rule stays the same if the user saves its settings without changing them', async () => {
  const rule: RuleState = {
    ...START,
    filter: {
      ...START.filter,
      amount: {
        min: { value: 1250, inclusive: false },
        max: { value: 'Infinity', inclusive: false },
        type: 'debit',
      },
    },
    updates: {
      ...START.updates,
      category: { id: 'c1', name: 'Travel' },
      ignoredFrom: 'everything',
    },
  };
  let state!: RuleState;
  // All seven editors are mounted at once on the same shared rule. Saving them one after another
  // also shows that each save merges its own part and does not overwrite the parts saved before
  // it.
  const editors = [FilterByAccount, FilterByAmount, FilterByName, RenameScreen];
  const choices = [AssignToBillScreen, ChangeCategoryScreen, IgnoreScreen];
  const All = () => [...editors, ...choices].map((Editor, at) => <Editor key={at} onDone={done} />);
  await renderScreen(
    editRule(All, (latest) => void (state = latest), rule),
    { route: Route.TransactionRuleUnifiedFlow_Create, api: CHOICES },
  );
  // Waits for the account, bill and category lists, so that the saves below happen with loaded
  // data, when an editor could replace the stored value with one from its list.
  await screen.findByText('Everyday');
  await screen.findByText('Old gym');
  await screen.findByText('Travel');
  // `RenameScreen` labels its button "Save" while the others use "Done", so the pattern has to
  // match both. Seven editors give the seven expected calls of `done`.
  for (const button of screen.getAllByText(/^(Done|Save)$/)) await fireEvent.press(button);
  await waitFor(() => expect(done).toHaveBeenCalledTimes(7));
  expect(state).toEqual(rule);
});

type Choose = (field: string, value: string) => Promise<void>;

// Each row holds a title, the editor, the steps that change its value, and the part of the rule
// that must result. The kind of the last entry matters too: a row with `filter` expects previews,
// a row with `updates` expects none.
test.each([
  [
    'another account',
    FilterByAccount,
    (choose: Choose) => choose('Account is', 'a2'),
    { filter: { accounts: { val: ['a2'], meta: [{ id: 'a2', name: 'Joint' }] } } },
  ],
  [
    'another amount',
    FilterByAmount,
    async (choose: Choose) => {
      // Amounts are typed in dollars and stored in hundredths, so "$12.5" becomes 1250. With 13 as
      // the minimum and 12.5 as the maximum the range is reversed and "Done" is blocked. Lowering
      // the minimum to 12.5 makes both limits equal, which is allowed.
      await choose('Amount is', 'between');
      await fireEvent.changeText(screen.getByLabelText('greater than or equal to'), '$13');
      await fireEvent.changeText(screen.getByLabelText('less than or equal to'), '$12.5');
      // `getByText` throws if the text is absent, so this line is an assertion although it has no
      // `expect`.
      screen.getByText('The first amount must not be more than the second.');
      expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
      await fireEvent.changeText(screen.getByLabelText('greater than or equal to'), '$12.5');
    },
    { filter: { amount: { min: { value: 1250 }, max: { value: 1250 } } } },
  ],
  [
    'a part of a name, without a merchant',
    FilterByName,
    (choose: Choose) => choose('If the transaction name', 'LIKE'),
    { filter: { name: { val: 'Gym', op: 'LIKE' }, services: { val: null } } },
  ],
  [
    'a name from the search, together with its merchant',
    FilterByName,
    async () => {
      // The trailing space is deliberate. The scripted search answers the term "cafe" without it,
      // so the test passes only if the editor trims the text before it searches.
      await fireEvent.changeText(screen.getByLabelText('transaction name'), 'cafe ');
      // The first search for "cafe" fails by design, which brings up the retry button. The second
      // one returns the two names.
      await fireEvent.press(await screen.findByText('Try again'));
      // The counts 1 and 12 cover both the singular and the plural label.
      await screen.findByText('1 Transaction');
      await screen.findByText('12 Transactions');
      // Picking a result must close the list, put the name in the field and take over the merchant
      // `s2` in place of the rule's old `s1`.
      await fireEvent.press(screen.getByText('Cafe Due'));
      expect(screen.queryByText('Cafe Uno')).toBeNull();
      expect(screen.getByDisplayValue('Cafe Due')).toBeOnTheScreen();
    },
    { filter: { name: { val: 'Cafe Due', op: 'EQ' }, services: { val: ['s2'] } } },
  ],
  [
    'another date, without the time',
    FilterByDate,
    (choose: Choose) => choose('Posted date is after', '2026-03-05T23:00:00.000-06:00'),
    {
      filter: {
        date: { min: { value: '2026-03-05', inclusive: false }, max: { value: 'Infinity' } },
      },
    },
  ],
  [
    'no name if the user types only spaces',
    RenameScreen,
    () => fireEvent.changeText(screen.getByLabelText('Transaction Name'), '  '),
    { updates: { name: null } },
  ],
  [
    'another bill, even if the old one is inactive',
    AssignToBillScreen,
    async () => {
      // Both bills are inactive. "Old gym" is listed because the rule already uses it, and "Old
      // films" is left out.
      await screen.findByText('Old gym');
      expect(screen.queryByText('Old films')).toBeNull();
      await fireEvent.press(screen.getByText('New gym'));
    },
    {
      updates: {
        subscription: {
          id: 'New gym',
          name: 'New gym',
          custom_name: 'New gym',
          service: { name: 'New gym Inc' },
          colors: { base: '#123456' },
        },
      },
    },
  ],
  [
    'another category',
    ChangeCategoryScreen,
    async () => fireEvent.press(await screen.findByText('Pets')),
    {
      updates: {
        category: { id: 'c2', name: 'Pets', iconKey: 'pets', colors: { base: '#654321' } },
      },
    },
  ],
  [
    'another "Ignore" option',
    IgnoreScreen,
    () => fireEvent.press(screen.getByText('Ignore from Everything')),
    { updates: { ignoredFrom: 'everything' } },
  ],
])('the editor replaces the rule’s old value with %s', async (_, Editor, change, changed) => {
  let state!: RuleState;
  const Page = editRule(Editor, (latest) => void (state = latest));
  const names = [
    { name: 'Cafe Uno', numTransactions: 1, service: null },
    { name: 'Cafe Due', numTransactions: 12, service: { id: 's2' } },
  ];
  // Counts searches for exactly "cafe". The `&&` in the answer below skips the count for other
  // terms, so a request for a partial or untrimmed term fails without using up the planned first
  // failure.
  let searches = 0;
  const { opened, service } = await renderScreen(Page, {
    route: Route.TransactionRuleUnifiedFlow_Filters_ByAccount,
    api: {
      ...CHOICES,
      TransactionNameIsSearchUnifiedFlow: ({ searchTerm }) =>
        searchTerm === 'cafe' && (searches += 1) > 1
          ? {
              viewer: {
                transactionRulesNameIsSearchResults: {
                  numResults: 2,
                  transactionNameIsSearchResults: { edges: names.map((node) => ({ node })) },
                },
              },
            }
          : new Error('down'),
    },
  });
  // Collects the match rules of the preview requests so far, in the order they were sent.
  const getPreviewed = () =>
    service.requestsOf('TransactionsMatchingRule').map(({ variables }) => variables['matchRules']);
  // Editors of a filter show a preview of the matching transactions. Editors of an update do not,
  // because an update has no effect on which transactions match.
  const isPreviewed = 'filter' in changed;
  await waitFor(() => expect(getPreviewed()).toHaveLength(isPreviewed ? 1 : 0));
  // The account editor may request the first preview before its list of accounts has loaded. Even
  // then, that preview must use the rule's own account.
  if (isPreviewed) expect(getPreviewed()[0]).toEqual(serializeRule(START).matchRules);
  // Stands in for the picker that a field opens: it takes `onChange` from the params of the opened
  // route and calls it with the value. It reads `opened[0]`, so a row can use it once at most.
  await change(async (field, value) => {
    await fireEvent.press(await screen.findByText(field));
    await waitFor(() => expect(opened).toHaveLength(1));
    const { onChange } = opened[0]!.params as { onChange: (value: string) => void };
    await act(async () => onChange(value));
  });
  // The change must lead to a second preview before anything is saved. The requests are read
  // before the button is pressed, so the comparison at the end proves that the preview already
  // used the values that "Done" then stores.
  await waitFor(() => expect(getPreviewed()).toHaveLength(isPreviewed ? 2 : 0));
  const previewed = getPreviewed();
  await fireEvent.press(screen.getByText(/^(Done|Save)$/));
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  expect(state).toMatchObject(changed);
  // Rows that change an update end here, since they have no preview to compare.
  if (!isPreviewed) return;
  expect(previewed[1]).toEqual(serializeRule(state).matchRules);
  await screen.findByText(/^We couldn’t find any matching transactions/);
});

// Switches from an exact name to a partial one, edits the text and switches back. Returning to
// `EQ` must not bring back merchant `s1`, which belonged to "Gym" and not to "Yoga".
test('if the user changes the name in a rule, the rule no longer refers to the old merchant', async () => {
  let state!: RuleState;
  const { opened } = await renderScreen(
    editRule(FilterByName, (latest) => void (state = latest)),
    { route: Route.TransactionRuleUnifiedFlow_Filters_ByName },
  );
  const compare = async (op: string) => {
    // This test opens the picker twice, so the helper notes the number of opened routes first and
    // then uses the one added by its own press.
    const { length } = opened;
    await fireEvent.press(await screen.findByText('If the transaction name'));
    await waitFor(() => expect(opened).toHaveLength(length + 1));
    await act(async () => (opened[length]!.params as { onChange: jest.Mock }).onChange(op));
  };
  await compare('LIKE');
  await fireEvent.changeText(screen.getByLabelText('transaction name'), 'Yoga');
  await compare('EQ');
  await fireEvent.press(screen.getByText('Done'));
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  expect(state.filter).toMatchObject({ name: { val: 'Yoga', op: 'EQ' }, services: { val: null } });
});

// Fills in all the updates, so that the test can see both what a switch clears and what it must
// leave alone.
test('turning off part of a rule also removes related values, such as the merchant of a name', async () => {
  const rule: RuleState = {
    ...START,
    updates: {
      ...defaultRuleState.updates,
      category: { id: 'c1', name: 'Fitness' },
      name: 'Sport',
      subscription: { ...bill('gym', true).node, name: 'Gym club' },
      ignoredFrom: 'everything',
      tags: [{ id: 't1', tagName: 'Home' }],
      taxDeductible: true,
    },
  };
  const preview = jest.fn();
  const edit = jest.fn();
  // The screen takes many opener callbacks and this test needs one of them. The cast lets the rest
  // stay undefined.
  const openers = { onUpdateCategory: edit } as Partial<Openers> as Openers;
  await renderScreen(
    () => <ManageTransactionRuleScreen {...openers} rule={rule} onPreview={preview} />,
    { route: Route.TransactionRuleUnifiedFlow_Create },
  );
  await fireEvent.press(screen.getByText('If the transaction...'));
  // Tags and the tax flag share one row, so they appear as a single text, "Tax Deductible, Home".
  for (const text of ['to Fitness', 'Tax Deductible, Home', 'to Sport', 'to Gym club'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByText('from Everything')).toBeOnTheScreen();

  // Pressing the text of an update opens its editor and does not switch the update off.
  await fireEvent.press(screen.getByText('to Fitness'));
  expect(edit).toHaveBeenCalledTimes(1);

  // Presses the given switches, then "Preview", and returns the rule that `onPreview` received
  // last. The screen stays mounted, so the second call builds on what the first one switched off.
  const switchOff = async (...names: string[]) => {
    for (const name of names) await fireEvent.press(await screen.findByRole('switch', { name }));
    await fireEvent.press(screen.getByText('Preview'));
    return preview.mock.lastCall?.[0];
  };
  // Switching off the name filter clears the merchant with it, while the account filter, the tags
  // and the ignore option keep their values.
  expect(await switchOff('Name', 'Rename Transactions')).toMatchObject({
    filter: { accounts: { val: ['a1'] }, name: { val: null }, services: { val: null } },
    updates: { name: null, tags: [{ id: 't1' }], taxDeductible: true, ignoredFrom: 'everything' },
  });
  // Switching off the tags must clear the tax flag as well, because both belong to that switch.
  expect(await switchOff('Apply Tags')).toMatchObject({
    updates: { category: { id: 'c1' }, tags: null, taxDeductible: false },
  });
});

// Goes through the outcomes of "Continue" (duplicate found, none found, check failed) and then
// those of "Delete Rule" on the same mounted screen. The steps depend on their order, since the
// call counts and opened routes add up.
test('the rule editor refuses a duplicate rule and offers to edit the existing one', async () => {
  const removed = jest.fn();
  const popModal = jest.fn(async () => {});
  const openers = { popModal } as Partial<Openers> as Openers;
  const rule: RuleState = {
    ...defaultRuleState,
    id: 'rule_7',
    filter: { ...defaultRuleState.filter, name: { val: 'Gym', op: 'EQ' } },
    updates: { ...defaultRuleState.updates, name: 'Sport' },
  };
  const { opened, service } = await renderScreen(
    () => (
      <ManageTransactionRuleScreen {...openers} rule={rule} onContinue={done} onRemove={removed} />
    ),
    {
      route: Route.TransactionRuleUnifiedFlow_Create,
      api: {
        DuplicateMatchRulesTransactionRule: {
          viewer: { duplicateMatchRulesTransactionRule: { id: 'rule_8' } },
        },
      },
    },
  );
  // The check finds `rule_8`, so an alert opens and `onContinue` is held back. Choosing to edit
  // closes the current modal and opens the flow again for the existing rule.
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ title: 'You already have this rule' });
  expect(done).not.toHaveBeenCalled();
  await answerAlert(opened, 'Edit existing rule');
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(popModal).toHaveBeenCalledTimes(1);
  expect(opened[1]).toMatchObject({
    name: Route.AppModal_TransactionRulesUnifiedFlow,
    params: { rule: { id: 'rule_8' } },
  });

  service.answer({
    DuplicateMatchRulesTransactionRule: { viewer: { duplicateMatchRulesTransactionRule: null } },
  });
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // Index 1 is the second check, after the scripted answer changed. It must send the id of the
  // rule being edited along with its criteria.
  expect(service.requestsOf('DuplicateMatchRulesTransactionRule')[1]?.variables).toMatchObject({
    ruleId: 'rule_7',
    matchRules: { v1: { transactionNameIs: 'Gym' } },
  });
  // If the search for a duplicate fails, the user can continue. The service also refuses a
  // duplicate when the rule is saved.
  service.answer({ DuplicateMatchRulesTransactionRule: new Error('down') });
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(done).toHaveBeenCalledTimes(2));

  // No answer is scripted for the deletion yet, so it fails. The user then gets an alert, and
  // `onRemove` must not run for a rule that still exists.
  await fireEvent.press(screen.getByText('Delete Rule'));
  await answerAlert(opened, 'Yes, delete rule');
  await waitFor(() =>
    expect(opened.at(-1)?.params).toMatchObject({ title: 'Unable to delete rule' }),
  );
  expect(removed).not.toHaveBeenCalled();
  service.answer({ DestroyTransactionRule: {} });
  await fireEvent.press(screen.getByText('Delete Rule'));
  await answerAlert(opened, 'Yes, delete rule');
  await waitFor(() => expect(removed).toHaveBeenCalledTimes(1));

  // The deletion is confirmed while the demo client is in place, and it must be refused without
  // another call of `onRemove`. The switch to the other client comes before the final wait, so a
  // failing expectation cannot leave the demo client behind for later tests.
  createClientForSessionCacheKey('demo', true);
  await fireEvent.press(screen.getByText('Delete Rule'));
  await answerAlert(opened, 'Yes, delete rule');
  createClientForSessionCacheKey('own', false);
  await waitFor(() =>
    expect(opened.at(-1)?.params).toMatchObject({ title: 'Please exit Demo Mode' }),
  );
  expect(removed).toHaveBeenCalledTimes(1);
});

// A cleared field reports `null`, so the parent can drop the name it had selected earlier.
test('clearing the name search in the rule editor also clears the selected name', async () => {
  const pick = jest.fn();
  const { service } = await renderScreen(
    () => <NameSearch initialText="Gym" error={null} onAutoComplete={pick} />,
    { route: Route.TransactionRuleUnifiedFlow_Filters_ByName },
  );
  const field = screen.getByLabelText('transaction name');
  await fireEvent.press(screen.getByLabelText('Clear Input'));
  expect(field).toHaveDisplayValue('');
  expect(pick.mock.calls).toEqual([[null]]);
  // Neither showing the initial text nor clearing it has sent a search.
  expect(service.requests).toEqual([]);
  // Emptying the field by typing has to act like the clear button. "G" adds no call and the empty
  // text adds the second `null`.
  for (const text of ['G', '']) await fireEvent.changeText(field, text);
  expect(pick.mock.calls).toEqual([[null], [null]]);
});

// Also covers saving without a date: the default rule has none, so "Done" shows an error and does
// not leave the screen.
test('if the preview of a rule fails to load, the user can load it again', async () => {
  const { service } = await renderScreen(() => <FilterByDate onDone={done} />, {
    route: Route.TransactionRuleUnifiedFlow_Filters_ByDate,
    api: { TransactionsMatchingRule: new Error('down') },
  });
  await screen.findByText('The preview didn’t load just now.');
  // One transaction is listed but the total is 12, so the heading "Preview (12)" must come from
  // the total and not from the length of the list.
  const transactions = { edges: [{ node: { id: 't1', shortName: 'Gym' } }] };
  service.answer({
    TransactionsMatchingRule: {
      viewer: { ruleTransactions: { numMatchingTransactions: 12, transactions } },
    },
  });
  await fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Preview (12)');
  screen.getByText('Gym');
  await fireEvent.press(screen.getByText('Done'));
  screen.getByText('Start Date is required');
  expect(done).not.toHaveBeenCalled();
});
