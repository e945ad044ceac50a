/*
 * Lays out the page of a charge form, with the title, the error of a failed save and the inputs
 * below each other in a scroll box that works with the keyboard.
 */
import type { ReactNode } from 'react';
import { Box, KeyboardScrollBox, ScreenTitle, Text } from '~/component-library';
import { ManualBillInputsContainer } from '../add/manualBillInputs';

interface Props {
  title: string;
  description?: string;
  /** The error message if the last save failed. */
  failure?: string | null;
  children: ReactNode;
}

/**
 * With `handled`, a tap on a button works while the keyboard is open, instead of only closing the
 * keyboard. An empty `failure` shows nothing, just like null.
 */
export const ChargeFormPage = ({ title, description, failure, children }: Props) => (
  <Box flex={1} backgroundColor="qz-color-surface-default">
    <KeyboardScrollBox keyboardShouldPersistTaps="handled">
      <Box ph={3} pt={2} pb={6} gap={3}>
        <ScreenTitle title={title} description={description} />
        {failure ? (
          <Text.ParagraphRegular
            accessibilityRole="alert"
            color="qz-color-text-semantic-systemWarning"
          >
            {failure}
          </Text.ParagraphRegular>
        ) : null}
        <ManualBillInputsContainer>{children}</ManualBillInputsContainer>
      </Box>
    </KeyboardScrollBox>
  </Box>
);
