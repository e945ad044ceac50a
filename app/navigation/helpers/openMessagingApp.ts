import { BUILD_VARIABLES } from '~/config/buildVariables';
import { externalLinks } from '~/platform/externalLinks/externalLinks';

const SAMPLE_ADDRESS = '+12025550100';

/**
 * Opens the phone's messages app with a message to the AI Companion, a chatbot. Rejects if the
 * device can't do that.
 */
export function openMessagingApp(body?: string | null): Promise<void> {
  const address = `sms:${BUILD_VARIABLES.AGENT_MESSAGING_ADDRESS ?? SAMPLE_ADDRESS}`;
  return externalLinks.openUrl(
    body == null ? address : `${address}?body=${encodeURIComponent(body)}`,
  );
}
