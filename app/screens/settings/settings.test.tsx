/*
 * Tests the settings screens from the user's side. Each test renders a screen with `renderScreen`,
 * usually with canned answers keyed by operation name, then presses texts and labels and checks
 * the requests sent, the routes opened and the toasts shown. `service.answer` changes the answers
 * while the screen stays mounted, so one test can follow a failure with a successful retry. An
 * operation without an answer fails, and several tests use that as their first attempt. Toasts are
 * collected in a shared array that is emptied before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DrawerStatusContext } from '@react-navigation/drawer';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Toast } from '~/component-library';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { toSwatch } from '~/components/colors/toSwatch';
import { Route } from '~/navigation/helpers/Route';
import { AccountSharingNavigator } from '~/navigation/navigators/settings/AccountSharingNavigator';
import { PhoneNumberNavigator } from '~/navigation/navigators/settings/PhoneNumberNavigator';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { push } from '~/platform/push/push.fake';
import { setPushNotificationStatus } from '~/state/slices/session/setPushNotificationStatus';
import { getStore } from '~/state/store/getStore';
import { useIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { withHeader } from '~/testing/withHeader';
import { deleteCustomTransactionCategory } from '~/mutations/transactions/deleteCustomTransactionCategory';
import { addTransactionTag } from '~/mutations/tags/addTransactionTag';
import { AppearanceAnimationProvider } from './appearance/AppearanceAnimationProvider';
import { SettingsAppAppearanceScreen } from './appearance/SettingsAppAppearanceScreen';
import { DeleteMyAccount } from './deletion/DeleteMyAccount';
import { SettingsProfileDeleteAndSecretAdminCard } from './deletion/SettingsProfileDeleteAndSecretAdminCard';
import { SettingsHelpScreen } from './help/SettingsHelpScreen';
import { useSettingsDrawerData } from './drawer/useSettingsDrawerData';
import { useSettingsDrawerRowData } from './drawer/useSettingsDrawerRowData';
import { EnablePushBanner } from './notifications/EnablePushBanner';
import { GroupedNotificationCategories } from './notifications/GroupedNotificationCategories';
import { SettingsNotificationsScreen } from './notifications/SettingsNotificationsScreen';
import { ModalCategoriesAndTransactionRulesNavigator } from './organize/CategoriesAndTransactionRulesNavigator';
import { CategoryListWrapper } from './organize/CategoryListWrapper';
import { EditCategoryScreen } from './organize/editor/EditCategoryScreen';
import { NewCategoryScreen } from './organize/editor/NewCategoryScreen';
import { AdditionalActions } from './organize/rules/AdditionalActions';
import { useTransactionRules } from './organize/rules/useTransactionRules';
import { TransactionTagListScreen } from './organize/TransactionTagListScreen';
import { TransactionTagCreateModal } from './organize/tagEditor/TransactionTagCreateModal';
import { TransactionTagEditModal } from './organize/tagEditor/TransactionTagEditModal';
import { SettingsPasswordResetScreen } from './profile/SettingsPasswordResetScreen';
import { SettingsProfileScreen } from './profile/SettingsProfileScreen';
import { AccountSharingInviteScreen } from './sharing/AccountSharingInviteScreen';

// No factory is passed, so Jest takes a manual mock from a `__mocks__` folder next to the module,
// or generates one if there is none.
jest.mock('~/navigation/helpers/settingsDrawer');

/**
 * The error code travels in `name`, because the screens choose their message by it. `more` adds
 * extra properties such as `fieldValidationErrors`.
 */
const refusal = (name: string, message: string, more = {}) =>
  Object.assign(new Error(message), { name, ...more });

/**
 * Waits until the text is on the screen, so it can directly follow a step that loads data. It
 * fails if two elements show the same text.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

/**
 * The descriptions of the toasts in the order in which they were shown. The tests compare the
 * whole array, so an unexpected extra toast also fails them.
 */
const toasts: unknown[] = [];
beforeEach(() => {
  // The array is emptied in place, because the spy and the tests hold on to this one array.
  toasts.length = 0;
  // The spy is installed again before each test because `restoreAllMocks` removes it afterwards.
  // `void` drops the number that `push` returns.
  jest.spyOn(Toast, 'show').mockImplementation(({ description }) => void toasts.push(description));
});
afterEach(() => jest.restoreAllMocks());

/**
 * Builds one edge of the savings list. `more` is spread last into the plan, so it can add a field
 * such as `paused` or replace `sourceAccount`. The account `1` gets the plan `plan_1`, which lets
 * a test tell whether a request used the ID of the plan or of the account.
 */
const savings = (id: string, cents: number, more = {}) => ({
  node: {
    id,
    name: `Savings ${id}`,
    displayedBalance: cents,
    savingsPlan: {
      id: `plan_${id}`,
      sourceAccount: { id: 'source', number: '4321', institution: { id: 'i', name: 'Northline' } },
      ...more,
    },
  },
});

/**
 * Renders the page with the given savings, debt in cents and open issues. The navigation callbacks
 * are mocks, returned as `go`, so a test can see where the page wanted to go and with which
 * parameters.
 */
async function openDeletion(edges: object[], owed = 0, selfDeleteIssues: string[] = []) {
  const go = {
    navigateToCloseSmartSavings: jest.fn(),
    navigateToSettleBalance: jest.fn(),
    navigateToReadyToGo: jest.fn(),
    goBack: jest.fn(),
  };
  const viewer = {
    amountOwedToVelmorMoney: owed,
    selfDeleteIssues,
    savingsPlanAccounts: { edges },
  };
  const view = await renderScreen(() => <DeleteMyAccount {...go} />, {
    route: Route.DeleteAppAccount_DeleteMyAccount,
    api: { DeleteMyAccount: { viewer } },
  });
  return { ...view, go };
}

test('if the app cannot close the user’s savings accounts, it suggests contacting support', async () => {
  // No answer is set for `CloseSavingsPlan`, so the first attempt ends without a reply from the
  // service.
  const { opened, service } = await openDeletion([savings('1', 12_345)]);
  await screen.findByText(/you must withdraw and close your/);
  await press('Close Financial Goals');
  // The confirmation must name the bank and the last digits of the account that receives the
  // money.
  expect((await answerAlert(opened, "Yes, I'm Sure")).message).toMatch(
    /to your Northline checking account ending in 4321\./,
  );
  // The request carries the ID of the plan, `plan_1`, and not the ID `1` of the account.
  expect(service.requestsOf('CloseSavingsPlan')[0]?.variables.input).toMatchObject({
    savingsPlanNodeId: 'plan_1',
  });
  // The button is still there after a lost response, because trying to close the account again is
  // safe.
  await screen.findByText('Close Financial Goals');

  // A refusal is a definite answer, unlike the lost response above. Trying again would not help,
  // so the page must replace the button with a way to reach support.
  service.answer({ CloseSavingsPlan: refusal('REFUSED', 'No') });
  await press('Close Financial Goals');
  await answerAlert(opened, "Yes, I'm Sure");
  await screen.findByText('Contact Support');
  // The account must not stay in the list next to the advice to contact support.
  expect(screen.queryByText('Savings 1')).toBeNull();
  expect(screen.queryByText('Bill Negotiation')).toBeNull();
});

