/*
 * Shows a slideshow one slide at a time, with a progress bar and a close button above it. The
 * index and the measured height live here; the slides get `navigate` to move and `bodyHeight` to
 * size their card. Moving also reports progress to `useViewing`, which decides between completed
 * and abandoned.
 */
import { useState } from 'react';
import { Box, Icon, Pressable, ProgressBar, Row, SafeAreaBox } from '~/component-library';
import type { SlideshowItem } from '~/components/learning/FinEdItem';
import { useViewing, type ViewerProps } from '../useViewing';
import { FinEdCenterSlideshowComplete } from './FinEdCenterSlideshowComplete';
import { FinEdCenterSlideshowImage } from './FinEdCenterSlideshowImage';
import { FinEdCenterSlideshowQuestion } from './FinEdCenterSlideshowQuestion';
import { FinEdCenterSlideshowTitle } from './FinEdCenterSlideshowTitle';
import { FOOTER_HEIGHT, SLIDESHOW_PADDING } from './slideLayout';

/** The total space above and below the slide's buttons, in px. */
const FOOTER_SPACE = 48;

export function FinEdCenterSlideshow(props: ViewerProps<SlideshowItem>) {
  const { item: slideshow, entryPoint, close } = props;
  const { slides } = slideshow.content;
  const { reach, end } = useViewing(props, 1);
  const [index, setIndex] = useState(0);
  const [height, setHeight] = useState(0);
  const last = slides.length - 1;

  // Stays within the slides, so a step back from the first one changes nothing. `reach` must come
  // before `end`, because `end` sends the furthest progress and works just once. With three
  // slides, the second gives 1 / 2 = 0.5 and the third gives 1, which meets the threshold of 1.
  const navigate = (step: number) => {
    const next = Math.max(0, Math.min(last, index + step));
    setIndex(next);
    reach(last > 0 ? next / last : 1);
    if (next === last) end();
  };

  const renderSlide = () => {
    const slide = slides[index];
    // A measured height of 900 gives a card of 900 - 50 - 48 = 802 px.
    const shared = { slideshow, navigate, bodyHeight: height - FOOTER_HEIGHT - FOOTER_SPACE };
    if (!slide) return null;
    switch (slide.__typename) {
      case 'FinancialEducationTitleSlide':
        return <FinEdCenterSlideshowTitle slide={slide} {...shared} />;
      case 'FinancialEducationQuestionSlide':
        // The key makes React mount a new question for each index. Otherwise two questions in a
        // row would share one state, and the earlier choice would stay selected.
        return <FinEdCenterSlideshowQuestion key={index} slide={slide} {...shared} />;
      case 'FinancialEducationCompleteSlide':
        return (
          <FinEdCenterSlideshowComplete
            slide={slide}
            entryPoint={entryPoint}
            closeSlideshow={close}
            {...shared}
          />
        );
      default:
        return <FinEdCenterSlideshowImage slide={slide} {...shared} />;
    }
  };

  return (
    <SafeAreaBox flex={1} backgroundColor="qz-color-surface-subtle">
      <Row pl={3} pr={1} pv={0.5} gap={1} alignItems="center">
        <Box flex={1}>
          <ProgressBar
            progress={((index + 1) / slides.length) * 100}
            accessibilityLabel={`Slide ${index + 1} of ${slides.length}`}
          />
        </Box>
        <Pressable p={1.5} accessibilityLabel="Close Slideshow" onPress={close}>
          <Icon name="close" />
        </Pressable>
      </Row>
      <Box
        flex={1}
        ph={SLIDESHOW_PADDING}
        overflow="hidden"
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
      >
        {height > 0 && renderSlide()}
      </Box>
    </SafeAreaBox>
  );
}
