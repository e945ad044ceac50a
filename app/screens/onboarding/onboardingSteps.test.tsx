/*
 * Checks the onboarding screens from the user's side: a test renders a screen with scripted API
 * answers, acts on what is visible, and then looks at the texts, the opened routes or the sent
 * requests. The helpers build answers in the shape of GraphQL data and nest into each other:
 * viewer holds the fields, bankWith a bank with its accounts, and list wraps nodes as a
 * connection. Through service.answer, a test changes the answers midway, for example from a
 * failure to a success. The mock onContinue is shared, so it is cleared before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import { takeSignUpAfterLogout } from '~/components/authentication/signUpAfterLogout';
import { Route } from '~/navigation/helpers/Route';
import { setUserSegmentAnswer } from '~/state/stores/userSegment/setUserSegmentAnswer';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { logger } from '~/utilities/logger/logger';
import { OnboardingWelcomeBackScreen } from './finish/OnboardingWelcomeBackScreen';
import { DynamicExtendedOnboardingScreen } from './insights/DynamicExtendedOnboardingScreen';
import { OnboardingLinkAccounts } from './linking/OnboardingLinkAccounts';
import { InstitutionGrid } from './linking/layouts/institutionTiles';
import { ReengagementLinkAccounts } from './linking/layouts/ReengagementLinkAccounts';
import { OnboardingLinkAccountsLowBalance } from './linking/OnboardingLinkAccountsLowBalance';
import { AboutTheUserScreen } from './questions/AboutTheUserScreen';
import { AccountSharingInvite } from './questions/AccountSharingInvite';
import { SignatureCardOnboardingTermsOfService } from './questions/SignatureCardOnboardingTermsOfService';

/**
 * The given fields come last, so a test can also override the id.
 */
const viewer = (fields: object) => ({ viewer: { __typename: 'User', id: 'user_1', ...fields } });
const cohort = (slug: string) => ({ __typename: 'Cohort', slug });

/**
 * Ids are made from type and position, such as Account_0 and Account_1. They stand before the
 * spread, so a node with its own id keeps it, as the bank "north" does when a test lists it as an
 * institution.
 */
const list = (type: string, nodes: object[]) => ({
  __typename: `${type}Connection`,
  edges: nodes.map((node, index) => ({
    __typename: `${type}Edge`,
    node: { __typename: type, id: `${type}_${index}`, ...node },
  })),
});

/**
 * Describes one working bank with the given accounts. The fields of an account come after the
 * defaults, so a test states just what matters to it, such as customType. Calling it with an empty
 * object gives one default account, and calling it with nothing gives a bank without accounts.
 */
const bankWith = (...accounts: object[]) =>
  list('MasterAccount', [
    {
      _id: 1,
      last_fetch: null,
      error_dismissed_at: null,
      metaStatus: 'ok',
      status: 'ok',
      source: 'plaid',
      institution: {
        __typename: 'Institution',
        id: 'north',
        name: 'Northline',
        short_name: 'North',
        icon_url: null,
        light_color: '#ffffff',
        primary_color: '#000000',
        plaid_institution_id: 'ins_1',
        source: 'plaid',
        enabled: true,
        oauth_enabled: false,
        status: 'healthy',
      },
      accounts: list(
        'Account',
        accounts.map((account) => ({ name: 'Everyday', number: '1000', ...account })),
      ),
    },
  ]);

const show = (element: ReactElement, api: ApiAnswers) =>
  renderScreen(() => element, { route: Route.Onboarding_LinkAccounts, api });

