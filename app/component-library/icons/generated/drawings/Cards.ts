/*
 * Gives the tilted front card a full outline, while the two cards behind it show only as partial
 * edges on the right.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Cards = createDrawing(
  'Cards',
  'M3.604 7.197l7.138-3.109a.96 .96 0 0 1 1.27 .527l4.924 11.902a1 1 0 0 1-.514 1.304l-7.137 3.109a.96 .96 0 0 1-1.271-.527l-4.924-11.903a1 1 0 0 1 .514-1.304l0 .001M15 4h1a1 1 0 0 1 1 1v3.5M20 6c.264 .112 .52 .217 .768 .315a1 1 0 0 1 .53 1.311l-2.298 5.374',
);
