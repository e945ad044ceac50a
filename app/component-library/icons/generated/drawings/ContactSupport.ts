/*
 * Cuts the speech bubble open at the lower right for a question mark, which LiveHelp draws with
 * identical subpaths.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const ContactSupport = createDrawing(
  'ContactSupport',
  'M8 9h8M8 13h6M14 18h-1l-5 3v-3h-2a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.5M19 22v.01M19 19a2.003 2.003 0 0 0 .914-3.782a1.98 1.98 0 0 0-2.414 .483',
);
