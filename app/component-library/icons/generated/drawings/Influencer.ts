/*
 * Shapes a camera body and puts a smile and two dot eyes where a lens would be.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Influencer = createDrawing(
  'Influencer',
  'M5 7h1a2 2 0 0 0 2-2a1 1 0 0 1 1-1h6a1 1 0 0 1 1 1a2 2 0 0 0 2 2h1a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2M9.5 15a3.5 3.5 0 0 0 5 0M15 11l.01 0M9 11l.01 0',
);
