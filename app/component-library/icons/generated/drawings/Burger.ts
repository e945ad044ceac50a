/*
 * Layers a domed top bun, a filling line at y=12 and a rounded bottom bun.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Burger = createDrawing(
  'Burger',
  'M4 15h16a4 4 0 0 1-4 4h-8a4 4 0 0 1-4-4M12 4c3.783 0 6.953 2.133 7.786 5h-15.572c.833-2.867 4.003-5 7.786-5M5 12h14',
);
