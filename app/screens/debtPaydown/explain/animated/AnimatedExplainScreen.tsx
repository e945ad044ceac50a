/*
 * Lays out one step of the explanation: an optional title, the content, and a footer that receives
 * all the remaining props.
 */
import type { ReactNode } from 'react';
import { Box, ScrollBoxWithFooter_Deprecated, Text } from '~/component-library';
import { SetUpFooter, type SetUpFooterProps } from '../../setup/SetUpFooter';

interface Props extends SetUpFooterProps {
  title?: string;
  content: ReactNode;
}

/**
 * The title's minimum height lets the content start at the same level below shorter and longer
 * titles. Without a title, the content is centered vertically.
 */
export const AnimatedExplainScreen = ({ title, content, ...footer }: Props) => (
  <ScrollBoxWithFooter_Deprecated footer={<SetUpFooter {...footer} />}>
    {title ? (
      <Box minHeight={116} ph={3} pt={1} mb={2}>
        <Text.HeadingRegular accessibilityRole="header">{title}</Text.HeadingRegular>
      </Box>
    ) : null}
    <Box flexGrow={1} justifyContent={title ? 'flex-start' : 'center'}>
      {content}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
