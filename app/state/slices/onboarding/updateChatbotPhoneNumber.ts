/*
 * Hands a phone number to the onboarding reducer, which replaces the stored one.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const updateChatbotPhoneNumber = createBoundAction<string>(
  'onboarding/UPDATE_CHATBOT_PHONE_NUMBER',
);
