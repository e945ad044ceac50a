/*
 * Tells whether the address in a form differs from the stored one, by comparing the mapped fields
 * one by one.
 */
import type { PostalAddress } from '~/component-library/address/PostalAddress';

/**
 * Maps form field names to PostalAddress keys; a field left out here is never compared.
 */
const FIELDS = {
  address_line_1: 'street',
  address_line_2: 'aptNo',
  city: 'city',
  state: 'state',
  zip: 'zip',
} as const satisfies Record<string, keyof PostalAddress>;

type Values = Partial<Record<keyof typeof FIELDS, string | null>>;

/** Treats null, an empty text and a missing value as equal. */
export const isAddressChanged = (
  values: Values,
  address: PostalAddress | null | undefined,
): boolean =>
  (Object.keys(FIELDS) as (keyof Values)[]).some(
    (name) => (values[name] || undefined) !== (address?.[FIELDS[name]] || undefined),
  );
