type Values = Partial<
  Record<'address_line_1' | 'address_line_2' | 'city' | 'state' | 'zip', string | null>
>;

/** Returns whether any required part of the address is missing. */
export const isEmptyAddress = ({ address_line_1, city, state, zip }: Values): boolean =>
  !address_line_1 || !city || !state || !zip;
