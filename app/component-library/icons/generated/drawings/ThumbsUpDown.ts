/*
 * Draws a thumbs up at the upper left and a thumbs down at the lower right. The second is the
 * first flipped vertically and shifted right by 11.5, so edit both together.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ThumbsUpDown = createDrawing(
  'ThumbsUpDown',
  'M3.2 5.6v4.8a.6 .6 0 0 1-.6 .6h-1.2a.6 .6 0 0 1-.6-.6v-4.2a.6 .6 0 0 1 .6-.6h1.8a2.4 2.4 0 0 0 2.4-2.4v-.6a1.2 1.2 0 0 1 2.4 0v3h1.8a1.2 1.2 0 0 1 1.2 1.2l-.6 3a1.2 1.8 0 0 1-1.2 1.2h-4.2a1.8 1.8 0 0 1-1.8-1.8M14.7 17.3v-4.8a.6 .6 0 0 0-.6-.6h-1.2a.6 .6 0 0 0-.6 .6v4.2a.6 .6 0 0 0 .6 .6h1.8a2.4 2.4 0 0 1 2.4 2.4v.6a1.2 1.2 0 0 0 2.4 0v-3h1.8a1.2 1.2 0 0 0 1.2-1.2l-.6-3a1.2 1.8 0 0 0-1.2-1.2h-4.2a1.8 1.8 0 0 0-1.8 1.8',
);
