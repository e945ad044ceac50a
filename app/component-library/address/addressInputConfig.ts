import type { FieldSpecification } from '../form/FieldSpecification';
import type { AddressValidations, PostalAddress } from './PostalAddress';

interface Options {
  /** The error message for an empty field. If missing, the field is optional. */
  required?: string | null | undefined;
  /** The error message for a zip code that does not have exactly five digits. */
  require5DigitZip?: string | null | undefined;
  /** Additional checks of an address that the user enters. They do not apply to `initialValue`. */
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
