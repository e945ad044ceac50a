/*
 * Plays a start in which the signature arrives after the user is set. Only the last call of the
 * listener counts, because the refresh without a signature reports an empty list first.
 */
import { waitFor } from '@testing-library/react-native';
import { messaging } from './messaging';

test('content cards arrive as soon as the app has the signature that proves the user’s identity', async () => {
  const cards = [{ id: 'a', type: 'Classic', isControl: false, extras: {} }];
  const answer = { ok: true, status: 200, json: async () => cards };
  globalThis.fetch = jest.fn().mockResolvedValue(answer);
  const receive = jest.fn();
  messaging.subscribeToContentCards(receive);

  messaging.changeUser('7');
  messaging.setSdkAuthenticationSignature('proof');
  await waitFor(() => expect(receive).toHaveBeenLastCalledWith(cards));
});
