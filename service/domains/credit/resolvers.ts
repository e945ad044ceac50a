/*
 * Answers the GraphQL fields about credit. `User.experianSubscription` loads the subscription row,
 * and the fields below it derive their values from that row or query more data for the same user.
 * Most of the credit data is held back until the row counts as verified. Reading
 * `velmorCreditDataUrl` can also write, since it issues a report that is due.
 */
import { requirePerson, type ServiceContext } from '../../context.ts';
import type { Resolvers } from '../../schema.generated.ts';
import { alertsOf } from './alerts.ts';
import { fileUrl } from './files.ts';
import { nextScoreDate } from './monitoring.ts';
import { openQuestions, showQuestions } from './questions.ts';
import { issueReportIfDue, nextReportDate } from './report.ts';
import {
  getsReports,
  isEnrolled,
  isVerified,
  type SubscriptionRow,
  subscriptionOf,
  SUPPORT_PHONE_NUMBER,
} from './subscription.ts';

/**
 * Keyed by `identity_check`. The states "questions" and "two-rounds" have no entry, so they yield
 * no error.
 */
const QUESTION_ERRORS = new Map([
  [
    'contact-support',
    {
      code: 'CONTACT_SUPPORT',
      message: 'We can’t verify your identity online. Please call our support team at Experian.',
    },
  ],
  [
    'try-again',
    {
      code: 'TRY_AGAIN',
      message: 'We couldn’t prepare your questions. Please check your details and try again.',
    },
  ],
]);

/**
 * Both the list and the count go through here, so neither reveals alerts to an unverified user.
 */
const visibleAlerts = (context: ServiceContext, row: SubscriptionRow) =>
  isVerified(row) ? alertsOf(context) : [];

const resolvers: Resolvers = {
  User: {
    // Users who never enrolled get a row of defaults, so the fields below never receive null.
    experianSubscription: (_, __, context) => subscriptionOf(context),
    creditScoreEligibility: () => 'eligible_for_velmor_credit_score',
  },
  ExperianSubscription: {
    isEnrolledWithExperian: isEnrolled,
    isVerifiedWithExperian: isVerified,
    requiresVelmorCreditMigration: ({ source }) => source === 'experian',
    subscriptionSource: ({ source }) => source,
    supportPhoneNumber: () => SUPPORT_PHONE_NUMBER,
    nextScoreDate: (row, _, context) => (isVerified(row) ? nextScoreDate(context) : null),
    // Needs no check of its own, because `nextReportDate` returns null for users who get no
    // reports.
    nextReportDate: (_, __, context) => nextReportDate(context),
    velmorHistoricalCreditDataUrl: (row, _, context) =>
      isVerified(row) ? fileUrl(context, 'score-history.txt') : null,
    // The check must come before `issueReportIfDue`, which would treat the missing date of an
    // unverified user as due.
    velmorCreditDataUrl(row, _, context) {
      if (!getsReports(row)) return null;
      issueReportIfDue(context);
      return fileUrl(context, 'credit-report.txt');
    },
    accountAliases: (_, __, context) =>
      context.db
        .prepare('SELECT account_hash, alias FROM credit_aliases WHERE user_id = ?')
        .all(requirePerson(context)) as { account_hash: string; alias: string }[],
    // Without the `isRead` argument, all alerts count. The column holds a number, so it is
    // converted before the comparison.
    creditAlertCount: (row, { isRead }, context) =>
      visibleAlerts(context, row).filter(
        (alert) => isRead == null || Boolean(alert.is_read) === isRead,
      ).length,
    // Compares dates as text, including the given day. Without `gteDate`, every alert passes.
    creditAlerts: (row, { gteDate }, context) =>
      visibleAlerts(context, row).filter(({ date }) => date >= (gteDate ?? '')),
    // The row keeps one failure date at most, so the list has one item or none.
    creditFulfillmentFailures: ({ fulfillment_failed_at: date }) =>
      date
        ? [
            {
              date,
              originalMessage: 'Subscriber could not be matched to a consumer file',
              publicMessage:
                'Experian couldn’t deliver your credit report. Please confirm your identity again to get it.',
              warrantsReenrollment: true,
            },
          ]
        : [],
    // Null tells the client that there is nothing to verify. While verification is pending, the
    // object is returned even if no questions are open, because it also carries the error.
    velmorIdVerificationQuestions: (row) =>
      isEnrolled(row) && !isVerified(row)
        ? {
            error: QUESTION_ERRORS.get(row.identity_check ?? '') ?? null,
            questions: showQuestions(openQuestions(row)),
          }
        : null,
  },
  ExperianCreditAlert: {
    nodeId: ({ id }) => id,
    isRead: (alert) => Boolean(alert.is_read),
    displayUrl: ({ id }, _, context) => fileUrl(context, 'credit-alert.txt', id),
  },
};

export default resolvers;
