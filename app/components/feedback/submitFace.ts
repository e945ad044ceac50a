/*
 * Handles a chosen face: tracks it, sends a positive one to the service, and asks for a store
 * rating after `heart_eyes`. The requests run in the background, so `submitFace` returns before
 * their outcome is known. Its callers use the result to decide whether to ask for a reason, and
 * report the face through `tellSupportChat` separately.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { getAppName } from '~/config/getAppName';
import { submitFeedbackV2 } from '~/mutations/feedback/submitFeedbackV2';
import { showAlert } from '~/navigation/helpers/showAlert';
import { supportChat } from '~/platform/supportChat/supportChat';
import { logger } from '~/utilities/logger/logger';
import { POSITVE_EMOJIS, type FaceName } from './feedbackConstants';
import { openAppStoreReview } from './openAppStoreReview';

function askForRating(): void {
  const appName = getAppName();
  void showAlert({
    title: 'Thanks for the feedback!',
    message: `Would you mind taking a moment to rate ${appName}? It will take just 30 seconds and help us continue to grow. Thanks!`,
    buttons: [
      {
        text: `Rate ${appName}`,
        variant: 'primary',
        shouldWait: true,
        onPress: openAppStoreReview,
      },
      { text: 'No thanks', variant: 'secondary' },
    ],
  });
}

/**
 * Handles rejections of both background requests, which no caller awaits.
 */
const logFailure = (error: unknown) => logger.error('A feedback face was not kept', { error });

export function tellSupportChat(attribute: string, face: FaceName): void {
  // The attribute's name is computed, so `emoji_feedback_face_spending` and `angry` give `{
  // emoji_feedback_face_spending: 'angry' }`.
  supportChat.updateUser({ customAttributes: { [attribute]: face } }).catch(logFailure);
}

/**
 * Submits a positive rating and returns true. Returns false for a negative rating without
 * submitting it, so that the caller can ask for the reason.
 */
export function submitFace(face: FaceName, feature: string): boolean {
  const positive = POSITVE_EMOJIS.has(face);
  trackEvent('Emoji Feedback Submitted', { face, feature, positive });
  // `smiley` is positive as well, but doesn't lead to this question.
  if (face === 'heart_eyes') askForRating();
  if (positive) {
    submitFeedbackV2({ emoji: face, feature, deviceType: 'android', message: null }).catch(
      logFailure,
    );
  }
  return positive;
}
