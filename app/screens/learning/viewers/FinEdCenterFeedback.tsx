/*
 * Asks for a thumbs up or down on an item, sends the matching event and then thanks the user in
 * place of the buttons.
 */
import { useState } from 'react';
import { BannerInline, Row } from '~/component-library';
import type { FinEdItem, ItemOpening } from '~/components/learning/FinEdItem';
import { RingButton } from './RingButton';
import { useFinEdCenterContentTrackEvent } from './useFinEdCenterContentTrackEvent';

/**
 * `||` rather than `??`, so that an empty text also falls back to the default question.
 */
export const getFeedbackText = ({ feedbackText }: FinEdItem): string =>
  feedbackText || 'Like this type of content?';

interface Props extends Pick<ItemOpening, 'item' | 'entryPoint'> {
  buttonAlignment: 'center' | 'left';
}

export function FinEdCenterFeedback({ item, entryPoint, buttonAlignment }: Props) {
  const { likedEvent, dislikedEvent } = useFinEdCenterContentTrackEvent(item, entryPoint);
  // Kept only in this component, so the buttons are back when it is mounted anew.
  const [hasVoted, setHasVoted] = useState(false);
  // Takes the function that sends the event and returns the press handler. Setting `hasVoted`
  // removes both buttons, so the user cannot vote again.
  const vote = (send: () => void) => () => {
    send();
    setHasVoted(true);
  };
  if (hasVoted)
    return (
      <BannerInline
        variant="success"
        icon="checkCircle"
        body="Thanks for your feedback!"
        accessibilityLiveRegion="polite"
      />
    );
  return (
    <Row gap={2} justifyContent={buttonAlignment === 'center' ? 'center' : 'flex-start'}>
      <RingButton icon="thumbDown" accessibilityLabel="Unlike" onPress={vote(dislikedEvent)} />
      <RingButton icon="thumbUp" accessibilityLabel="Like" onPress={vote(likedEvent)} />
    </Row>
  );
}
