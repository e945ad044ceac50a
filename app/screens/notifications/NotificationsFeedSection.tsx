/*
 * Draws a titled list of notifications with a separator between neighbors, or nothing at all, not
 * even the title, when the list is empty.
 */
import { Fragment, type ReactNode } from 'react';
import { Box, Text, type ColorName } from '~/component-library';
import { Separator } from '~/components/budget/Separator';

export interface SectionItem {
  /**
   * Used as the React key, so it must be unique within the section and stay the same across
   * reloads, or the item loses its state.
   */
  id: string;
  node: ReactNode;
}

interface Props {
  title: string;
  titleColor: ColorName;
  highlight?: boolean;
  items: SectionItem[];
}

const BAND = {
  backgroundColor: 'qz-color-fill-default',
  borderColor: 'qz-color-border-default',
  bt: 1,
  bb: 1,
} as const;

export function NotificationsFeedSection({ title, titleColor, highlight, items }: Props) {
  if (items.length === 0) return null;
  return (
    <Box ph={2} pt={3} {...(highlight && BAND)}>
      <Text.Tracked color={titleColor} accessibilityRole="header">
        {title}
      </Text.Tracked>
      {items.map(({ id, node }, index) => (
        <Fragment key={id}>
          {index > 0 && <Separator />}
          {node}
        </Fragment>
      ))}
    </Box>
  );
}
