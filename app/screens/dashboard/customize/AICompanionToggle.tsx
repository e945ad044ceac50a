/*
 * Shows a switch for the chat bot flag in the store. It reads the flag and writes the opposite
 * value, so it has no state of its own, and the caller decides whether it appears.
 */
import { Box, ContentRowSelectable, Pictogram } from '~/component-library';
import { setChatBotEnabled } from '~/state/slices/chatBot/setChatBotEnabled';
import { useRedux } from '~/state/store/useRedux';

export function AICompanionToggle({ isVisible }: { isVisible: boolean }) {
  const isEnabled = useRedux((state) => state.chatBot.chatBotEnabled);
  // This return must stay below the store hook, because React needs the same hooks on each render.
  if (!isVisible) return null;
  return (
    <Box color="qz-color-fill-default" borderRadius="qz-dimension-border-radius-medium">
      <ContentRowSelectable
        input="switch"
        logo={<Pictogram name="companion" size={40} />}
        label="Ask AI Companion"
        description="Add a button to access the Messages app for questions and insights about your finances."
        formProps={{
          selected: isEnabled,
          onToggle: () => setChatBotEnabled(!isEnabled),
          accessibilityLabel: 'Toggle AI Companion',
          accessibilityHint: 'Enable or disable AI Companion',
        }}
      />
    </Box>
  );
}
