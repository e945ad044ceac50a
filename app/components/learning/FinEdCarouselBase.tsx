import type { ReactNode, Ref } from 'react';
import type { HostInstance } from 'react-native';
import { Box, Row, SafeAreaBox, ScrollBox } from '~/component-library';
import { FinEdCarouselHeader, FinEdCarouselHeaderWithLink } from './FinEdCarouselHeader';
import { useCarouselScrollTracking } from './useTrackScrollEvent';

interface Props<Section> {
  /** The carousel's name in analytics. */
  name: string;
  entryPoint: string;
  content: readonly Section[];
  renderSection: (section: Section, index: number) => ReactNode;
  title: string;
  linkLabel?: string | undefined;
  onLinkPress?: (() => void) | undefined;
  cardRef?: Ref<HostInstance> | undefined;
  gap?: number;
  /** In px. */
  snapToInterval?: number;
  /** How far the user must scroll before the app sends an analytics event, in px. */
  countedDistance?: number;
}

/**
 * A carousel with a title. It scrolls from edge to edge, and leaves space for the shadows of its
 * cards.
 */
export function FinEdCarouselBase<Section>(props: Props<Section>) {
  const { name, entryPoint, content, renderSection, title, linkLabel, onLinkPress } = props;
  const { cardRef, gap = 2, snapToInterval, countedDistance = 280 } = props;
  const onScroll = useCarouselScrollTracking(countedDistance, entryPoint, name);
  return (
    <Box ref={cardRef} collapsable={false}>
      {linkLabel && onLinkPress ? (
        <FinEdCarouselHeaderWithLink
          title={title}
          linkLabel={linkLabel}
          onLinkPress={onLinkPress}
        />
      ) : (
        <FinEdCarouselHeader title={title} />
      )}
      <ScrollBox
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        snapToInterval={snapToInterval}
        decelerationRate={snapToInterval ? 'fast' : 'normal'}
        onScroll={onScroll}
      >
        <SafeAreaBox edges={['left', 'right']}>
          <Row gap={gap} ph={2} pv={1.5}>
            {content.map(renderSection)}
          </Row>
        </SafeAreaBox>
      </ScrollBox>
    </Box>
  );
}
