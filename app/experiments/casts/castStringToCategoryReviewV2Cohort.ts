/*
 * Accepts `category-review-v2_show-merchant-name`; slugs other than this one become
 * `category-review-v2_off`.
 */
import { createCohortCast } from './createCohortCast';

export const castStringToCategoryReviewV2Cohort = createCohortCast('category-review-v2', [
  'show-merchant-name',
]);

export type CategoryReviewV2Cohort = ReturnType<typeof castStringToCategoryReviewV2Cohort>;
