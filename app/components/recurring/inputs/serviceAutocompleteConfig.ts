/*
 * Defines how a form stores, checks and restores the bill name input. The form field holds a JSON
 * string, while the input works with an object, so `toProps` deserializes the value on its way in
 * and `onChange` serializes it on its way out. An object with an `id` is a known service; one with
 * just a name is free text.
 */
import type { FieldSpecification } from '~/component-library';
import type { ServiceLogo_ServiceFragmentDoc } from '~/component-library/logo/ServiceLogo.generated';
import type { FragmentType } from '~/graphql/getFragment';
import type { Service } from '~/graphql/schema.generated';

export type ChosenService = Pick<Service, '_id' | 'id' | 'name'> &
  FragmentType<typeof ServiceLogo_ServiceFragmentDoc>;

/** A known service, or any name that the user typed. */
export type ServiceOrQuery = ChosenService | { name: string };

export const EMPTY_SERVICE: ServiceOrQuery = { name: '' };

/**
 * Looks for the key, so replacing the whole value with `{ name }` is enough to detach a service.
 */
export const isChosenService = (value: ServiceOrQuery): value is ChosenService => 'id' in value;

export const serializeServiceOrQuery = (value: ServiceOrQuery): string => JSON.stringify(value);

/**
 * An empty or missing value becomes `EMPTY_SERVICE`, and an object is returned as it is. Text that
 * is not valid JSON throws.
 */
function deserialize(raw: string | ServiceOrQuery | null | undefined): ServiceOrQuery {
  if (!raw) return EMPTY_SERVICE;
  return typeof raw === 'string' ? (JSON.parse(raw) as ServiceOrQuery) : raw;
}

export interface ServiceFormProps {
  value: ServiceOrQuery;
  error: string | null;
  required: boolean;
  initialValue: ServiceOrQuery;
  onChange: (value: ServiceOrQuery) => void;
}

interface Options {
  initialValue?: ServiceOrQuery | undefined;
  required?: boolean | undefined;
}

export function serviceAutocompleteConfig({
  initialValue = EMPTY_SERVICE,
  required = true,
}: Options = {}): FieldSpecification<ServiceOrQuery, string, ServiceFormProps> {
  // A name that consists of spaces counts as missing, because it is trimmed first.
  const validate = ({ name }: ServiceOrQuery) =>
    required && !name.trim() ? 'Please select a bill' : null;
  return {
    initialValue,
    serialize: serializeServiceOrQuery,
    deserialize,
    validate,
    toProps: (field) => ({
      value: deserialize(field.value),
      error: field.error,
      required,
      initialValue,
      onChange: (value) => {
        // Typing can clear an error but not cause one, so the user sees no new error halfway
        // through a name.
        if (!validate(value)) field.updateError(null);
        field.update(serializeServiceOrQuery(value));
      },
    }),
  };
}
