import { trackEvent } from '~/analytics/trackEvent';
import { supportChat } from '~/platform/supportChat/supportChat';

export function showSupportChat(initialMessage?: string): void {
  trackEvent('Support Show Intercom Messenger');
  if (initialMessage) supportChat.presentMessageComposer(initialMessage);
  else supportChat.present();
}

export function showSupportChatForConversation(conversationId: string): void {
  trackEvent('Support Show Intercom Messenger', { conversationId });
  supportChat.presentConversation(conversationId);
}
