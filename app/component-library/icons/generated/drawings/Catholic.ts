/*
 * Traces a cross as one twelve-cornered outline, its arms above the middle at y=8 to 12.
 */
import { createDrawing } from '~/component-library/icons/createDrawing';

export const Catholic = createDrawing('Catholic', 'M10 21h4v-9h5v-4h-5v-5h-4v5h-5v4h5l0 9');
