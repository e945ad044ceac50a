import type { TextType } from '../text/TextConfig';

/** The width of the device, which determines the size of titles. */
export type TitleWidthClass = 'small' | 'medium' | 'large';

/** The sizes of the pictogram above a title, in px. */
export const pictogramConfig: Record<TitleWidthClass, { smallSize: number; largeSize: number }> = {
  small: { smallSize: 80, largeSize: 140 },
  medium: { smallSize: 100, largeSize: 160 },
  large: { smallSize: 100, largeSize: 160 },
};

export const headingStyles = {
  small: 'HeadingSmall',
  medium: 'HeadingRegular',
  large: 'HeadingLarge',
} as const satisfies Record<TitleWidthClass, TextType>;

export function getTitleWidthClass(windowWidth: number): TitleWidthClass {
  if (windowWidth <= 374) return 'small';
  return windowWidth <= 414 ? 'medium' : 'large';
}
