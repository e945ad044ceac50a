/*
 * Wraps a form, passed as children, in a page with an intro line and a submit button. The button
 * is disabled while isSubmitting is true, so a second press cannot submit again. "Vehicle" gives
 * "Add Vehicle" and "your vehicle".
 */
import type { ReactNode } from 'react';
import { Text } from '~/component-library';
import { FormPage } from '~/components/formPage/FormPage';

interface Props {
  /** The type of asset or debt that the user adds, such as "Vehicle". */
  word: string;
  isSubmitting: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

export const ManualEntryPage = ({ word, isSubmitting, onSubmit, children }: Props) => (
  <FormPage
    action={{
      label: `Add ${word}`,
      isLoading: isSubmitting,
      isDisabled: isSubmitting,
      onPress: onSubmit,
    }}
  >
    <Text.ParagraphRegular color="qz-color-text-subtle">{`Tell us about your ${word.toLowerCase()}. You can update this information at any time.`}</Text.ParagraphRegular>
    {children}
  </FormPage>
);
