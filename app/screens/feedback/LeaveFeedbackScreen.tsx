/*
 * Collects a written comment on a feature, optionally together with an emoji chosen earlier. A
 * submitted comment carries the emoji along, while leaving without one sends the emoji alone. The
 * ref `isSubmitted` links these two paths and keeps the emoji from being sent by both.
 */
import { useEffect, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { KeyboardScrollBox, ScreenTitle, Toast } from '~/component-library';
import type { FaceName } from '~/components/feedback/feedbackConstants';
import { submitFeedbackV2 } from '~/mutations/feedback/submitFeedbackV2';
import { logger } from '~/utilities/logger/logger';
import { FeedbackInput } from './FeedbackInput';
import { sendOrAlert } from './sendOrAlert';

interface Props {
  feature: string;
  emoji?: FaceName;
  title?: string;
  description?: string;
  placeholder?: string;
  onRequestClose: () => void;
}

const DATA_PROBLEM = {
  event: 'Data Accuracy Submitted',
  toast: {
    title: 'Issue Reported',
    description: "We've sent your problem to our engineers for review. We'll get back to you soon.",
  },
};
const COMMENT = {
  event: 'Feedback Submitted',
  toast: { description: 'Thanks for your feedback!' },
};

export function LeaveFeedbackScreen({
  feature,
  emoji,
  title = "We're sorry to hear that",
  description = 'Let us know how we can improve:',
  placeholder = 'How can we improve?',
  onRequestClose,
}: Props) {
  // A ref rather than state, because the cleanup below must read the latest value without the
  // effect running again.
  const isSubmitted = useRef(false);
  // The work is in the cleanup, which runs when the screen unmounts. With no emoji there is
  // nothing to keep, and a failure is only logged because the screen is gone by then.
  useEffect(
    () => () => {
      if (isSubmitted.current || !emoji) return;
      submitFeedbackV2({ emoji, feature, deviceType: 'android', message: null }).catch(
        (error: unknown) => logger.error('A feedback face was not kept', { error }),
      );
    },
    [emoji, feature],
  );

  async function send(message: string): Promise<void> {
    if (isSubmitted.current) return;
    // Set even before the request succeeds. Otherwise, leaving the screen during the request would
    // send the emoji a second time.
    isSubmitted.current = true;
    // A failed attempt turns the flag back to false. The user can then submit again, and leaving
    // the screen still saves the emoji.
    isSubmitted.current = await sendOrAlert(
      'SubmitFeedbackV2',
      { emoji, feature, deviceType: 'android', message },
      submitFeedbackV2,
    );
    if (!isSubmitted.current) return;
    // The feature "data_accuracy" is treated as a problem report, with its own event name and
    // toast.
    const { event, toast } = feature === 'data_accuracy' ? DATA_PROBLEM : COMMENT;
    trackEvent(event);
    Toast.show({ variant: 'success', ...toast });
    onRequestClose();
  }

  return (
    <KeyboardScrollBox
      safeBottom
      flex={1}
      backgroundColor="qz-color-surface-default"
      keyboardShouldPersistTaps="handled"
    >
      <ScreenTitle m={3} title={title} description={description} />
      <FeedbackInput placeholder={placeholder} onSubmit={send} />
    </KeyboardScrollBox>
  );
}
