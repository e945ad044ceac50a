/*
 * Connects the learning carousel to the dashboard. It reads the items and the library cohort from
 * the viewer's fragment, and renders nothing when there are no items or when either of two
 * experiments hides the card. The dashboard reports through the props whether the card is visible,
 * which triggers the view event.
 */
import { memo, useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box } from '~/component-library';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { useAbTest } from '~/experiments/useAbTest';
import { getFragment } from '~/graphql/getFragment';
import { readItems } from '../FinEdItem';
import { FinEdCarousel_ViewerFragmentDoc } from './FinEdCarousel.generated';
import { FinEdDashboardCarousel } from './FinEdDashboardCarousel';

export const FinancialEducationCenterCard = memo(function FinancialEducationCenterCard({
  viewer,
  props,
}: DashboardCardProps) {
  const fragment = getFragment(FinEdCarousel_ViewerFragmentDoc, viewer);
  const isHidden = useAbTest('hideFinancialEducationDashboardCard');
  const areExperimentsHidden = useAbTest('hideExperimentDashboardCardsForQ5');
  const isCardVisible = props?.isCardVisible;
  // Runs when the visibility changes, not on each render. A card that leaves and comes back sends
  // the event again.
  useEffect(() => {
    if (isCardVisible)
      trackEvent('Financial Education Center Carousel Viewed', { location: 'Dashboard' });
  }, [isCardVisible]);

  const items = readItems(fragment?.financialEducationCenter.financialEducationContent);
  // Has to stay below the hooks, which must run on every render. A missing fragment also ends
  // here, since it gives an empty list.
  if (items.length === 0 || isHidden || areExperimentsHidden) return null;
  return (
    <Box mb={1.5}>
      <FinEdDashboardCarousel
        financialEducationContent={items}
        cardRef={props?.cardRef}
        isInLibraryCohort={fragment?.finEdLibraryCohort.slug === 'fin-ed-library_on'}
      />
    </Box>
  );
});
