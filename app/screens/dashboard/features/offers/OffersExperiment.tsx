/*
 * Unwraps the viewer's data for the offers section and renders nothing as long as there is no
 * viewer.
 */
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { getFragment } from '~/graphql/getFragment';
import { OffersExperiment_ViewerFragmentDoc } from './Offers.generated';
import { OffersSection } from './OffersSection';

export function OffersExperiment(props: DashboardCardProps) {
  const viewer = getFragment(OffersExperiment_ViewerFragmentDoc, props.viewer);
  return viewer ? <OffersSection viewer={viewer} /> : null;
}
