/*
 * Renders the inputs of a cancellation form with the look that the cancellation screens share.
 */
import type { FormField } from '~/components/dynamicForm/DynamicField';
import { DynamicFormInputs } from '~/components/dynamicForm/DynamicFormInputs';
import type { InputProps, MembershipAddressProps } from '~/components/dynamicForm/InputProps';

/**
 * Only the membership address varies between screens; the checkbox and address settings are fixed
 * here for all callers.
 */
const getInputSpecificProps = (membershipAddress: MembershipAddressProps): InputProps => ({
  checkbox: { boxProps: { b: 0, pv: 1, ph: 0 } },
  address: { saveButtonVariant: 'primary' },
  membershipAddress,
});

interface Props {
  inputs: readonly FormField[];
  formProps: Record<string, unknown>;
  membershipAddressParams: MembershipAddressProps;
}

/**
 * The inputs and formProps pass through unchanged.
 */
export const CancellationFormInputs = ({ membershipAddressParams, ...form }: Props) => (
  <DynamicFormInputs {...form} inputProps={getInputSpecificProps(membershipAddressParams)} />
);
