/*
 * Draws the closing slide of a slideshow: a picture, a heading and the feedback controls in a
 * bordered card, with the slide's action button below. The room left for the card decides how the
 * picture is sized, and the button receives the function that closes the slideshow.
 */
import { Box, Text } from '~/component-library';
import { FinEdImage } from '~/components/learning/FinEdImage';
import type { ItemOpening } from '~/components/learning/FinEdItem';
import { ActionButton } from '../ActionButton';
import { FinEdCenterFeedback, getFeedbackText } from '../FinEdCenterFeedback';
import { MarkdownContent } from '../markdown/MarkdownContent';
import { SlideFrame } from './SlideFrame';
import { isSmallSlide, SLIDESHOW_PADDING, type SlideProps } from './slideLayout';

/**
 * Leaves out `navigate`, since this slide offers no step to another one.
 */
interface Props extends Omit<SlideProps, 'navigate'>, Pick<ItemOpening, 'entryPoint'> {
  closeSlideshow: () => void;
}

/**
 * Used for cards under 500 px, so that the text keeps its room. From 500 px on, the picture grows
 * into the free space instead.
 */
const SMALL_PICTURE = { m: 2, width: 100, height: 100 };

export const FinEdCenterSlideshowComplete = ({
  slide,
  slideshow,
  entryPoint,
  closeSlideshow,
  bodyHeight,
}: Props) => (
  <SlideFrame
    bodyHeight={bodyHeight}
    b={2}
    borderColor="qz-color-border-bold"
    justifyContent="space-between"
    p={SLIDESHOW_PADDING}
    footer={
      <ActionButton action={slide.action} label="Let's go!" width="wide" close={closeSlideshow} />
    }
  >
    <FinEdImage {...slide.image} {...(isSmallSlide(bodyHeight) ? SMALL_PICTURE : { flex: 1 })} />
    <Box p={SLIDESHOW_PADDING} pt={3} gap={1}>
      <Text.FinEdHeadingXXLarge accessibilityRole="header">
        <MarkdownContent content={slide.heading ?? ''} inline />
      </Text.FinEdHeadingXXLarge>
      <Text.ParagraphXLarge color="qz-color-text-subtle">
        {getFeedbackText(slideshow)}
      </Text.ParagraphXLarge>
      <Box mt={1}>
        <FinEdCenterFeedback item={slideshow} entryPoint={entryPoint} buttonAlignment="left" />
      </Box>
    </Box>
  </SlideFrame>
);
