/*
 * Lists the states of a protection sheet and the sheets around it. The enable and info sheets are
 * reached by opening `AppModal_FendWell` and pressing a row, while the two disable sheets take
 * their parameters, including a do-nothing callback, directly.
 */
import { nothing, open, press, see, type Tour } from '../steps.ts';

const PROTECTED = 'protected@example.com';

export const tour: Tour = {
  AppModal_FendWell: [
    {},
    { name: 'fees', user: PROTECTED, steps: [open('AppModal_FendWell'), see('Fee Refunds')] },
    { name: 'history', user: PROTECTED, params: { showHistory: true } },
    { name: 'nothing to protect', user: 'new@example.com' },
  ],
  AppModal_FendWellDisable: {
    params: { name: 'Insurance Scanner Protection', onDisable: nothing },
  },
  AppModal_FendWellDisableWithPending: { params: { onDisable: nothing } },
  AppModal_FendWellEnable: { steps: [open('AppModal_FendWell'), press('Protect Xfinity')] },
  AppModal_FendWellInfo: { steps: [open('AppModal_FendWell'), press('About Electric Saver')] },
};
