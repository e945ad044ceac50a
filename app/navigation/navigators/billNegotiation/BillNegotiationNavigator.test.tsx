import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import { documentPicker } from '~/platform/documentPicker/documentPicker.fake';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { BillNegotiationNavigator } from './BillNegotiationNavigator';

jest.mock('~/screens/billNegotiation/intro/BillNegotiationIntro', () => ({
  BillNegotiationIntro: mockIntro,
}));

function mockIntro({ onContinue }: { onContinue: (bill: object) => void }) {
  return <Text onPress={() => onContinue({ hasSubscription: true })}>Lower it</Text>;
}

test('whoever goes back from the photos takes them along, by the arrow or Android’s button', async () => {
  const pressBack = watchBackButton();
  documentPicker.pick = async () => [{ uri: 'file:///bill.pdf', name: 'bill.pdf' } as never];
  await renderScreen(BillNegotiationNavigator, {
    route: Route.AppModal_BillNegotiation,
    params: { mode: 'intro', subscription: { id: 'bill', service: null } },
    api: {
      BillNegotiationNavigator: { viewer: { __typename: 'User', id: 'me' } },
    },
  });
  for (const goBack of [() => fireEvent.press(screen.getByLabelText('Back button')), pressBack]) {
    await fireEvent.press(await screen.findByText('Lower it'));
    await fireEvent.press(await screen.findByText('Choose a PDF'));
    await screen.findByText('bill.pdf');
    await goBack();
    await waitFor(() => expect(screen.queryByText('Choose a PDF')).toBeNull());
    await fireEvent.press(screen.getByText('Lower it'));
    await screen.findByText('I don’t have my bill');
    await pressBack();
  }
});
