import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import { CreditReportVisibilityDocument } from './CreditReportVisibility.generated';

type CreditReportPage =
  | Route.HomeStack_CreditScoreAccountAge
  | Route.HomeStack_CreditScoreAccountMix
  | Route.HomeStack_CreditScoreCardUsage
  | Route.HomeStack_CreditScoreHardInquiries
  | Route.HomeStack_CreditScorePaymentHistory
  | Route.HomeStack_CreditScoreRecentEvents;

/** Opens a page of the credit report, or the report's start for users who may not see it yet. */
export async function goToCreditReportScreen(route: CreditReportPage): Promise<void> {
  const { data } = await executeGraphQLQuery(CreditReportVisibilityDocument);
  const subscription = data?.viewer?.experianSubscription;
  const mayView = subscription?.isEnrolledWithExperian && subscription.isVerifiedWithExperian;
  await navigateHomeStack(mayView ? route : Route.HomeStack_CreditReport);
}
