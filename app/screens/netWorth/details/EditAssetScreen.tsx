/*
 * Loads one asset into a form and saves the edited values with a mutation. The screen component
 * runs the query and shows a placeholder until there is an asset; the form then mounts with the
 * asset's values as its initial values. The page around the inputs gets the header's setter and
 * the save callback. A successful save leaves the screen, while a failed one keeps the input and
 * reports the error at the fields or in an alert.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Input, useForm } from '~/component-library';
import type { HeaderControls } from '~/components/accounts/detail/EditAccountScreen';
import { IncludeInNetWorthToggle } from '~/components/accounts/IncludeInNetWorthToggle';
import { EditPage } from '~/components/formPage/EditPage';
import { useFormQuery } from '~/graphql/useFormQuery';
import {
  mapAddressToPropertyAddress,
  mapPropertyAddressToAddress,
} from '~/models/netWorth/addresses';
import { ASSET_TYPE_DISPLAY_MAP } from '~/models/netWorth/kinds';
import { updateAsset } from '~/mutations/netWorth/updateAsset';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { HomeDetailsInputGroup } from '../forms/assetInputGroups';
import { nameField, toFieldErrors } from '../forms/fields';
import { AssetPending } from './detailParts';
import { EditAssetScreenDocument, type EditAssetScreenQuery } from './EditAssetScreen.generated';
import { HomeValueToggle } from './HomeValueToggle';
import { RemoveAsset } from './RemoveAsset';

interface Props {
  assetNodeId: string;
  goBack: () => void;
  setNavigationOptions: (options: HeaderControls) => void;
}

/**
 * Built from the display map, so a kind that is added there can also be selected here.
 */
const KIND_OPTIONS = Object.entries(ASSET_TYPE_DISPLAY_MAP).map(([value, { label }]) => ({
  value,
  label,
}));

function EditAssetForm({
  asset,
  goBack,
  setNavigationOptions,
}: Omit<Props, 'assetNodeId'> & { asset: NonNullable<EditAssetScreenQuery['asset']> }) {
  // The save can finish after the user has left, when going back would close a different screen.
  const leave = useWhileMounted(goBack);
  const {
    formProps,
    values: shown,
    handleSubmit,
    isSubmitting,
  } = useForm({
    inputs: {
      name: nameField(asset.name),
      type: Input.Select.config({ options: KIND_OPTIONS, initialValue: asset.type }),
      includeInNetWorth: Input.Checkbox.config({ initialValue: asset.includeInNetWorth }),
      propertyAddress: Input.Address.config({
        initialValue: asset.propertyAddress
          ? mapPropertyAddressToAddress(asset.propertyAddress)
          : null,
      }),
      autoUpdate: Input.Checkbox.config({ initialValue: asset.autoUpdate }),
    },
    onSubmit: async ({ name, includeInNetWorth, autoUpdate, ...values }) => {
      // An empty selection falls back to the saved type.
      const type = values.type || asset.type;
      // Tracks the toggle only if its value differs from the saved one. This happens before the
      // request, so the event is sent even if the save fails.
      if (includeInNetWorth !== asset.includeInNetWorth)
        trackEvent('Dizo Include Account Toggled', { value: includeInNetWorth, subtype: type });
      try {
        // For other types, the address and the setting for automatic updates are absent from the
        // input, not null. A home that becomes a vehicle is therefore saved without either key.
        await updateAsset({
          assetNodeId: asset.id,
          name,
          type,
          includeInNetWorth,
          ...(type === 'property' && {
            propertyAddress: mapAddressToPropertyAddress(values.propertyAddress),
            autoUpdate,
          }),
        });
      } catch (error) {
        // Returning here skips `leave`, so the form stays open with the user's input.
        return toFieldErrors(error, ['name', 'type', 'propertyAddress']);
      }
      return leave();
    },
  });
  // The home's inputs depend on the type selected in the form, not on the saved one, so they
  // appear or disappear as soon as the user changes it.
  return (
    <EditPage {...{ setNavigationOptions, isSubmitting }} onSave={() => void handleSubmit()}>
      <Input.Text label="Asset Name" formProps={formProps.name} />
      <Input.Select label="Asset Type" title="Select an asset type" formProps={formProps.type} />
      {shown.type === 'property' && (
        <>
          <HomeDetailsInputGroup formProps={formProps} includeEstimatedValue={false} />
          <HomeValueToggle {...formProps.autoUpdate} />
        </>
      )}
      <IncludeInNetWorthToggle {...formProps.includeInNetWorth} />
      <RemoveAsset asset={asset} />
    </EditPage>
  );
}

export function EditAssetScreen({ assetNodeId, ...screen }: Props) {
  const [{ data }] = useFormQuery({
    query: EditAssetScreenDocument,
    variables: { assetId: assetNodeId },
  });
  // Keeps the form open while the asset is being removed, although the cache no longer contains the
  // asset. If the removal fails, the user's input is still there.
  const asset = useKeptWhile(!data?.asset, data?.asset);
  // Without data, the query has no answer yet; data without an asset means that the asset is gone.
  if (!asset) return <AssetPending isMissing={data !== undefined} />;
  return <EditAssetForm asset={asset} {...screen} />;
}
