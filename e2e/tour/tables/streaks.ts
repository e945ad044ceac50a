/*
 * Shows one sheet in two states, the second for a new user.
 */
import { type Tour } from '../steps.ts';

const fresh = 'new@example.com';

export const tour: Tour = {
  AppModal_StreaksDetailSheet: [{}, { name: 'no streak', user: fresh }],
};
