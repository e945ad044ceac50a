/*
 * Connects the address form to the place search. The form holds the values to be saved, while
 * `useGooglePlaces` holds the address being edited and the suggestions. Typing in a field informs
 * both. A chosen result goes to the search hook first, and `onAddressChosen` then writes five form
 * fields together and validates them.
 */
import { Keyboard } from 'react-native';
import { Box } from '~/component-library';
import type { FormHandle } from '~/component-library/form/FormTypes';
import { InputGroup } from '~/component-library/form/InputGroup';
import { Autocomplete } from '~/component-library/input/Autocomplete';
import { TextInput } from '~/component-library/input/TextInput';
import { SelectInput } from '~/component-library/select/SelectInput';
import { useLatestCallback } from '~/utilities/react/useLatestCallback';
import { AddressAutocompleteResult, extractPlaceId } from './AddressAutocompleteResult';
import { addressFormConfig, type AddressFormInputs } from './addressFormConfig';
import { type AddressValue, EMPTY_ADDRESS, StaticCountry } from './AddressValue';
import type { PlacePrediction } from './places';
import { PoweredByGoogleFooter } from './PoweredByGoogleFooter';
import { useGooglePlaces } from './useGooglePlaces';

/**
 * The form must be created with the inputs of `FormConfig`, because the code below relies on their
 * names, such as `address_line_1`.
 */
type Form = Pick<FormHandle<AddressFormInputs>, 'formProps' | 'updateValues' | 'validateForm'>;

interface Props extends Form {
  /**
   * Initializes only the search hook. The form gets its initial values from `FormConfig`, so pass
   * the same address to both. Otherwise the street on screen differs from the one in the form.
   */
  initialAddress?: AddressValue | null | undefined;
  disabled?: boolean | undefined;
}

const PLACEHOLDER = 'Enter here...';

/**
 * The address for a street that the user confirms without a search result. City, state, zip and
 * apartment are empty texts, not missing parts.
 */
const typedStreet = (street: string): AddressValue => ({
  ...EMPTY_ADDRESS,
  street,
  country: StaticCountry,
  countryCode: StaticCountry,
});

function AddressFields({ initialAddress, formProps, disabled, updateValues, validateForm }: Props) {
  const places = useGooglePlaces({
    initialValue: initialAddress,
    // A missing part becomes an empty text, so no field keeps a value of the previous address. For
    // example, a result without a zip code empties the zip field.
    onAddressChosen: ({ street = '', aptNo = '', city = '', state = '', zip = '' }) => {
      Keyboard.dismiss();
      updateValues({ address_line_1: street, address_line_2: aptNo, city, state, zip });
      // Comes after `updateValues`, because the check is about the new address.
      validateForm();
    },
  });
  const { handleFieldChange, handleResultChosen } = places;
  const street = formProps.address_line_1;
  // `choose` calls this after an `await`, when the `places` of its own render may be outdated. The
  // wrapper is there to read the street of the latest render.
  const keepTypedStreet = useLatestCallback(() => street.onChange(places.currentStreet));
  const choose = async (result: PlacePrediction) => {
    // Clears the street, so the form cannot be saved until the chosen address has loaded. Until
    // then, the other fields contain the previous address.
    street.onChange('');
    // Without a loaded address, the form would keep the empty street set above, although the input
    // still shows `currentStreet`.
    if (!(await handleResultChosen(result))) keepTypedStreet();
  };
  return (
    <Box gap={1.5}>
      <Autocomplete
        label="Address"
        placeholder="Start typing address"
        value={places.currentStreet}
        error={street.error}
        disabled={disabled}
        results={places.googlePlacesAutocompletePredictions}
        renderResult={AddressAutocompleteResult}
        keyExtractor={extractPlaceId}
        footer={<PoweredByGoogleFooter />}
        onChange={(text) => {
          // Clearing the street hands over an entirely empty address, not just an empty street.
          // The early return skips the handling of typed text below.
          if (!text) return void handleResultChosen({ custom: EMPTY_ADDRESS });
          // The input shows `places.currentStreet`, not the form's value, so the hook must learn
          // about each typed text as well.
          handleFieldChange.street(text);
          // Adds the typed street to the form immediately, because the user may not choose a search
          // result.
          street.onChange(text);
        }}
        onPressResult={(result) => void choose(result)}
        onPressEmptyResult={(text) => void handleResultChosen({ custom: typedStreet(text) })}
      />
      <InputGroup>
        <TextInput
          size={7}
          label="Apt/Unit/Floor"
          placeholder={PLACEHOLDER}
          disabled={disabled}
          formProps={formProps.address_line_2}
          onUpdate={handleFieldChange.aptNo}
        />
        <TextInput
          size={5}
          label="City"
          placeholder={PLACEHOLDER}
          disabled={disabled}
          formProps={formProps.city}
          onUpdate={handleFieldChange.city}
        />
      </InputGroup>
      <InputGroup>
        <SelectInput
          size={8}
          label="State"
          title="Select a state or region"
          placeholder="Select one..."
          disabled={disabled}
          formProps={formProps.state}
          onChange={(state) => handleFieldChange.state(state ?? '')}
        />
        <TextInput
          size={4}
          label="Zip"
          placeholder="00000"
          type="numeric"
          autoComplete="postal-code"
          disabled={disabled}
          formProps={formProps.zip}
          onUpdate={handleFieldChange.zip}
        />
      </InputGroup>
    </Box>
  );
}

/**
 * The inputs of a postal address. A search result for the street also fills in the city, the state
 * and the zip code.
 */
export const AddressInputGroup = /* @__PURE__ */ Object.assign(AddressFields, {
  FormConfig: addressFormConfig,
});
