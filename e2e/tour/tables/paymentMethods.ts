/*
 * Maps two payment screens to the steps that show them, both starting from the same link.
 */
import { link, press, type Tour } from '../steps.ts';

const payments = link('/link/selectpaymentmethod');

export const tour: Tour = {
  AppModal_PaymentSelector: { hosts: 'the payment methods' },
  PaymentSelector_Main: { steps: [payments] },
  PaymentSelector_AddPayment: { steps: [payments, press('+ Add new card')] },
};