/**
 * Waits for the text, so a press may directly follow an answer that is still on its way. The query
 * fails on several matches, so the text must be unique on the screen at that moment.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

const onContinue = jest.fn();

beforeEach(() => {
  // Without this, a check such as toHaveBeenCalledTimes(1) could count the calls of an earlier
  // test.
  onContinue.mockClear();
  // Several tests let requests fail on purpose, so the logger is replaced to keep these expected
  // errors out of the log.
  jest.spyOn(logger, 'error').mockImplementation();
  jest.spyOn(logger, 'warn').mockImplementation();
});

test('if accepting the terms fails, an error appears, and the user can try again', async () => {
  const { opened, service } = await show(
    <SignatureCardOnboardingTermsOfService onContinue={onContinue} />,
    {
      SignatureCardOnboardingTermsOfService: viewer({ declinedDataSharingTypes: [] }),
      ActivateProduct: new Error('Down'),
    },
  );
  await press('Agree and Continue');
  // Alerts are routes in this app, so the test finds one among the opened screens and not in the
  // rendered texts.
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  expect(onContinue).not.toHaveBeenCalled();

  // The same screen gets a second press, which shows that the failure has left the button usable.
  service.answer({ ActivateProduct: { activateProduct: null } });
  await press('Agree and Continue');
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
});

test('when onboarding asks about the user, selected statements are saved as true and all others as false', async () => {
  // This answer is stored before the screen renders, so finding it in the request shows that the
  // screen adds it to its own answers.
  setUserSegmentAnswer('savingsObstacle', 'bills');
  // The screen hands its save function to onContinue, and the test runs it at once in the role of
  // the parent.
  const { service } = await show(<AboutTheUserScreen onContinue={(save) => save()} />, {});
  const choices = ['I own a home', 'I am married', 'I have kids', 'I am married', 'I have a car'];
  for (const choice of choices) await press(choice);
  await press('Continue');
  await waitFor(() => expect(service.requestsOf('UpdateUserAttributes')).toHaveLength(1));
  expect(service.requestsOf('UpdateUserAttributes')[0]?.variables['input']).toMatchObject({
    isRenter: false,
    isHomeOwner: true,
    isMarried: false,
    hasKids: true,
    isCarOwner: true,
    savingsObstacle: 'bills',
    source: 'onboarding',
  });
});

// The number is how often "Lower a bill" must appear: not at all with the experiment on, once with
// it off.
test.each([
  ['on', 0],
  ['off', 1],
])(
  'onboarding suggests “Lower a bill” unless the experiment with fewer suggestions is on (case %#)',
  async (variant, times) => {
    const { opened } = await show(
      <DynamicExtendedOnboardingScreen
        conversionScreen={Route.Onboarding_DynamicExtendedOnboarding}
        onComplete={onContinue}
      />,
      {
        DynamicExtendedOnboardingLite: viewer({
          dynamicExtendedOnboardingLite: cohort(`dynamic-extended-onboarding-lite_${variant}`),
        }),
      },
    );
    await waitFor(() => expect(screen.queryAllByText('Lower a bill')).toHaveLength(times));
    for (const text of ['Review subscriptions', 'Create a budget', 'Save for a goal'])
      await press(text);
    // For arrays, toMatchObject also demands the same length and order, so each press must have
    // opened exactly one screen. The params show that every flow gets the callback that leads back
    // to onboarding.
    await waitFor(() =>
      expect(opened).toMatchObject([
        { name: Route.AppModal_ReviewSubscriptionsOnboarding, params: { onComplete: onContinue } },
        {
          name: Route.AppModal_Budget,
          params: {
            onCompleteBudgetOnboarding: onContinue,
            conversionScreen: Route.Onboarding_DynamicExtendedOnboarding,
          },
        },
        {
          name: Route.AppModal_FinancialGoalsGoalSetup,
          params: { onContinueOnboarding: onContinue },
        },
      ]),
    );
  },
);

test('after tapping “Sign up with another email”, a logout opens the sign-up page, unless canceled', async () => {
  const { opened } = await show(<OnboardingWelcomeBackScreen onContinue={onContinue} />, {
    OnboardingWelcomeBack: viewer({ name: 'Sam Rivers', email: 'sam@example.com' }),
  });
  await screen.findByText('Welcome Back, Sam!');
  await press('Sign up with another email');
  await answerAlert(opened, 'Cancel');
  // After canceling, no mark may remain, or a later logout would open the sign-up page for a user
  // who chose to stay.
  expect(takeSignUpAfterLogout()).toBe(false);
  // No alert is answered between this press and the check, so the mark must be set as soon as the
  // press is handled.
  await press('Sign up with another email');
  expect(takeSignUpAfterLogout()).toBe(true);
});

test('an invitation to share the account is sent only with a name and a valid email address', async () => {
  const { opened, service } = await show(
    <AccountSharingInvite variant="benefits" isMarried={false} onContinue={onContinue} />,
    { InviteToOrganization: new Error('Down') },
  );
  // Both fields have the same placeholder, so they are told apart by their order: first the name,
  // then the email address.
  const [name, email] = screen.getAllByPlaceholderText('Enter here...');
  // The address lacks a domain and the name is still empty, so a single press must bring up both
  // messages and send no request.
  await fireEvent.changeText(email!, 'ben@');
  await press('Share my account');
  await screen.findByText('First name is required');
  await screen.findByText('Email is invalid');
  expect(service.requests).toEqual([]);

  await fireEvent.changeText(name!, 'Ben');
  await fireEvent.changeText(email!, 'ben@example.com');
  await press('Share my account');
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  expect(service.requestsOf('InviteToOrganization')[0]?.variables['input']).toMatchObject({
    name: 'Ben',
    email: 'ben@example.com',
  });
  // The request has failed, so the typed address must still be there for another try.
  expect(email).toHaveProp('value', 'ben@example.com');
  expect(onContinue).not.toHaveBeenCalled();
});

test.each([
  [5000, '$50.00', 0],
  [5001, '$50.01', 1],
])(
  'the low-balance step of onboarding continues by itself only if the balance is above $50',
  async (cents, text, times) => {
    await show(<OnboardingLinkAccountsLowBalance onContinue={onContinue} />, {
      OnboardingLinkAccountsLowBalance: viewer({
        _id: 1,
        masterAccounts: bankWith({ customType: 'checking', displayedBalance: cents }),
      }),
    });
    // The amount shows that the balance has loaded. Without this wait, zero calls could simply
    // mean that the answer had not arrived yet.
    await screen.findByText(text);
    expect(onContinue).toHaveBeenCalledTimes(times);
  },
);

test('after linking another account, the low-balance step continues if the new balance is high enough', async () => {
  const balance = (displayedBalance: number) => ({
    OnboardingLinkAccountsLowBalance: viewer({
      masterAccounts: bankWith({ customType: 'checking', displayedBalance }),
    }),
  });
  const { service, opened } = await show(
    <OnboardingLinkAccountsLowBalance onContinue={onContinue} />,
    {
      ...balance(1000),
      CanLinkBankAccount: viewer({ canLinkBankAccount: { allowed: true, showError: false } }),
    },
  );
  await press('Add another account');
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_ConnectAccount }]));
  // The picker itself is not rendered, so the test takes its callback from the route params and
  // calls it as the picker would after a link.
  const picker = opened[0]!.params as { onSuccess: () => void };
  // The new balance must be in place before onSuccess runs, because that callback makes the step
  // load its data again.
  service.answer(balance(90_000));
  await act(async () => picker.onSuccess());
  // The success of the picker alone is not enough. At this point the step still knows just the old
  // $10.00, and it may continue only when the $900.00 have arrived.
  expect(onContinue).not.toHaveBeenCalled();
  await screen.findByText('$900.00');
  expect(onContinue).toHaveBeenCalledTimes(1);
});

test('the low-balance step lists only the two checking accounts with the highest balances', async () => {
  const checking = (displayedBalance: number) => ({ customType: 'checking', displayedBalance });
  // The savings account has the highest balance but is of the wrong type. The checking accounts
  // are deliberately unsorted: of 1000, 3000 and 2000 cents, the first must drop out and the
  // others must appear from high to low.
  await show(<OnboardingLinkAccountsLowBalance onContinue={onContinue} />, {
    OnboardingLinkAccountsLowBalance: viewer({
      _id: 1,
      masterAccounts: bankWith(
        checking(1000),
        { customType: 'saving', displayedBalance: 90_000 },
        checking(3000),
        checking(2000),
      ),
    }),
  });
  await screen.findByText('$30.00');
  // Collects the texts that start with a dollar sign in the order of the screen, so a third amount
  // or a wrong order would fail the test.
  const amounts = screen.getAllByText(/^\$/).map(({ props }) => props['children'] as string);
  expect(amounts).toEqual(['$30.00', '$20.00']);
});

// The second value holds the options expected besides onEnd. For a source other than plaid there
// are none, so the bank picker opens without a chosen bank.
test.each([
  ['plaid', { institution: expect.objectContaining({ name: 'Northline' }) }],
  ['applecard_csv', {}],
])(
  'tapping a bank’s logo links that bank directly only if its accounts come from Plaid (case %#)',
  async (source, options) => {
    const connect = jest.fn();
    // The cast is needed because the type that list returns knows just __typename and id of a
    // node.
    const { institution } = bankWith({}).edges[0]!.node as unknown as { institution: object };
    await show(<InstitutionGrid onConnectAccount={connect} />, {
      SelectBank: {
        linkedInstitutionIds: [],
        ...viewer({
          limitDuplicateMasterAccountsWithIntentScreenCohort: cohort('off'),
          institutions: list('Institution', [{ ...institution, source, url: null, authUrl: null }]),
        }),
      },
    });
    const tile = await screen.findByLabelText('Connect to Northline');
    await fireEvent.press(tile);
    await fireEvent.press(tile);
    // Two presses give one call, because the first marks a tile as pending and the second then
    // returns early.
    expect(connect.mock.calls).toEqual([[{ onEnd: expect.any(Function), ...options }]]);
    // Calling onEnd clears the pending mark, so the next press counts again and the total rises
    // from one to two.
    await act(async () => connect.mock.calls[0]![0].onEnd());
    await fireEvent.press(tile);
    expect(connect).toHaveBeenCalledTimes(2);
  },
);

test('a returning user is asked to relink only the banks with a broken connection', async () => {
  const { node } = bankWith({}).edges[0]!;
  // These are three copies of one bank that differ in metaStatus, which also serves as a unique
  // id. Of the three, "waiting" is the subtle case: it is not "ok", yet it must not count as
  // broken.
  const masterAccounts = ['ok', 'waiting', 'requires_attention'].map((metaStatus) => ({
    ...node,
    id: metaStatus,
    metaStatus,
  }));
  const groupedAccountsRefetch = jest.fn();
  const props = { masterAccounts, groupedAccountsRefetch } as unknown as ComponentProps<
    typeof ReengagementLinkAccounts
  >;
  // The first two banks are "ok" and "waiting", so the heading must speak of linking and not of
  // relinking.
  const whole = { ...props, masterAccounts: props.masterAccounts.slice(0, 2) };
  await show(<ReengagementLinkAccounts {...whole} />, {});
  expect(screen.getByText('Link your accounts for the best experience')).toBeOnTheScreen();
  await screen.unmount();

  // The request is rejected with this error name, and the screen must nevertheless load the
  // accounts again, as it would after a successful relink.
  const CreateUpdateLinkToken = Object.assign(new Error(), { name: 'ITEM_ACCESS_RESTORED' });
  await show(<ReengagementLinkAccounts {...props} />, { CreateUpdateLinkToken });
  expect(screen.getByText('Relink your accounts for the best experience')).toBeOnTheScreen();
  expect(screen.getAllByText('Relink')).toHaveLength(1);
  await press('Relink');
  await waitFor(() => expect(groupedAccountsRefetch).toHaveBeenCalledTimes(1));
});

describe('the step for linking accounts', () => {
  const toLowBalance = jest.fn();
  const toUnsupported = jest.fn();
  // Without arguments, this gives no bank at all, which differs from a bank without accounts.
  const linked = (...accounts: object[]) =>
    viewer({
      masterAccounts: accounts.length > 0 ? bankWith(...accounts) : list('MasterAccount', []),
      plaidInstitutionList: cohort('plaid-institution-list_off'),
      investmentsOnFLA: cohort('investments-on-fla_off'),
    });
  // The request behind "Continue" fails by default, so a test that wants to get past this step
  // must replace that answer first. The list of banks is empty, so layouts with tiles show
  // skeletons here and no bank names.
  const openLayout = (layout: string, ...accounts: object[]) =>
    show(
      <OnboardingLinkAccounts
        onContinue={onContinue}
        navigateToLowBalance={toLowBalance}
        navigateToUnsupportedInstitution={toUnsupported}
      />,
      {
        // If the experiment cannot be loaded, the default layout appears.
        LowerFrictionFLA:
          layout === 'off'
            ? new Error('Down')
            : viewer({ experiment: cohort(`lower-friction-fla_${layout}`) }),
        SelectBank: viewer({ institutions: list('Institution', []) }),
        OnboardingLinkAccountsV2QueryRaw: linked(...accounts),
        OnboardingLinkAccountsContinue: new Error('Down'),
      },
    );

  const open = (...accounts: object[]) => openLayout('types', ...accounts);

  // Each layout is paired with its own hint that a checking account is missing. For "off", the
  // experiment request fails, and the default layout shows the same hint as "types".
  test.each([
    ['off', 'Linking at least one checking account is required'],
    ['types', 'Linking at least one checking account is required'],
    ['shortcut', 'Connect checking to continue'],
    ['search', 'Link a checking account to proceed'],
    ['image', 'Please connect a checking account'],
  ])(
    'in the layout "%s", the user cannot continue onboarding with only a credit card linked',
    async (layout, text) => {
      const card = await openLayout(layout, { customType: 'credit' });
      await screen.findByText(text);
      expect(screen.queryByText('Continue')).toBeNull();
      await card.unmount();
      // The second render adds a checking account to the credit card. Now the hint must be gone
      // and the button present, which shows that the checking account makes the difference.
      await openLayout(layout, { customType: 'credit' }, { customType: 'checking' });
      await screen.findByText('Continue');
      expect(screen.queryByText(text)).toBeNull();
    },
  );

  test('in the onboarding layout “search”, the user can see the linked accounts and search for more banks', async () => {
    const { service, opened } = await openLayout(
      'search',
      { customType: 'checking' },
      { customType: 'credit' },
    );
    // The answer that allows linking must be there before the buttons are pressed, because the
    // picker opens only after it.
    service.answer({
      CanLinkBankAccount: viewer({ canLinkBankAccount: { allowed: true, showError: false } }),
    });
    await screen.findByText('2 linked');
    // The list starts collapsed. The pattern is anchored at both ends, so it matches the account
    // line alone and not a longer text that contains the word.
    expect(screen.queryByText(/^checking$/i)).toBeNull();
    await press('Linked accounts');
    screen.getByText(/^checking$/i);
    // Both buttons ask for the picker, but the second press follows while the first is being
    // handled. The expected list has one entry, the one with the focused search input, so the
    // second press must not open another.
    for (const button of ['Search all institutions', 'Add more accounts']) await press(button);
    await waitFor(() =>
      expect(opened).toMatchObject([
        { name: Route.AppModal_ConnectAccount, params: { autoFocusSearchInput: true } },
      ]),
    );
  });

  test('if the check for a low balance fails, an error appears, and the user can try again', async () => {
    const { service } = await open({ customType: 'checking' });
    // The default answer for this request is an error, so the first press fails without further
    // setup.
    await press('Continue');
    await screen.findByText('Something went wrong. Please try again.');
    service.answer({
      OnboardingLinkAccountsContinue: viewer({ hasLowAccountBalanceAfterFLA: true }),
    });
    await press('Continue');
    await waitFor(() => expect(toLowBalance).toHaveBeenCalledTimes(1));
    // A low balance must lead to its own step instead of the next one, not in addition to it.
    expect(onContinue).not.toHaveBeenCalled();
  });

  // Each case gives the type of the account linked in the picker, the callback that must run, and
  // the steps that must be marked. With null, the picker closes without a new account.
  test.each([
    ['checking', onContinue, []],
    ['credit', onContinue, ['checking_requirement']],
    [null, toUnsupported, ['checking_requirement']],
  ])(
    'after the bank picker, onboarding continues, or shows offers if no account was linked (case %#)',
    async (type, next, marked) => {
      // The shared setup does not clear this mock, and the sum further down needs both counts to
      // start at zero.
      toUnsupported.mockClear();
      const { service, opened } = await open();
      // These answers arrive after the first render without accounts, so a linked account becomes
      // known only when the step loads its data again.
      service.answer({
        MarkDismissible: {},
        CanLinkBankAccount: viewer({ canLinkBankAccount: { allowed: true, showError: false } }),
        OnboardingLinkAccountsV2QueryRaw: linked(...(type ? [{ customType: type }] : [])),
        OnboardingLinkAccountsContinue: viewer({ hasLowAccountBalanceAfterFLA: false }),
      });
      await press('Link accounts');
      await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_ConnectAccount }]));
      const picker = opened[0]!.params as { onSuccess: () => void; flaContinue: () => void };
      await act(async () => picker.onSuccess());
      // The step must know the new account before flaContinue runs, so the test waits for a text
      // that depends on it. With null, the screen does not change, and there is nothing to wait
      // for.
      if (type === 'checking') await screen.findByText('Continue');
      else if (type) await screen.findByText('Linking at least one checking account is required');
      await act(async () => picker.flaContinue());
      await waitFor(() => expect(next).toHaveBeenCalledTimes(1));
      // The sum over both callbacks excludes that onboarding continues and shows the offers at the
      // same time.
      expect(onContinue.mock.calls.length + toUnsupported.mock.calls.length).toBe(1);
      // The requirement is marked once if the user goes on without a checking account, and not at
      // all if one is linked.
      expect(
        service
          .requestsOf('MarkDismissible')
          .map(({ variables }) => (variables['input'] as { stepName: string }).stepName),
      ).toEqual(marked);
    },
  );

  test('the “Continue” button shows a loader until the next step has opened', async () => {
    let finishOpening: (() => void) | undefined;
    // The promise stays open until the test calls the stored resolver, so the time in which the
    // next step opens can be observed. Only the next call gets this promise.
    onContinue.mockReturnValueOnce(new Promise<void>((resolve) => (finishOpening = resolve)));
    const { service } = await open({ customType: 'checking' });
    service.answer({
      OnboardingLinkAccountsContinue: viewer({ hasLowAccountBalanceAfterFLA: false }),
    });
    await press('Continue');
    await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
    // The parent has been called but its promise is still pending, so the button must stay busy
    // and may become free only after the promise resolves.
    expect(screen.getByLabelText('Continue')).toBeBusy();
    await act(async () => finishOpening?.());
    expect(screen.getByLabelText('Continue')).not.toBeBusy();
  });
});
