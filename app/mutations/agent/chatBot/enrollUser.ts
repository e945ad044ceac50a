/*
 * Sends the mutation that enrolls a user in the chat bot.
 */
import { createMutation } from '~/graphql/createMutation';
import { ChatBotEnrollUserDocument } from './ChatBotEnrollUser.generated';

export const enrollUser = createMutation(() => ChatBotEnrollUserDocument);
