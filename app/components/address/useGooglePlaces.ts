import { useRef, useState } from 'react';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logger } from '~/utilities/logger/logger';
import type { AddressValue } from './AddressValue';
import { googleResponseToAddress } from './googleResponseToAddress';
import { mergeAddress } from './mergeAddress';
import { getPlaceDetails, type PlacePrediction } from './places';
import { usePlaceSearch } from './usePlaceSearch';

interface Options {
  initialValue?: AddressValue | null | undefined;
  onAddressChosen: (address: AddressValue) => void;
  /** Converts the typed street to the search term. Defaults to the street itself. */
  createSearchString?: ((street: string) => string) | undefined;
  /** The type of place to search for, such as `address` or `establishment`. */
  queryType?: string | undefined;
}

type Result = PlacePrediction | { custom: AddressValue };

/** Stores the address that the user is entering, and searches for places that match its street. */
export function useGooglePlaces({
  initialValue,
  onAddressChosen,
  createSearchString,
  queryType = 'address',
}: Options) {
  const [address, setAddress] = useState<AddressValue>(initialValue ?? {});
  // A ref, so that a handler that has waited for a place's details still reads the latest input.
  const held = useRef(address);
  const { predictions, loading, search, clear } = usePlaceSearch(queryType);

  const merge = (update: AddressValue): AddressValue => {
    held.current = mergeAddress(held.current, update);
    setAddress(held.current);
    return held.current;
  };

  const handleStreet = (street: string) => {
    merge({ street });
    if (!street) {
      clear();
      return;
    }
    try {
      search(createSearchString ? createSearchString(street) : street);
    } catch (error) {
      logger.error('Error getting autocomplete results from Google Places', { error });
    }
  };

  /** Returns false if the details of the place could not be loaded. */
  const handleResultChosen = async (result: Result): Promise<boolean> => {
    clear();
    if ('custom' in result) {
      onAddressChosen(merge(result.custom));
      return true;
    }
    let found: AddressValue;
    try {
      found = googleResponseToAddress(await getPlaceDetails(result.place_id));
    } catch {
      void showAlert({
        title: 'Error',
        message: 'There was an error fetching the address information.',
      });
      return false;
    }
    onAddressChosen(merge(found));
    return true;
  };

  return {
    currentStreet: address.street ?? '',
    googlePlacesAutocompletePredictions: predictions,
    loading,
    handleResultChosen,
    handleFieldChange: {
      street: handleStreet,
      aptNo: (aptNo: string) => void merge({ aptNo }),
      city: (city: string) => void merge({ city }),
      state: (state: string) => void merge({ state }),
      zip: (zip: string) => void merge({ zip }),
    },
  };
}
