import type { Probes } from '../../domain.ts';

export default {
  // The verified number of the sample user `sam`, because the AI Companion refuses all other
  // numbers.
  values: { 'ChatBotEnrollUserInput.mobilePhoneNumber': '+16085550177' },
} satisfies Probes;
