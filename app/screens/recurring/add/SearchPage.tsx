/*
 * Lays out a search page with a title and a focused input above a scrolling area. The input's
 * props pass through unchanged, so the query lives with the caller, which hands the results back
 * as `children`.
 */
import type { ReactNode } from 'react';
import {
  Box,
  HeaderSearchInput,
  type HeaderSearchInputProps,
  KeyboardScrollBox,
  ScreenTitle,
  Spinner,
} from '~/component-library';

interface Props extends Pick<
  HeaderSearchInputProps,
  'placeholder' | 'initialValue' | 'debounce' | 'onQueryChange'
> {
  title: string;
  description: string;
  /**
   * While this is true, the spinner replaces `children`, so old results are not shown next to it.
   */
  isSearching: boolean;
  children: ReactNode;
}

/**
 * The "handled" setting lets the first tap on a result press it while the keyboard is open,
 * instead of only closing the keyboard.
 */
export const SearchPage = ({ title, description, isSearching, children, ...search }: Props) => (
  <Box flex={1} backgroundColor="qz-color-surface-default">
    <Box ph={3} pt={1} pb={2} gap={2}>
      <ScreenTitle title={title} description={description} />
      <HeaderSearchInput autoFocus {...search} />
    </Box>
    <KeyboardScrollBox keyboardShouldPersistTaps="handled">
      <Box pb={8}>
        {isSearching ? (
          <Box p={4} alignItems="center">
            <Spinner />
          </Box>
        ) : (
          children
        )}
      </Box>
    </KeyboardScrollBox>
  </Box>
);
