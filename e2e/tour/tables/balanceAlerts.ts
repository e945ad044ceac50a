/*
 * Maps the balance alert routes to visits that start from the link for a new alert and press the
 * part to change, except for editing, which opens a known alert by its id.
 */
import { link, open, press, type Tour } from '../steps.ts';

const newAlert = link('/link/createbalancealert');

export const tour: Tour = {
  AppModal_BalanceAlert: { hosts: 'one balance alert' },
  BalanceAlert_Create: { steps: [newAlert] },
  BalanceAlert_Edit: {
    steps: [open('AppModal_BalanceAlert', { mode: 'edit', balanceAlertId: 'alert_sam_checking' })],
  },
  BalanceAlert_SelectAccount: { steps: [newAlert, press(/^Harborview Bank/)] },
  BalanceAlert_ChooseDirection: { steps: [newAlert, press('goes below')] },
  BalanceAlert_EnterAmount: { steps: [newAlert, press('$100.00')] },
};