test('before deleting their account, a user must also close savings accounts that are empty', async () => {
  // `closed` belongs to the account itself, so it is added beside `savingsPlan` and not through
  // `more`.
  const closed = { ...savings('2', 6789).node, closed: true };
  await openDeletion([savings('1', 0), { node: closed }]);
  // With a balance of 0 there is nothing to withdraw, so the text says "close" where the other
  // tests expect "withdraw and close".
  await screen.findByText(/you must close your/);
  // Two accounts were passed in, but the closed one needs no action and must be left out, so only
  // "Savings 1" matches.
  expect(screen.getAllByText(/^Savings /)).toHaveLength(1);

  // The user must contact support, because the source account of one savings account is unknown.
  await openDeletion([savings('1', 6789), savings('2', 6789, { sourceAccount: null })]);
  // One plan without a source account is enough, even though the other account could be closed in
  // the app.
  await screen.findByText('Contact Support');
});

test('the user can press “Close Financial Goals” again if a savings goal could not be deleted', async () => {
  // The savings account that has this goal is closed by deleting the goal, so the number 7 must
  // come back as `goalId` in the request.
  const goal = { id: 7, name: 'Trip', hasPendingTransaction: false, pausedAt: null };
  const { go, service } = await openDeletion([
    savings('1', 0, { destinationAccount: { id: 'd', financialGoal: goal } }),
    savings('2', 6789),
  ]);
  await screen.findByText(/you must withdraw and close your/);
  await press('Close Financial Goals');
  // The page hands its closing function to the next screen as a parameter. That screen is not
  // rendered here, so the test calls the function itself.
  const [{ savingsPlanAccounts, withdrawAndClose }] = go.navigateToCloseSmartSavings.mock.calls[0]!;
  expect(savingsPlanAccounts).toHaveLength(2);
  const answer = { savingsPlan: { id: 'plan_2', isClosing: true } };
  // One press leads to two different requests: the plan without a goal is closed and succeeds,
  // while deleting the goal of the other one is refused.
  service.answer({
    CloseSavingsPlan: { closeSavingsPlan: answer },
    DeleteFinancialGoal: refusal('REFUSED', 'No'),
  });
  await act(() => withdrawAndClose(true));
  // The user returns to the page even though only one of the two accounts could be closed.
  expect(go.goBack).toHaveBeenCalledTimes(1);
  // The goal could not be deleted, so the user can try again.
  await screen.findByText('Close Financial Goals');

  service.answer({ DeleteFinancialGoal: { deleteFinancialGoal: {} } });
  // This is the function from the first navigation, called a second time. Only the goal still has
  // to be deleted, and that request now succeeds.
  await act(() => withdrawAndClose(true));
  // The first account has a goal, so its request names the goal.
  expect(service.requestsOf('DeleteFinancialGoal')[0]?.variables.input).toMatchObject({
    goalId: 7,
  });
  // The second account has no goal, so its request names the plan.
  expect(service.requestsOf('CloseSavingsPlan')[0]?.variables.input).toMatchObject({
    savingsPlanNodeId: 'plan_2',
  });
  // Both accounts are now dealt with, so the button gives way to a progress label.
  await screen.findByText('In Progress');
});

test('the user’s debt and pending transfers must be settled before the account can be deleted', async () => {
  // The two accounts differ on purpose: one is already paused, while the other is active and has a
  // deposit under way. The debt of 1234 is in cents.
  const { go, service } = await openDeletion(
    [
      savings('2', 6789, { paused: true }),
      savings('1', 12_345, { hasPendingDeposit: true, paused: false }),
    ],
    1234,
  );
  await screen.findByText('Transfer pending');
  // The debt of 1234 cents is shown as $12.34.
  screen.getByText('$12.34');
  await press('Learn More');
  // Comparing all calls proves that there was exactly one. The balance is passed on in cents, not
  // as the formatted text.
  expect(go.navigateToSettleBalance.mock.calls).toEqual([[{ balance: 1234 }]]);
  await press('Stop Upcoming Transfers');
  // There is no answer for `PauseAllFinancialGoals` yet, so the first press must end in an error
  // toast and leave the button in place for the next press.
  await waitFor(() => expect(toasts).toEqual([expect.stringMatching(/^An error occurred/)]));
  service.answer({ PauseAllFinancialGoals: { pauseAllFinancialGoals: {} } });
  await press('Stop Upcoming Transfers');
  // After the pause is accepted, no transfers are left to stop, so the button has to go.
  await waitFor(() => expect(screen.queryByText('Stop Upcoming Transfers')).toBeNull());
  // The debt is still unpaid, so stopping the transfers must not be enough to move on.
  expect(go.navigateToReadyToGo).not.toHaveBeenCalled();
});

// The last column is the number of times the page moves on by itself. An issue reported by the
// service must hold the user back even if the list of savings accounts is empty.
test.each([
  ['continues at once if the user has nothing to settle', [], 1],
  ['does not continue before closed savings have been paid out', ['open_savings_accounts'], 0],
])('the deletion of a user’s account %s', async (_, issues, times) => {
  const { go } = await openDeletion([], 0, issues);
  await screen.findByText('Before You Can Delete Your Account');
  // The progress label and the automatic step exclude each other: with `times` 1 there are 0
  // labels, and with `times` 0 there is 1.
  expect(screen.queryAllByText('In Progress')).toHaveLength(1 - times);
  expect(go.navigateToReadyToGo).toHaveBeenCalledTimes(times);
});

// Entering a number again must reopen the code page without another message. A failed attempt does
// not count as sent, so the same number can still be tried again.
test('the app sends only one verification code to each phone number, even if it is entered again', async () => {
  const pressBack = watchBackButton();
  const go = { onCompleted: jest.fn(), returnToParent: jest.fn() };
  const { opened, service } = await renderScreen(PhoneNumberNavigator, {
    route: Route.AppModal_PhoneNumber,
    params: { ...go, phoneNumber: '2125550100', verificationCategory: 'profile' },
    api: {
      ChangePhone: { viewer: { mobile_phone_number: '2125550100', didVerifyMobilePhone: true } },
    },
  });
  // Looks the input up each time, because the user comes back to this page several times.
  const type = async (number: string) =>
    fireEvent.changeText(await screen.findByLabelText('Phone Number'), number);
  await type('2125550199');
  await press('Continue');
  // No answer is set for the request yet, so it fails. The user gets an alert, and the code page
  // must stay closed because no code is on its way.
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  expect(screen.queryByText('Enter verification code')).toBeNull();

  service.answer({ VerifyPhoneNumberAttempt: { verifyPhoneNumberAttempt: {} } });
  // In the third round a number from an earlier round returns. In the last round, null means that
  // the input is left as it is.
  for (const number of ['2125550199', '2125550188', '2125550199', null]) {
    if (number) await type(number);
    await press('Continue');
    await screen.findByText('Enter verification code');
    // The code page must name the number that the code went to. In the round with null that is
    // still 2125550199, so the ending 0199 is expected.
    screen.getByText(new RegExp(`${number?.slice(-4) ?? '0199'}$`));
    // Goes back to the number page, where the next round starts.
    await pressBack();
  }
  // The three requests are the failed one and the first successful one for 2125550199, and one for
  // 2125550188. The third and fourth rounds add none.
  expect(service.requestsOf('VerifyPhoneNumberAttempt')).toHaveLength(3);

  // This number is the stored one and is already verified, so the flow ends at once without a
  // code.
  await type('2125550100');
  await press('Continue');
  expect(go.onCompleted).toHaveBeenCalledTimes(1);
  expect(go.returnToParent).toHaveBeenCalledTimes(1);
});

