/*
 * Ends both sides of the folded-corner page at y=12 so the letters C, S and V fit below it.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ExportCsv = createDrawing(
  'ExportCsv',
  'M14 3v4a1 1 0 0 0 1 1h4M5 12v-7a2 2 0 0 1 2-2h7l5 5v4M7 16.5a1.5 1.5 0 0 0-3 0v3a1.5 1.5 0 0 0 3 0M10 20.25c0 .414 .336 .75 .75 .75h1.25a1 1 0 0 0 1-1v-1a1 1 0 0 0-1-1h-1a1 1 0 0 1-1-1v-1a1 1 0 0 1 1-1h1.25a.75 .75 0 0 1 .75 .75M16 15l2 6l2-6',
);
