import type { Tour } from '../steps.ts';

export const tour: Tour = {
  Home_Dashboard: {},
};
