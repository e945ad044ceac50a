import type { Cache } from '@urql/exchange-graphcache';
import { invalidateViewerFields } from './invalidateViewerFields';

let openReviews = 0;

/**
 * Keeps the cached list of the financial review unchanged while its screen is open, because the
 * screen loads new data itself. Call the returned function when the screen closes.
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
