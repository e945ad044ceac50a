/*
 * Tells the user that the activation worked; it passes no `onActivateLater`, so the step has no
 * link for postponing.
 */
import { SuccessCheck } from '../drawings';
import { AGENT_PRODUCT_DISPLAY_NAME, AgentStep } from './AgentStep';

export const AgentPhoneNumberSuccess = ({ onContinue }: { onContinue: () => void }) => (
  <AgentStep
    title={`You’ve successfully activated your ${AGENT_PRODUCT_DISPLAY_NAME}`}
    description="You should receive a text shortly to get things started."
    picture={<SuccessCheck />}
    pictureLabel="Success icon"
    button={{ label: 'Continue', onPress: onContinue }}
  />
);
