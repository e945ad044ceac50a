/*
 * Lays out one quiz step: a scrolling area with the progress line, the title and the answers, and
 * a Continue button below that stays in place while the answers scroll. `onContinue` both enables
 * the button and handles its press.
 */
import type { ReactNode } from 'react';
import { Button, SafeAreaBox, ScreenTitle, ScrollBox, Box, Text } from '~/component-library';

interface Props {
  /**
   * Counts from 1, because the text shows it as is: 2 gives "Question 2 of 4".
   */
  number: number;
  title: string;
  description?: string;
  /** Undefined until the user has selected an answer. */
  onContinue: (() => void) | undefined;
  children: ReactNode;
}

export const Question = ({ number, title, description, onContinue, children }: Props) => (
  <SafeAreaBox edges={['bottom']} flex={1} backgroundColor="qz-color-surface-default">
    <ScrollBox>
      <Box p={3} pb={1}>
        <Text.Tracked>Question {number} of 4</Text.Tracked>
        <ScreenTitle
          align="left"
          variant="primary"
          title={title}
          description={description}
          pt={1.5}
          pb={description ? 1 : 2}
        />
        {children}
      </Box>
    </ScrollBox>
    <Box p={3} pt={1}>
      <Button label="Continue" isDisabled={!onContinue} onPress={() => onContinue?.()} />
    </Box>
  </SafeAreaBox>
);
