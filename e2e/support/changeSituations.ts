import type { DatabaseSync } from 'node:sqlite';

export type Fields = Record<string, unknown>;

/** A mutation that was tried, with its result and the queries that show its effect. */
export interface Change {
  variables: Fields;
  reply: { data?: Fields | null; errors?: readonly { message: string }[] | undefined };
  /** The size of the changed data in bytes, or -1 if the mutation was refused. */
  size: number;
  /**
   * The results of queries before and after the mutation. Includes all results that have changed,
   * and those of the queries in `OPEN_SCREENS`. `document` is the query's index in the test's list
   * of documents.
   */
  answers: { document: number; variables: Fields; before: Fields; after: Fields }[];
}

interface Situation {
  /** The sample user who sends the mutation. Defaults to `sam`. */
  as?: string;
  /** A mutation that has to run first. */
  after?: string;
  /** Set this if the mutation needs a partner who shares the household and has linked a bank. */
  isShared?: true;
  /**
   * Values for arguments that the test cannot guess. Each key consists of the input's type and a
   * field, such as `InviteToOrganizationInput.email`.
   */
  given?: (db: DatabaseSync) => Fields;
}

/**
 * The queries of screens that stay open behind the current one. After a mutation, these screens
 * reload outdated data at once.
 */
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

/**
 * The conditions under which a mutation changes some data. Lists only mutations for which the user
 * `sam` and generated arguments are not enough.
 */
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

/**
 * Mutations that the test skips, because they only record something or need another company's page.
 */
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