// Counterpart of the end of the previous test: the number is the stored one again, but
// `didVerifyMobilePhone` is false, so the shortcut must not apply.
test('a phone number that is not verified yet gets a code, even if the user does not change it', async () => {
  const go = { onCompleted: jest.fn(), returnToParent: jest.fn() };
  // Empty objects are enough as answers here, because the flow only needs the two requests to
  // succeed.
  const { service } = await renderScreen(PhoneNumberNavigator, {
    route: Route.AppModal_PhoneNumber,
    params: { ...go, phoneNumber: '2125550100', verificationCategory: 'profile' },
    api: {
      ChangePhone: { viewer: { mobile_phone_number: '2125550100', didVerifyMobilePhone: false } },
      VerifyPhoneNumberAttempt: {},
      VerifyPhoneNumberConfirm: {},
    },
  });
  await press('Continue');
  // No button is pressed after this. Entering the four digits must submit the code by itself.
  await fireEvent.changeText(await screen.findByLabelText('Verification code'), '1234');
  await waitFor(() => expect(go.returnToParent).toHaveBeenCalledTimes(1));
  // The number went in as plain digits, 2125550100, and the caller gets it back formatted.
  expect(go.onCompleted.mock.calls).toEqual([['(212) 555 0100']]);
  // The confirmation uses the same formatted number, together with the code that was typed.
  expect(service.requestsOf('VerifyPhoneNumberConfirm')[0]?.variables.input).toMatchObject({
    phoneNumber: '(212) 555 0100',
    code: '1234',
  });
});

/**
 * In the sharing tests, Sam is the owner of the account and Ben is the partner.
 */
const sam = { name: 'Sam Rivers', email: 'sam@example.com' };
const ben = { name: 'Ben Ode', email: 'ben@example.com' };

// The first column tells whether the viewer is the partner. Each side must see the name and
// address of the other person, and the wording of the link depends on whether the invitation is
// still pending.
test.each([
  [false, 'PENDING', 'Sharing with Ben', ben.email, 'Revoke invite', 'Yes, revoke invite'],
  [false, 'ACCEPTED', 'Sharing with Ben', ben.email, 'Stop sharing', 'Yes, unshare'],
  [true, 'ACCEPTED', 'Shared by Sam', sam.email, 'Unlink from Sam', 'Yes, unlink & start over'],
])(
  'an error message appears if the user cannot stop sharing an account (case %#)',
  async (secondary, secondaryInviteStatus, label, email, link, yes) => {
    // The organization is the same in the three cases apart from the status of the invitation, so
    // the page has to work out from `secondary` whom to show.
    const organization = { primaryUser: sam, secondaryUser: ben, secondaryInviteStatus };
    const { opened, service } = await renderScreen(
      () => (
        <AccountSharingInviteScreen navigateToAccountSharingInviteConfirmationScreen={jest.fn()} />
      ),
      {
        route: Route.AppModal_AccountSharing,
        api: {
          AccountSharingInviteScreen: { viewer: { secondary, organization } },
          DissolveOrganization: refusal('REFUSED', 'Not now'),
        },
      },
    );
    await screen.findByText(label);
    screen.getByText(email);
    screen.getByText(secondary ? 'Shared Account' : 'Share your finances');
    await press(link);
    await answerAlert(opened, yes);
    // The request goes out only once, after the user has confirmed.
    expect(service.requestsOf('DissolveOrganization')).toHaveLength(1);
    // The first alert is the confirmation and the second is the error, so the message is read from
    // index 1.
    await waitFor(() => expect(opened).toHaveLength(2));
    // The text of the refusal is shown to the user unchanged.
    expect((opened[1]!.params as AlertParams).message).toBe('Not now');
  },
);

test('an invitation to share the account is sent only if both entries of the email address match', async () => {
  const pressBack = watchBackButton();
  const { service } = await renderScreen(AccountSharingNavigator, {
    route: Route.AppModal_AccountSharing,
    api: {
      AccountSharingInviteScreen: { viewer: { secondary: false, organization: null } },
      InviteToOrganization: { inviteToOrganization: {} },
    },
  });
  // Finds the input by its label, since the form has three text fields.
  const type = async (label: string, text: string) =>
    fireEvent.changeText(await screen.findByLabelText(label), text);
  await type('Full name', ben.name);
  await type('Email address', ben.email);
  // Sam's address differs from the one entered above, so the form has to stop here.
  await type('Re-enter email address', sam.email);
  await press('Share my account');
  await screen.findByText('Email entries must match.');
  // The mismatch must be caught before anything is sent, because an invitation to a mistyped
  // address could reach a stranger.
  expect(service.requestsOf('InviteToOrganization')).toEqual([]);

  await type('Re-enter email address', ben.email);
  await press('Share my account');
  await screen.findByText(/shared with Ben Ode \(ben@example\.com\)/);
  // Going back from the confirmation must not lead to the filled-in form, where the user could
  // send the invitation a second time.
  await pressBack();
  expect(screen.queryByText('Share my account')).toBeNull();
  // `ben` holds just the name and the address, so this checks both values while allowing further
  // fields in the input.
  expect(service.requestsOf('InviteToOrganization')[0]?.variables.input).toMatchObject(ben);
});

test('the settings list only the categories that the user has created', async () => {
  // Only `type` decides whether a category is listed, so the two categories are otherwise built
  // alike.
  const category = (id: string, type: string) => ({
    id,
    type,
    label: `Category ${id}`,
    iconKey: 'coffee',
    colors: { base: '#123456' },
  });
  const transactionCategories = [category('7', 'custom'), category('8', 'default')];
  const { opened } = await renderScreen(() => <CategoryListWrapper fromModal />, {
    route: Route.SettingsCategoriesAndTransactionRules_ManageCategories,
    api: { GetCategories: { viewer: { transactionCategories } } },
  });
  await press('Category 7');
  // `press` has already waited for "Category 7", so the list is loaded and the absence of
  // "Category 8" is meaningful.
  expect(screen.queryByText('Category 8')).toBeNull();
  // `toMatchObject` compares only the ID of the category, but it still requires that exactly one
  // route was opened.
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_SettingsEditCategory,
        params: { transactionCategory: { id: '7' } },
      },
    ]),
  );
});

