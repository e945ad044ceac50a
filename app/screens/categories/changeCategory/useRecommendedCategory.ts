import { SettingsManageCategoriesScreen_TransactionCategoryFragmentDoc as CategoryDoc } from '~/components/categories/SettingsManageCategoriesScreen_transactionCategory.generated';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { useAbTest } from '~/experiments/useAbTest';
import { AiCategoryRecommendationDocument } from './AICategoryRecommendation.generated';

interface Transaction {
  id: string;
  category: { iconKey: string } | null;
}

/** Loads a recommended category if the transaction is uncategorized. */
export function useRecommendedCategory({ id, category }: Transaction) {
  const isOffered = useAbTest('transactionCategoryAiRecommendation');
  const hasAiRecommendedCategory = isOffered && category?.iconKey === 'other';
  const [{ data, fetching }] = useQuery({
    query: AiCategoryRecommendationDocument,
    variables: { id },
    requestPolicy: 'network-only',
    pause: !hasAiRecommendedCategory,
    // Does not set `isEssential`, because an error page would then replace the whole screen if the
    // recommendation failed to load.
  });
  const transaction = data?.transaction;
  const recommended =
    transaction?.__typename === 'Transaction' ? transaction.aiCategoryRecommendation : null;
  return {
    hasAiRecommendedCategory,
    fetchingAIRecommendation: fetching,
    aiRecommendedCategory: getFragment(CategoryDoc, recommended),
  };
}
