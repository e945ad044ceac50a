/*
 * Turns a company, a recurring charge or both into the props of `ServiceLogoUI`. The picture comes
 * from the company, the color from the charge, and the name from either.
 */
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import {
  ServiceLogo_ServiceFragmentDoc,
  type ServiceLogo_ServiceFragment,
  ServiceLogo_SubscriptionFragmentDoc,
  type ServiceLogo_SubscriptionFragment,
} from './ServiceLogo.generated';
import { ServiceLogoUI, type ServiceLogoUIProps } from './ServiceLogoUI';

type None = null | undefined;

export interface ServiceLogoProps extends Omit<
  ServiceLogoUIProps,
  'logoURL' | 'name' | 'serviceColor'
> {
  service?:
    FragmentType<typeof ServiceLogo_ServiceFragmentDoc> | ServiceLogo_ServiceFragment | None;
  /**
   * A recurring charge, such as a bill. Its custom name replaces the company's name, and its color
   * is the background of a logo without a picture.
   */
  subscription?:
    | FragmentType<typeof ServiceLogo_SubscriptionFragmentDoc>
    | ServiceLogo_SubscriptionFragment
    | None;
}

export function ServiceLogo({ service, subscription, ...logo }: ServiceLogoProps) {
  if (!service && !subscription) return null;
  const charge = getFragmentOrLegacyType<ServiceLogo_SubscriptionFragment, None>(
    ServiceLogo_SubscriptionFragmentDoc,
    subscription,
  );
  // An explicitly passed company wins over the one that belongs to the charge.
  const data = getFragmentOrLegacyType<ServiceLogo_ServiceFragment, None>(
    ServiceLogo_ServiceFragmentDoc,
    service ?? charge?.service,
  );
  // `||` and not `??`, so that an empty custom name falls back to the company's name.
  const name = charge?.custom_name || data?.name;
  // Without any name, the label reads "default service logo" and the letter stays empty. Props in
  // `logo` override the values set before them, including the label.
  return (
    <ServiceLogoUI
      logoURL={data?.square_logo}
      name={name ?? ''}
      serviceColor={charge?.colors.base || 'qz-color-fill-bold'}
      accessibilityLabel={`${name || 'default service'} logo`}
      {...logo}
    />
  );
}
