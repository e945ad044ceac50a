import type { ReactNode } from 'react';
import { Box, Row, SheetHeader, Text, type ColorName } from '~/component-library';

/** A header that contains only a centered title. */
export const plainHeader = (title: string) => () => (
  <Box pt={3} pb={2} ph={2} backgroundColor="qz-color-fill-accent">
    <Text.LabelRegular align="center" accessibilityRole="header">
      {title}
    </Text.LabelRegular>
  </Box>
);

export const smallPlainHeader = (title: string) => () => (
  <Box pt={3} pb={2} ph={2} backgroundColor="qz-color-fill-accent">
    <Text.LabelSmall align="center" accessibilityRole="header">
      {title}
    </Text.LabelSmall>
  </Box>
);

/** A header with the icon and name of the item that the sheet is about. */
export const subjectHeader = (icon: ReactNode, name: string) => () => (
  <Row
    pt={3}
    pb={2}
    ph={2}
    gap={1}
    alignItems="center"
    justifyContent="center"
    backgroundColor="qz-color-fill-accent"
  >
    {icon}
    <Box flexShrink={1}>
      <Text.LabelRegular accessibilityRole="header">{name}</Text.LabelRegular>
    </Box>
  </Row>
);

/** A header with a close button. */
export const sheetHeader =
  (title: ReactNode, color: ColorName = 'qz-color-fill-accent') =>
  () => <SheetHeader color={color}>{title}</SheetHeader>;

export const centredLabel = (title: string) => (
  <Text.LabelRegular align="center">{title}</Text.LabelRegular>
);

export const label = (title: string) => <Text.LabelRegular>{title}</Text.LabelRegular>;
