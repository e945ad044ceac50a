/**
 * Queries what the users have entered. The response must be the same on every later day, whatever
 * their banks deliver.
 */
export const ENTERED = `{ viewer {
  _id name email
  organization { primaryUser { email } secondaryUser { email } secondaryInviteStatus }
  accounts(first: 50) { edges { node { id name includeInNetWorth institution { id } } } }
  balanceAlerts { edges { node { account { id } direction amount active } } }
  transactionTags { edges { node { id tagName ignoreFrom transactionCount } } }
  transactionRules { edges { node { id matchRules { v1 { transactionNameContains } } } } }
  transactions(first: 5, ltDate: "2027-02-01") { edges { node {
    id custom_name amount date note taxDeductible ignoredFrom category { id } } } }
  subscriptions(first: 5) { edges { node { id custom_name frequency manual } } }
  budgetPlan(month: "2027-01-01") {
    custom_income custom_bills budgetItems { amount transactionCategory { id label } } }
  watchListItems { id }
  financialGoalFeature { goals { name totalCentsToSave desiredAchievedDate } }
  paymentMethods { id }
} }`;
