import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import type { SubmitProps } from '~/screens/loans/submit/SubmitProps';
import { closeLoadingNotice } from '~/screens/loans/submit/loadingNotice';
import { VelmorLoansSubmit } from '~/screens/loans/submit/VelmorLoansSubmit';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { getInitialRoute, type LoansRoute } from './getInitialRoute';
import { VelmorLoansNavigator } from './VelmorLoansNavigator';

jest.mock('~/analytics/trackEvent');
jest.mock('~/screens/loans/submit/loadingNotice', () => ({ closeLoadingNotice: jest.fn() }));
jest.mock('~/screens/loans/submit/VelmorLoansSubmit', () => ({
  VelmorLoansSubmit: jest.fn(() => null),
}));

const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

test.each([
  ['prequalified', inSeconds(3600), Route.VelmorLoans_Offers],
  ['prequalified', inSeconds(0), Route.VelmorLoans_Webview],
  ['prequalified', null, Route.VelmorLoans_Webview],
  ['prequalified', 'soon', Route.VelmorLoans_Webview],
  ['ineligible', inSeconds(3600), Route.VelmorLoans_Webview],
])(
  'the last loan offer is shown again only while it is valid (status %s, expiry date %s)',
  (status, expirationDate, route) => {
    expect(getInitialRoute({ mostRecentLead: { status, expirationDate } })).toBe(route);
  },
);

const viewer = {
  __typename: 'User',
  id: 'me',
  name: 'Ada Byron',
  email: 'ada@example.com',
  mobile_phone_number: null,
  velmorLoans: { __typename: 'VelmorLoans', mostRecentLead: null },
};

const open = (VelmorLoansInitialData: ApiAnswers[string], initialRouteName?: LoansRoute) =>
  renderScreen(VelmorLoansNavigator, {
    route: Route.AppModal_VelmorLoans,
    params: initialRouteName && { initialRouteName },
    api: { VelmorLoansInitialData },
  });

test('if the loan page’s query keeps failing, it is sent four times, and then one alert appears', async () => {
  const { opened, service } = await open(new Error('down'));
  await waitFor(() => expect(opened).toHaveLength(1), { timeout: 15_000 });
  expect(opened[0]?.params).toMatchObject({ title: 'Error', message: 'Something went wrong' });
  expect(service.requestsOf('VelmorLoansInitialData')).toHaveLength(4);
});

test('Android’s back button asks for confirmation only on the first step of a loan application', async () => {
  const pressBack = watchBackButton();
  const { opened } = await open(
    jest.fn().mockReturnValueOnce(new Error('down')).mockReturnValue({ viewer }),
  );

  await fireEvent.press(await screen.findByText('View my rate', {}, { timeout: 15_000 }));
  await fireEvent.changeText(screen.getByDisplayValue('Byron'), 'Lovelace');
  await fireEvent.press(screen.getByText('Continue'));
  await screen.findByText('I rent');
  await pressBack();
  expect(screen.getByDisplayValue('Lovelace')).toBeTruthy();
  expect(opened).toEqual([]);

  await pressBack();
  await waitFor(() => expect(opened).toHaveLength(1));
  const question = opened[0]?.params as AlertParams;
  question.buttons?.[1]?.onPress?.();
  question.onDismiss?.();
  expect(jest.mocked(trackEvent).mock.calls.slice(-3).flat()).toEqual([
    'Velmor Loans Bail Modal Loaded',
    'Velmor Loans Bail Modal Back to flow',
    'Velmor Loans Bail Modal Dismissed',
  ]);
  expect(screen.getByDisplayValue('Lovelace')).toBeTruthy();
}, 60_000);

test('a response that arrives after the time limit of a loan request does not replace the error page', async () => {
  await open({ viewer }, Route.VelmorLoans_Submit);
  await waitFor(() => expect(VelmorLoansSubmit).toHaveBeenCalled());
  const outcomes: SubmitProps = jest.mocked(VelmorLoansSubmit).mock.lastCall![0];
  await act(async () => outcomes.navigateToVelmorLoansError({}));
  await screen.findByText(/^We encountered an error/);
  // The app has to close the loading notice, because the user can't.
  expect(closeLoadingNotice).toHaveBeenCalled();
  await act(async () => outcomes.navigateToVelmorLoansNoOffers());
  expect(screen.getByText(/^We encountered an error/)).toBeTruthy();
});
