/*
 * Gathers the three dashboard pop-ups and hands them to `usePopups`, which picks one; it renders
 * nothing itself.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { Route } from '~/navigation/helpers/Route';
import { useRedux } from '~/state/store/useRedux';
import { DashboardPopups_ViewerFragmentDoc as ViewerDocument } from './DashboardPopups.generated';
import { useCommitToFinances } from './useCommitToFinances';
import { useNpsPopup } from './useNpsPopup';
import { usePopups } from './usePopups';
import { useSSOSuccessModal } from './useSSOSuccessModal';

export function DashboardPopups(props: {
  viewer: FragmentType<typeof ViewerDocument> | null | undefined;
}) {
  const mayStay = useRedux((state) => state.session.hasDeterminedIfOnboardingNeeded);
  // Until onboarding has been determined, the viewer is withheld, and without it none of the three
  // wants to show.
  const viewer = mayStay ? getFragment(ViewerDocument, props.viewer) : undefined;
  // The order breaks ties: SSO and commitment both wait 1000 ms, so SSO has to come first to win.
  usePopups(Route.Home_Dashboard, [
    useSSOSuccessModal(viewer?.name),
    useNpsPopup(viewer?.shouldShowNpsPrompt ?? false),
    useCommitToFinances(viewer),
  ]);
  return null;
}
