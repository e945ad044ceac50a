import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { URLS } from '~/config/URLS';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { VelmorLoansNavigator } from './VelmorLoansNavigator';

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

test.each([
  ['who is a customer already', answer('registered_user_error'), URLS.VELMOR_LOANS_UPGRADE_LOGIN],
  ['whose application failed', new Error('down'), URLS.VELMOR_LOANS_APPLICATION],
])('%s goes on at the right page of the lender', async (_, SubmitVelmorLoansLead, uri) => {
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
  await fireEvent.press(await screen.findByText('Go To Velmor Loans', {}, { timeout: 5000 }));
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain(uri));
});
