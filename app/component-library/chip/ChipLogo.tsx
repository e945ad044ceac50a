import { InstitutionLogo, type InstitutionLogoProps } from '../logo/InstitutionLogo';
import { ServiceLogo, type ServiceLogoProps } from '../logo/ServiceLogo';

/** The properties of the logo of an institution or a service. */
export interface ChipLogoProps extends Pick<
  ServiceLogoProps,
  'subscription' | 'service' | 'isInactive' | 'isPayroll' | 'hideFallback'
> {
  institution?: InstitutionLogoProps['institution'];
}

const SIZE = 18;

export function ChipLogo({ institution, isInactive, ...service }: ChipLogoProps) {
  return institution ? (
    <InstitutionLogo institution={institution} isInactive={isInactive} size={SIZE} />
  ) : (
    <ServiceLogo {...service} isInactive={isInactive} size={SIZE} />
  );
}
