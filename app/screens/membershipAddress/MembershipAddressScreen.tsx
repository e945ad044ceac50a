/*
 * Finds the address of the user's membership location through a place search and submits it. Typed
 * text goes to `useGooglePlaces`, whose predictions fill the list, and choosing one leads to a
 * check of the place. A place with a problem shows an error and is not submitted. A user who
 * cannot find the location is sent to the screen for subscriptions that cannot be cancelled.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Autocomplete, Box, Button, KeyboardScrollBox, Text } from '~/component-library';
import {
  AddressAutocompleteResult,
  extractPlaceId,
} from '~/components/address/AddressAutocompleteResult';
import type { AddressValue } from '~/components/address/AddressValue';
import { PoweredByGoogleFooter } from '~/components/address/PoweredByGoogleFooter';
import { useGooglePlaces } from '~/components/address/useGooglePlaces';
import type { MembershipAddressProps } from '~/components/dynamicForm/InputProps';

/**
 * Returns null for an acceptable place, otherwise the message to show. The names must be equal
 * apart from case, so "uptown gym" matches "Uptown Gym" but "Uptown Gym North" does not. The
 * article follows the first letter: "an Uptown Gym", "a City Gym".
 */
function findPlaceProblem({ street, placeName }: AddressValue, serviceName: string): string | null {
  if (!street) return 'Location Required';
  if (placeName?.toLowerCase() === serviceName.toLowerCase()) return null;
  return `Location must be ${/^[aeiou]/i.test(serviceName) ? 'an' : 'a'} ${serviceName}`;
}

interface Props extends MembershipAddressProps {
  submitAddress: (place: AddressValue) => void;
  onRequestClose: () => void;
}

export function MembershipAddressScreen({
  submitAddress,
  serviceName,
  ids,
  navigateToCancelSubscriptionNotCancellable,
  onRequestClose,
}: Props) {
  const [error, setError] = useState<string | null>(null);
  const places = useGooglePlaces({
    queryType: 'establishment',
    // The user types just a place, and the service name is added for the search: "Boston" becomes
    // "Uptown Gym near Boston".
    createSearchString: (text) => `${serviceName} near ${text}`,
    onAddressChosen: (place) => {
      const problem = findPlaceProblem(place, serviceName);
      // Set in both cases, because null also clears the error of an earlier choice.
      setError(problem);
      if (!problem) submitAddress(place);
    },
  });

  // Passes the ids along, so the next screen knows which subscription is meant, and then closes
  // this one.
  const giveUp = () => {
    trackEvent("Cancellation tapped can't find membership location");
    navigateToCancelSubscriptionNotCancellable({
      type: 'unsupportedSubscriptionOrService',
      ...ids,
    });
    onRequestClose();
  };

  // With "handled", a tap on a prediction counts even while the keyboard is open; by default the
  // first tap would merely close the keyboard.
  return (
    <KeyboardScrollBox
      safeBottom
      color="qz-color-surface-default"
      p={3}
      keyboardShouldPersistTaps="handled"
    >
      <Text.HeadingSmall accessibilityRole="header">Find your location</Text.HeadingSmall>
      <Text.ParagraphRegular color="qz-color-text-subtle" mt={1} mb={3}>
        {`Search for your ${serviceName} location by city/state`}
      </Text.ParagraphRegular>
      <Autocomplete
        autoFocus
        hideLastResult
        placeholder="City/State"
        value={places.currentStreet}
        error={error}
        results={places.googlePlacesAutocompletePredictions}
        keyExtractor={extractPlaceId}
        renderResult={(place) => <AddressAutocompleteResult {...place} />}
        footer={<PoweredByGoogleFooter />}
        onChange={(text) => {
          // A cleared field may report null, which becomes empty text. The error is removed as
          // well, since it concerned the place chosen before this edit.
          places.handleFieldChange.street(text ?? '');
          setError(null);
        }}
        onPressResult={(place) => void places.handleResultChosen(place)}
      />
      <Box mt={3} alignItems="center">
        <Button variant="secondary" width="auto" label="I don’t see my location" onPress={giveUp} />
      </Box>
    </KeyboardScrollBox>
  );
}
