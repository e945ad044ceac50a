/** The value of an address field in a form. */
export interface PostalAddress {
  street: string;
  aptNo?: string | undefined;
  city: string;
  /** The two-letter code, such as `IL`. */
  state: string;
  zip: string;
}

type Check = (value: string) => string | null | undefined;

/**
 * Additional checks for the fields of the address screen. Each returns an error message, or nothing
 * if the value is valid.
 */
export type AddressValidations = Partial<
  Record<'address_line_1' | 'address_line_2' | 'city' | 'state' | 'zip', Check>
>;
