/*
 * Builds the rows that the settings drawer can offer, keyed by `SettingsDrawerRowKey`, and leaves
 * the choice and order of visible rows to the caller. `row` supplies the common shape and a press
 * handler that closes the drawer before the action runs. Entries that need more spread its result
 * and add or replace fields. The handlers close over the inputs, so a tap works with the values of
 * the render that created it.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { BadgeProps, IconName } from '~/component-library';
import { getReferAFriendRowConfig } from '~/models/settings/getReferAFriendRowConfig';
import type { SettingsDrawerRowKey } from '~/models/settings/getSettingsDrawerLayout';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { setIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { closeSettingsDrawer } from '~/navigation/helpers/settingsDrawer';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';

/**
 * When `badge` is set, the drawer draws it in place of the plain `icon`.
 */
export interface SettingsRow {
  text: string;
  accessibilityLabel: string;
  icon: IconName;
  eventName: string;
  onPress: () => void;
  description?: string | undefined;
  badge?: Pick<BadgeProps, 'label' | 'iconProps' | 'showBadge'> | undefined;
}

interface Inputs {
  /**
   * Null means that the answer is not known yet. It goes on to `navigateToManageBudget` unchanged,
   * so don't turn it into false here.
   */
  isBudgetSetUp: boolean | null;
  dataSharingPreferences: string[];
  email: string;
  isScrambled: boolean;
  showSupportChat: () => void;
  newReferralButtonVariant: string;
}

/**
 * Uses `text` for the accessibility label and the event name too. `row('Profile', ...)` is
 * therefore tracked as `Profile`, and a new wording also changes the name in analytics unless the
 * entry overrides `eventName`.
 */
const row = (text: string, icon: IconName, action: () => unknown): SettingsRow => ({
  text,
  icon,
  accessibilityLabel: text,
  eventName: text,
  // Starts to close the drawer and runs the action without waiting for the close to finish. The
  // action's result is ignored, so it may return a promise or nothing.
  onPress() {
    void closeSettingsDrawer();
    action();
  },
});

export function useSettingsDrawerRowData(
  inputs: Inputs,
): Record<SettingsDrawerRowKey, SettingsRow> {
  // `dataSharingPreferences` and `email` also travel to the help screen as route parameters. They
  // are a snapshot from the time of the tap, which that screen uses until its own query has a
  // viewer.
  const { isBudgetSetUp, dataSharingPreferences, email, isScrambled } = inputs;
  // `useDismissedValue` is a hook, although it stands among the arguments. It must stay an
  // unconditional call, outside the press handlers.
  const referral = getReferAFriendRowConfig(
    inputs.newReferralButtonVariant,
    useDismissedValue('referralGiftBadge'),
  );
  // Where an entry spreads `row(...)`, the order decides which value wins. `...referral` comes
  // last, so its fields replace the defaults of the same name, such as the `gift` icon.
  return {
    ReferAFriend: {
      ...row(referral.text, 'gift', () => {
        // Uses the same key that `useDismissedValue` reads above, so opening the referral modal
        // from this row also dismisses the badge.
        dismiss('referralGiftBadge');
        return openModal(Route.AppModal_VelmorMoneyReferralsFork);
      }),
      ...referral,
    },
    Chat: row('Chat with us', 'questionAnswer', () => inputs.showSupportChat()),
    ScrambleMyData: {
      ...row('Demo Mode', 'visibilityOff', () => {
        // The event name depends on the state before the switch: with `isScrambled` true, the tap
        // sends `Data Unscrambled` and then sets the state to false.
        trackEvent(isScrambled ? 'Data Unscrambled' : 'Data Scrambled');
        setIsScrambled(!isScrambled);
      }),
      description: isScrambled ? 'On. Press to show your own amounts' : undefined,
    },
    Profile: row('Profile', 'personOutline', () =>
      navigateHomeStack(Route.HomeStack_SettingsProfile),
    ),
    ShareAccount: row('Share Account', 'personAdd', () => openModal(Route.AppModal_AccountSharing)),
    ManageBudget: row('Manage Budget', 'budget', () =>
      navigateToManageBudget({ isBudgetSetUp, entryPoint: BudgetEntryPoint.settings }),
    ),
    CategoriesAndRules: row('Categories, Rules & Tags', 'customizeDashboard', () =>
      navigateHomeStack(Route.HomeStack_SettingsCategoriesAndTransactionRules, {
        mode: 'categories',
      }),
    ),
    LinkedAccounts: row('Linked Accounts', 'accountBalance', () =>
      navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts),
    ),
    NotificationsAndAlerts: row('Notifications & Alerts', 'notifications', () =>
      openModal(Route.AppModal_SettingsNotifications),
    ),
    AppAppearance: row('App Appearance', 'paint', () =>
      navigateHomeStack(Route.HomeStack_SettingsAppAppearance),
    ),
    Widgets: row('Widgets', 'widgets', () => openModal(Route.AppModal_WidgetSplash)),
    HelpAndPrivacy: row('Help & Privacy', 'helpOutline', () =>
      navigateHomeStack(Route.HomeStack_SettingsHelp, {
        dataSharingPreferences,
        email,
        shouldShowCanny: true,
      }),
    ),
  };
}
