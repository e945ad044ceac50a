/*
 * Shows the activation steps as pages that the user swipes through, and reports the current page
 * to the parent through `setActiveIndex`. The box is measured first, because the carousel needs a
 * height in pixels.
 */
import { useState } from 'react';
import { Box, ScreenTitle, ScrollBoxIfNeeded, useMediaQueries } from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';
import type { FeatureActivationStep } from './featureActivationSteps';

interface Props {
  steps: FeatureActivationStep[];
  setActiveIndex: (index: number) => void;
}

const DOTS_HEIGHT = 32;
/**
 * An upper limit: a 568 px page shows 280 px of media, a 368 px page just 184 px.
 */
const MEDIA_HEIGHT = 280;
const CENTRED = { flexGrow: 1, justifyContent: 'center' } as const;

export function FeatureActivationCarousel({ steps, setActiveIndex }: Props) {
  // Stays 0 until the first layout, which holds back the carousel. The stored value is already
  // reduced by `DOTS_HEIGHT`, so a 600 px box gives 568 px pages.
  const [height, setHeight] = useState(0);
  const { screenWidth } = useMediaQueries();

  return (
    <Box
      flex={1}
      overflow="hidden"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height - DOTS_HEIGHT)}
    >
      {height > 0 && (
        <PagedCarousel
          data={steps}
          keyExtractor={(step) => step.screenEventProperty}
          width={screenWidth}
          height={height}
          accessibilityLabel="About Financial Goals"
          onSnapToItem={setActiveIndex}
          renderItem={({ item: { media, title, description } }) => (
            <ScrollBoxIfNeeded flexGrow={1} contentContainerStyle={CENTRED}>
              <Box mh={3} height={Math.min(MEDIA_HEIGHT, Math.round(height / 2))}>
                {media}
              </Box>
              <ScreenTitle m={3} align="center" title={title} description={description} />
            </ScrollBoxIfNeeded>
          )}
        />
      )}
    </Box>
  );
}
