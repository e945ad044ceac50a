/*
 * Renders the two screens against a fake service and checks which request, modal or closing
 * follows a press. The tests do not go through the linking modal: they take `onSuccess` from the
 * parameters of the opened route and call it, as if the user had linked a bank. The tests of
 * `LinkSuccess` start from an answer without checking accounts.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { testMasterAccount } from '../testMasterAccount';
import { LinkSuccess } from './LinkSuccess';
import { UnlinkedCheckingAccounts } from './UnlinkedCheckingAccounts';

// Turns closing the modal into a call that the tests can count.
jest.mock('~/navigation/helpers/closeAppModal');

// The counts must start at zero, because the cases of `LinkSuccess` expect no closing at first and
// exactly one at the end.
beforeEach(() => jest.clearAllMocks());

const viewerWith = (more: object) => ({ viewer: { __typename: 'User', id: 'u', ...more } });

/**
 * Sets no `customType` or number. The cases rely on the defaults of `testMasterAccount`, which
 * make this a checking account ending in 4821.
 */
const checking = { name: 'Everyday Checking' };
const savings = { name: 'Savings', customType: 'saving' };
const broken = { id: 'm', name: 'Harbor', status: 'error' };

// Cases 0 and 1 have one checking account, before or after the savings account, so the connection
// is repaired. Case 2 has two, and the status in case 3 does not count as unlinked, so both show
// the generic row and start a new link.
test.each([
  [[{ ...broken, accounts: [checking, savings] }], '••••4821 | Harbor', 'CreateUpdateLinkToken'],
  [
    [{ ...broken, status: 'disconnected', accounts: [savings, checking] }],
    '••••4821 | Harbor',
    'CreateUpdateLinkToken',
  ],
  [
    [{ ...broken, accounts: [checking, checking] }],
    'Primary Checking Account',
    'CanLinkBankAccount',
  ],
  [
    [{ ...broken, status: 'unsupported', accounts: [checking] }],
    'Primary Checking Account',
    'CanLinkBankAccount',
  ],
])(
  '“Relink Checking” repairs a broken connection if possible, and otherwise links a new one (case %#)',
  async (connections, shown, request) => {
    const edges = connections.map(testMasterAccount);
    // Both linking requests fail, which is enough here: the name of the request that was sent
    // tells which path the button took.
    const { service } = await renderScreen(
      () => <UnlinkedCheckingAccounts navigateToSuccess={() => {}} />,
      {
        route: Route.EncourageToLinkAccount_UnlinkedCheckingAccounts,
        api: {
          EncourageToLinkUnlinkedCheckingAccounts: viewerWith({
            masterAccounts: { __typename: 'MasterAccountConnection', edges },
          }),
          CreateUpdateLinkToken: new Error('Not now'),
          CanLinkBankAccount: new Error('Not now'),
        },
      },
    );
    expect(await screen.findByText(shown)).toBeOnTheScreen();
    await userEvent.press(screen.getByText('Relink Checking'));
    await waitFor(() => expect(service.requestsOf(request)).toHaveLength(1));
  },
);

const accountsAnswer = (ids: string[]) =>
  viewerWith({
    checkingAccounts: {
      __typename: 'AccountConnection',
      edges: ids.map((id) => ({ __typename: 'AccountEdge', node: { __typename: 'Account', id } })),
    },
  });

/**
 * Lets the user link a bank, so that a press gets as far as the connect modal, and reports no
 * checking account afterwards.
 */
const LINK = {
  CanLinkBankAccount: viewerWith({
    canLinkBankAccount: { __typename: 'CanLinkBankAccount', allowed: true, showError: false },
  }),
  EncourageToLinkLinkSuccess: accountsAnswer([]),
};

test('“Relink Checking” opens the success screen only after the user has linked an account', async () => {
  const navigateToSuccess = jest.fn();
  // Two checking accounts leave no single one to repair, so the press takes the path of a new
  // link.
  const edges = [testMasterAccount({ ...broken, accounts: [checking, checking] })];
  const { opened } = await renderScreen(
    () => <UnlinkedCheckingAccounts {...{ navigateToSuccess }} />,
    {
      route: Route.EncourageToLinkAccount_UnlinkedCheckingAccounts,
      api: {
        ...LINK,
        EncourageToLinkUnlinkedCheckingAccounts: viewerWith({ masterAccounts: { edges } }),
      },
    },
  );
  await userEvent.press(await screen.findByText('Relink Checking'));
  await waitFor(() => expect(opened[0]?.name).toBe(Route.AppModal_ConnectAccount));
  expect(navigateToSuccess).not.toHaveBeenCalled();
  // Plays the part of the modal after a successful link. Up to here, opening the modal must not
  // have counted as success.
  (opened[0]!.params as { onSuccess: () => void }).onSuccess();
  expect(navigateToSuccess).toHaveBeenCalledTimes(1);
});

async function showLinkSuccess() {
  let HeaderEnd: ComponentType | undefined;
  const setNavigationOptions = (options: { headerRight: unknown }) => {
    HeaderEnd = options.headerRight as ComponentType | undefined;
  };
  const view = await renderScreen(
    () => <LinkSuccess setNavigationOptions={setNavigationOptions} />,
    { route: Route.EncourageToLinkAccount_LinkSuccess, api: LINK },
  );
  await screen.findByText('Please link your checking account');
  // A function rather than the value, because `LinkSuccess` can replace the header button after
  // this returns.
  return { ...view, getHeaderEnd: () => HeaderEnd };
}

test.each([
  ['the app thanks the user for a checking account', ['a']],
  ['the app does not ask a third time for a checking account', []],
])('after the second attempt to link a bank, %s', async (_, ids) => {
  const { opened, service, getHeaderEnd } = await showLinkSuccess();
  expect(getHeaderEnd()).toBeDefined();
  await userEvent.press(screen.getByText('Link Checking Account'));
  await waitFor(() => expect(opened[0]?.name).toBe(Route.AppModal_ConnectAccount));
  expect(closeAppModal).not.toHaveBeenCalled();

  // Must come before `onSuccess`, which sends the query again and should get this answer instead
  // of the empty one from `LINK`.
  service.answer({ EncourageToLinkLinkSuccess: accountsAnswer(ids) });
  const options = opened[0]?.params as { onSuccess: () => void } | undefined;
  await act(() => options?.onSuccess());
  if (ids.length > 0) {
    expect(await screen.findByText('Thanks for linking your checking account!')).toBeOnTheScreen();
    expect(getHeaderEnd()).toBeUndefined();
    await userEvent.press(screen.getByText('Continue'));
  }
  // With an account, “Continue” closes the modal. Without one, it closes with no further press.
  await waitFor(() => expect(closeAppModal).toHaveBeenCalledTimes(1));
  // One request comes from the first render and one from `onSuccess`.
  expect(service.requestsOf('EncourageToLinkLinkSuccess')).toHaveLength(2);
});

test('a user who skips linking a checking account is not asked to link one again', async () => {
  const { getHeaderEnd } = await showLinkSuccess();
  const Skip = getHeaderEnd()!;
  // The header button was only stored, not shown, so it is rendered on its own here.
  await renderScreen(Skip, { route: Route.EncourageToLinkAccount_LinkSuccess });
  await userEvent.press(screen.getByLabelText('Close Modal'));
  // Searching the serialized state keeps the test independent of where the store holds the flag.
  expect(JSON.stringify(getStore().getState())).toContain('"encourageToLinkAccount":true');
});
