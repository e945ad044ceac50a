export enum SpendLimitEntryPoint {
  inApp = 'inApp',
  spendLimitEditor = 'spendLimitEditor',
  spendTabEnableButton = 'spendTabEnableButton',
  dashboardEnableButton = 'dashboardEnableButton',
}

/** The `placement` of events and of a saved limit. */
export const SpendLimitEntryPointLabels: Record<SpendLimitEntryPoint, string> = {
  inApp: 'Spend Limit In-App Activation Flow',
  spendLimitEditor: 'Spend Limit Editor',
  spendTabEnableButton: 'Spend Tab Enable Button',
  dashboardEnableButton: 'Dashboard Enable Button',
};
