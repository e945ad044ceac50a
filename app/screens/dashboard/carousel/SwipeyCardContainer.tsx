/*
 * Draws one chart card of the carousel, or a placeholder until the viewer and the card's code are
 * both there. The shared animation position moves the card sideways to hint at swiping.
 */
import { memo } from 'react';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { BoxAnimated } from '~/component-library';
import type { ChartCardProps, SystemSwipeyCard } from '~/components/dashboard/cardTypes';
import { SWIPEY_CARD_BOTTOM_MARGIN } from '~/components/dashboard/chartCard/chartCardSizes';
import { SwipeyCardsLoader } from '~/components/dashboard/loaders';
import { useIsCardCodeThere } from '../cardList/useIsCardCodeThere';

const BOTTOM = { marginBottom: SWIPEY_CARD_BOTTOM_MARGIN };

interface Props {
  card: SystemSwipeyCard;
  viewer: ChartCardProps['viewer'] | undefined;
  cardAnimationPosition: SharedValue<number>;
  mayLoad: boolean;
}

export const SwipeyCardContainer = memo(function SwipeyCardContainer({
  card: { getComponent: Content, cardType },
  viewer,
  cardAnimationPosition,
  mayLoad,
}: Props) {
  const hasCode = useIsCardCodeThere(Content, mayLoad, viewer);
  // The card moves left and comes back while the position runs from 0 to 1: 0.25 gives -40, 0.5
  // gives -80 and 1 gives 0 again. So it ends where it began.
  const hint = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(cardAnimationPosition.get(), [0, 0.5, 1], [0, -80, 0]) }],
  }));
  if (!viewer || !hasCode) return <SwipeyCardsLoader />;
  return (
    <BoxAnimated mh={2} style={[BOTTOM, hint]} testID={`chart_card_${cardType}`}>
      <Content viewer={viewer} />
    </BoxAnimated>
  );
});
