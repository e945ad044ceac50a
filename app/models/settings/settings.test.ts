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
  ['an active plan', {}, null, false, true],
  [
    'a paused plan with a pending deposit',
    { paused: true, hasPendingDeposit: true },
    null,
    true,
    false,
  ],
  ['a plan with a pending withdrawal', { hasPendingWithdrawal: true }, null, true, true],
  [
    'a paused plan with an active goal that has a pending transfer',
    { paused: true },
    { hasPendingTransaction: true },
    true,
    true,
  ],
  ['an active plan with a paused goal', {}, PAUSED, false, true],
  ['a paused plan with a paused goal', { paused: true }, PAUSED, false, false],
])(
  'pending and active transfers are detected for %s',
  (_, plan, financialGoal, isPending, isRunning) => {
    const idle = { paused: false, hasPendingDeposit: false, hasPendingWithdrawal: false };
    const account = { savingsPlan: { ...idle, ...plan, destinationAccount: { financialGoal } } };
    expect([hasPendingTransfer(account), hasRunningTransfers(account)]).toEqual([
      isPending,
      isRunning,
    ]);
  },
);
