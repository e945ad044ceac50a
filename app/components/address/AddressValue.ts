/**
 * An address while the user enters it. Some parts, such as `placeName`, are known only if the user
 * chooses a search result.
 */
export interface AddressValue {
  street?: string | undefined;
  /** Apartment, unit or floor. */
  aptNo?: string | undefined;
  city?: string | undefined;
  /** The two-letter code. */
  state?: string | undefined;
  zip?: string | undefined;
  country?: string | undefined;
  countryCode?: string | undefined;
  placeName?: string | undefined;
  phoneNumber?: string | undefined;
  streetNumber?: string | undefined;
  route?: string | undefined;
  /** The whole address on one line, without the apartment. `full` also contains the apartment. */
  withoutApt?: string | undefined;
  full?: string | undefined;
}

export const StaticCountry = 'US';

export const EMPTY_ADDRESS: AddressValue = {
  streetNumber: '',
  aptNo: '',
  full: '',
  route: '',
  street: '',
  city: '',
  state: '',
  zip: '',
  country: '',
  countryCode: '',
};
