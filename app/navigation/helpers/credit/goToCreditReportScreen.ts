import { canViewCreditReport } from '~/state/credit/canViewCreditReport';
import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import { openCreditScoreScreen } from './openCreditScoreScreen';

type CreditReportPage =
  | Route.HomeStack_CreditScoreAccountAge
  | Route.HomeStack_CreditScoreAccountMix
  | Route.HomeStack_CreditScoreCardUsage
  | Route.HomeStack_CreditScoreHardInquiries
  | Route.HomeStack_CreditScorePaymentHistory
  | Route.HomeStack_CreditScoreRecentEvents;

/**
 * Opens a page of the credit report, or the step that the user must complete first. If the service
 * does not respond, opens the report's overview.
 */
export async function goToCreditReportScreen(route: CreditReportPage): Promise<void> {
  const mayView = await canViewCreditReport();
  if (mayView === false) await openCreditScoreScreen();
  else await navigateHomeStack(mayView ? route : Route.HomeStack_CreditReport);
}
