/** A postal address as forms hold it. */
export interface PostalAddress {
  street: string;
  aptNo?: string | undefined;
  city: string;
  /** The two-letter code. */
  state: string;
  zip: string;
}

type Check = (value: string) => string | null | undefined;

/** Further checks of single parts, by the names of their fields on the address screen. */
export type AddressValidations = Partial<
  Record<'address_line_1' | 'address_line_2' | 'city' | 'state' | 'zip', Check>
>;