test('the tabs for categories, rules and tags each have a button to create a new one', async () => {
  // The three lists come back without entries. The buttons must be there all the same, since a new
  // user starts with empty lists.
  const { opened } = await renderScreen(ModalCategoriesAndTransactionRulesNavigator, {
    route: Route.AppModal_SettingsCategoriesAndTransactionRules,
    params: { mode: 'categories' },
    api: {
      GetCategories: { viewer: {} },
      TransactionRulesList: { viewer: {} },
      TransactionTagList: { viewer: {} },
    },
  });
  // The mode `categories` makes this the first tab, so no tab has to be pressed before.
  await fireEvent.press(screen.getByLabelText('Create new category'));
  await fireEvent.press(screen.getByRole('tab', { name: 'Rules' }));
  await fireEvent.press(await screen.findByLabelText('Create new rule'));
  // The order of the routes shows that each button opened its own editor.
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_SettingsNewCategory },
      { name: Route.AppModal_TransactionRulesUnifiedFlow },
    ]),
  );
  await fireEvent.press(screen.getByRole('tab', { name: 'Tags' }));
  // For tags it is enough that the button exists; it is not pressed.
  await screen.findByLabelText('Create new tag');
});

test('the category editor stays open if changing or deleting the category fails', async () => {
  const popModal = jest.fn();
  // `categoryType` is not edited in this test, but it must still be part of the request below.
  const category: ComponentProps<typeof EditCategoryScreen>['transactionCategory'] = {
    id: 'category_7',
    type: 'custom',
    label: 'Coffee',
    iconKey: 'coffee',
    categoryType: 'ignored',
    colors: { base: '#123456' },
  };
  const { opened, service } = await renderScreen(
    () => (
      <EditCategoryScreen
        popModal={popModal}
        transactionCategory={category}
        setNavigationOptions={jest.fn()}
      />
    ),
    {
      route: Route.AppModal_SettingsEditCategory,
      api: {
        EditCategoryScreen: { category: { __typename: 'TransactionCategory', ...category } },
        EditCustomTransactionCategoryWithCategoryType: refusal(
          'TRANSACTION_CATEGORY_DUPLICATE_ERROR',
          'You have a category Tea',
        ),
      },
    },
  );
  // The spaces around the new name are deliberate; the request further down must contain "Tea"
  // without them.
  await fireEvent.changeText(await screen.findByDisplayValue('Coffee'), ' Tea ');
  await fireEvent.press(screen.getByLabelText('Category Color'));
  await fireEvent.press(screen.getByLabelText('Icon, current icon is coffee'));
  await waitFor(() => expect(opened).toHaveLength(2));
  // The color and icon pickers are routes of their own and report back through a callback in their
  // parameters. The test calls these callbacks in place of the pickers, in the order in which the
  // routes were opened.
  const [colors, icons] = opened.map(({ params }) => params as Record<string, jest.Mock>);
  await act(async () => colors!['handleSelectColor']!(toSwatch('#654321')));
  await act(async () => icons!['onClickIcon']!('gift'));
  await press('Save Category');
  // The duplicate name is reported in the form itself, where the user can correct it.
  await screen.findByText('You have a category Tea');
  // Checks that the trimmed name, both picked values and the untouched category type end up in one
  // request.
  expect(
    service.requestsOf('EditCustomTransactionCategoryWithCategoryType')[0]?.variables.input,
  ).toMatchObject({
    transactionCategoryNodeId: 'category_7',
    label: 'Tea',
    iconKey: 'gift',
    color: '#654321',
    categoryType: 'ignored',
  });

  await press('Delete Category');
  await answerAlert(opened, 'Yes, Delete');
  // Deleting has no answer yet and fails. This toast is also the only one so far, so the refused
  // change above did not produce one.
  await waitFor(() => expect(toasts).toEqual(['There was an error deleting this category']));
  // Neither of the two failures may close the editor.
  expect(popModal).not.toHaveBeenCalled();

  service.answer({ DeleteCustomTransactionCategory: { deleteCustomTransactionCategory: {} } });
  // "Delete Category" is not pressed again before this second confirmation.
  await answerAlert(opened, 'Yes, Delete');
  // The toast uses the stored name "Coffee", because the change to "Tea" was refused.
  await waitFor(() => expect(toasts[1]).toBe('Successfully deleted the category, Coffee'));
  expect(popModal).toHaveBeenCalledTimes(1);
});

test('a deleted category disappears from the list', async () => {
  // The ID equals the label, so the mutation below can name the category directly.
  const categories = ['Coffee', 'Tea'].map((label) => ({ id: label, label, type: 'custom' }));
  const { service } = await renderScreen(() => <CategoryListWrapper fromModal />, {
    route: Route.SettingsCategoriesAndTransactionRules_ManageCategories,
    api: { GetCategories: { viewer: { transactionCategories: categories } } },
  });
  await screen.findByText('Coffee');
  // The shorter list is set before the mutation runs, so that a reload triggered by the deletion
  // already receives it.
  service.answer({
    DeleteCustomTransactionCategory: {},
    GetCategories: { viewer: { transactionCategories: categories.slice(1) } },
  });
  await act(() => deleteCustomTransactionCategory({ transactionCategoryNodeId: 'Coffee' }));
  // `waitFor` is needed because the list may change only some time after the mutation has
  // finished.
  await waitFor(() => expect(screen.queryByText('Coffee')).not.toBeOnTheScreen());
  // The other category must survive, which rules out that the list is merely empty or still
  // loading.
  expect(screen.getByText('Tea')).toBeOnTheScreen();
});

