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

const MOST_BYTES = 15 * 1024 * 1024;

const open = () =>
  renderScreen(BillNegotiationNavigator, {
    route: Route.AppModal_BillNegotiation,
    params: { mode: 'intro', subscription: { id: 'bill', service: null } },
    api: {
      BillNegotiationNavigator: { viewer: { __typename: 'User', id: 'me' } },
    },
  });

test('of several files the one that is too large is left out, and the user told', async () => {
  documentPicker.pick = async () => [
    { uri: 'file:///scan.pdf', name: 'scan.pdf', size: MOST_BYTES + 1 } as never,
    { uri: 'file:///bill.pdf', name: 'bill.pdf', size: MOST_BYTES } as never,
  ];
  const { opened } = await open();
  await fireEvent.press(await screen.findByText('Lower it'));
  await fireEvent.press(await screen.findByText('Choose a PDF'));
  await screen.findByText('bill.pdf');
  expect(screen.queryByText('scan.pdf')).toBeNull();
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ message: expect.stringMatching(/too large/) });
});

test('whoever goes back from the photos takes them along, by the arrow or Android’s button', async () => {
  const pressBack = watchBackButton();
  documentPicker.pick = async () => [{ uri: 'file:///bill.pdf', name: 'bill.pdf' } as never];
  await open();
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
