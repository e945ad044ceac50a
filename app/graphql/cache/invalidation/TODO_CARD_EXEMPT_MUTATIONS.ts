/** These answer with the new to-do cards themselves, or change nothing that a card could be about. */
export const TODO_CARD_EXEMPT_MUTATIONS: ReadonlySet<string> = new Set([
  'dismissTodoCard',
  'snoozeTodoCard',
  'createEventLog',
  'createFinancialEducationCenterEvent',
  'markNotificationFeedEventsRead',
  'createNewLinkToken',
  'createUpdateLinkToken',
  'plaidLinkIssueFollowed',
  'recordOfferEvent',
  'reportBadTransactionData',
  'submitExportRequest',
  'syncVelmorExperianUser',
  'updateUserUiSettings',
]);
