/*
 * Decides once per mount whether to praise a recent user, and describes the pop-up for
 * `usePopups`. The decision waits until the sign-up date, the commitment, the onboarding state and
 * the record of the first view are known. An effect then stores its consequence, either the first
 * view or today's date.
 */
import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { useDismissible } from '~/state/dismissibles/useDismissible';
import { setCommitmentModalSeen } from '~/state/slices/commitment/setCommitmentModalSeen';
import { useRedux } from '~/state/store/useRedux';
import { UseCommitToFinances_ViewerFragmentDoc as ViewerDocument } from './DashboardPopups.generated';
import type { Popup } from './usePopups';

const FIRST_VIEW = 'commit_to_finances_first_dashboard_view';

type Decision = 'nothing' | 'markFirstView' | 'show';

/**
 * The checks run in order of precedence. For a sign-up on 8 June at 09:00, the result is 'nothing'
 * from 15 June at 09:00 on, even if the dashboard was never viewed.
 */
function decide(createdAt: string, wasViewed: boolean, lastSeen: string | null): Decision {
  const now = DateTime.local();
  if (DateTime.fromISO(createdAt).plus({ weeks: 1 }) <= now) return 'nothing';
  if (!wasViewed) return 'markFirstView';
  return lastSeen === now.toISODate() ? 'nothing' : 'show';
}

/**
 * Returns a pop-up that praises users for checking their finances, as they promised during the
 * onboarding. The pop-up opens once a day in the week after sign-up, but not on the first visit.
 */
export function useCommitToFinances(
  fragment: FragmentType<typeof ViewerDocument> | null | undefined,
): Popup {
  const viewer = getFragment(ViewerDocument, fragment);
  const { commitmentTimeline, lastSeenCommitmentModal } = useRedux((state) => state.commitment);
  const isOnboarding = useRedux((state) => state.onboarding.isOnboarding);
  const firstView = useDismissible(FIRST_VIEW);
  const startDate = viewer?.created_at ?? '';

  // Kept in state because the effect below changes the very values it is based on. If it were
  // recomputed, storing today's date would turn 'show' into 'nothing' before the delay is over.
  const [decision, setDecision] = useState<Decision>();
  const isKnown = startDate && commitmentTimeline && isOnboarding === false;
  // Setting state while rendering makes React render again at once; `!decision` prevents a loop.
  if (!decision && isKnown && firstView.state === 'success') {
    setDecision(decide(startDate, firstView.result.outcome !== null, lastSeenCommitmentModal));
  }

  useEffect(() => {
    if (decision === 'markFirstView')
      markDismissible({ stepName: FIRST_VIEW, outcome: 'completed' });
    if (decision === 'show') setCommitmentModalSeen(DateTime.local().toISODate());
  }, [decision]);

  return {
    delayMilliseconds: 1000,
    shouldShow: decision === 'show',
    open: () => openModal(Route.AppModal_Commitment, { startDate, name: viewer?.name ?? '' }),
  };
}
