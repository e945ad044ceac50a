import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { URLS } from '~/config/URLS';
import { Route } from '~/navigation/helpers/Route';
import { VelmorLoansNoOffers } from '~/screens/loans/outcomes/VelmorLoansNoOffers';
import { DocumentsConsent } from '~/screens/loans/submit/DocumentsConsent';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { VelmorLoansNavigator } from './VelmorLoansNavigator';

jest.mock('~/screens/loans/submit/loadingNotice', () => ({
  ...jest.requireActual<object>('~/screens/loans/submit/loadingNotice'),
  TIME_LIMIT_MS: 1000,
}));

const answer = (status: string) => ({
  submitVelmorLoansLead: {
    __typename: 'SubmitVelmorLoansLeadPayload',
    velmorLoansLead: {
      __typename: 'VelmorLoansLead',
      status,
      offers: null,
      expirationDate: null,
    },
    viewer: { __typename: 'User', id: 'me' },
  },
});

const open = (
  SubmitVelmorLoansLead: ApiAnswers[string],
  initialRouteName?: Route,
  mobile_phone_number = '+12125550123',
) =>
  renderScreen(VelmorLoansNavigator, {
    route: Route.AppModal_VelmorLoans,
    params: initialRouteName && { initialRouteName },
    api: {
      VelmorLoansInitialData: {
        viewer: {
          __typename: 'User',
          id: 'me',
          name: 'Ada Byron',
          email: 'ada@example.com',
          mobile_phone_number,
          velmorLoans: { __typename: 'VelmorLoans', mostRecentLead: null },
        },
      },
      VelmorLoansNoOffers: { viewer: { budgetPlan: { budgetItems: [{ id: 'pets' }] } } },
      SubmitVelmorLoansLead,
    },
  });

async function submit(SubmitVelmorLoansLead?: ApiAnswers[string]) {
  const view =
    SubmitVelmorLoansLead && (await open(SubmitVelmorLoansLead, Route.VelmorLoans_Submit));
  await fireEvent.changeText(await screen.findByLabelText('Date of Birth'), '01/02/1980');
  await fireEvent.changeText(screen.getByLabelText('Social Security Number'), '666-12-3456');
  for (const box of screen.getAllByRole('checkbox')) await fireEvent.press(box);
  await fireEvent.press(screen.getByText("See What's Available"));
  return view;
}

test.each([
  ['+12125550123', '(212) 555 0123'],
  // A toll-free number is not prefilled, because it can't be the user's own.
  ['+18005550123', ''],
])(
  'a loan application is prefilled with the user’s phone number, unless it is toll-free: %s',
  async (given, shown) => {
    await open(answer('ineligible'), Route.VelmorLoans_Submit, given);
    expect(await screen.findByLabelText('Phone Number')).toHaveDisplayValue(shown);
  },
);

test.each([
  ['CA', 6],
  ['WI', 5],
])('a user who lives in %s has to accept %i documents', async (state, count) => {
  const onOpenLink = jest.fn();
  await renderScreen(
    () => (
      <DocumentsConsent
        state={state}
        isChecked={false}
        onChange={() => {}}
        onOpenLink={onOpenLink}
      />
    ),
    { route: Route.VelmorLoans_Submit },
  );
  const links = screen.getAllByLabelText('Click to download the PDF');
  expect(links).toHaveLength(count);
  await fireEvent.press(links.at(-1)!);
  expect(onOpenLink.mock.lastCall?.[0].filename).toBe(
    state === 'CA' ? 'ca-financial-privacy-notice.pdf' : 'our-terms-of-use.pdf',
  );
});

test.each<[string, ApiAnswers[string], string]>([
  ['who is already a customer', answer('registered_user_error'), URLS.VELMOR_LOANS_UPGRADE_LOGIN],
  ['whose application was lost', answer('error'), URLS.VELMOR_LOANS_APPLICATION],
  ['whose application failed', new Error('down'), URLS.VELMOR_LOANS_APPLICATION],
  ['who gets no response in time', () => new Promise(() => {}), URLS.VELMOR_LOANS_APPLICATION],
])('a user %s gets a button to continue on the lender’s site', async (_, outcome, uri) => {
  await submit(outcome);
  await fireEvent.press(await screen.findByText('Go To Velmor Loans', {}, { timeout: 5000 }));
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain(uri));
});

