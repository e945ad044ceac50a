import { getSettingsDrawerLayout, SettingsDrawerRowKey } from './getSettingsDrawerLayout';
import { hasPendingTransfer, hasRunningTransfers } from './savingsTransfers';

const MIDDLE = 'ManageBudget CategoriesAndRules LinkedAccounts NotificationsAndAlerts';

test.each([
  [{ isOnboarding: true, showWidgetsInSettings: true }, 1, 'Profile HelpAndPrivacy'],
  [{}, 3, `Profile ${MIDDLE} HelpAndPrivacy`],
  [
    { shouldShowShareAccountLink: true, showAppAppearance: true },
    3,
    `Profile ShareAccount ${MIDDLE} AppAppearance HelpAndPrivacy`,
  ],
  [
    { shouldShowShareAccountLink: true, showWidgetsInSettings: true },
    3,
    `Profile ${MIDDLE} Widgets HelpAndPrivacy`,
  ],
])('with %o, the settings drawer has %i sections and ends with "%s"', (flags, sections, last) => {
  const { groupedArrays } = getSettingsDrawerLayout<string>({
    settingsDrawerRowData: SettingsDrawerRowKey,
    isOnboarding: false,
    shouldShowShareAccountLink: false,
    showWidgetsInSettings: false,
    showAppAppearance: false,
    ...flags,
  });
  expect([groupedArrays.length, groupedArrays.at(-1)?.join(' ')]).toEqual([sections, last]);
});

const PAUSED = { pausedAt: '2026-01-05' };

test.each([
  ['an active plan has no pending transfer, but will start new ones', {}, null, false, true],
  [
    'a paused plan can have a pending deposit, but starts no new transfers',
    { paused: true, hasPendingDeposit: true },
    null,
    true,
    false,
  ],
  [
    'an active plan with a pending withdrawal still starts new transfers',
    { hasPendingWithdrawal: true },
    null,
    true,
    true,
  ],
  [
    'a paused plan can have a pending transfer and start new ones if its goal is active',
    { paused: true },
    { hasPendingTransaction: true },
    true,
    true,
  ],
  ['an active plan starts new transfers even if its goal is paused', {}, PAUSED, false, true],
  [
    'a paused plan with a paused goal starts no new transfers',
    { paused: true },
    PAUSED,
    false,
    false,
  ],
])('%s', (_, plan, financialGoal, isPending, isRunning) => {
  const idle = { paused: false, hasPendingDeposit: false, hasPendingWithdrawal: false };
  const account = { savingsPlan: { ...idle, ...plan, destinationAccount: { financialGoal } } };
  expect([hasPendingTransfer(account), hasRunningTransfers(account)]).toEqual([
    isPending,
    isRunning,
  ]);
});
