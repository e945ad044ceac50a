/*
 * Pairs a clipboard with two list dots and a tick; each dot is a horizontal segment only 0.01
 * long.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const BulkEditExperiment = createDrawing(
  'BulkEditExperiment',
  'M9 5h-2a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-12a2 2 0 0 0-2-2h-2M9 5a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2a2 2 0 0 1-2 2h-2a2 2 0 0 1-2-2M9 14h.01M9 17h.01M12 16l1 1l3-3',
);
