/*
 * Defines a round pictogram with a check mark, made of a filled panel and an ink layer on top of
 * it.
 */
import { createPictogram } from '~/component-library/pictograms/createPictogram';

export const BasicYes = createPictogram('BasicYes', {
  panel: 'M12 40A28 28 0 0 1 68 40A28 28 0 0 1 12 40Z',
  ink: 'M11 40A29 29 0 0 1 69 40A29 29 0 0 1 11 40ZM13 40A27 27 0 0 1 67 40A27 27 0 0 1 13 40ZM27.71 40.29L35.98 48.57L53.27 30.31A1 1 0 0 1 54.73 31.69L36.73 50.69Q36.72 50.69 36.72 50.7Q36.71 50.7 36.71 50.71A1 1 0 0 1 35.29 50.71L26.29 41.71A1 1 0 0 1 27.71 40.29Z',
});
