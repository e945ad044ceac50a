/**
 * Mutations that do not make the to-do cards stale. They return the new cards themselves, or change
 * nothing that affects a card.
 */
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
