/*
 * Asks for a home's address, either for a new home or to correct that of an existing one, and
 * starts the search for its value. `AddAddress` loads the existing asset if there is one and
 * mounts the form only once it has arrived. On submit the form puts the address in the mortgage
 * store and moves to the loading screen, which reads it from there. If that search finds nothing,
 * this step can be shown again with other texts and a way to enter the value by hand.
 */
import { useState } from 'react';
import { useForm } from '~/component-library';
import { AddressInputGroup } from '~/components/address/AddressInputGroup';
import { useFormQuery } from '~/graphql/useFormQuery';
import { mapPropertyAddressToAddress } from '~/models/netWorth/addresses';
import {
  setAddress,
  setEditAddressId,
  setName,
  usePropertyMortgageStore,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { equalByValue } from '~/utilities/values/equalByValue';
import { AssetPending } from '../details/detailParts';
import {
  EditAssetScreenDocument,
  type EditAssetScreenQuery,
} from '../details/EditAssetScreen.generated';
import { PresentationScreen } from './PresentationScreen';

interface Props {
  /** The existing home, if the user opened this step to correct its address. */
  assetNodeId?: string | undefined;
  /** If set, the page says that the home's value could not be found. */
  velmorErrorStatus?: number | undefined;
  navigateToLoadingScreen: () => void;
  navigateToAddHomeValue: () => void;
}

const FIRST_VISIT = {
  headingText: 'Track home value',
  paragraphText: 'When you track your home automatically, we will update the value every two weeks',
  primaryButtonText: 'Continue',
};

const NOT_FOUND = {
  headingText: 'We were unable to find your home value',
  paragraphText: 'Please confirm your information below',
  primaryButtonText: 'Confirm Address',
  secondaryButtonText: 'Edit Value Manually',
};

/**
 * Each check returns a message, or null if the value is fine. The word boundaries let '12345' and
 * '12345-6789' pass but reject '123456', which has no group of exactly five digits.
 */
const extraValidations = {
  city: (city: string) => (/\d/.test(city) ? 'Enter a valid city' : null),
  zip: (zip: string) => (/\b\d{5}\b/.test(zip) ? null : 'Enter 5 digits'),
};

function AddressForm({
  asset,
  velmorErrorStatus,
  navigateToLoadingScreen,
  navigateToAddHomeValue,
}: Props & { asset: EditAssetScreenQuery['asset'] | undefined }) {
  const stored = usePropertyMortgageStore((state) => state.address);
  // Computed once, so that the `setAddress` call on submit does not change the form's starting
  // values. An address already entered in the wizard takes precedence over the one saved with the
  // asset.
  const [initialAddress] = useState(() =>
    stored
      ? { ...stored, street: stored.address_line_1, aptNo: stored.address_line_2 }
      : mapPropertyAddressToAddress(asset?.propertyAddress),
  );
  const form = useForm({
    inputs: AddressInputGroup.FormConfig({
      initialAddress,
      extraValidations,
      validateBeforeSubmit: { zip: true },
    }),
    onSubmit: (values) => {
      // Marks the wizard's input as belonging to an existing home. For a new home both fields are
      // left as they are.
      if (asset) {
        setEditAddressId(asset.id);
        setName(asset.name);
      }
      // Must come before the navigation, because the loading screen takes the address for its
      // request from the store.
      setAddress({ ...values, state: values.state ?? '' });
      navigateToLoadingScreen();
    },
  });
  const { values } = form;
  // Tests for undefined and not for a falsy value, so any status counts as a failed search. After
  // one, the button stays disabled until the address differs from the stored one, since the same
  // address was just searched without success. Without a status, the same address can be sent
  // again.
  const isNotFound = velmorErrorStatus !== undefined;
  const isFilled = [values.address_line_1, values.city, values.state, values.zip].every(Boolean);
  return (
    <PresentationScreen
      {...(isNotFound ? NOT_FOUND : FIRST_VISIT)}
      primaryButtonAction={() => void form.handleSubmit()}
      secondaryButtonAction={navigateToAddHomeValue}
      disablePrimaryButton={
        !isFilled ||
        form.isSubmitting ||
        form.isValidating ||
        (isNotFound && equalByValue(values, stored))
      }
    >
      <AddressInputGroup
        initialAddress={initialAddress}
        formProps={form.formProps}
        updateValues={form.updateValues}
        validateForm={form.validateForm}
      />
    </PresentationScreen>
  );
}

export function AddAddress(props: Props) {
  const { assetNodeId } = props;
  const [{ data }] = useFormQuery({
    query: EditAssetScreenDocument,
    variables: { assetId: assetNodeId ?? '' },
    pause: !assetNodeId,
  });
  // The form must not mount before the asset is there, because it computes its initial address
  // only once and would stay empty. A response without an asset is passed on as missing, while no
  // response yet is passed on as pending.
  return assetNodeId && !data?.asset ? (
    <AssetPending isMissing={data !== undefined} />
  ) : (
    <AddressForm {...props} asset={data?.asset} />
  );
}
