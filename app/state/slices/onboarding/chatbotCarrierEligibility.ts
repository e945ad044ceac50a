/*
 * Reads the `isChatbotCarrierEligible` flag from the onboarding state.
 */
import type { RootState } from '../../store/RootState';

export const chatbotCarrierEligibility = ({ onboarding }: Pick<RootState, 'onboarding'>): boolean =>
  onboarding.isChatbotCarrierEligible;
