/*
 * Forms a calendar with two binding rings, a header line at y=11 and one marked day.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Event = createDrawing(
  'Event',
  'M4 7a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-12a2 2 0 0 1-2-2l0-12M16 3l0 4M8 3l0 4M4 11l16 0M8 15h2v2h-2l0-2',
);