test('the tag editor stays open if changing or deleting the tag fails', async () => {
  const onRequestClose = jest.fn();
  const { opened, service } = await renderScreen(
    () => (
      <TransactionTagEditModal
        id="tag_7"
        onRequestClose={onRequestClose}
        setNavigationOptions={jest.fn()}
      />
    ),
    {
      route: Route.AppModal_TransactionTagEditModal,
      api: {
        TransactionTagEditModalTag: {
          viewer: {
            transactionTag: {
              __typename: 'TransactionTag',
              id: 'tag_7',
              tagName: 'Trip',
              ignoreFrom: 'budget',
              colors: { base: '#123456' },
            },
          },
        },
        UpdateTransactionTag: refusal('VALIDATION_FAILED', 'Invalid', {
          fieldValidationErrors: { tagName: 'Another tag is called Tea' },
        }),
      },
    },
  );
  // As in the category editor, the spaces must be gone from the name in the request.
  await fireEvent.changeText(await screen.findByDisplayValue('Trip'), ' Tea ');
  await fireEvent.press(screen.getByLabelText('Select tag color'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The color picker is a separate route, so the test takes its callback from the parameters and
  // calls it directly.
  const { handleSelectColor } = opened[0]!.params as Record<string, jest.Mock>;
  await act(async () => handleSelectColor!(toSwatch('#654321')));
  await press('Save Updates');
  // The form shows the message for the field `tagName` and not the general text "Invalid" of the
  // error.
  await screen.findByText('Another tag is called Tea');
  // `ignoreFrom` was not touched, yet its stored value must be sent along so that saving a new
  // name keeps it.
  expect(service.requestsOf('UpdateTransactionTag')[0]?.variables.input).toMatchObject({
    transactionTagId: 'tag_7',
    tagName: 'Tea',
    ignoreFrom: 'budget',
    color: '#654321',
  });

  await press('Delete Tag');
  await answerAlert(opened, 'Yes, Delete');
  // The three routes are the color picker, the confirmation and the error alert, so the error is
  // at index 2.
  await waitFor(() => expect(opened).toHaveLength(3));
  expect((opened[2]!.params as AlertParams).title).toBe('Unable To Delete Tag');
  expect(onRequestClose).not.toHaveBeenCalled();

  service.answer({ DeleteTransactionTag: { deleteTransactionTag: {} } });
  // The error alert is now the latest route, so the button is pressed again to get a new
  // confirmation.
  await press('Delete Tag');
  await answerAlert(opened, 'Yes, Delete');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  // The toast names the stored tag "Trip", although the input still says " Tea ". The failures
  // before it were reported without toasts.
  expect(toasts).toEqual(['You have successfully removed the tag Trip.']);
});

test('if a new tag cannot be created, the form stays open and says why', async () => {
  // Both callbacks belong to a successful creation, so neither may run while the service refuses.
  const go = { onNewTransactionTagCreated: jest.fn(), onRequestClose: jest.fn() };
  const { opened, service } = await renderScreen(
    () => (
      <TransactionTagCreateModal {...go} proposedTagName="Tri" setNavigationOptions={jest.fn()} />
    ),
    {
      route: Route.AppModal_TransactionTagCreateModal,
      api: { AddTransactionTag: { createTransactionTag: null } },
    },
  );
  // The proposed name fills the input, and the user completes it.
  await fireEvent.changeText(screen.getByDisplayValue('Tri'), 'Trip');
  await press('Save Tag');
  // The first reply contains null instead of a tag. It is no error, but it must not be taken for a
  // success either, which the check after the loop confirms.
  await waitFor(() => expect(service.requestsOf('AddTransactionTag')).toHaveLength(1));
  // Both refusals carry the same text from the service. Only the code for the tag limit lets that
  // text through; with an unknown code the user gets a general message.
  for (const [code, message] of [
    ['EXCEED_MAXIMUM_COUNT_TRANSACTION_TAGS', 'You can have up to 50 tags.'],
    ['BROKEN', 'We were unable to create your custom tag. Please try again in a moment.'],
  ] as const) {
    // Remembers how many routes are open, so that each round checks its own new alert and not one
    // from an earlier attempt.
    const { length } = opened;
    service.answer({ AddTransactionTag: refusal(code, 'You can have up to 50 tags.') });
    await press('Save Tag');
    await waitFor(() => expect(opened).toHaveLength(length + 1));
    expect((opened[length]!.params as AlertParams).message).toBe(message);
  }
  // After three failed attempts the form is still open and nothing has claimed success.
  expect([go.onRequestClose.mock.calls, toasts]).toEqual([[], []]);

  service.answer({
    AddTransactionTag: { createTransactionTag: { transactionTag: { id: 'tag_9' } } },
  });
  await press('Save Tag');
  await waitFor(() => expect(go.onRequestClose).toHaveBeenCalledTimes(1));
  // The caller receives the ID from the reply of the service, so it can use the new tag at once.
  expect(go.onNewTransactionTagCreated.mock.calls).toEqual([['tag_9']]);
  expect(toasts).toEqual(['You have successfully created the tag Trip.']);
});

test('the help screen loads the user’s latest email address and data-sharing choice', async () => {
  // The props hold older values than the query: the plain address and no preferences. Whatever
  // differs from them on the screen must have come from the service.
  const open = (dataSharingPreferences: string[]) =>
    renderScreen(
      () => <SettingsHelpScreen dataSharingPreferences={[]} email={sam.email} shouldShowCanny />,
      {
        route: Route.HomeStack_SettingsHelp,
        api: {
          SettingsHelpScreen: { viewer: { email: 'sam+bank@example.com', dataSharingPreferences } },
        },
      },
    );
  await open([]);
  // Forgets the links opened so far, so that the next check sees only the one from this press.
  externalLinks.reset();
  await press('Do Not Sell My Info');
  // The address must be encoded: `+` becomes %2B and `@` becomes %40. An unencoded `+` in a query
  // is commonly read as a space, which would change the address.
  await waitFor(() =>
    expect(externalLinks.calls.at(-1)?.args[0]).toMatch(/\?email=sam%2Bbank%40example\.com$/),
  );
  // The prop is still an empty list, so the text about opting out can only come from the loaded
  // preferences.
  await open(['ccpa']);
  await screen.findByText('You have opted out of data sharing');
});

test('the settings drawer shows whether demo mode is on, and a badge for a new referral gift', async () => {
  // A small component that turns two rows of the drawer into plain texts. The text for demo mode
  // falls back to "Off" when the row has no description.
  function DemoMode() {
    const { ScrambleMyData, ReferAFriend } = useSettingsDrawerRowData({
      isBudgetSetUp: null,
      dataSharingPreferences: [],
      email: sam.email,
      isScrambled: useIsScrambled(),
      showSupportChat: jest.fn(),
      newReferralButtonVariant: 'referral-button-emphasis_GFP-red-alert',
    });
    return (
      <>
        <Text onPress={ScrambleMyData.onPress}>{ScrambleMyData.description ?? 'Off'}</Text>
        <Text onPress={ReferAFriend.onPress}>
          {ReferAFriend.badge?.showBadge ? 'New gift' : 'Seen gift'}
        </Text>
      </>
    );
  }
  await renderScreen(DemoMode, { route: Route.HomeDrawer_Main });
  // The first press turns demo mode on and the next one turns it off. Ending with "Off" also
  // avoids leaving scrambled amounts behind.
  await press('Off');
  await press('On. Press to show your own amounts');
  await screen.findByText('Off');
  // The variant passed to the hook stays the same, so the badge can only disappear because the
  // press itself was remembered.
  await press('New gift');
  await screen.findByText('Seen gift');
});

test('a new tag appears in the list immediately', async () => {
  // Builds the answer for a list with the given tags. The name also serves as the ID, which keeps
  // the entries distinct.
  const listOf = (...tagNames: string[]) => ({
    TransactionTagList: {
      viewer: {
        transactionTags: { edges: tagNames.map((tagName) => ({ node: { id: tagName, tagName } })) },
      },
    },
  });
  const { service } = await renderScreen(TransactionTagListScreen, {
    route: Route.SettingsCategoriesAndTransactionRules_ManageTransactionTags,
    api: listOf('Trip'),
  });
  await screen.findByText('Trip');
  // Both answers are set together, so that a reload of the list after the mutation already finds
  // the new tag.
  service.answer({ ...listOf('Trip', 'Garden'), AddTransactionTag: {} });
  // The mutation is called directly and not through the form, so the test depends only on how the
  // list reacts.
  await act(() => addTransactionTag({ tagName: 'Garden', ignoreFrom: null, color: '#123456' }));
  await screen.findByText('Garden');
});

test('the appearance settings mark the appearance that the user has selected', async () => {
  await renderScreen(
    () => (
      <AppearanceAnimationProvider>
        <SettingsAppAppearanceScreen />
      </AppearanceAnimationProvider>
    ),
    { route: Route.HomeStack_SettingsAppAppearance },
  );
  // Before the user selects an appearance, light mode is selected.
  for (const name of ['', 'Dark', 'System', 'Light']) {
    if (name) await fireEvent.press(screen.getByRole('radio', { name }));
    // Comparing the whole list of checked options proves that exactly one is marked, so the
    // previous choice must have been cleared.
    expect(screen.getAllByRole('radio', { checked: true })).toEqual([
      screen.getByRole('radio', { name: name || 'Light' }),
    ]);
  }
});

test('the settings suggest notifications if the phone blocks them, even if they were once allowed', async () => {
  getStore();
  // The user once allowed notifications, but has since blocked them in the phone's settings.
  setPushNotificationStatus('approved');
  // The system says no while the app still remembers a yes. The current answer of the system has
  // to win.
  push.script({ checkPermission: async () => 'denied' });
  await renderScreen(EnablePushBanner, { route: Route.AppModal_SettingsNotifications });
  // The permission changes between showing the banner and pressing it, as if the user had
  // meanwhile allowed notifications in the phone's settings.
  push.script({ checkPermission: async () => 'granted' });
  await press(
    'Enable push notifications to stay updated on upcoming bills, balance alerts, and more!',
  );
  // The press must check the permission again; otherwise the banner would stay on the old answer.
  await waitFor(() => expect(screen.queryByText(/^Enable push notifications/)).toBeNull());
  // The status `blocked` must bring up the banner just as `denied` does.
  push.script({ checkPermission: async () => 'blocked' });
  await renderScreen(EnablePushBanner, { route: Route.AppModal_SettingsNotifications });
  await screen.findByText(/^Enable push notifications/);
  // The fake is shared with the other tests, so the scripted permission is taken back at the end.
  push.reset();
});

test('the notification settings open a request for permission if the user has not decided yet', async () => {
  getStore();
  // The status `pending` stands for a user who has not answered the app's own request yet.
  setPushNotificationStatus('pending');
  push.script({ checkPermission: async () => 'denied' });
  const { opened } = await renderScreen(SettingsNotificationsScreen, {
    route: Route.AppModal_SettingsNotifications,
    api: {
      SettingsNotificationsScreen: {
        viewer: {
          name: 'Sam Rivers',
          allAccounts: {
            edges: [{ node: { id: 'hidden', customType: 'checking', enabled: false } }],
          },
        },
      },
    },
  });
  // `toEqual` allows no further routes and no further parameters. Only the first name is passed
  // on, so "Sam Rivers" becomes "Sam".
  await waitFor(() =>
    expect(opened).toEqual([
      { name: Route.AppModal_EnablePushNotificationModal, params: { firstName: 'Sam' } },
    ]),
  );
  // The only account is hidden, so it cannot have balance alerts, and the page offers to add
  // another.
  expect(screen.getByText('Add Account')).toBeOnTheScreen();
  push.reset();
});

test('“Manage Budget” can be pressed before the app knows whether the user has a budget', async () => {
  function Rows() {
    // No answers are given to `renderScreen` below, so the hook has to return usable rows before
    // any data has arrived.
    const { settingsRows } = useSettingsDrawerData();
    // The rows come in groups, which are flattened because the test does not depend on the
    // grouping.
    return settingsRows.flat().map(({ text, onPress }) => (
      <Text key={text} onPress={onPress}>
        {text}
      </Text>
    ));
  }
  // The rows are rendered outside a drawer navigator, so the test supplies the drawer status that
  // the navigator would otherwise provide.
  const { opened } = await renderScreen(
    () => (
      <DrawerStatusContext value="closed">
        <Rows />
      </DrawerStatusContext>
    ),
    { route: Route.HomeDrawer_Main },
  );
  await press('Manage Budget');
  // `isBudgetSetUp` is null and not false: the budget page must be able to tell "not known yet"
  // from "no budget".
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_Budget, params: { isBudgetSetUp: null } },
    ]),
  );
});

