/*
 * Lists the visits to the steps of a fee refund, with the bank and the user deciding what they
 * show.
 */
import { open, press, type Tour } from '../steps.ts';

/**
 * `at('harborview')` opens the modal with the id `institution_harborview`.
 */
const at = (bank: string) => open('AppModal_FeeRefunds', { institutionId: `institution_${bank}` });
const start = press('Get Started');

export const tour: Tour = {
  AppModal_FeeRefunds: { hosts: 'the steps of a refund' },
  FeeRefund_Splash: [
    { steps: [at('harborview')] },
    { name: 'no fees', user: 'new@example.com', steps: [at('harborview')] },
  ],
  FeeRefund_Script: [
    { steps: [at('harborview'), start] },
    { name: 'no phone', steps: [at('northline'), start] },
  ],
  FeeRefund_Done: { steps: [at('harborview'), start, press('Done')] },
};
