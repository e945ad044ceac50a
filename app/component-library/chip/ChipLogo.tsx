import { InstitutionLogo, type InstitutionLogoProps } from '../logo/InstitutionLogo';
import { ServiceLogo, type ServiceLogoProps } from '../logo/ServiceLogo';

/** The logo of a bank (`institution`), or else of a company that the user pays or is paid by. */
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
