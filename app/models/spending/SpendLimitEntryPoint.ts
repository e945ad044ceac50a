export enum SpendLimitEntryPoint {
  inApp = 'inApp',
  spendLimitEditor = 'spendLimitEditor',
  spendTabEnableButton = 'spendTabEnableButton',
  dashboardEnableButton = 'dashboardEnableButton',
}

/** The possible values of `placement` in analytics events and in a saved spending limit. */
export const SpendLimitEntryPointLabels: Record<SpendLimitEntryPoint, string> = {
  inApp: 'Spend Limit In-App Activation Flow',
  spendLimitEditor: 'Spend Limit Editor',
  spendTabEnableButton: 'Spend Tab Enable Button',
  dashboardEnableButton: 'Dashboard Enable Button',
};
