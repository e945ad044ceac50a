import type { Cache } from '@urql/exchange-graphcache';
import { invalidateViewerFields } from './invalidateViewerFields';

let openReviews = 0;

/**
 * Keeps the financial review's list unchanged while the user swipes through its cards. The review
 * loads new data itself. Returns a function that allows changes to the list again.
 */
export function holdFinancialReview(): () => void {
  openReviews += 1;
  return () => {
    openReviews -= 1;
  };
}

export function invalidateFinancialReview(cache: Cache): void {
  if (openReviews === 0) invalidateViewerFields(cache, new Set(['financialReview']));
}
