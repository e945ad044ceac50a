/*
 * Runs several small stores against a fake key-value storage and checks logout, bank-link updates,
 * the 24-hour limit of the spending gauge, the theme choice and the move of older data. Nothing in
 * the setup here resets the stores, so tests set the starting values they rely on. A log sink
 * collects the entries that some tests compare.
 */
import { DateTime } from 'luxon';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';

import { migrateLegacyStoreEntries } from './migrateLegacyStoreEntries';
import { useNetWorthTabStore } from './netWorthTab/useNetWorthTabStore';
import { getPlaidLinkMetadata } from './plaidLink/getPlaidLinkMetadata';
import { setPlaidLinkMetadata } from './plaidLink/setPlaidLinkMetadata';
import { updatePlaidLinkMetadata } from './plaidLink/updatePlaidLinkMetadata';
import { resetStoresOnLogout } from './resetStoresOnLogout';
import { setIntents } from './signupIntent/setIntents';
import { useSignupIntentStore } from './signupIntent/useSignupIntentStore';
import { selectCanEmitSpendGaugeAnalytics } from './spendLimit/selectCanEmitSpendGaugeAnalytics';
import { convertColorSchemeSetting } from './theme/convertColorSchemeSetting';
import { useThemeStore, type ColorSchemeSetting } from './theme/useThemeStore';
import { useTransactionReviewStore } from './transactionReview/useTransactionReviewStore';

let entries: LogEntry[];
let removeSink: () => void;

beforeEach(() => {
  entries = [];
  // The sink looks up `entries` on each call, so a test can assign a new array midway and still
  // receive later entries.
  removeSink = addLogSink((entry) => entries.push(entry));
});
afterEach(() => removeSink());

test('a logout deletes the user’s reasons for signing up, but keeps the color scheme', () => {
  // "fame" is not a known intent and is dropped. The function form below then receives only
  // "cancel" and "savings".
  setIntents(['cancel', 'fame', 'savings']);
  setIntents((current) => [...current, 'budget']);
  expect(useSignupIntentStore.getState().intents).toEqual(['cancel', 'savings', 'budget']);

  useThemeStore.setState({ colorScheme: 'dark-mode' });
  resetStoresOnLogout();
  expect(useSignupIntentStore.getState().intents).toEqual([]);
  expect(useThemeStore.getState().colorScheme).toBe('dark-mode');
});

test('a logout also deletes the data of a feature that was not opened since the app started', async () => {
  // Writes the entry without going through a store, so the list of entries in
  // `resetStoresOnLogout` has to cover it. The removal isn't awaited there, so the check relies on
  // the storage handling it before the later read.
  await keyValueStorage.setItem('spendingBreakdown', '{"includeBills":false}');
  resetStoresOnLogout();
  expect(await keyValueStorage.getItem('spendingBreakdown')).toBeNull();
});

test('while a user links a bank, the recorded start time stays the same', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  // Clears any earlier link, so that the next update takes its start time from the mocked clock.
  setPlaidLinkMetadata(null);
  updatePlaidLinkMetadata({ institutionName: 'First Bank' });
  // The second update computes 2000, but the stored 1000 is spread over it and wins.
  now.mockReturnValue(2000);
  updatePlaidLinkMetadata({ isNewLink: true });
  now.mockRestore();
  expect(getPlaidLinkMetadata()).toMatchObject({
    flowStartTime: 1000,
    institutionName: 'First Bank',
    isNewLink: true,
    oauthFlowId: null,
  });
});

// The clocks' offset changes between the two days: from 12:00 at -05:00 to 13:00 at -04:00 is
// exactly 24 hours, which is not yet enough. One second more is.
test.each([
  [null, true],
  ['2026-03-07T12:00:00.000-05:00', false],
  ['2026-03-07T11:59:59.000-05:00', true],
  ['2026-03-08T03:00:00.000-04:00', false],
  ['some day', true],
])(
  'the spending gauge sends at most one analytics event in 24 hours (last one: %p)',
  (sent, canEmit) => {
    const now = DateTime.fromISO('2026-03-08T13:00:00.000-04:00');
    const state = { lastTimeSpendGaugeAnalyticsSent: sent };
    expect(selectCanEmitSpendGaugeAnalytics(state, now)).toBe(canEmit);
    expect(entries).toHaveLength(sent === 'some day' ? 1 : 0);
  },
);

// A null device scheme doesn't trigger the default parameter, so the real device is not asked and
// "system" falls back to light.
test.each<[ColorSchemeSetting, 'light' | 'dark' | null, 'light' | 'dark']>([
  ['unset', 'dark', 'light'],
  ['light-mode', 'dark', 'light'],
  ['dark-mode', 'light', 'dark'],
  ['system', 'dark', 'dark'],
  ['system', null, 'light'],
])(
  'with the theme setting %p and the phone’s color scheme %p, the app uses the scheme %p',
  (setting, device, scheme) => {
    expect(convertColorSchemeSetting(setting, device)).toBe(scheme);
  },
);

test('data from an earlier version moves to the new stores only if it is valid', () => {
  useThemeStore.setState({ colorScheme: 'system' });
  useNetWorthTabStore.setState({ useEquity: false });
  entries = [];
  migrateLegacyStoreEntries({
    netWorth: { useEquity: true, hideTabBar: false },
    theme: { colorScheme: 'purple' },
    transactionReview: { lastReviewedTransactionId: 'Transaction:1' },
    signupIntent: null,
  });
  // Only `useEquity` follows the old data here; `hideTabBar` is expected to be true although the
  // old value is false.
  expect(useNetWorthTabStore.getState()).toMatchObject({ useEquity: true, hideTabBar: true });
  expect(useThemeStore.getState().colorScheme).toBe('system');
  expect(useTransactionReviewStore.getState().lastReviewedTransactionId).toBe('Transaction:1');
  // The null `signupIntent` entry must not produce a migration message, so three are expected for
  // four entries.
  const migrations = entries.filter(({ message }) => message.startsWith('['));
  expect(migrations.map(({ level, message }) => [level, message])).toEqual([
    ['info', '[netWorth to netWorthTab] Successfully migrated persisted state'],
    ['warning', '[theme to theme] Failed to validate persisted state'],
    ['info', '[transactionReview to transactionReview] Successfully migrated persisted state'],
  ]);
  expect(migrations[1]?.context).toEqual({
    issues: [{ code: 'invalid_value', path: 'colorScheme', message: expect.any(String) }],
  });
});
