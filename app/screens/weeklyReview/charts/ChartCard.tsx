/*
 * Frames a chart in a story card and tells it how wide to draw. The children are a function
 * because the width depends on the screen: 390 leaves 310 for the chart.
 */
import type { ReactNode } from 'react';
import { Box, useMediaQueries } from '~/component-library';
import { StoryCard } from '../frame/StoryCard';

const BESIDE_CHART = 80;

export function ChartCard({
  title,
  children,
}: {
  title: string;
  children: (width: number) => ReactNode;
}) {
  const width = useMediaQueries().screenWidth - BESIDE_CHART;
  return (
    <StoryCard title={title}>
      <Box mt={1.5} mb={3} width={width} alignSelf="center">
        {children(width)}
      </Box>
    </StoryCard>
  );
}
