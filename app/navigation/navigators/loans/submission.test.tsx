import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { URLS } from '~/config/URLS';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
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

async function submit(SubmitVelmorLoansLead: ApiAnswers[string]): Promise<void> {
  await renderScreen(VelmorLoansNavigator, {
    route: Route.AppModal_VelmorLoans,
    params: { initialRouteName: Route.VelmorLoans_Submit },
    api: {
      VelmorLoansInitialData: {
        viewer: {
          __typename: 'User',
          id: 'me',
          name: 'Ada Byron',
          email: 'ada@example.com',
          mobile_phone_number: '+12125550123',
          velmorLoans: { __typename: 'VelmorLoans', mostRecentLead: null },
        },
      },
      SubmitVelmorLoansLead,
    },
  });
  await fireEvent.changeText(await screen.findByLabelText('Date of Birth'), '01/02/1980');
  await fireEvent.changeText(screen.getByLabelText('Social Security Number'), '666-12-3456');
  for (const box of screen.getAllByRole('checkbox')) await fireEvent.press(box);
  await fireEvent.press(screen.getByText("See What's Available"));
}

test.each<[string, ApiAnswers[string], string]>([
  ['who is a customer already', answer('registered_user_error'), URLS.VELMOR_LOANS_UPGRADE_LOGIN],
  ['whose application failed', new Error('down'), URLS.VELMOR_LOANS_APPLICATION],
  ['who gets no answer in time', () => new Promise(() => {}), URLS.VELMOR_LOANS_APPLICATION],
])('%s goes on at the right page of the lender', async (_, outcome, uri) => {
  await submit(outcome);
  await fireEvent.press(await screen.findByText('Go To Velmor Loans', {}, { timeout: 5000 }));
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain(uri));
});

test('who gets no offer is told so', async () => {
  await submit(answer('ineligible'));
  expect(await screen.findByText(/^Unfortunately, we can't move forward/)).toBeTruthy();
});
