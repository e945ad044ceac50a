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
])('the drawer with %o', (flags, sections, last) => {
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
  ['a running plan', {}, null, false, true],
  [
    'a paused plan with a deposit under way',
    { paused: true, hasPendingDeposit: true },
    null,
    true,
    false,
  ],
  ['a withdrawal under way', { hasPendingWithdrawal: true }, null, true, true],
  ['a paused plan whose goal runs', { paused: true }, { hasPendingTransaction: true }, true, true],
  ['a paused goal whose plan runs', {}, PAUSED, false, true],
  ['both paused', { paused: true }, PAUSED, false, false],
])('transfers of %s', (_, plan, financialGoal, isPending, isRunning) => {
  const idle = { paused: false, hasPendingDeposit: false, hasPendingWithdrawal: false };
  const account = { savingsPlan: { ...idle, ...plan, destinationAccount: { financialGoal } } };
  expect([hasPendingTransfer(account), hasRunningTransfers(account)]).toEqual([
    isPending,
    isRunning,
  ]);
});
