import { createAction } from '@reduxjs/toolkit';

/** Only builds the action; the caller dispatches it. */
export const updateChatbotCarrierEligibility = createAction<boolean>(
  'onboarding/UPDATE_CHATBOT_CARRIER_ELIGIBILITY',
);
