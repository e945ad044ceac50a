/*
 * Maps credit links to the credit screens. Links to a single part of the report, such as card
 * usage, pass a home stack route to `goToCreditReportScreen`, while recent events and the score
 * have helpers of their own.
 */
import { goToCreditReportScreen } from '~/navigation/helpers/credit/goToCreditReportScreen';
import { openCreditRecentEventsScreen } from '~/navigation/helpers/credit/openCreditRecentEventsScreen';
import { openCreditScoreScreen } from '~/navigation/helpers/credit/openCreditScoreScreen';
import { Route } from '~/navigation/helpers/Route';
import type { DeepLinkActions } from '../DeepLinkAction';

/**
 * The enrollment link and the plain report link both open the score screen. The arrow functions
 * keep the link object from reaching the helpers as an argument.
 */
export const creditActions: DeepLinkActions = {
  '/dashboard/creditReport/paymentHistory': () =>
    goToCreditReportScreen(Route.HomeStack_CreditScorePaymentHistory),
  '/dashboard/creditReport/accountAge': () =>
    goToCreditReportScreen(Route.HomeStack_CreditScoreAccountAge),
  '/dashboard/creditReport/cardUsage': () =>
    goToCreditReportScreen(Route.HomeStack_CreditScoreCardUsage),
  '/dashboard/creditReport/accountMix': () =>
    goToCreditReportScreen(Route.HomeStack_CreditScoreAccountMix),
  '/dashboard/creditReport/hardInquiries': () =>
    goToCreditReportScreen(Route.HomeStack_CreditScoreHardInquiries),
  '/dashboard/creditReport/recentEvents': () => openCreditRecentEventsScreen(),
  '/dashboard/creditReport': () => openCreditScoreScreen(),
  '/dashboard/credit-score-enroll': () => openCreditScoreScreen(),
};
