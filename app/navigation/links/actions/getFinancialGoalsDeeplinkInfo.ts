import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { FinancialGoalsDeepLinkDocument } from './FinancialGoalsDeepLink.generated';

/** The user with their goals, or nothing when they can't be had. */
export async function getFinancialGoalsDeeplinkInfo() {
  const { data } = await executeGraphQLQuery(FinancialGoalsDeepLinkDocument);
  return data?.viewer;
}
