/*
 * Checks what happens to shared data on the device after a sharing is dissolved. Each test opens a
 * confirmation, presses its first button through the mocked showAlert, and then looks at which
 * cleanup steps ran and which further alerts appeared. The outcomes covered are success, a lost
 * response and a refusal by the server.
 */
import { CombinedError } from '@urql/core';
import { dissolveOrganization } from '~/mutations/sharing/dissolveOrganization';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import { showAlert } from '~/navigation/helpers/showAlert';
import { clearCache } from '~/state/clearCache';
import { forgetHousehold } from '~/state/forgetHousehold';
import { confirmUnlink, confirmUnshare } from './confirmDissolving';

// Only the outermost effects are mocked. The error handling and switchHousehold run for real, so
// the expectations below cover them too.
jest.mock('~/mutations/sharing/dissolveOrganization', () => ({
  dissolveOrganization: jest.fn(),
}));
jest.mock('~/navigation/helpers/returnToHome', () => ({ returnToHome: jest.fn() }));
jest.mock('~/navigation/helpers/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('~/state/clearCache', () => ({ clearCache: jest.fn() }));
jest.mock('~/state/forgetHousehold', () => ({ forgetHousehold: jest.fn() }));

/**
 * The server answered with an error here, whereas the network error in `lost` leaves open whether
 * the request took effect.
 */
const refused = { graphQLErrors: [{ message: 'Not now', extensions: { code: 'REFUSED' } }] };

/**
 * Reads the recorded calls afresh each time, so index 0 is the confirmation and later entries are
 * alerts that followed it.
 */
const alerts = () => jest.mocked(showAlert).mock.calls.map(([params]: [AlertParams]) => params);
const lost = { networkError: new Error('offline') };

// Each row holds the title's ending, the failure (null for success), whether cleanup is expected,
// and a pattern for each alert after the confirmation.
test.each<[string, ConstructorParameters<typeof CombinedError>[0] | null, boolean, RegExp[]]>([
  ['disappears from the app if the request succeeds', null, true, []],
  ['disappears from the app even if there is no response', lost, true, [/may have ended/]],
  ['stays in the app if the request is refused', refused, false, [/^Not now$/]],
])(
  'when a partner unlinks from a shared account, the shared data %s',
  async (_, failure, isForgotten, told) => {
    jest.clearAllMocks();
    // With no failure queued, the bare mock returns undefined, which the awaiting code treats as
    // success.
    if (failure) {
      jest.mocked(dissolveOrganization).mockRejectedValueOnce(new CombinedError(failure));
    }
    confirmUnlink('Sam');
    // The first button is the confirming one, and awaiting its handler lets the mutation and the
    // cleanup finish before the checks.
    await alerts()[0]?.buttons?.[0]?.onPress?.();

    for (const step of [forgetHousehold, returnToHome, clearCache])
      expect(step).toHaveBeenCalledTimes(isForgotten ? 1 : 0);
    // Comparing the whole array also fails on surplus alerts, so success must stay silent.
    expect(alerts().slice(1)).toEqual(
      told.map((message) => expect.objectContaining({ message: expect.stringMatching(message) })),
    );
  },
);

test('if the user stops sharing an account, the partner’s data disappears even if the response is lost', async () => {
  jest.clearAllMocks();
  jest.mocked(dissolveOrganization).mockRejectedValueOnce(new CombinedError(lost));
  confirmUnshare('Parker', true);
  await alerts()[0]?.buttons?.[0]?.onPress?.();
  expect(clearCache).toHaveBeenCalledTimes(1);
  // The owner keeps the household, so only the cache is cleared and the user isn't sent home.
  expect(returnToHome).not.toHaveBeenCalled();
});
