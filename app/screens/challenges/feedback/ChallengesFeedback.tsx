/*
 * Asks whether the user wants more challenges. Yes goes through sendAnswer, which also thanks the
 * user and closes the modal; No leads to the form that asks for reasons. Both buttons share one
 * once wrapper.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useOnce } from '~/utilities/react/useOnce';
import { Question } from './Question';
import { sendAnswer } from './sendAnswer';

export function ChallengesFeedback({ onRequestClose }: { onRequestClose: () => void }) {
  const once = useOnce();
  const askWhy = () => {
    // The close request goes out before the next modal is opened, so it concerns this one.
    onRequestClose();
    trackEvent('Challenge Disliked');
    void openModal(Route.AppModal_ChallengesFeedbackWhyNot);
  };
  return (
    <Question
      title="Would you be up for more challenges in the future?"
      hint="We’d love your feedback."
    >
      <Box gap={1.5}>
        <Button
          label="Yes"
          onPress={() => once(() => sendAnswer(onRequestClose, 'Challenge Liked'))}
        />
        <Button label="No" variant="secondary" onPress={() => once(askWhy)} />
      </Box>
    </Question>
  );
}
