/*
 * Gives the setup steps a common layout: an optional splash, a title, a description and the
 * content in a scroll view, with the footer attached. Props that are not part of the layout go on
 * to the footer.
 */
import { type ReactNode, useEffect, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box, Text } from '~/component-library';
import { useKeyboardHeight } from '~/utilities/react/useKeyboardHeight';
import { NestableScrollContainerWithFooter } from './NestableScrollContainerWithFooter';
import { SetUpFooter, type SetUpFooterProps } from './SetUpFooter';

interface Props extends SetUpFooterProps {
  title?: string;
  /**
   * A string gets the standard paragraph style; any other node is rendered as it is and brings its
   * own.
   */
  description?: ReactNode;
  splash?: ReactNode;
  content: ReactNode;
}

export function DebtPaydownOnboardingScreen({
  title,
  description,
  splash,
  content,
  ...footer
}: Props) {
  // Kept in state rather than in a ref, so the effect runs again once the scroll view exists.
  const [scroller, setScroller] = useState<ScrollViewInstance | null>(null);
  const keyboardHeight = useKeyboardHeight();
  useEffect(() => {
    // Scrolls to the end when the keyboard opens, and back to the top when it closes.
    if (keyboardHeight > 0) scroller?.scrollToEnd();
    else scroller?.scrollTo({ y: 0, animated: true });
  }, [keyboardHeight, scroller]);

  return (
    <NestableScrollContainerWithFooter
      scrollRef={setScroller}
      keyboardShouldPersistTaps="handled"
      footer={<SetUpFooter {...footer} />}
    >
      {splash && (
        <Box ph={3} pb={2}>
          {splash}
        </Box>
      )}
      <Box ph={3} pt={1} pb={3} gap={1}>
        {title ? (
          <Text.HeadingRegular accessibilityRole="header">{title}</Text.HeadingRegular>
        ) : null}
        {typeof description === 'string' ? (
          <Text.ParagraphLarge color="qz-color-text-subtle">{description}</Text.ParagraphLarge>
        ) : (
          description
        )}
      </Box>
      <Box pb={2}>{content}</Box>
    </NestableScrollContainerWithFooter>
  );
}
