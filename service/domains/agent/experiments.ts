/*
 * Declares one onboarding experiment and the four variants it can have.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'onboarding-chatbot-beta-android': { variants: ['off', 'accounts', 'subscriptions', 'lower'] },
} satisfies Experiments;
