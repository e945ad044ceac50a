import type { ReactNode } from 'react';
import { Box, SheetHeader, Text, type ColorName } from '~/component-library';

/** One centred line. */
export const plainHeader = (title: string) => () => (
  <Box pt={3} pb={2} ph={2} backgroundColor="qz-color-fill-accent">
    <Text.LabelRegular align="center">{title}</Text.LabelRegular>
  </Box>
);

export const smallPlainHeader = (title: string) => () => (
  <Box pt={3} pb={2} ph={2} backgroundColor="qz-color-fill-accent">
    <Text.LabelSmall align="center">{title}</Text.LabelSmall>
  </Box>
);

/** The header with a close control. */
export const sheetHeader =
  (title: ReactNode, color: ColorName = 'qz-color-fill-accent') =>
  () => <SheetHeader color={color}>{title}</SheetHeader>;

export const centredLabel = (title: string) => (
  <Text.LabelRegular align="center">{title}</Text.LabelRegular>
);

export const label = (title: string) => <Text.LabelRegular>{title}</Text.LabelRegular>;
