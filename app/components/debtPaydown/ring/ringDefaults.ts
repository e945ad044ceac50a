/**
 * Holds the ring's fallback values. Two of them scale with the stroke: a width of 10 gives a badge
 * of 20 with a border of 2.
 */
export const DEFAULT_RING_COLOR = 'qz-color-data-primary';
export const DEFAULT_TRACK_COLOR = 'qz-color-fill-track';
export const DEFAULT_RING_STROKE = 'round';
export const DEFAULT_ICON_PADDING = 4;

export const getDefaultIconSize = (strokeWidth: number): number => strokeWidth * 2;
export const getDefaultIconBorderWidth = (strokeWidth: number): number => strokeWidth / 5;
