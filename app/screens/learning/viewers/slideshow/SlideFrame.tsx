/*
 * Gives slides their common layout: a card of fixed height with a centred row of buttons below.
 * The half-image variant fills that card with a picture and a body, and hands the height and the
 * footer through.
 */
import type { ReactNode } from 'react';
import { Box, Row, type BoxProps } from '~/component-library';
import { FinEdImage } from '~/components/learning/FinEdImage';
import { FOOTER_HEIGHT, SLIDESHOW_PADDING } from './slideLayout';

interface Props extends BoxProps {
  bodyHeight: number;
  footer: ReactNode;
}

/**
 * The slide's content arrives as `children` within `card`. Since `card` is spread last, a slide
 * can also override the defaults above it, such as the background.
 */
export const SlideFrame = ({ bodyHeight, footer, ...card }: Props) => (
  <>
    <Box
      height={bodyHeight}
      overflow="hidden"
      borderRadius="qz-dimension-border-radius-large"
      backgroundColor="qz-color-fill-default"
      {...card}
    />
    <Row mt={3} minHeight={FOOTER_HEIGHT} gap={2} alignItems="center" justifyContent="center">
      {footer}
    </Row>
  </>
);

interface HalfImageProps {
  image: string;
  imageDescription: string;
  body: ReactNode;
  bodyHeight: number;
  footer: ReactNode;
}

/** A slide with a picture above its text. The picture gets the room that the text leaves. */
export const FinEdCenterHalfImageSlide = ({
  image,
  imageDescription,
  body,
  ...frame
}: HalfImageProps) => (
  <SlideFrame {...frame} p={SLIDESHOW_PADDING} justifyContent="space-between">
    <FinEdImage src={image} description={imageDescription} flexGrow={1} minHeight={100} />
    <Box flexShrink={1} p={SLIDESHOW_PADDING}>
      {body}
    </Box>
  </SlideFrame>
);
