/*
 * Provides the inputs for the details of a home or a vehicle as groups that a form can embed. Each
 * group is a component with two functions attached: one creates the configs to spread into the
 * form's inputs, the other turns the submitted values into a part of the mutation's input. A form
 * should take all three from the same group, as the form for adding a debt does.
 */
import type { ComponentProps } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Input, LinkInline, Text } from '~/component-library';
import { URLS } from '~/config/URLS';
import { LARGEST_VALUE_CENTS } from '~/models/netWorth/LARGEST_VALUE_CENTS';
import { type FormAddress, mapAddressToPropertyAddress } from '~/models/netWorth/addresses';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

type CurrencyProps = ComponentProps<typeof Input.Text.Currency>['formProps'];

interface HomeProps {
  formProps: {
    /**
     * Missing in forms that do not ask for the value, such as the one for editing an asset.
     */
    assetValueCents?: CurrencyProps;
    propertyAddress: ComponentProps<typeof Input.Address>['formProps'];
  };
  includeEstimatedValue?: boolean;
}

/**
 * The value's input needs both the flag and its form props, so a form without a value can still
 * use the address input.
 */
const HomeDetails = ({
  formProps: { assetValueCents, propertyAddress },
  includeEstimatedValue = true,
}: HomeProps) => (
  <>
    {includeEstimatedValue && assetValueCents && (
      <Input.Text.Currency
        label="Estimated Home Value"
        placeholder="$0"
        formProps={assetValueCents}
      />
    )}
    <Input.Address
      label="Home Address"
      title="Home Address"
      placeholder="Tap to enter"
      formProps={propertyAddress}
    />
  </>
);

function lookUpValue() {
  trackEvent('Dizo Value Lookup');
  void openExternalLink(URLS.VEHICLE_VALUE);
}

const AutoDetails = ({ formProps }: { formProps: { assetValueCents: CurrencyProps } }) => (
  <>
    <Text.HeadingXSmall accessibilityRole="header" mt={1}>
      Auto Details
    </Text.HeadingXSmall>
    <LinkInline
      color="qz-color-text-subtle"
      accessibilityLabel="Add the estimated value of your vehicle. Don’t know it? You can look it up here."
      onPress={lookUpValue}
    >
      Add the estimated value of your vehicle. Don’t know it?{' '}
      <Text.WithLinkInline>You can look it up here.</Text.WithLinkInline>
    </LinkInline>
    <Input.Text.Currency
      label="Estimated Vehicle Value"
      placeholder="$0"
      formProps={formProps.assetValueCents}
    />
  </>
);

/**
 * A function, so that each form gets its own config.
 */
const valueField = () =>
  Input.Text.Currency.config({
    required: 'Estimated Value is required',
    maximum: LARGEST_VALUE_CENTS,
  });

interface Value {
  assetValueCents: number | null;
}

/**
 * Throws on null, so that no mutation is sent without a value. A value of 0 passes, because the
 * check is for the type.
 */
function requireValue(group: string, { assetValueCents }: Value) {
  if (typeof assetValueCents === 'number') return { assetValueCents };
  throw new Error(
    `Invalid State. ${group}.handleSubmit was not passed a value for assetValueCents.`,
  );
}

/**
 * The annotation lets a bundler drop the group if it is unused. Without it, the call to
 * `Object.assign` would count as a possible side effect.
 */
export const HomeDetailsInputGroup = /* @__PURE__ */ Object.assign(HomeDetails, {
  FormConfig: () => ({ assetValueCents: valueField(), propertyAddress: Input.Address.config() }),
  handleSubmit: (values: Value & { propertyAddress: FormAddress | null | undefined }) => ({
    ...requireValue('HomeDetailsInputGroup', values),
    propertyAddress: mapAddressToPropertyAddress(values.propertyAddress),
  }),
});

export const AutoDetailsInputGroup = /* @__PURE__ */ Object.assign(AutoDetails, {
  FormConfig: () => ({ assetValueCents: valueField() }),
  handleSubmit: (values: Value) => requireValue('AutoDetailsInputGroup', values),
});
