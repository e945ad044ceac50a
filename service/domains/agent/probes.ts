import type { Probes } from '../../domain.ts';

export default {
  // The verified number of the sample user sam.
  values: { 'ChatBotEnrollUserInput.mobilePhoneNumber': '+16085550177' },
} satisfies Probes;
