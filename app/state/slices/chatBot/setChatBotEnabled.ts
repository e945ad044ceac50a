/*
 * Turns the chat bot on or off in the store.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setChatBotEnabled = createBoundAction<boolean>('chatBot/SET_CHAT_BOT_ENABLED');
