import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import { canViewCreditReport } from './canViewCreditReport';

type CreditReportPage =
  | Route.HomeStack_CreditScoreAccountAge
  | Route.HomeStack_CreditScoreAccountMix
  | Route.HomeStack_CreditScoreCardUsage
  | Route.HomeStack_CreditScoreHardInquiries
  | Route.HomeStack_CreditScorePaymentHistory
  | Route.HomeStack_CreditScoreRecentEvents;

/** Opens a page of the credit report, or the report's start for users who may not see it yet. */
export async function goToCreditReportScreen(route: CreditReportPage): Promise<void> {
  const mayView = await canViewCreditReport();
  await navigateHomeStack(mayView ? route : Route.HomeStack_CreditReport);
}
