/*
 * Draws the top of a tag sheet: a centered title, a button for creating a tag, and optional
 * content below them.
 */
import type { ReactNode } from 'react';
import { Box, Icon, Pressable, Row, Text } from '~/component-library';

interface Props {
  title: string;
  onCreate: () => void;
  /** Shown below the title. */
  children?: ReactNode;
}

/**
 * Used for the icon and for the empty box opposite it, so that the title stays centered.
 */
const SIDE = 24;

export const ApplyTagsHeader = ({ title, onCreate, children }: Props) => (
  <Box ph={3} pt={1} pb={2} gap={2} backgroundColor="qz-color-fill-default">
    <Row alignItems="center">
      <Box width={SIDE} />
      <Box flex={1}>
        <Text.LabelRegular align="center">{title}</Text.LabelRegular>
      </Box>
      <Pressable accessibilityLabel="Create tag" hitSlop={12} onPress={onCreate}>
        <Icon name="addCircle" size={SIDE} />
      </Pressable>
    </Row>
    {children}
  </Box>
);
