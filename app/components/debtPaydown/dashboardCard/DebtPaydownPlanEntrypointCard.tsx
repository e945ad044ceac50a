/*
 * Chooses between the progress card, the invitation and nothing, and reports a view once. The hook
 * derives the plan's figures from the viewer; the experiment group and then a plan or a debt
 * signal decide whether a card is due. A plan takes precedence, so a user with both sees progress.
 */
import { memo, useEffect, useRef } from 'react';
import type { SpacingProps } from '~/component-library';
import { isDebtPaydownPlanEntrypointEnabled } from '~/models/debtPaydown/isDebtPaydownPlanEntrypointEnabled';
import { useDebtPaydownPlanEntrypoint } from '../useDebtPaydownPlanEntrypoint';
import { DebtPaydownActiveEntrypointCard } from './DebtPaydownActiveEntrypointCard';
import { DebtPaydownInactiveEntrypointCard } from './DebtPaydownInactiveEntrypointCard';
import { type EntryPointPlace, trackEntryPointCardViewed } from './entryPoint';

interface Props extends EntryPointPlace, SpacingProps {
  viewer: Parameters<typeof useDebtPaydownPlanEntrypoint>[0];
  /**
   * Kept apart from rendering, because a card can be rendered while it is still scrolled out of
   * sight.
   */
  isVisible: boolean;
}

/** Shows this month's progress in paying down debt, or invites the user to create a plan. */
export const DebtPaydownPlanEntrypointCard = memo(function DebtPaydownPlanEntrypointCard({
  viewer,
  isVisible,
  ...place
}: Props) {
  const plan = useDebtPaydownPlanEntrypoint(viewer);
  const { hasPlan } = plan;
  const isShown =
    isDebtPaydownPlanEntrypointEnabled(plan.debtPaydownCohort, 'cta') &&
    (hasPlan || plan.hasDebtSignal);

  // A ref, because changing it needs no new render. It lasts until the component unmounts, so a
  // new mount can report again.
  const wasViewed = useRef(false);
  useEffect(() => {
    // The ref is set only when the event is sent, so a card that starts out of sight is still
    // reported once `isVisible` becomes true. A later change of `hasPlan` sends no second event.
    if (!isShown || !isVisible || wasViewed.current) return;
    wasViewed.current = true;
    trackEntryPointCardViewed({ screenName: place.location, hasPlan });
  }, [isShown, isVisible, place.location, hasPlan]);

  if (!isShown) return null;
  if (!hasPlan) return <DebtPaydownInactiveEntrypointCard {...place} />;
  return (
    <DebtPaydownActiveEntrypointCard
      {...place}
      leftToPayCards={plan.leftToPayCards}
      leftToPayCents={plan.leftToPayCents}
      percentageComplete={plan.percentageComplete}
    />
  );
});
