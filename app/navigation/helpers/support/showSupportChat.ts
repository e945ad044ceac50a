/*
 * Opens the support chat, either empty, with a prepared message or at an existing conversation.
 * Every way in tracks the same event before it calls the chat.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { supportChat } from '~/platform/supportChat/supportChat';
import type { ContentReference } from '~/platform/supportChat/types';

const SHOWN = 'Support Show Intercom Messenger';

/**
 * An empty message counts as none, here and in `present`.
 */
function track(initialMessage?: string): void {
  if (initialMessage) trackEvent(SHOWN, { initialMessage });
  else trackEvent(SHOWN);
}

function present(initialMessage?: string): void {
  if (initialMessage) supportChat.presentMessageComposer(initialMessage);
  else supportChat.present();
}

export function showSupportChat(initialMessage?: string): void {
  track(initialMessage);
  present(initialMessage);
}

export async function showSupportChatUnidentifiedUser(initialMessage?: string): Promise<void> {
  track(initialMessage);
  // The login must finish before the chat is presented. If it rejects, no chat opens, although the
  // event is already tracked.
  await supportChat.loginUnidentifiedUser();
  present(initialMessage);
}

const conversationWithConversationId = (id: string): ContentReference => ({
  type: 'CONVERSATION',
  id,
});

export function showSupportChatForConversation(conversationId: string): void {
  trackEvent(SHOWN, { conversationId });
  supportChat.presentContent(conversationWithConversationId(conversationId));
}
