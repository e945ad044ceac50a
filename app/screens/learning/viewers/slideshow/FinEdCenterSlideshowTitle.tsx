/*
 * Draws the opening slide, with the picture above the title, duration and category. The title
 * belongs to the slideshow, while the picture and the button's label come from the slide.
 */
import { Box, Button, Text } from '~/component-library';
import { getDurationAndCategory } from '~/models/learning/labels';
import { MarkdownContent } from '../markdown/MarkdownContent';
import { FinEdCenterHalfImageSlide } from './SlideFrame';
import type { SlideProps } from './slideLayout';

/**
 * Just the label of the slide's action is used: pressing the button moves to the next slide.
 */
export const FinEdCenterSlideshowTitle = ({
  slide,
  slideshow,
  navigate,
  bodyHeight,
}: SlideProps) => (
  <FinEdCenterHalfImageSlide
    image={slide.image.src}
    imageDescription={slide.image.description}
    bodyHeight={bodyHeight}
    body={
      <Box pt={1} gap={1}>
        <Text.FinEdHeadingXXLarge accessibilityRole="header">
          <MarkdownContent content={slideshow.title} inline />
        </Text.FinEdHeadingXXLarge>
        <Text.Tracked weight="regular" color="qz-color-text-subtle">
          {getDurationAndCategory(slideshow)}
        </Text.Tracked>
      </Box>
    }
    footer={
      <Button width="wide" label={slide.action?.label ?? "Let's go!"} onPress={() => navigate(1)} />
    }
  />
);
