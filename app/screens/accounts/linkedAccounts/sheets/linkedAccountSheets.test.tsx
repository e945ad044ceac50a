/*
 * Renders the sheets with a fake API and checks the requests sent, the routes opened and the
 * callbacks called. Replies are given to renderScreen up front, and service.answer can replace one
 * midway, so a single test can cover a failure and the successful retry after it. Alerts arrive in
 * the list of opened routes, where the tests read their messages and buttons.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { Route } from '~/navigation/helpers/Route';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { testMasterAccount } from '../testMasterAccount';
import { DismissAccountReconnectActionsSheet } from './DismissAccountReconnectActionsSheet';
import { LinkedAccountOptionsSheet } from './LinkedAccountOptionsSheet';
import { LinkedAccountsSheet } from './LinkedAccountsSheet';

// Replaces the module with a mock, so that a press records the URL instead of opening it. Jest
// moves this call above the imports, so the sheets get the mock too.
jest.mock('~/navigation/helpers/openExternalLink');

const account = {
  id: 'a',
  name: 'Everyday Checking',
  number: '4821',
  enabled: true,
  institution: { name: 'Harbor' },
};

/**
 * Takes the last entry, because an error alert can follow the question in the same list.
 */
const alertOf = (opened: { params?: unknown }[]) => opened.at(-1)?.params as AlertParams;

// Each row pairs the text of an answer with the deleteHistory value that the request must carry,
// so “Yes, hide past data” has to send true.
test.each([
  ['No, show past data', false],
  ['Yes, hide past data', true],
])(
  'when the user hides an account, the answer "%s" decides whether its past data is hidden',
  async (text, isDeleted) => {
    const onLinkSuccess = jest.fn();
    // The request fails at first, so the error path runs before the successful one.
    const { opened, service } = await renderScreen(
      () => <LinkedAccountOptionsSheet account={account} onLinkSuccess={onLinkSuccess} />,
      {
        route: Route.AppModal_LinkedAccountOptions,
        api: { RequestDisableAccount: new Error('Not now') },
      },
    );
    await userEvent.press(screen.getByText('Hide'));
    await waitFor(() => expect(opened).toHaveLength(1));
    // Keep the question now. After the failed request the error alert is the last entry, and
    // alertOf(opened) would return that instead.
    const question = alertOf(opened);
    // Calls the button’s handler directly, with act applying the updates that it causes. If no
    // button has the text, nothing runs and the expectations below fail.
    const answer = () =>
      act(async () => {
        await question.buttons?.find((button) => button.text === text)?.onPress?.();
      });
    await answer();
    await waitFor(() => expect(alertOf(opened).message).toBe('Not now'));
    // A failed request must not be reported as a success.
    expect(onLinkSuccess).not.toHaveBeenCalled();

    // From here on the request succeeds. Answering the same question again shows that a failure
    // does not use it up.
    service.answer({
      RequestDisableAccount: {
        requestDisableAccount: {
          __typename: 'RequestDisableAccountPayload',
          account: { __typename: 'Account', id: 'a', enabled: false },
        },
      },
    });
    await answer();
    expect(onLinkSuccess).toHaveBeenCalledTimes(1);
    // The failed attempt was recorded as well, so look at the latest request.
    expect(service.requestsOf('RequestDisableAccount').at(-1)?.variables).toEqual({
      input: { accountId: 'a', deleteHistory: isDeleted },
    });
  },
);

test('“Unhide” shows a hidden account again without a confirmation', async () => {
  const onLinkSuccess = jest.fn();
  // The null number also covers the heading without the dots and digits.
  const hidden = { ...account, enabled: false, number: null };
  const { opened, service } = await renderScreen(
    () => <LinkedAccountOptionsSheet account={hidden} onLinkSuccess={onLinkSuccess} />,
    {
      route: Route.AppModal_LinkedAccountOptions,
      api: { RequestEnableAccount: new Error('Not now') },
    },
  );
  expect(screen.getByRole('header')).toHaveTextContent('Everyday Checking');
  expect(screen.queryByText('View')).toBeNull();
  await userEvent.press(screen.getByText('Unhide'));
  // The error alert is the only entry, which proves that no confirmation was opened before the
  // request.
  await waitFor(() => expect(opened).toMatchObject([{ params: { message: 'Not now' } }]));
  expect(onLinkSuccess).not.toHaveBeenCalled();

  service.answer({
    RequestEnableAccount: {
      requestEnableAccount: {
        __typename: 'RequestEnableAccountPayload',
        account: { __typename: 'Account', id: 'a', enabled: true },
      },
    },
  });
  await userEvent.press(screen.getByText('Unhide'));
  await waitFor(() => expect(onLinkSuccess).toHaveBeenCalledTimes(1));
  // Still the one error alert from the first attempt, because a success opens nothing.
  expect(opened).toHaveLength(1);
});

