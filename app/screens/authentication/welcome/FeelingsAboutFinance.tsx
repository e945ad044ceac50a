/*
 * Connects the question about financial feelings to the goals state, with a local draft of the
 * selection in between.
 */
import { useState } from 'react';
import { financeFeelingToggled } from '~/state/slices/goals/goalsReducer';
import { getStore } from '~/state/store/getStore';
import { FeelingsAboutFinanceUI } from './FeelingsAboutFinanceUI';
import { toggleInList } from './toggleInList';

/** Stores the selection only when the user continues. */
export function FeelingsAboutFinance({ onContinue }: { onContinue: () => void }) {
  // Read once on mount, so a returning user sees the earlier choice.
  const [selected, setSelected] = useState(
    () => getStore().getState().goals.chosenFeelingsAboutFinance,
  );
  return (
    <FeelingsAboutFinanceUI
      selectedFeelings={selected}
      handleSelection={(feeling) => setSelected((chosen) => toggleInList(chosen, feeling))}
      onContinue={() => {
        // Must come before `onContinue`, because the screen that follows may read these feelings
        // from the store.
        getStore().dispatch(financeFeelingToggled(selected));
        onContinue();
      }}
    />
  );
}
