/*
 * Outlines a tapering glass in one stroke that ends back at its start (9,21), then adds the fill
 * line at y=8.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Beer = createDrawing(
  'Beer',
  'M9 21h6a1 1 0 0 0 1-1v-3.625c0-1.397 .29-2.775 .845-4.025l.31-.7c.556-1.25 .845-2.253 .845-3.65v-4a1 1 0 0 0-1-1h-10a1 1 0 0 0-1 1v4c0 1.397 .29 2.4 .845 3.65l.31 .7a9.931 9.931 0 0 1 .845 4.025v3.625a1 1 0 0 0 1 1M6 8h12',
);
