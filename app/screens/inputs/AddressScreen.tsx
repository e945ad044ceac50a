/*
 * Shows an address form with a Save button and hands the result to the form field that opened it.
 * The edited values live in the form until Save is pressed. A successful submit reports the
 * address, closes the modal and then signals the blur.
 */
import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';
import { Button, type ButtonVariant } from '~/component-library';
import type { AddressValidations, PostalAddress } from '~/component-library/address/PostalAddress';
import { useForm } from '~/component-library/form/useForm';
import { ScrollBoxWithFooter_Deprecated } from '~/component-library/scroll-box/ScrollBoxWithFooter_Deprecated';
import { AddressInputGroup } from '~/components/address/AddressInputGroup';
import { isEmptyAddress } from '~/components/address/isEmptyAddress';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { isAddressChanged } from './isAddressChanged';

interface Props {
  title?: string;
  value?: PostalAddress | null;
  onChange: (address: PostalAddress) => void;
  onBlur?: () => void;
  saveButtonVariant?: ButtonVariant;
  extraValidations?: AddressValidations;
  setNavigationOptions: (options: { headerTitle: string }) => void;
}

/**
 * Edits the address of a form field. The field receives the address only when the user saves it.
 */
export function AddressScreen({
  title,
  value,
  onChange,
  onBlur,
  saveButtonVariant,
  extraValidations,
  setNavigationOptions,
}: Props) {
  const closeModal = useCloseModal();
  // A layout effect sets the title before the screen is painted, so no other title flashes up.
  // Without a title, the header is left alone.
  useLayoutEffect(() => {
    if (title) setNavigationOptions({ headerTitle: title });
  }, [title, setNavigationOptions]);

  const form = useForm({
    inputs: AddressInputGroup.FormConfig({
      initialAddress: value,
      allowAPOFPO: true,
      extraValidations,
    }),
    onSubmit: async ({ address_line_1: street, address_line_2: aptNo, city, state, zip }) => {
      // The button checks only for an empty or unchanged address, so an incomplete one is stopped
      // here and the screen stays open. The apartment is not checked, because it is optional.
      if (!street || !city || !state || !zip) return;
      // The field gets its new value before onBlur runs, so a validation on blur sees the new
      // address. If closing fails, onBlur is not called.
      onChange({ street, aptNo, city, state, zip });
      Keyboard.dismiss();
      await closeModal();
      onBlur?.();
    },
  });
  // Compares with the value from the caller, so typing a change and undoing it disables the button
  // again.
  const canSave = !isEmptyAddress(form.values) && isAddressChanged(form.values, value);

  return (
    <ScrollBoxWithFooter_Deprecated
      disableShadow
      keyboardShouldPersistTaps="handled"
      p={3}
      footer={
        <Button
          label="Save"
          variant={saveButtonVariant}
          isLoading={form.isSubmitting || form.isValidating}
          isDisabled={!canSave}
          onPress={() => void form.handleSubmit()}
        />
      }
    >
      <AddressInputGroup
        initialAddress={value}
        formProps={form.formProps}
        updateValues={form.updateValues}
        validateForm={form.validateForm}
      />
    </ScrollBoxWithFooter_Deprecated>
  );
}
