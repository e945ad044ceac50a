import { promptForReview } from './promptForReview';

/**
 * Asks for a store review after the user has completed something. `placement` says what, for
 * example "category_changed".
 */
export const maybePromptForReviewClick = ({ placement }: { placement: string }): Promise<void> =>
  promptForReview(null, placement);
