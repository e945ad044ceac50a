import { applicationId } from 'expo-application';
import { Alert, Linking, Networking, type AlertButton } from 'react-native';

// Tests the app's own code that calls packages for Android. Most other tests replace this code with
// fakes.

let mockPermission: object;
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => mockPermission,
  requestPermissionsAsync: async () => mockPermission,
}));

const mockCopied: unknown[] = [];
jest.mock('expo-clipboard', () => ({
  setStringAsync: async (...given: unknown[]) => {
    mockCopied.push(given);
    return given[0] !== 'refused';
  },
}));

let mockZone = 'America/New_York';
jest.mock('expo-localization', () => ({ getCalendars: () => [{ timeZone: mockZone }] }));

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({
    assets: [{ uri: 'file:///cache/ImagePicker/copy.jpeg', fileName: 'bill.heic', fileSize: 20e6 }],
  }),
}));
jest.mock('expo-file-system', () => ({
  File: class {
    size: number;
    constructor(uri: string) {
      this.size = uri.endsWith('/copy.jpeg') ? 3e6 : 0;
    }
  },
}));

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

let mockTellNetwork: (state: object) => void;
jest.mock('@react-native-community/netinfo', () => ({
  addEventListener: (listener: typeof mockTellNetwork) => (mockTellNetwork = listener),
}));

let mockPickDocument: () => Promise<object>;
jest.mock('expo-document-picker', () => ({ getDocumentAsync: () => mockPickDocument() }));

/**
 * Simulates only the native code of `expo-secure-store` and `expo-screen-capture`. The tests run
 * the real JavaScript of these packages.
 */
