/*
 * Draws a picture slide with buttons to move back and forward. With a description, the picture
 * shares the card with scrolling text; without one, it fills the card.
 */
import { useWindowDimensions } from 'react-native';
import { Box, ScrollBox } from '~/component-library';
import { FinEdImage } from '~/components/learning/FinEdImage';
import { withImageSize } from '~/models/learning/labels';
import { MarkdownContent } from '../markdown/MarkdownContent';
import { RingButton } from '../RingButton';
import { FinEdCenterHalfImageSlide, SlideFrame } from './SlideFrame';
import {
  isSmallSlide,
  SLIDESHOW_PADDING,
  SLIDESHOW_PADDING_PXL,
  type SlideProps,
} from './slideLayout';

export function FinEdCenterSlideshowImage({
  slide: { image, description },
  navigate,
  bodyHeight,
}: SlideProps) {
  // The picture is requested at a ratio of 3 to 4, in whole pixels: a window 400 wide gives 400 *
  // 12 / 9 = 533.3, cut to 533.
  const { width } = useWindowDimensions();
  const footer = (
    <>
      <RingButton icon="arrowBack" accessibilityLabel="Move Back" onPress={() => navigate(-1)} />
      <RingButton
        icon="arrowForward"
        accessibilityLabel="Move Forward"
        onPress={() => navigate(1)}
      />
    </>
  );
  // This is the text of the slide. The picture has its own description, which is passed on in both
  // layouts.
  if (!description) {
    return (
      <SlideFrame bodyHeight={bodyHeight} footer={footer} p={SLIDESHOW_PADDING}>
        <FinEdImage
          flex={1}
          src={withImageSize(image.src, width, Math.trunc((width * 12) / 9))}
          description={image.description}
          resizeMode={isSmallSlide(bodyHeight) ? 'contain' : 'stretch'}
        />
      </SlideFrame>
    );
  }
  // React reuses this component between neighbouring picture slides, so the live region lets a
  // screen reader announce the new text after a move.
  return (
    <FinEdCenterHalfImageSlide
      image={image.src}
      imageDescription={image.description}
      bodyHeight={bodyHeight}
      footer={footer}
      body={
        <ScrollBox>
          <Box gap={1.5} accessibilityLiveRegion="polite">
            <MarkdownContent content={description} />
          </Box>
          <Box height={SLIDESHOW_PADDING_PXL} />
        </ScrollBox>
      }
    />
  );
}
