import { promptForReview } from './promptForReview';

/**
 * Asks for a store review after the user has completed something. `placement` names what that was.
 */
export const maybePromptForReviewClick = ({ placement }: { placement: string }): Promise<void> =>
  promptForReview(null, placement);