test('an error message appears if the user’s transaction rules cannot be reset', async () => {
  // No answer is set for the reset, so the request fails.
  const { opened, service } = await renderScreen(AdditionalActions, {
    route: Route.SettingsCategoriesAndTransactionRules_ManageTransactionRules,
  });
  await press('Reset all rules');
  await answerAlert(opened, 'Reset rules');
  // The request must have been sent, which shows that the error comes from the service and not
  // from an earlier step.
  expect(service.requestsOf('DeleteAllTransactionRules')).toHaveLength(1);
  expect(toasts).toEqual(['We couldn’t reset your rules. Please try again.']);
});

test('saving the profile sends only the values that the user has changed', async () => {
  // Facts that are absent from `attributes` count as off. The postal code starts with a zero and
  // must stay a string to keep its five digits.
  const viewer = {
    id: 'user_1',
    name: 'Sam Rivers',
    email: 'sam@example.com',
    postalCode: '04711',
    mobile_phone_number: null,
    attributes: { id: 'user_1', isMarried: true, hasKids: true },
  };
  // The three challenges share a completion date and differ in status. `completed` and `claimed`
  // earn a badge, while `active` does not.
  const earned = {
    challengesCohort: { slug: 'challenges-2025-08_on' },
    challenges: Object.entries({
      financial_pulse: 'completed',
      weekly_snapshot: 'claimed',
      bad_habit_breaker: 'active',
    }).map(([type, status]) => ({ id: type, type, status, completedDate: '2026-12-31' })),
  };
  // `UpdateUser` is refused and `UpdateUserAttributes` has no answer at all, so the two requests
  // of a save fail in different ways later on.
  const { opened, service } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <SettingsProfileScreen
        initiateDelete={false}
        navigateToSettingsProfileVelmorPassword={jest.fn()}
        navigateToAddIncome={jest.fn()}
        setNavigationOptions={setNavigationOptions}
      />
    )),
    {
      route: Route.HomeStack_SettingsProfile,
      api: {
        SettingsProfileScreen: { viewer: { ...viewer, ...earned } },
        UpdateUser: refusal('VALIDATION_FAILED', 'Invalid', {
          fieldValidationErrors: { email: 'Somebody else has this address' },
        }),
      },
    },
  );
  await fireEvent.changeText(await screen.findByDisplayValue(viewer.email), 'ben@example.com');
  // Only spaces are added. They are trimmed before the comparison, so the name must be missing
  // from each request below.
  await fireEvent.changeText(screen.getByDisplayValue(viewer.name), ` ${viewer.name} `);
  const badges = screen.getAllByText(/^(Financial Pulse|Weekly Snapshot|Bad Habit Breaker)$/);
  // The challenge that is still active must not appear, although it also has a completion date.
  expect(badges.map(({ props }) => props['children'] as string)).toEqual([
    'Financial Pulse',
    'Weekly Snapshot',
  ]);
  // One date for each of the two badges.
  expect(screen.getAllByText('December 31, 2026')).toHaveLength(2);
  // The second press on "I have kids" undoes the first one.
  for (const fact of ['I’m married', 'I have kids', 'I have kids'])
    await fireEvent.press(screen.getByLabelText(fact));
  // A function and not a value, because the store has to be read again after each press.
  const isLocked = () => getStore().getState().session.touchIdEnabled;
  // Switches the lock on and then off again, so the test leaves it off.
  for (const isOn of [true, false]) {
    await fireEvent.press(await screen.findByLabelText('Enable Fingerprint'));
    expect(isLocked()).toBe(isOn);
  }
  await press('Save');
  await screen.findByText('Somebody else has this address');
  // The profile goes first, and its refusal stops the save before the facts are sent.
  expect(service.requestsOf('UpdateUserAttributes')).toEqual([]);
  // The message appeared at the email field, so there must be no alert as well.
  expect(opened).toEqual([]);

  // The form has no field for this error, so it must appear in an alert.
  const fieldValidationErrors = { timeZone: 'Unknown' };
  service.answer({
    UpdateUser: refusal('VALIDATION_FAILED', 'Your time zone is unknown', {
      fieldValidationErrors,
    }),
  });
  await press('Save');
  // `splice(0)` returns the alerts and removes them, so that the later check on `opened` starts
  // from an empty list. If `waitFor` tries too early, the list is empty and nothing is lost.
  await waitFor(() =>
    expect(opened.splice(0)).toMatchObject([
      { params: { message: expect.stringMatching(/^Your time zone is unknown/) } },
    ]),
  );

  const email = 'sam@example.org';
  const changed = { ...viewer, email };
  // The profile request now succeeds, but the facts still have no answer. The new cohort ends in
  // `_off`, so a fresh load of the profile must remove the badges.
  service.answer({
    SettingsProfileScreen: {
      viewer: { ...changed, ...earned, challengesCohort: { slug: 'challenges-2025-08_off' } },
    },
    UpdateUser: { updateUser: { viewer: changed } },
  });
  await fireEvent.changeText(screen.getByDisplayValue('ben@example.com'), email);
  await press('Save');
  // The alert comes from the second request, the one for the facts.
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  // Half a save is not a success, so the toast must wait until both requests have gone through.
  expect(toasts).toEqual([]);
  // The badges vanish only if the screen has loaded the profile again after the email was saved.
  await waitFor(() => expect(screen.queryByText('Badges')).toBeNull());

  // The service may have stored `isMarried: false` despite the error. When the user selects "I’m
  // married" again, the form must send `true`.
  await fireEvent.press(screen.getByLabelText('I’m married'));
  service.answer({ UpdateUserAttributes: { updateUserAttributes: {} } });
  await press('Save');
  await waitFor(() => expect(toasts).toEqual(['Your profile has been saved.']));
  const sentOf = (name: string) => service.requestsOf(name).map(({ variables }) => variables.input);
  // Two refused attempts and one successful one. The last save adds no fourth request, because the
  // new address is confirmed by then.
  expect(sentOf('UpdateUser')).toEqual([
    { email: 'ben@example.com' },
    { email: 'ben@example.com' },
    { email },
  ]);
  // The stored value was true from the start, so comparing with it alone would have dropped the
  // second request. `hasKids` is in neither, since its two presses cancelled each other.
  expect(sentOf('UpdateUserAttributes')).toEqual(
    [false, true].map((isMarried) => ({ isMarried, source: 'profile' })),
  );
});

