import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { FinancialGoalsDeepLinkDocument } from './FinancialGoalsDeepLink.generated';

/** Returns the user with their goals, or nothing if the request fails. */
export async function getFinancialGoalsDeeplinkInfo() {
  const { data } = await executeGraphQLQuery(FinancialGoalsDeepLinkDocument);
  return data?.viewer;
}
