/*
 * Records the savings status shown on the savings target tile as an analytics user trait. The
 * exported hook reads the status from the tile's own chip, so the trait matches what the user
 * sees, and the inner hook sends it when the conditions allow.
 */
import { useEffect } from 'react';
import { setUserTraits } from '~/analytics/setUserTraits';
import { SavingsTargetTileFragmentFragmentDoc as Document } from '~/components/budget/savings/savingsTiles.generated';
import { useSavingsTargetTile } from '~/components/budget/savings/useSavingsTargetTile';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { useRedux } from '~/state/store/useRedux';

interface Shown {
  isShowingCurrentMonth: boolean;
  hasSavingsTarget: boolean;
}

/**
 * Takes plain values rather than the viewer object, so the effect depends on primitives and a new
 * but equal viewer does not send the trait again.
 */
function usePossiblySetSavingsTargetStateUserTrait({
  userId,
  savingsTargetState,
  isShowingCurrentMonth,
  hasSavingsTarget,
}: Shown & { userId: string | number | null; savingsTargetState: string }): void {
  useEffect(() => {
    // The trait describes the present projection, so viewing a past month must not overwrite it.
    // Nothing is sent without a user ID or a savings target either; once the last condition
    // becomes true, the effect runs again and sends the trait.
    if (userId && isShowingCurrentMonth && hasSavingsTarget) {
      setUserTraits(userId, { projected_savings_status: savingsTargetState });
    }
  }, [userId, savingsTargetState, isShowingCurrentMonth, hasSavingsTarget]);
}

export function useSetSavingsTargetStateUserTrait({
  viewer,
  ...shown
}: Shown & { viewer: FragmentType<typeof Document> }): void {
  const { chipProps } = useSavingsTargetTile(getFragment(Document, viewer));
  usePossiblySetSavingsTargetStateUserTrait({
    ...shown,
    userId: useRedux((state) => state.session.userId),
    savingsTargetState: chipProps.modalProps.savingTargetState,
  });
}
