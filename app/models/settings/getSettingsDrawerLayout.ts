/**
 * Chooses which rows the settings drawer shows and how they are divided into sections. The caller
 * supplies a row for every key, even for those that stay hidden, and the layout works with keys
 * until the last step swaps in the caller's rows. During onboarding there is one short section,
 * whatever the other flags say.
 */
export enum SettingsDrawerRowKey {
  ReferAFriend = 'ReferAFriend',
  Chat = 'Chat',
  ScrambleMyData = 'ScrambleMyData',
  Profile = 'Profile',
  ShareAccount = 'ShareAccount',
  ManageBudget = 'ManageBudget',
  CategoriesAndRules = 'CategoriesAndRules',
  LinkedAccounts = 'LinkedAccounts',
  NotificationsAndAlerts = 'NotificationsAndAlerts',
  AppAppearance = 'AppAppearance',
  Widgets = 'Widgets',
  HelpAndPrivacy = 'HelpAndPrivacy',
}

interface Options<Row> {
  settingsDrawerRowData: Record<SettingsDrawerRowKey, Row>;
  isOnboarding: boolean;
  shouldShowShareAccountLink: boolean;
  showWidgetsInSettings: boolean;
  showAppAppearance: boolean;
}

const Key = SettingsDrawerRowKey;

export function getSettingsDrawerLayout<Row>(options: Options<Row>): { groupedArrays: Row[][] } {
  const { settingsDrawerRowData: rows, showWidgetsInSettings: hasWidgets } = options;
  const sections = options.isOnboarding
    ? [[Key.Profile, Key.HelpAndPrivacy]]
    : [
        [Key.ReferAFriend],
        [Key.Chat, Key.ScrambleMyData],
        [
          Key.Profile,
          options.shouldShowShareAccountLink && !hasWidgets && Key.ShareAccount,
          Key.ManageBudget,
          Key.CategoriesAndRules,
          Key.LinkedAccounts,
          Key.NotificationsAndAlerts,
          options.showAppAppearance && Key.AppAppearance,
          hasWidgets && Key.Widgets,
          Key.HelpAndPrivacy,
        ],
      ];
  // A condition that fails leaves `false` among the keys. It turns into an empty array here, which
  // `flatMap` removes, so hidden rows leave no gap.
  return { groupedArrays: sections.map((keys) => keys.flatMap((key) => (key ? [rows[key]] : []))) };
}
