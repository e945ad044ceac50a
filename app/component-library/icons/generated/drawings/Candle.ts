/*
 * Stands a 6-unit-wide candle on y=21 and hangs a teardrop flame from (12,2).
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Candle = createDrawing(
  'Candle',
  'M9 21h6v-10a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1l0 10M12 2l1.465 1.638a2 2 0 1 1-3.015 .099l1.55-1.737',
);
