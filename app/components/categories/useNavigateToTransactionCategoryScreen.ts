/*
 * Decides, at the time of the call, whether a category has enough data for its transaction screen.
 * Its fields may be null or missing, so one check both chooses between the screen and a warning
 * toast and narrows the types of the navigation params.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { navigateToTransactionCategoryV2FromNavigationHook } from '~/navigation/helpers/categories/transactionCategoryScreen';

interface Category {
  transactionCategoryId?: string | null | undefined;
  colors?: { base: string; light: string; faded: string } | null | undefined;
  title?: string | null | undefined;
  iconKey?: string | null | undefined;
  dates?: { from: string; to: string } | undefined;
  isSpending?: boolean;
}

/**
 * Returns a function that opens the transactions of a category. It shows an error if the category
 * is incomplete.
 */
export function useNavigateToTransactionCategoryScreen(category: Category) {
  // Created anew on each render, so it is not a stable dependency for an effect or a memo.
  const navigateToCategory = (): void => {
    const { transactionCategoryId, colors, title, iconKey, dates, isSpending } = category;
    // `dates` and `isSpending` are not checked here and may reach the screen as undefined.
    if (transactionCategoryId && colors && title && iconKey) {
      const params = { transactionCategoryId, colors, title, iconKey, dates, isSpending };
      void navigateToTransactionCategoryV2FromNavigationHook(params);
      return;
    }
    trackEvent('Spending Error navigating to Transaction Category screen', { is_error: true });
    Toast.show({
      variant: 'warning',
      title: 'Cannot view transactions',
      description: 'There was an error when retrieving your transactions',
    });
  };
  return { navigateToCategory };
}
