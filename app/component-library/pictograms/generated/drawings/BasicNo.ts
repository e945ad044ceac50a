/*
 * Defines a round pictogram with a cross as path data for two layers, which `createPictogram`
 * turns into a component.
 */
import { createPictogram } from '~/component-library/pictograms/createPictogram';

/**
 * The even-odd fill leaves a thin ring between the two ink circles.
 */
export const BasicNo = createPictogram('BasicNo', {
  panel: 'M12 40A28 28 0 0 1 68 40A28 28 0 0 1 12 40Z',
  ink: 'M11 40A29 29 0 0 1 69 40A29 29 0 0 1 11 40ZM13 40A27 27 0 0 1 67 40A27 27 0 0 1 13 40ZM30.71 29.29L40 38.59L49.29 29.29A1 1 0 0 1 50.71 30.71L41.41 40L50.71 49.29A1 1 0 0 1 49.29 50.71L40 41.41L30.71 50.71A1 1 0 0 1 29.29 49.29L38.59 40L29.29 30.71A1 1 0 0 1 30.71 29.29Z',
});
