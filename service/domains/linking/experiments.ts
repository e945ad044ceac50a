/*
 * Registers the bank-linking experiments, each with the variants off and on; one sets `everyone`
 * to on.
 */
import type { Experiments } from '../../domain.ts';

const onOrOff = { variants: ['off', 'on'] };

export default {
  'apple-plaid-integration': onOrOff,
  'limit-duplicate-master-accounts-with-intent-screen-march-2026': { ...onOrOff, everyone: 'on' },
  'plaid-institution-list': onOrOff,
  'unsupported-institution-swap': onOrOff,
} satisfies Experiments;
