/**
 * Returns the props of an input that writes directly to the store, so that going back shows the
 * earlier answer.
 */
export const getPropertyMortgageFormProps = (
  value: string | null,
  onChange: (text: string) => void,
) => ({
  value: value ?? '',
  onChange,
  error: null,
  required: true,
  onBlur: () => undefined,
});