test('a user who gets no loan offer sees a notice, and can open their existing budget', async () => {
  const view = await submit(answer('ineligible'));
  expect(await screen.findByText(/^Unfortunately, we can't move forward/)).toBeTruthy();
  await waitFor(() => expect(view?.service.requestsOf('VelmorLoansNoOffers')).toHaveLength(1));
  await fireEvent.press(screen.getByText('Set Up a Budget'));
  await waitFor(() =>
    expect(view?.opened.at(-1)).toMatchObject({
      name: Route.AppModal_Budget,
      params: { isBudgetSetUp: true },
    }),
  );
});

test('if the browser blocks the page of a valid loan offer, an alert lets the user open it again', async () => {
  externalLinks.reset();
  externalLinks.script({ openUrl: () => Promise.reject(new Error('Blocked')) });
  const mostRecentLead = {
    status: 'prequalified',
    expirationDate: '2999-01-01T00:00:00Z',
    offers: [{ offerUrl: 'https://lender.test/kept' }],
  };
  const { opened } = await renderScreen(VelmorLoansNavigator, {
    route: Route.AppModal_VelmorLoans,
    api: { VelmorLoansInitialData: { viewer: { velmorLoans: { mostRecentLead } } } },
  });
  const kept = { args: ['https://lender.test/kept'] };
  await waitFor(() => expect(externalLinks.calls).toMatchObject([kept]));
  await answerAlert(opened, 'View my offer');
  await waitFor(() => expect(externalLinks.calls).toMatchObject([kept, kept]));
  externalLinks.reset();
});

test('a user whom the lender recognized as a customer last time starts on the lender’s sign-in page', async () => {
  const mostRecentLead = { status: 'registered_user_error' };
  await renderScreen(VelmorLoansNavigator, {
    route: Route.AppModal_VelmorLoans,
    api: { VelmorLoansInitialData: { viewer: { velmorLoans: { mostRecentLead } } } },
  });
  await waitFor(() =>
    expect(JSON.stringify(screen.toJSON())).toContain(URLS.VELMOR_LOANS_UPGRADE_LOGIN),
  );
});

test('if no loan is offered and the budget plan is empty, “Set Up a Budget” opens the budget’s setup', async () => {
  const budgetPlan = { custom_income: null, custom_bills: null, budgetItems: [] };
  const { opened, service } = await renderScreen(VelmorLoansNoOffers, {
    route: Route.VelmorLoans_NoOffers,
    api: { VelmorLoansNoOffers: { viewer: { budgetPlan } } },
  });
  await waitFor(() => expect(service.requests).toHaveLength(1));
  await fireEvent.press(screen.getByText('Set Up a Budget'));
  await waitFor(() => expect(opened).toMatchObject([{ params: { isBudgetSetUp: false } }]));
});

test('a submitted loan application contains the user’s final answers and opens the lender’s offer', async () => {
  const { service, opened } = await open({
    submitVelmorLoansLead: {
      velmorLoansLead: { status: 'prequalified', offers: [{ offerUrl: 'https://lender.test/1' }] },
    },
  });
  const press = async (text: string) =>
    fireEvent.press((await screen.findAllByText(text, {}, { timeout: 30_000 })).at(-1)!);
  const pick = async (field: string, value: string) => {
    const count = opened.length;
    await press(field);
    await waitFor(() => expect(opened).toHaveLength(count + 1));
    const { onChange } = opened.at(-1)!.params as { onChange: (value: string) => void };
    await act(async () => onChange(value));
  };
  await press('View my rate');
  await fireEvent.changeText(await screen.findByDisplayValue('Byron'), 'Lovelace');
  await fireEvent.changeText(screen.getByLabelText('Email Address'), 'ada@lovelace.example');
  await press('Continue');
  await press('I own');
  await press('I rent');
  await press('Continue');

  await fireEvent.changeText(
    await screen.findByPlaceholderText('Start typing address'),
    '12 Quince St',
  );
  const [unit, city] = screen.getAllByPlaceholderText('Enter here...');
  await fireEvent.changeText(unit!, 'Unit 4');
  await fireEvent.changeText(city!, 'Madison');
  await fireEvent.changeText(screen.getByPlaceholderText('00000'), '53703');
  await pick('State', 'NV');
  await waitFor(() =>
    expect(opened.at(-1)?.params).toMatchObject({ message: expect.stringContaining('Nevada') }),
  );
  expect(screen.getAllByRole('button', { name: 'Continue' }).at(-1)).toBeDisabled();
  await pick('State', 'WI');
  await press('Continue');

  await pick('Employment Status', 'selfEmployed');
  await fireEvent.changeText(screen.getByLabelText('Annual Income'), '$23,999');
  await press('Continue');
  await screen.findByText('Must be at least $24,000');
  await fireEvent.changeText(screen.getByLabelText('Annual Income'), '$64,000');
  await press('Continue');
  await press('Auto');
  await press('Home Repairs');
  await press('Continue');
  await submit();
  await waitFor(() =>
    expect(externalLinks.calls).toMatchObject([
      { method: 'openUrl', args: ['https://lender.test/1'] },
    ]),
  );
  expect(service.requestsOf('SubmitVelmorLoansLead')[0]?.variables['input']).toMatchObject({
    firstName: 'Ada',
    lastName: 'Lovelace',
    email: 'ada@lovelace.example',
    residenceStatus: 'rent',
    propertyAddress: {
      address_line_1: '12 Quince St',
      address_line_2: 'Unit 4',
      city: 'Madison',
      state_province: 'WI',
      postal_code: '53703',
      country: 'US',
    },
    employmentStatus: 'selfEmployed',
    annualIncome: 6_400_000,
    loanPurpose: 'home_repairs',
    ssn: '666123456',
    dob: '1980-01-02',
  });
}, 60_000);
