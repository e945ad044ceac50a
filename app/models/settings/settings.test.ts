/*
 * Tests which rows the settings drawer shows for different flags, and when a savings plan has
 * pending or running transfers. Each case lists only the values that matter to it, and the test
 * bodies fill in the rest with flags that are off and a plan that is idle.
 */
import { getSettingsDrawerLayout, SettingsDrawerRowKey } from './getSettingsDrawerLayout';
import { hasPendingTransfer, hasRunningTransfers } from './savingsTransfers';

const MIDDLE = 'ManageBudget CategoriesAndRules LinkedAccounts NotificationsAndAlerts';

// The last case also asks for the share row, but widgets take precedence, so `ShareAccount` is
// missing from its expected text.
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
  // The enum doubles as row data, because each of its values equals its key. The sections then
  // contain key names that can be compared as one string.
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

/**
 * Only the presence of a date marks the goal as paused. The code does not compare it with today.
 */
const PAUSED = { pausedAt: '2026-01-05' };

// The two booleans that end each case are the expected results for pending and running transfers,
// in that order.
test.each([
  ['that is active will start transfers, even if none is pending', {}, null, false, true],
  [
    'that is paused can have a pending deposit, but starts no new transfers',
    { paused: true, hasPendingDeposit: true },
    null,
    true,
    false,
  ],
  [
    'that is active still starts new transfers while a withdrawal is pending',
    { hasPendingWithdrawal: true },
    null,
    true,
    true,
  ],
  [
    'that is paused can still have and start transfers if its goal is active',
    { paused: true },
    { hasPendingTransaction: true },
    true,
    true,
  ],
  ['that is active starts new transfers even if its goal is paused', {}, PAUSED, false, true],
  [
    'starts no new transfers if both the plan and its goal are paused',
    { paused: true },
    PAUSED,
    false,
    false,
  ],
])('a savings plan %s', (_, plan, financialGoal, isPending, isRunning) => {
  // Spread before the case's own values, so that a plan is active unless the case pauses it.
  const idle = { paused: false, hasPendingDeposit: false, hasPendingWithdrawal: false };
  const account = { savingsPlan: { ...idle, ...plan, destinationAccount: { financialGoal } } };
  expect([hasPendingTransfer(account), hasRunningTransfers(account)]).toEqual([
    isPending,
    isRunning,
  ]);
});
