import { promptForReview } from './promptForReview';

/** Asks for a store review after the user has got something done, which `placement` names. */
export const maybePromptForReviewClick = ({ placement }: { placement: string }): Promise<void> =>
  promptForReview(null, placement);
