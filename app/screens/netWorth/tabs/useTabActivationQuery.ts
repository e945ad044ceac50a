/*
 * Reads whether net worth is activated; a missing answer gives false, so callers also need
 * `fetching`.
 */
import { useQuery } from '~/graphql/useQuery';
import { TabActivationDocument } from './NetWorthTab.generated';

export function useTabActivationQuery() {
  const [{ data, fetching }] = useQuery({ query: TabActivationDocument, isEssential: true });
  return { growActivated: data?.viewer?.attributes.growActivated ?? false, fetching };
}
