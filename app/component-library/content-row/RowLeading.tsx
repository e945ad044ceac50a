import type { ReactNode } from 'react';
import { Box } from '../primitives/Box';
import type { RowIcon } from './contentRowTypes';
import { IconNode } from './IconNode';
import { type LogoWidth, logoWidths } from './logoWidths';

export interface RowLeadingProps {
  icon?: RowIcon;
  logo?: ReactNode;
  logoWidth?: LogoWidth | undefined;
}

export const hasLeading = ({ icon, logo }: RowLeadingProps): boolean => Boolean(icon || logo);

interface Props extends RowLeadingProps {
  /** With `auto`, the icon or logo keeps its own height. By default, it is centered in a square. */
  height?: 'auto' | undefined;
  opacity?: 'qz-utility-opacity-state-disabled' | undefined;
}

/** The icon or logo at the start of a row. */
export function RowLeading({ icon, logo, logoWidth = 'medium', height, opacity }: Props) {
  const width = logoWidths[logoWidth];
  return (
    <Box
      width={width}
      height={height ?? width}
      mr={2}
      alignItems="center"
      justifyContent="center"
      opacity={opacity}
    >
      {logo}
      <IconNode icon={icon} />
    </Box>
  );
}
