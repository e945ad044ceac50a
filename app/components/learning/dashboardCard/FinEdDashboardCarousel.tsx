/*
 * Shows learning items on the dashboard as a carousel of vertical cards. The base carousel handles
 * the header, scrolling and scroll events, and this code supplies the cards and the link to the
 * learning tab. Each card records when it comes into view, and passes its entry point and position
 * on when it is pressed.
 */
import type { Ref } from 'react';
import type { HostInstance } from 'react-native';
import { Box } from '~/component-library';
import { FIN_ED_VERTICAL_CARD_WIDTH } from '~/models/learning/vocabulary';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { FinEdCard, FinEdCardTitle } from '../FinEdCardParts';
import { FinEdCarouselBase } from '../FinEdCarouselBase';
import { FinEdDurationRow } from '../FinEdDurationRow';
import { FinEdImage } from '../FinEdImage';
import type { FinEdItem, ItemOpening } from '../FinEdItem';
import { useTrackEnteredViewport } from '../useTrackEnteredViewport';
import { ViewportTrackable } from '../ViewportTrackable';

/**
 * Also the carousel's name in analytics, so a new title changes the name in scroll events too.
 */
const TITLE = 'Learn & Dizo';

const useNavigateToLearningTab = () => () => jumpToHomeScreen(Route.Home_Learning);

/**
 * The props are the opening itself, so the card can hand them to `FinEdCard` unchanged.
 */
function FinEdDashboardCarouselCard(opening: ItemOpening) {
  const { item, entryPoint } = opening;
  const { onEnterViewport } = useTrackEnteredViewport({ itemId: item.id, entryPoint });
  // The same width is used for the card and for the viewport check, so they must change together.
  // The inner boxes grow to fill the card, and `space-between` moves the duration row to the
  // bottom when a card is taller than its content.
  return (
    <ViewportTrackable contentWidth={FIN_ED_VERTICAL_CARD_WIDTH} onEnterViewport={onEnterViewport}>
      <FinEdCard opening={opening} flexGrow={1}>
        <Box width={FIN_ED_VERTICAL_CARD_WIDTH} flexGrow={1} p={1} pb={2}>
          <FinEdImage {...item.thumbnailImage} aspectRatio={1} />
          <Box ph={1} pt={1.5} gap={1} flexGrow={1} justifyContent="space-between">
            <FinEdCardTitle item={item} />
            <FinEdDurationRow item={item} />
          </Box>
        </Box>
      </FinEdCard>
    </ViewportTrackable>
  );
}

interface Props {
  financialEducationContent: FinEdItem[];
  cardRef?: Ref<HostInstance> | undefined;
  /**
   * Decides whether the header has a link. Without a label the base carousel shows the plain
   * header, even though the press handler is still passed.
   */
  isInLibraryCohort: boolean;
}

/**
 * `carouselPosition` is the index in the list, so it starts at 0.
 */
export const FinEdDashboardCarousel = ({
  financialEducationContent,
  cardRef,
  isInLibraryCohort,
}: Props) => (
  <FinEdCarouselBase
    name={TITLE}
    title={TITLE}
    entryPoint="Dashboard"
    content={financialEducationContent}
    cardRef={cardRef}
    linkLabel={isInLibraryCohort ? 'View all' : undefined}
    onLinkPress={useNavigateToLearningTab()}
    renderSection={(item, index) => (
      <FinEdDashboardCarouselCard
        key={item.id}
        item={item}
        entryPoint="Dashboard"
        carousel="Dashboard"
        carouselPosition={index}
      />
    )}
  />
);
