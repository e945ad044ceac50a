/*
 * Opens the weekly snapshot in an alert and, for a week not yet reviewed, offers to record the
 * review. Recording saves the progress first, and only then tracks the event and shows a toast.
 * The review's status decides whether the saved progress can also complete the challenge.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import { type ChallengeStatus, REVIEWS_NEEDED } from '~/models/challenges/Challenge';
import type { ReviewRow } from '~/models/challenges/reviews';
import { advanceChallenge } from '~/mutations/challenges/advanceChallenge';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import type { SnapshotWeek } from './useWeeklyReviewData';
import { WeeklySnapshotContent } from './WeeklySnapshotContent';

interface Review extends SnapshotWeek {
  id: string;
  /**
   * Only the reviewed flag is needed here, to choose between the Done button and the one that
   * records the review.
   */
  row: Pick<ReviewRow, 'reviewed'>;
  status: ChallengeStatus;
}

const TELL_US_MORE = {
  label: 'Tell us more',
  onPress: () => openModal(Route.AppModal_ChallengesFeedbackWeeklySnapshot),
};

async function markReviewed({ id, index, status }: Review): Promise<void> {
  // The index counts from zero but the saved number from one, so index 1 is stored as 2 reviews.
  const week = index + 1;
  // A failed challenge still saves the review and tracks the event, but it can't become completed
  // and gets no success toast.
  const counts = status !== 'failed';
  // Compares for equality, so the completed status is sent only with the review that reaches the
  // needed number exactly.
  const completes = counts && week === REVIEWS_NEEDED;
  try {
    await advanceChallenge(id, {
      data: { reviews: week },
      ...(completes && { status: 'completed' }),
    });
  } catch {
    Toast.show({
      variant: 'warning',
      description: 'Something went wrong. Please try again later.',
    });
    // Stops before the event, so a review that wasn't saved isn't tracked as done.
    return;
  }
  trackEvent('Weekly Download Reviewed', { week });
  if (!counts) return;
  Toast.show({
    variant: 'success',
    description: completes ? 'Challenge complete!' : 'Woohoo! One week down, one to go',
    action: { actionType: 'button', button: TELL_US_MORE },
  });
}

export function showWeeklyReview(review: Review): void {
  void showAlert({
    title: 'Weekly Snapshot',
    message: <WeeklySnapshotContent startDate={review.startDate} index={review.index} />,
    buttons: [
      review.row.reviewed
        ? { text: 'Done', variant: 'primary' }
        : {
            text: 'Mark as reviewed',
            variant: 'primary',

            onPress: () => markReviewed(review),
          },
      {
        text: 'Learn more',
        variant: 'secondary',
        onPress: () => jumpToHomeScreen(Route.Home_Spending),
      },
    ],
  });
}
