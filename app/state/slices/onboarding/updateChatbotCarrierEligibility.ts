import { createAction } from '@reduxjs/toolkit';

/** Only creates the action. The caller must dispatch it. */
export const updateChatbotCarrierEligibility = createAction<boolean>(
  'onboarding/UPDATE_CHATBOT_CARRIER_ELIGIBILITY',
);