const secrets = new Map<string, string>();
let isCaptureAllowed = true;
Object.assign((globalThis as unknown as { expo: { modules: object } }).expo.modules, {
  ExpoSecureStore: {
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoScreenCapture: {
    preventScreenCapture: async () => void (isCaptureAllowed = false),
    allowScreenCapture: async () => void (isCaptureAllowed = true),
  },
});

const load = <Kit extends object>(path: string) => jest.requireActual<Kit>(path);

test('resetting a secret deletes it and keeps the others', async () => {
  const { secureStorage } = load<typeof import('./secureStorage/secureStorage.android')>(
    './secureStorage/secureStorage.android',
  );
  const [tokens, session] = ['carvolin.velmor-money', 'https://velmor.test:4000/session'];
  await secureStorage.setInternetCredentials(tokens, 'tokens', 'secret-1');
  await secureStorage.setInternetCredentials(session, 'session', 'secret-2');
  expect(await secureStorage.getInternetCredentials(tokens)).toEqual({
    username: 'tokens',
    password: 'secret-1',
  });
  await secureStorage.resetInternetCredentials(tokens);
  expect(await secureStorage.getInternetCredentials(tokens)).toBeNull();
  expect([...secrets.values()]).toEqual([expect.stringContaining('secret-2')]);
  await secureStorage.resetInternetCredentials(session);
  expect(secrets.size).toBe(0);
});

test('screenshots can be forbidden again after Android has recreated the activity', async () => {
  const { screenCapture } = load<typeof import('./screenCapture/screenCapture.android')>(
    './screenCapture/screenCapture.android',
  );
  for (const isForbidden of [true, true, false, true, false]) {
    // Before each call that forbids screenshots, simulates a new activity, in which Android allows
    // them again.
    if (isForbidden) isCaptureAllowed = true;
    await screenCapture.setForbidden(isForbidden);
    expect(isCaptureAllowed).toBe(!isForbidden);
  }
});

test.each([
  ['granted', { granted: true, canAskAgain: true }],
  ['denied', { granted: false, canAskAgain: true }],
  ['blocked', { granted: false, canAskAgain: false }],
])('the permission for push notifications is reported as %s', async (expected, answer) => {
  const { push } = load<typeof import('./push/push.android')>('./push/push.android');
  mockPermission = answer;
  expect([await push.checkPermission(), await push.requestPermission()]).toEqual([
    expected,
    expected,
  ]);
});

test('`openNotificationSettings` opens Android’s notification settings for this app', async () => {
  const { push } = load<typeof import('./push/push.android')>('./push/push.android');
  const send = jest.spyOn(Linking, 'sendIntent').mockResolvedValue();
  await push.openNotificationSettings();
  expect(send.mock.calls).toEqual([
    [
      'android.settings.APP_NOTIFICATION_SETTINGS',
      [{ key: 'android.provider.extra.APP_PACKAGE', value: applicationId }],
    ],
  ]);
});

test('a copied account number stays out of the clipboard’s history', async () => {
  const { clipboard } = load<typeof import('./clipboard/clipboard.android')>(
    './clipboard/clipboard.android',
  );
  await clipboard.setString('12345678', { isSensitive: true });
  expect(mockCopied).toEqual([['12345678', { android: { isSensitive: true } }]]);
  await expect(clipboard.setString('refused')).rejects.toThrow('refused');
});

test('a dialog returns true only when the user presses its confirm button', async () => {
  const { showKitDialog } = load<typeof import('./kitWindow/showKitDialog.android')>(
    './kitWindow/showKitDialog.android',
  );
  const ask = (answer: (buttons: AlertButton[], dismiss?: () => void) => void) => {
    jest
      .spyOn(Alert, 'alert')
      .mockImplementation((_title, _message, buttons, options) =>
        answer(buttons!, options?.onDismiss),
      );
    return showKitDialog({ title: 'Pay', message: '$5', confirmLabel: 'Pay', cancelLabel: 'No' });
  };
  const press = (label: string) => (buttons: AlertButton[]) =>
    buttons.find(({ text }) => text === label)?.onPress?.();
  expect(await ask(press('Pay'))).toBe(true);
  expect(await ask(press('No'))).toBe(false);
  expect(await ask((_, dismiss) => dismiss?.())).toBe(false);
});

test('clearing the web cookies signs the user out of the pages in web views', async () => {
  const { webCookies } = load<typeof import('./webCookies/webCookies.android')>(
    './webCookies/webCookies.android',
  );
  const clear = jest
    .spyOn(Networking, 'clearCookies')
    .mockImplementation((done: (isCleared: boolean) => void) => done(true));
  await webCookies.clear();
  expect(clear).toHaveBeenCalledTimes(1);
});

test('the key-value storage removes only the keys that it is told to remove', async () => {
  const { keyValueStorage } = load<typeof import('./keyValueStorage/keyValueStorage.android')>(
    './keyValueStorage/keyValueStorage.android',
  );
  for (const key of ['theme', 'intents', 'deposits', 'offers'])
    await keyValueStorage.setItem(key, key);
  await keyValueStorage.removeItem('intents');
  await keyValueStorage.multiRemove(['deposits', 'offers']);
  expect(await keyValueStorage.getAllKeys()).toEqual(['theme']);
});

test('a phone counts as offline only when it has no network at all', () => {
  const { network } = load<typeof import('./network/network.android')>('./network/network.android');
  const told: (boolean | null)[] = [];
  network.subscribe(({ isInternetReachable }) => told.push(isInternetReachable));
  for (const state of [
    // `NetInfo` first reports the current state. Subscribers do not receive this report, because it
    // is not a change.
    { type: 'wifi', isConnected: true, isInternetReachable: true },
    { type: 'none', isConnected: false, isInternetReachable: false },
    { type: 'unknown', isConnected: null, isInternetReachable: undefined },
    { type: 'vpn', isConnected: true, isInternetReachable: false },
    { type: 'wifi', isConnected: true, isInternetReachable: true },
  ])
    mockTellNetwork(state);
  expect(told).toEqual([false, null, null, true]);
});

test('a double tap opens the document picker once and does not fail', async () => {
  const { documentPicker } = load<typeof import('./documentPicker/documentPicker')>(
    './documentPicker/documentPicker',
  );
  const fail = (code: string) => () => Promise.reject(Object.assign(new Error('No'), { code }));
  mockPickDocument = fail('ERR_PICKING_IN_PROGRESS');
  expect(await documentPicker.pick()).toBeNull();
  mockPickDocument = fail('ERR_FAILED_TO_READ_DOCUMENT');
  await expect(documentPicker.pick()).rejects.toThrow('No');
});

test('the size of a photo is that of its compressed copy, because the app sends the copy', async () => {
  const { imagePicker } = load<typeof import('./imagePicker/imagePicker')>(
    './imagePicker/imagePicker',
  );
  expect(await imagePicker.pickPhotos()).toEqual([
    { uri: 'file:///cache/ImagePicker/copy.jpeg', name: 'bill.heic', size: 3e6 },
  ]);
});

test('`hasChanged` reports a new time zone only if its clocks show a different time', () => {
  const { timeZone } = load<typeof import('./timeZone/timeZone.android')>(
    './timeZone/timeZone.android',
  );
  const seen = ['America/New_York', 'America/Detroit', 'America/Los_Angeles'].map((zone) => {
    mockZone = zone;
    return timeZone.hasChanged();
  });
  expect(seen).toEqual([false, false, true]);
});
