import type { FieldSpecification } from '../form/FieldSpecification';
import type { AddressValidations, PostalAddress } from './PostalAddress';

interface Options {
  /** The message while there is no address. Without one none is needed. */
  required?: string | null | undefined;
  /** The message for an address whose zip has not exactly five digits. */
  require5DigitZip?: string | null | undefined;
  /** Applied on the address screen. */
  extraValidations?: AddressValidations | undefined;
  initialValue?: PostalAddress | null | undefined;
}

export interface AddressFormProps {
  value: PostalAddress | null | undefined;
  required?: boolean | undefined;
  error?: string | null | undefined;
  extraValidations?: AddressValidations | undefined;
  onChange: (address: PostalAddress) => void;
}

type Value = PostalAddress | null | undefined;

export function addressInputConfig({
  required,
  require5DigitZip,
  extraValidations,
  initialValue,
}: Options = {}): FieldSpecification<Value, Value, AddressFormProps> {
  return {
    serialize: (value) => value,
    deserialize: (value) => value,
    initialValue,
    validate: (address) => {
      if (!address) return required || null;
      return require5DigitZip && !/^\d{5}$/.test(address.zip) ? require5DigitZip : null;
    },
    toProps: (field) => ({
      required: Boolean(required),
      value: field.value,
      error: field.error,
      extraValidations,
      onChange: (address) => {
        field.updateError(null);
        field.update(address);
      },
    }),
  };
}
