/*
 * Renders the input fields for a home and for a vehicle, bound to a form through the formProps
 * that the caller hands in, so no value is kept here. The home group can leave out its value
 * field, while the vehicle group always shows one, together with a link for looking the value up.
 */
import type { ComponentProps } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Input, LinkInline, Text } from '~/component-library';
import { URLS } from '~/config/URLS';
import { openExternalLink } from '~/utilities/links/openExternalLink';

type CurrencyProps = ComponentProps<typeof Input.Text.Currency>['formProps'];

interface HomeProps {
  formProps: {
    assetValueCents?: CurrencyProps;
    propertyAddress: ComponentProps<typeof Input.Address>['formProps'];
  };
  includeEstimatedValue?: boolean;
}

/**
 * The value field needs both the flag, which is on unless the caller turns it off, and its form
 * props. With either one lacking, only the address is shown.
 */
export const HomeDetailsInputGroup = ({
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

/**
 * The event is sent before the link opens, and the press handler doesn't wait for the link's
 * promise.
 */
function lookUpValue() {
  trackEvent('Dizo Value Lookup');
  void openExternalLink(URLS.VEHICLE_VALUE);
}

export const AutoDetailsInputGroup = ({
  formProps,
}: {
  formProps: { assetValueCents: CurrencyProps };
}) => (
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