test('after an error, the user can try again to delete their account', async () => {
  // The issues are kept in an array that the test can extend later without rendering the card
  // again.
  const viewer = { _id: 7, selfDeleteIssues: [] as string[], secondary: false };
  const { opened } = await renderScreen(
    () => (
      <SettingsProfileDeleteAndSecretAdminCard viewer={viewer as never} initiateDelete={false} />
    ),
    { route: Route.HomeStack_SettingsProfile },
  );
  // The account is deleted through `fetch` and not through the fake service, so the failure has to
  // be simulated here.
  const ask = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('offline'));
  // The second round proves that the error does not leave the button disabled.
  for (const count of [1, 2]) {
    await press('Delete My Account');
    await answerAlert(opened, "Yes, I'm Sure");
    await waitFor(() =>
      expect(opened.at(-1)).toMatchObject({ params: { message: 'Error deleting account' } }),
    );
    // Each confirmation leads to exactly one request, so the total equals the number of the round.
    expect(ask).toHaveBeenCalledTimes(count);
  }
  // The array is changed in place and the card is not rendered again, so the press has to look at
  // the current issues.
  viewer.selfDeleteIssues.push('open_savings_accounts');
  await press('Delete My Account');
  // With an open issue, the press leads to the page that explains what must be settled first.
  await waitFor(() => expect(opened.at(-1)?.name).toBe(Route.AppModal_DeleteAppAccount));
});

test.each([
  [false, 1],
  // `true` means that the user is a partner who shares the owner's account. A partner has no delete
  // button, so the link must do nothing.
  [true, 0],
])(
  'only the owner of a shared account can use the link that deletes it (case %#)',
  async (secondary, times) => {
    const viewer = { _id: 7, selfDeleteIssues: [], secondary };
    const { opened } = await renderScreen(
      () => <SettingsProfileDeleteAndSecretAdminCard viewer={viewer as never} initiateDelete />,
      { route: Route.HomeStack_SettingsProfile },
    );
    // Lets pending effects and promises finish. Without it, the check for 0 opened routes would
    // pass at once, before the link had a chance to act.
    await act(async () => {});
    await waitFor(() => expect(opened).toHaveLength(times));
    // The owner sees the button and the partner does not, so the same number fits both checks.
    expect(screen.queryAllByText('Delete My Account')).toHaveLength(times);
  },
);

test('if a new category cannot be created, the form stays open and says why', async () => {
  const popModal = jest.fn();
  const { opened, service } = await renderScreen(
    () => (
      <NewCategoryScreen popModal={popModal} proposedLabel="Tea" setNavigationOptions={jest.fn()} />
    ),
    {
      route: Route.AppModal_SettingsNewCategory,
      api: {
        CreateCustomTransactionCategoryWithCategoryTypes: refusal(
          'TRANSACTION_CATEGORY_DUPLICATE_ERROR',
          'You have a category Tea',
        ),
      },
    },
  );
  // The proposed label already fills the form, so it can be saved without typing.
  await press('Save Category');
  await screen.findByText('You have a category Tea');
  // The duplicate is explained in the form, without closing it and without a toast.
  expect([popModal.mock.calls, toasts]).toEqual([[], []]);

  await fireEvent.changeText(screen.getByDisplayValue('Tea'), 'Side jobs');
  // The code `BROKEN` is unknown to the form, so the user must see a general message and not the
  // text "Down".
  service.answer({ CreateCustomTransactionCategoryWithCategoryTypes: refusal('BROKEN', 'Down') });
  await press('Save Category');
  // `splice(0)` removes the toast while checking it, so that the final check sees only the success
  // message.
  await waitFor(() =>
    expect(toasts.splice(0)).toEqual(['There was an error creating this category']),
  );
  expect(popModal).not.toHaveBeenCalled();
  await press('Category Type');
  await waitFor(() => expect(opened).toHaveLength(1));
  // The category type is chosen on another route, so the test calls the callback from its
  // parameters.
  const { onChange } = opened[0]!.params as { onChange: (type: string) => void };
  await act(async () => onChange('earning'));
  service.answer({
    CreateCustomTransactionCategoryWithCategoryTypes: {
      createCustomTransactionCategoryWithCategoryTypes: {},
    },
  });
  await press('Save Category');
  await waitFor(() => expect(popModal).toHaveBeenCalledTimes(1));
  // The toast uses the label that was typed last, not the proposed one.
  expect(toasts).toEqual(['Successfully created the category, Side jobs']);
  // The last of the three requests is the successful one. No icon was picked in this test, so
  // `box` is the default of the form.
  expect(
    service.requestsOf('CreateCustomTransactionCategoryWithCategoryTypes').at(-1)?.variables.input,
  ).toMatchObject({ label: 'Side jobs', iconKey: 'box', categoryType: 'earning' });
});

