import type { DatabaseSync } from 'node:sqlite';

export type Fields = Record<string, unknown>;

/** What a mutation did. */
export interface Change {
  variables: Fields;
  reply: { data?: Fields | null; errors?: readonly { message: string }[] | undefined };
  /** How much of the data is another, in bytes; -1 when it was refused. */
  size: number;
  /**
   * The queries that are now answered in another way, and those of the open screens, by their
   * document's place in the list.
   */
  answers: { document: number; variables: Fields; before: Fields; after: Fields }[];
}

interface Situation {
  /** The sample user for whom it changes something, where that isn't sam. */
  as?: string;
  /** The mutation that has to go before. */
  after?: string;
  /** Sam shares the household with a partner, who has a bank in it. */
  isShared?: true;
  /** What no made-up value replaces, by the input's name and field. */
  given?: (db: DatabaseSync) => Fields;
}

/** They stay open beneath what the user opens, and ask again at once for what has become stale. */
export const OPEN_SCREENS = new Set([
  'DashboardQuery',
  'NetWorthSummary',
  'RecurringExpensesOfMonth',
  'SavingsBudgetExperienceContainer',
  'Spending',
  'TransactionsListPage',
  'UpcomingSubscriptionsMonitored',
]);

const idsIn = (db: DatabaseSync, table: string, condition = 'TRUE') =>
  db
    .prepare(`SELECT id FROM ${table} WHERE user_id = 'user_sam' AND ${condition} ORDER BY rowid`)
    .all()
    .map(({ id }) => id);

const admin: Situation = { as: 'admin' };
const PHONE = '(608) 555 0142';

/** What mutations need that change nothing for sam when their arguments are made up. */
export const SITUATIONS: Record<string, Situation> = {
  createAppleCardAccount: { as: 'new' },
  createDebtPaydownPlan: { after: 'deleteDebtPaydownPlan' },
  debugSyncCoreproTransactions: admin,
  deleteManualTransaction: {
    after: 'addManualTransaction',
    given: (db) => ({
      'DeleteManualTransactionInput.transactionNodeId': idsIn(db, 'transactions', 'manual = 1')[0],
    }),
  },
  dissolveOrganization: { isShared: true },
  editHYSA: { as: 'saver' },
  enrollVelmorExperianUser: { after: 'disenrollVelmorExperianUser' },
  inviteToOrganization: {
    given: () => ({ 'InviteToOrganizationInput.email': 'partner@example.com' }),
  },
  markFeesRefunded: {
    given: (db) => ({
      'MarkFeesRefundedInput.transactionNodeIds': idsIn(db, 'transactions', "type = 'fee'"),
    }),
  },
  markSubscriptionActive: { after: 'userCancelled' },
  removeExperianAccountAlias: { after: 'setExperianAccountAlias' },
  reorderWatchListItems: {
    given: (db) => ({
      'ReorderWatchListItemsInput.watchListItemIds': idsIn(db, 'watch_list_items').toReversed(),
    }),
  },
  requestCancelV3: {
    given: () => ({
      'RequestCancelV3Input.subscriptionCredentials': { login: 'sam', password: 'right' },
    }),
  },
  requestEnableAccount: { after: 'requestDisableAccount' },
  setDefaultPaymentMethod: { after: 'addStripePaymentMethod' },
  setGrowActivated: { as: 'new' },
  setSpendLimit: { as: 'limits' },
  splitTransaction: {
    given: (db) => {
      const { id, amount } = db
        .prepare(
          `SELECT id, amount FROM transactions WHERE user_id = 'user_sam' AND hidden = 0
             AND pending = 0 AND category_id = 'category_groceries' ORDER BY date DESC`,
        )
        .get() as { id: string; amount: number };
      return {
        'SplitTransactionInput.transactionNodeId': id,
        'SplitTransactionInput.splits': [{ amount: 500 }, { amount: amount - 500 }],
      };
    },
  },
  submitBillNegotiation: {
    given: () => ({
      'SubmitBillNegotiationInput.billData': {
        accountHolder: 'Sam',
        phone: PHONE,
        accountNumber: '0012345',
        accountPin: '7731',
        email: 'sam@example.com',
        address: { street: '2 Elm Place', city: 'Brooklyn', state: 'NY', zip: '11201' },
      },
    }),
  },
  unsplitTransaction: {
    after: 'splitTransaction',
    given: (db) => ({
      'UnsplitTransactionInput.transactionNodeId': idsIn(
        db,
        'transactions',
        'id IN (SELECT split_parent_id FROM transactions)',
      )[0],
    }),
  },
  updateIndividualNotificationPreference: {
    given: () => ({
      'UpdateIndividualNotificationPreferenceInput.notificationId': 'low_balance',
    }),
  },
};

/** They only record something, or need a page of a partner's. */
export const OUT_OF_REACH = new Set([
  'activateProduct',
  'addToWaitlistMutation',
  'chatBotEnrollUser',
  'completeVelmorExperianMigration',
  'createEventLog',
  'createFinancialEducationCenterEvent',
  'createHYSA',
  'createHYSAStatementsLink',
  'createNewLinkToken',
  'createUpdateLinkToken',
  'deleteFixtureData',
  'deviceAssistedCancellationCompleted',
  'deviceAssistedCancellationStarted',
  'dismissOffer',
  'followDeepLink',
  'getSearchResultsForTrellisAccount',
  'haggleraySubmitMissingInformation',
  'ignoreCreditReportDebt',
  'importAppleCardTransactions',
  'importFixtures',
  'joinCohortForTesting',
  'overrideUserContentSet',
  'plaidLinkCreate',
  'plaidLinkIssueFollowed',
  'plaidLinkUpdate',
  'recordOfferEvent',
  'requestNewMFACode',
  'requestOpenHYSA',
  'resetServerSideDismissibles',
  'resetViewedContentEvents',
  'revealHYSANumber',
  'submitBilledAfterConfirmedOption',
  'submitBillMFA',
  'submitFinancialGoalSurveyResponse',
  'submitHYSACddAnswers',
  'submitIncomeTransactions',
  'submitMissingCancellationInformation',
  'submitUserMFAPrompts',
  'submitVelmorExperianAnswers',
  'syncVelmorExperianUser',
  'toggleProtection',
  'trackBillNegotiationLoginEvent',
  'trackConsentAgreement',
  'undoRecentTransactionTagBatch',
  'updateDebtPaydownPlan',
  'validateGoalAccountHolderName',
  'verifyPhoneNumberAttempt',
  'verifyPhoneNumberConfirm',
]);
