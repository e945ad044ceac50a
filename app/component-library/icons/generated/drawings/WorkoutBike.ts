/*
 * Draws an exercise bike with one large wheel, standing on a floor line.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const WorkoutBike = createDrawing(
  'WorkoutBike',
  'M4 15a4 4 0 1 0 8 0a4 4 0 1 0-8 0M8 15h6.5M8 15L6.5 6H10M14 6h5M16.5 6l-2 9l2.5 6M8 19v2M4 21h16',
);
