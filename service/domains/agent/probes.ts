import type { Probes } from '../../domain.ts';

export default {
  // The number that sam has verified.
  values: { 'ChatBotEnrollUserInput.mobilePhoneNumber': '+16085550177' },
} satisfies Probes;
