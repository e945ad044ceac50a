/**
 * Joins the parts of an address, dropping the separator of a missing `aptNo`, `state` or `zip`;
 * the line break stays even if all parts are empty.
 */
type Address = Partial<Record<'street' | 'aptNo' | 'city' | 'state' | 'zip', string | undefined>>;

/** Formats an address on two lines. */
export const formatAddress = ({ street = '', aptNo, city = '', state, zip }: Address): string =>
  `${street}${aptNo ? `, ${aptNo}` : ''}\n${city}${state ? `, ${state}` : ''}${zip ? ` ${zip}` : ''}`;
