/*
 * Notches both sides of the ticket between y=10 and y=14 and marks a dashed tear line at x=15.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const EntertainmentRec = createDrawing(
  'EntertainmentRec',
  'M15 5l0 2M15 11l0 2M15 17l0 2M5 5h14a2 2 0 0 1 2 2v3a2 2 0 0 0 0 4v3a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-3a2 2 0 0 0 0-4v-3a2 2 0 0 1 2-2',
);
