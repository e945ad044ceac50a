import type { Probes } from '../../domain.ts';

export default {
  words: { 'ToggleProtectionInput.protectionType': ['car_insurance'] },
} satisfies Probes;
