/**
 * Converts addresses between the form’s field names and those of a property. The directions treat
 * a missing address differently: towards the property it stays null, but towards the form it
 * becomes a full set of empty texts.
 */
export interface FormAddress {
  street?: string | undefined;
  aptNo?: string | undefined;
  city?: string | undefined;
  state?: string | undefined;
  zip?: string | undefined;
  countryCode?: string | undefined;
}

interface PropertyAddress {
  address_line_1: string;
  address_line_2?: string | null;
  city: string;
  state_province: string;
  postal_code: string;
  country: string;
}

/**
 * Missing fields become empty texts, except the apartment, which becomes null. An apartment that
 * is already an empty text stays one, because `??` replaces only null and undefined.
 */
export const mapAddressToPropertyAddress = (
  address: FormAddress | null | undefined,
): PropertyAddress | null =>
  address
    ? {
        address_line_1: address.street ?? '',
        address_line_2: address.aptNo ?? null,
        city: address.city ?? '',
        state_province: address.state ?? '',
        postal_code: address.zip ?? '',
        country: address.countryCode ?? '',
      }
    : null;

export const mapPropertyAddressToAddress = (address: PropertyAddress | null | undefined) => ({
  street: address?.address_line_1 ?? '',
  aptNo: address?.address_line_2 ?? '',
  city: address?.city ?? '',
  state: address?.state_province ?? '',
  zip: address?.postal_code ?? '',
  countryCode: address?.country ?? '',
});
