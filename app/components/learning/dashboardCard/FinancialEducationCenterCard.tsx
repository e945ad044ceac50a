import { memo, useEffect, type Ref } from 'react';
import type { HostInstance } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Box } from '~/component-library';
import { useAbTest } from '~/experiments/useAbTest';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { readItems } from '../FinEdItem';
import { FinEdCarousel_ViewerFragmentDoc } from './FinEdCarousel.generated';
import { FinEdDashboardCarousel } from './FinEdDashboardCarousel';

interface Props {
  viewer: FragmentType<typeof FinEdCarousel_ViewerFragmentDoc> | null | undefined;
  props?: { isCardVisible: boolean; cardRef: Ref<HostInstance> } | undefined;
}

export const FinancialEducationCenterCard = memo(function FinancialEducationCenterCard({
  viewer,
  props,
}: Props) {
  const fragment = getFragment(FinEdCarousel_ViewerFragmentDoc, viewer);
  const isHidden = useAbTest('hideFinancialEducationDashboardCard');
  const areExperimentsHidden = useAbTest('hideExperimentDashboardCardsForQ5');
  const isCardVisible = props?.isCardVisible;
  useEffect(() => {
    if (isCardVisible)
      trackEvent('Financial Education Center Carousel Viewed', { location: 'Dashboard' });
  }, [isCardVisible]);

  const items = readItems(fragment?.financialEducationCenter.financialEducationContent);
  if (items.length === 0 || isHidden || areExperimentsHidden) return null;
  return (
    <Box mh={-2}>
      <FinEdDashboardCarousel
        financialEducationContent={items}
        cardRef={props?.cardRef}
        isInLibraryCohort={fragment?.finEdLibraryCohort.slug === 'fin-ed-library_on'}
      />
    </Box>
  );
});
