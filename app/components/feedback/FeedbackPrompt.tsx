import { useState } from 'react';
import type { SpacingProps } from '~/component-library';
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';
import type { FaceName } from './feedbackConstants';
import { FeedbackPromptUI } from './FeedbackPromptUI';
import { submitFace, tellSupportChat } from './submitFace';

interface Props extends SpacingProps {
  featureIdentifier: string;
  featureName: string;
  /** The question above the emoji. Defaults to "How are you liking …?" with the `featureName`. */
  title?: string | undefined;
}

const WHOLE_APP = 'carvolin';

/** Lets the user rate a feature with one tap, within the feature's screen. */
export function FeedbackPrompt({ featureIdentifier, title, ...rest }: Props) {
  const [feedbackGiven, setFeedbackGiven] = useState(false);

  const rate = (face: FaceName) => {
    const isPositive = submitFace(face, featureIdentifier);
    setFeedbackGiven(true);
    const suffix = featureIdentifier === WHOLE_APP ? '' : `_${featureIdentifier}`;
    tellSupportChat(`emoji_feedback_face${suffix}`, face);
    if (!isPositive) showSupportChat();
  };

  return (
    <FeedbackPromptUI
      {...rest}
      title={title ?? null}
      feedbackGiven={feedbackGiven}
      onFacePress={rate}
    />
  );
}
