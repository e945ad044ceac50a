import { promptForReview } from './promptForReview';

/**
 * Asks the user to review the app in the app store after they have completed an action. `placement`
 * is the name of this action, for example "category_changed".
 */
export const maybePromptForReviewClick = ({ placement }: { placement: string }): Promise<void> =>
  promptForReview(null, placement);
