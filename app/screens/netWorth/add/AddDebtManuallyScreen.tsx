/*
 * Joins the debt form from useAddDebtForm to the shared entry page. The form gets every prop
 * except label, which only words the page, and kind 'other' reads "Debt" instead.
 */
import type { DebtKind } from '~/models/netWorth/kinds';
import { useAddDebtForm } from '../forms/useAddDebtForm';
import { ManualEntryPage } from './ManualEntryPage';

interface Props {
  label: string;
  type: DebtKind;
  potentialAssetNodeId?: string | undefined;
  onDone: () => void;
}

export function AddDebtManuallyScreen({ label, ...form }: Props) {
  const word = form.type === 'other' ? 'Debt' : label;
  const { formNode, handleSubmit, isSubmitting } = useAddDebtForm(form);
  return (
    <ManualEntryPage {...{ word, isSubmitting }} onSubmit={() => void handleSubmit()}>
      {formNode}
    </ManualEntryPage>
  );
}
