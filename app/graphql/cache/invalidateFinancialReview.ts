import type { Cache } from '@urql/exchange-graphcache';
import { invalidateViewerFields } from './invalidateViewerFields';

let openReviews = 0;

/** While cards are being swiped their list stands still. The review asks again by itself. */
export function holdFinancialReview(): () => void {
  openReviews += 1;
  return () => {
    openReviews -= 1;
  };
}

export function invalidateFinancialReview(cache: Cache): void {
  if (openReviews === 0) invalidateViewerFields(cache, new Set(['financialReview']));
}