test('“View” opens the account’s page, and “Edit” opens its edit form', async () => {
  const dispatch = jest.fn();
  // A stub takes the place of the root navigator, so the test can inspect the dispatched action.
  // The casts let these partial objects pass the type check.
  navigationRefs.root.current = { dispatch } as never;
  navigationRefs.homeOrOnboarding.current = {} as never;
  await renderScreen(
    () => <LinkedAccountOptionsSheet account={account} onLinkSuccess={() => {}} />,
    { route: Route.AppModal_LinkedAccountOptions },
  );
  const getParams = async (label: string) => {
    // Forget the previous press. Otherwise the wait below would pass at once and the params could
    // be those of the other option.
    dispatch.mockClear();
    await userEvent.press(screen.getByText(label));
    await waitFor(() => expect(dispatch).toHaveBeenCalled());
    return dispatch.mock.lastCall?.[0].payload.params as object;
  };
  expect(await getParams('View')).toEqual({ accountNodeId: 'a' });
  expect(await getParams('Edit')).toEqual({ accountNodeId: 'a', screen: Route.AccountScreen_Edit });
});

/**
 * Renders the sheet with the given connections as the query’s result, and returns the view
 * together with the mock behind onAddInstitutionPress. The link token request is set to fail,
 * which is enough for tests that look only at what was sent.
 */
async function showLinkedAccounts(edges: object[]) {
  const onAddInstitutionPress = jest.fn();
  const view = await renderScreen(
    // Passes new callbacks on each render, as the app does. They must not make the sheet start the
    // linking again.
    () => (
      <LinkedAccountsSheet
        onAddInstitutionPress={() => onAddInstitutionPress()}
        onLinkSuccess={() => {}}
      />
    ),
    {
      route: Route.AppModal_LinkedAccounts,
      api: {
        LinkedAccountSheet: {
          viewer: {
            __typename: 'User',
            id: 'u',
            masterAccounts: { __typename: 'MasterAccountConnection', edges },
          },
        },
        CreateUpdateLinkToken: new Error('Not now'),
      },
    },
  );
  return { ...view, onAddInstitutionPress };
}

test('if the user has no linked banks, opening the list of linked accounts starts linking one', async () => {
  const { onAddInstitutionPress } = await showLinkedAccounts([]);
  // Exactly one call is expected although the callback is new on each render. This would break if
  // the effect depended on the callback.
  await waitFor(() => expect(onAddInstitutionPress).toHaveBeenCalledTimes(1));
});

test('choosing a bank with a broken connection starts a repair that can also add accounts', async () => {
  const { service, onAddInstitutionPress } = await showLinkedAccounts([
    testMasterAccount({ id: 'm', name: 'Harbor', status: 'error' }),
  ]);
  await userEvent.press(await screen.findByText('Harbor'));
  await waitFor(() => expect(service.requestsOf('CreateUpdateLinkToken')).toHaveLength(1));
  // The row asks for “update_accounts”, but the connection has the status “error”, so the request
  // must combine reconnecting with adding accounts.
  expect(service.requestsOf('CreateUpdateLinkToken')[0]?.variables['input']).toMatchObject({
    masterAccountId: 'm',
    updateInstitutionConnectPurpose: 'reconnect_update_accounts',
  });
  // With a bank in the list, linking a new one must wait for the button.
  expect(onAddInstitutionPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Add Institution'));
  expect(onAddInstitutionPress).toHaveBeenCalledTimes(1);
});

test('a user who dismisses a bank’s warning can reconnect later, open the bank’s site or unlink the bank', async () => {
  const onRequestClose = jest.fn();
  const unlinkMasterAccount = jest.fn(async () => {});
  const props = { masterAccountId: 'm', institutionName: 'Harbor', unlinkMasterAccount };
  // The URL is the only thing that varies, because it decides whether the login reason is offered.
  const show = (institutionUrl: string | null) =>
    renderScreen(
      () => (
        <DismissAccountReconnectActionsSheet {...{ ...props, institutionUrl, onRequestClose }} />
      ),
      { route: Route.AppModal_LinkedAccounts },
    );
  const { opened, service, unmount } = await show('https://harbor.example');
  await userEvent.press(screen.getByText('I’ll reconnect later'));
  const sent = () => service.requestsOf('RequestDismissMasterAccountLinkError');
  await waitFor(() => expect(sent()).toHaveLength(1));
  // Reconnecting later dismisses the warning but must not disable the accounts.
  expect(sent()[0]?.variables['input']).toEqual({
    masterAccountNodeId: 'm',
    disableAccounts: false,
  });
  await userEvent.press(screen.getByText('I can’t log in to Harbor'));
  expect(openExternalLink).toHaveBeenCalledWith('https://harbor.example');
  await userEvent.press(screen.getByText('I no longer use Harbor'));
  // The press only opens the alert. Nothing may be unlinked until the user confirms there.
  expect(unlinkMasterAccount).not.toHaveBeenCalled();
  await answerAlert(opened, 'Unlink my account');
  expect(unlinkMasterAccount.mock.calls).toEqual([['m']]);
  // One call for each of the three answers. The mock does not really close the sheet, which is why
  // a single render can serve all three presses.
  expect(onRequestClose).toHaveBeenCalledTimes(3);
  // Remove the first sheet, so that the query below can find only the one without a URL.
  await unmount();
  await show(null);
  expect(screen.queryByText('I can’t log in to Harbor')).toBeNull();
});
