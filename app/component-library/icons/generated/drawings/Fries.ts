/*
 * Tapers the carton towards its base and raises three fries to different heights above the rim.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Fries = createDrawing(
  'Fries',
  'M6 11l1.3 9.1a1 1 0 0 0 1 .9h7.4a1 1 0 0 0 1-.9L18 11c-3 2-9 2-12 0zM7.5 11.8V5h3v7.5M10.5 8V3h3v9.5M13.5 6h3v5.8',
);
