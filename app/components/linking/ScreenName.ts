/**
 * Identifies the screen whose texts `NoMasterAccounts` shows.
 */
export enum ScreenName {
  Transactions,
  Recurring,
  Spending,
  SettingsMasterAccount,
}
