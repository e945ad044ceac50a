import { InstitutionLogo, type InstitutionLogoProps } from '../logo/InstitutionLogo';
import { ServiceLogo, type ServiceLogoProps } from '../logo/ServiceLogo';

/**
 * If `institution` is set, the chip shows the logo of that bank. Otherwise it shows the logo of the
 * company behind `service` or `subscription`.
 */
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
