/*
 * Adapts a place prediction to the address search list: one function supplies a row's key, the
 * other its two lines of text.
 */
import { AutocompleteResult } from './AutocompleteResult';
import type { PlacePrediction } from './places';

export const extractPlaceId = ({ place_id }: PlacePrediction): string => place_id;

export const AddressAutocompleteResult = ({
  structured_formatting: { main_text, secondary_text },
}: PlacePrediction) => (
  <AutocompleteResult primaryText={main_text} secondaryText={secondary_text} />
);
