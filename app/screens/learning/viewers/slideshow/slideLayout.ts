import type { Slide, SlideshowItem } from '~/components/learning/FinEdItem';

export const SLIDESHOW_PADDING = 1.5;
export const SLIDESHOW_PADDING_PXL = 12;
export const FOOTER_HEIGHT = 50;

export const isSmallSlide = (height: number): boolean => height < 500;

export interface SlideProps<Kind = Slide> {
  slide: Kind;
  slideshow: SlideshowItem;
  /** 1 opens the next slide, -1 the previous one. */
  navigate: (step: 1 | -1) => void;
  /** The height of the slide's card, in px. */
  bodyHeight: number;
}
