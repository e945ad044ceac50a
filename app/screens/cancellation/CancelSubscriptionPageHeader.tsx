import {
  Box,
  ScreenTitle,
  ServiceLogo,
  type ColorName,
  type ServiceLogoProps,
} from '~/component-library';
import { withUnbreakableHyphens } from '~/models/cancellation/names';

interface Props extends Pick<ServiceLogoProps, 'subscription' | 'service'> {
  title: string;
  subtitle?: string | undefined;
  color?: ColorName | undefined;
  align?: 'left' | 'center';
}

export const CancelSubscriptionPageHeader = ({
  subscription,
  service,
  title,
  subtitle,
  color,
  align = 'center',
}: Props) => (
  <Box ph={3} pt={1} pb={3} gap={2} backgroundColor={color}>
    <Box width={64} height={64} alignSelf={align === 'left' ? 'flex-start' : 'center'}>
      <ServiceLogo size={64} subscription={subscription} service={service} />
    </Box>
    <ScreenTitle p={0} align={align} title={withUnbreakableHyphens(title)} description={subtitle} />
  </Box>
);
