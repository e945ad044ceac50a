/** An address while it is being entered. Places bring more than a form asks for. */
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
  /** On one line, without and with the apartment. */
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
