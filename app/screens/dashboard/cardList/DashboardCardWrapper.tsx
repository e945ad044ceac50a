/*
 * Renders one dashboard card and records whether it turned out to have any content. Until both the
 * viewer and the card's code are there, a loader or nothing is shown. Then the box around the card
 * reports its height, and a changed result is saved as `hasRendered`. That value in turn decides
 * whether a loader is worth showing.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, type ReactNode, useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Box } from '~/component-library';
import type { DashboardCardProps, SystemDashboardCard } from '~/components/dashboard/cardTypes';
import { setUserCard } from '~/state/slices/dashboard/setUserCard';
import { useIsCardCodeThere } from './useIsCardCodeThere';

interface MeasuredProps {
  cardType: string;
  hasRendered: boolean | undefined;
  children: ReactNode;
}

function Measured({ cardType, hasRendered, children }: MeasuredProps) {
  const isInFront = useIsFocused();
  const [hasHeight, setHasHeight] = useState<boolean>();

  useEffect(() => {
    // Waits for the first layout, and writes only if the result differs from the stored one, so a
    // card that stays empty causes no repeated writes. While another screen is in front, nothing
    // is saved.
    if (!isInFront || hasHeight === undefined || hasHeight === hasRendered) return;
    setUserCard({ cardType, isEnabled: true, hasRendered: hasHeight });
  }, [cardType, hasHeight, hasRendered, isInFront]);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setHasHeight(layout.height > 0);
  return (
    <Box testID={`dashboard_card_${cardType}`} onLayout={measure}>
      {children}
    </Box>
  );
}

interface Props
  extends
    DashboardCardProps,
    Pick<SystemDashboardCard, 'cardType' | 'renderItem' | 'renderLoader'> {
  hasRendered: boolean | undefined;
  showLoader: boolean;
  mayLoad: boolean;
}

/** Shows a card, or a placeholder until the card's data and code have loaded. */
export const DashboardCardWrapper = memo(function DashboardCardWrapper({
  cardType,
  renderItem: Item,
  renderLoader: Loader,
  hasRendered,
  showLoader,
  mayLoad,
  viewer,
  props,
}: Props) {
  const hasCode = useIsCardCodeThere(Item, mayLoad, viewer);
  // A card that is known to render empty gets no loader, because the loader would only appear and
  // vanish again. Undefined, the state before any measurement, still allows one.
  if (!viewer || !hasCode) return Loader && showLoader && hasRendered !== false ? <Loader /> : null;
  return (
    <Measured cardType={cardType} hasRendered={hasRendered}>
      <Item viewer={viewer} props={props} />
    </Measured>
  );
});
