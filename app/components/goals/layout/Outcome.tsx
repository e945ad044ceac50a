import type { ReactNode } from 'react';
import { Box, ScreenTitle, type ScreenTitleProps } from '~/component-library';

interface Props extends Pick<ScreenTitleProps, 'title' | 'description' | 'align'> {
  picture: ReactNode;
  pictureLabel?: string;
  pictureSize?: 'small' | 'large';
  children?: ReactNode;
}

/** Shows the result of a process, as a picture and a short text in the center of the page. */
export const Outcome = ({
  picture,
  pictureLabel,
  pictureSize = 'small',
  align = 'center',
  children,
  ...words
}: Props) => (
  <Box flexGrow={1} justifyContent="center" gap={4}>
    <ScreenTitle
      {...words}
      align={align}
      pictogram={{ isCustomPicto: picture, size: pictureSize, accessibilityLabel: pictureLabel }}
    />
    {children}
  </Box>
);
