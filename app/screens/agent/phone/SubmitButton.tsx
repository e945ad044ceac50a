/*
 * Footer button of the phone number screens, which is also disabled while loading, so a pending
 * action cannot be started twice.
 */
import { Button } from '~/component-library';

interface Props {
  label: string;
  onSubmit: () => unknown;
  isDisabled?: boolean;
  isLoading?: boolean;
}

export const SubmitButton = ({ label, onSubmit, isDisabled = false, isLoading = false }: Props) => (
  <Button
    mh={3}
    mb={3}
    label={label}
    isDisabled={isDisabled || isLoading}
    isLoading={isLoading}
    onPress={() => void onSubmit()}
  />
);
