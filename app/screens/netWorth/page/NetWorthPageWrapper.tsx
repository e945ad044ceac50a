/*
 * Lays out a scrolling page with a chart on top and the other content below it. The page stops
 * scrolling while the shared store holds a touch position, so that a drag along the chart does not
 * move the page as well.
 */
import type { ReactNode } from 'react';
import { Box, SafeAreaBox, ScrollBox } from '~/component-library';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';

interface Props {
  graph: ReactNode;
  content: ReactNode;
  footer?: ReactNode;
  graphShown?: boolean;
  displayLoader?: boolean;
}

const FILLING = { flexGrow: 1 };
/**
 * The later sibling would otherwise be painted over the lower part of the chart.
 */
const ABOVE = { zIndex: 1 };
const EDGES = ['bottom'] as const;

/** The chart card overlaps the upper edge of the area that contains the other content. */
export function NetWorthPageWrapper({
  graph,
  content,
  footer,
  graphShown = true,
  displayLoader = false,
}: Props) {
  const isTouched = useNetWorthTabStore((state) => state.touchedXPosition !== null);
  // The same number pulls the lower area up and pads it, so 3 units always remain below the chart:
  // 25 up and 28 of padding, or 6 and 9 without a graph.
  const overlap = graphShown ? 25 : 6;
  return (
    <ScrollBox
      flex={1}
      contentContainerStyle={FILLING}
      scrollEnabled={!isTouched}
      accessibilityState={{ busy: displayLoader }}
    >
      <Box pt={4} ph={2} style={ABOVE}>
        {graph}
      </Box>
      <Box
        flexGrow={1}
        mt={-overlap}
        pt={overlap + 3}
        ph={2}
        backgroundColor="qz-color-surface-subtle"
      >
        <SafeAreaBox edges={EDGES}>
          {content}
          {footer !== undefined && (
            <Box ph={5} pb={7}>
              {footer}
            </Box>
          )}
        </SafeAreaBox>
      </Box>
    </ScrollBox>
  );
}
