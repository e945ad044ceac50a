/*
 * Draws institution logos and icons that gain a green check mark in the top right corner once a
 * debt is paid off. Both exported components return the bare image while `isPaidOff` is falsy, and
 * otherwise wrap it in `WithBadge`.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Icon,
  IconContained,
  type IconContainedProps,
  type IconName,
  InstitutionLogo,
  type InstitutionLogoProps,
} from '~/component-library';

/**
 * Half the size as radius gives a circle, e.g. 10 for the default 20. The check mark stays at 14
 * whatever the size.
 */
const PaidBadge = ({ size = 20 }: { size?: number | undefined }) => (
  <Box
    width={size}
    height={size}
    b={1}
    borderColor="white"
    backgroundColor="qz-color-icon-semantic-success-bold"
    alignItems="center"
    justifyContent="center"
    style={{ borderRadius: size / 2 }}
    testID="debt-paydown-paid-badge"
  >
    <Icon name="check" size={14} color="white" />
  </Box>
);

interface BadgeOptions {
  isPaidOff?: boolean | undefined;
  badgeSize?: number | undefined;
}

/**
 * An undefined `badgeSize` falls through to the default in `PaidBadge`. The 24-wide holder centres
 * the badge, so a different size does not shift its middle.
 */
const WithBadge = ({ badgeSize, children }: BadgeOptions & { children: ReactNode }) => (
  <Box alignSelf="center">
    {children}
    <Box
      position="absolute"
      top={-8}
      right={-12}
      width={24}
      height={24}
      alignItems="center"
      justifyContent="center"
    >
      <PaidBadge size={badgeSize} />
    </Box>
  </Box>
);

export function InstitutionLogoWithBadge({
  institution,
  isPaidOff,
  badgeSize,
}: BadgeOptions & Pick<InstitutionLogoProps, 'institution'>) {
  const logo = <InstitutionLogo institution={institution} size={36} />;
  return isPaidOff ? <WithBadge badgeSize={badgeSize}>{logo}</WithBadge> : logo;
}

export function IconWithBadge({
  icon,
  containerColor,
  variant = 'standardIcon',
  isPaidOff,
  badgeSize,
}: BadgeOptions & Pick<IconContainedProps, 'containerColor' | 'variant'> & { icon: IconName }) {
  // `containerColor` and `variant` have an effect only in the paid-off state.
  if (!isPaidOff) return <Icon name={icon} />;
  return (
    <WithBadge badgeSize={badgeSize}>
      <IconContained name={icon} size={24} containerColor={containerColor} variant={variant} />
    </WithBadge>
  );
}
