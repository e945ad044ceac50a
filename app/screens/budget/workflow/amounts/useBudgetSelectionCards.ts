/*
 * Holds the selection logic shared by the income and bills steps. It resolves the stored selection
 * against the current options, keeps the stored amount in step with them, and handles presses on
 * the cards. The custom option differs from the rest: it opens a sheet, whose save callback stores
 * the amount entered.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import {
  getChosenOption,
  type AmountOption,
  PossibleSelections,
  type SelectionState,
} from '~/models/budget/amountOptions';
import { openModal } from '~/navigation/helpers/openModal';
import type { Route } from '~/navigation/helpers/Route';
import { useBudgetWorkflowEventTracking } from '../state/useBudgetWorkflowEventTracking';

interface Options {
  options: AmountOption[];
  state: SelectionState;
  setState: (update: (state: SelectionState) => SelectionState) => void;
  customRoute:
    | Route.AppModal_BudgetWorkflowIncomeSelectionCustom
    | Route.AppModal_BudgetWorkflowBillSelectionCustom;
  reportedAs: 'incomeBudgetSelected' | 'billsBudgetSelected';
}

/**
 * Stores the selected option's amount for the next steps. The amount can change when the user goes
 * back and selects other deposits or charges.
 */
function useSyncState(
  { key: selection, amount }: AmountOption,
  { setState, reportedAs }: Pick<Options, 'setState' | 'reportedAs'>,
): void {
  const { dispatch } = useBudgetWorkflowEventTracking();
  const isFocused = useIsFocused();

  useEffect(() => {
    // Only the focused step writes its state and reports; gaining focus runs the effect again and
    // brings the stored amount up to date.
    if (!isFocused) return;
    // Cannot loop: the effect depends on the option's key and amount, not on the state object it
    // replaces. `customAmount` is kept, so a figure entered earlier stays available.
    setState((before) => ({ ...before, selection, amount }));
    dispatch({ type: `set_${reportedAs}`, to: selection });
  }, [isFocused, selection, amount, setState, dispatch, reportedAs]);
}

export function useBudgetSelectionCards({
  options,
  state,
  setState,
  customRoute,
  reportedAs,
}: Options) {
  // The option returned here decides what is stored, even if its key differs from the one in the
  // state.
  const chosen = getChosenOption(options, state.selection);
  const { key: selection, amount } = chosen;
  useSyncState(chosen, { setState, reportedAs });

  // Replaces the whole state, so that `amount` and `customAmount` are equal after a custom choice.
  const chooseCustom = (customAmount: number): void =>
    setState(() => ({ selection: PossibleSelections.CUSTOM, amount: customAmount, customAmount }));

  const onSelect = (key: PossibleSelections): void => {
    if (key !== PossibleSelections.CUSTOM) {
      // Stores the amount together with the key, so readers of the state never see the new
      // selection with the old amount.
      setState((before) => ({
        ...before,
        selection: key,
        amount: getChosenOption(options, key).amount,
      }));
      return;
    }
    // Does not select a custom option without an amount, because closing the sheet would leave a
    // budget of $0.
    if (state.customAmount > 0) chooseCustom(state.customAmount);
    // Starts the sheet from the last custom amount, or from the selected option's amount if there
    // is none: a custom amount of 0 with 4200 selected opens at 4200.
    void openModal(customRoute, { amount: state.customAmount || amount, onSave: chooseCustom });
  };

  return { options, selection, onSelect };
}