test('one switch turns off both the push messages and the emails of a notification', async () => {
  // Two entries for one notification, linked by `notificationId`. Push is already off and email is
  // on, so the shared switch starts from a mixed state.
  const entries = ['push', 'email'].map((medium) => ({
    id: `preference_${medium}`,
    notificationId: 'large_purchase',
    label: 'Large purchase',
    category: 'Spending',
    medium,
    enabled: medium === 'email',
  }));
  const { opened, service } = await renderScreen(
    () => (
      <GroupedNotificationCategories
        entries={entries as never}
        inConsolidatedNotificationsExperiment
        showCategory
      />
    ),
    {
      route: Route.AppModal_SettingsNotifications,
      api: { UpdateIndividualNotificationPreference: refusal('REFUSED', 'Not now') },
    },
  );
  // The switch counts as on while either of the two is on, so this press means "off".
  await press('Large purchase');
  // Both requests are refused, but the user must get just one alert.
  await waitFor(() => expect(opened).toMatchObject([{ params: { message: 'Not now' } }]));
  const sent = service.requestsOf('UpdateIndividualNotificationPreference');
  // Each request names its own preference and not the shared `notificationId`. The push entry is
  // sent as well, although it was off already.
  expect(sent.map(({ variables }) => variables.input)).toEqual(
    ['push', 'email'].map((medium) => ({
      notificationId: `preference_${medium}`,
      medium,
      enabled: false,
    })),
  );
});

test('in the notification settings, the user can turn off one notification and edit balance alerts', async () => {
  getStore();
  // A user who has skipped the request before is asked again when the page opens, as the first
  // check below shows.
  setPushNotificationStatus('skipped');
  push.script({ checkPermission: async () => 'denied' });
  const account = { id: 'a', customType: 'checking', number: '4821', enabled: true };
  // The amount is in cents, so 12,300 is shown as $123.
  const alert = { id: 'alert_7', amount: 12_300, direction: 'below', account };
  // The product defaults to `money`. The entry for `loans` differs from it, so this page has to
  // leave it out.
  const preference = (label: string, medium: string, product = 'money') => ({
    id: `${label}_${medium}`,
    label,
    medium,
    product,
    category: 'Spending',
    enabled: true,
  });
  const { opened, service } = await renderScreen(SettingsNotificationsScreen, {
    route: Route.AppModal_SettingsNotifications,
    api: {
      SettingsNotificationsScreen: {
        viewer: {
          name: sam.name,
          allAccounts: { edges: [{ node: { ...account, source: 'plaid' } }] },
          balanceAlerts: {
            edges: [alert, { ...alert, id: 'alert_8', account: { customType: 'savings' } }].map(
              (node) => ({ node }),
            ),
          },
          individualNotificationPreferences: [
            preference('Large purchase', 'push'),
            preference('Large purchase', 'email'),
            preference('New offer', 'email', 'loans'),
          ],
        },
      },
      UpdateIndividualNotificationPreference: {},
    },
  });
  // Waits for the request for permission first, so that the routes opened later can be counted
  // from index 1.
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_EnablePushNotificationModal, params: { firstName: 'Sam' } },
    ]),
  );
  // The labels of the page are loaded by now, so a missing "New offer" means that it was filtered
  // out.
  expect(screen.queryByText('New offer')).toBeNull();
  // On this page push and email have separate switches, which is why the label names the medium.
  await fireEvent.press(screen.getByLabelText('Large purchase, Email'));
  // Only the email preference may be sent. The push preference of the same notification stays as
  // it is.
  await waitFor(() =>
    expect(
      service
        .requestsOf('UpdateIndividualNotificationPreference')
        .map(({ variables }) => variables.input),
    ).toEqual([{ notificationId: 'Large purchase_email', medium: 'email', enabled: false }]),
  );

  // The two alerts share amount and direction and differ only in their account.
  expect(screen.getAllByText('Alert if this account goes below $123.')).toHaveLength(2);
  // This account has no number, so its type alone has to serve as the name.
  screen.getByText('Savings');
  // Pressing an existing alert opens it for editing under its own ID.
  await press('Checking 4821');
  // This is the entry for a new alert, so the route must open in the mode `create`.
  await press('Balance Alert');
  // The first route is the request for permission that was checked above, so it is skipped.
  await waitFor(() =>
    expect(opened.slice(1)).toMatchObject([
      { params: { mode: 'edit', balanceAlertId: 'alert_7' } },
      { name: Route.AppModal_BalanceAlert, params: { mode: 'create' } },
    ]),
  );
  push.reset();
});

test('if the email for a new password cannot be sent, the page stays open for another attempt', async () => {
  const popToTop = jest.fn();
  const { service } = await renderScreen(
    () => (
      <SettingsPasswordResetScreen
        route={{ params: { userEmail: sam.email } }}
        popToTop={popToTop}
      />
    ),
    {
      route: Route.HomeStack_SettingsProfile,
      api: { SendPasswordResetEmail: refusal('REFUSED', 'Not now') },
    },
  );
  await press('Send Reset Email');
  await waitFor(() => expect(toasts).toEqual(['An error occurred. Please try again later.']));
  // Leaving the page after a failure would suggest that the email is on its way.
  expect(popToTop).not.toHaveBeenCalled();

  service.answer({ SendPasswordResetEmail: { sendPasswordResetEmail: {} } });
  await press('Send Reset Email');
  await waitFor(() => expect(popToTop).toHaveBeenCalledTimes(1));
  // The toast at index 0 belongs to the failed attempt. The success message repeats the address,
  // so the user knows which inbox to open.
  expect(toasts[1]).toBe(`A password reset email has been sent to ${sam.email}.`);
});

test('transaction rules that are requested by ID appear in the requested order', async () => {
  // The order is not alphabetical, and the last ID does not exist in the answer of the service.
  const ids = ['rule_c', 'rule_a', 'rule_gone'];
  // The service returns its own order and one rule, `rule_b`, that was not requested.
  const edges = ['rule_a', 'rule_b', 'rule_c'].map((id) => ({ node: { id } }));
  const shown: string[][] = [];
  const { service } = await renderScreen(
    function List() {
      const { transactionRules } = useTransactionRules({ transactionRuleIds: ids });
      // Records the IDs of each render, because the hook can first return an empty list while the
      // rules are loading.
      shown.push(transactionRules.map(({ id }) => id));
      return null;
    },
    {
      route: Route.SettingsCategoriesAndTransactionRules_ManageTransactionRules,
      api: { TransactionRulesList: { viewer: { transactionRules: { edges } } } },
    },
  );
  // `rule_c` comes first as requested, `rule_b` is left out, and the missing `rule_gone` leaves no
  // gap.
  await waitFor(() => expect(shown.at(-1)).toEqual(['rule_c', 'rule_a']));
  // The IDs are also sent to the service, so the hook does not rely on filtering the answer alone.
  expect(service.requestsOf('TransactionRulesList')[0]?.variables).toMatchObject({ ids });
});
