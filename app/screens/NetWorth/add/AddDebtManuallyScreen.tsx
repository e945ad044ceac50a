/*
 * Wraps the fields from useAddDebtForm in a page with an intro and an add button that is blocked
 * while the form is being submitted.
 */
import { Text } from '~/component-library';
import { FormPage } from '~/components/formPage/FormPage';
import type { DebtKind } from '~/models/netWorth/kinds';
import { useAddDebtForm } from '../forms/useAddDebtForm';

interface Props {
  label: string;
  type: DebtKind;
  potentialAssetNodeId?: string | undefined;
  onDone: () => void;
}

export function AddDebtManuallyScreen({ label, ...form }: Props) {
  // The kind "other" is called a debt; otherwise the label is used, so "Mortgage" gives "Add
  // Mortgage" and "your mortgage".
  const word = form.type === 'other' ? 'Debt' : label;
  const { formNode, handleSubmit, isSubmitting } = useAddDebtForm(form);
  return (
    <FormPage
      action={{
        label: `Add ${word}`,
        isLoading: isSubmitting,
        isDisabled: isSubmitting,
        onPress: () => void handleSubmit(),
      }}
    >
      <Text.ParagraphRegular color="qz-color-text-subtle">{`Tell us about your ${word.toLowerCase()}. You can update this information at any time.`}</Text.ParagraphRegular>
      {formNode}
    </FormPage>
  );
}
