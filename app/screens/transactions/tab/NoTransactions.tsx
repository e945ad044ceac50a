/*
 * Fills the place of an empty transaction list with a picture, a heading and a message that
 * depends on the search and the filters. The whole area reacts to a tap by closing the keyboard,
 * but is not announced as a button.
 */
import { Keyboard } from 'react-native';
import { Pressable, Text } from '~/component-library';
import { NoTransactionsPictogram } from './NoTransactionsPictogram';

interface Props {
  searchQuery: string | null;
  hasFilters: boolean;
}

function getMessage({ searchQuery, hasFilters }: Props): string {
  // The search is checked first, so with both a search and filters the message names the search.
  // An empty string counts as no search, like `null`.
  if (searchQuery) {
    return `We couldn't find any transactions matching your search of "${searchQuery}".`;
  }
  return hasFilters
    ? "You don't have any transactions for the selected filters. Tap the filter icon above to change or clear filters"
    : "You don't have any transactions";
}

/** Explains why the list of transactions is empty. */
export const NoTransactions = (props: Props) => (
  <Pressable
    flex={1}
    alignItems="center"
    justifyContent="center"
    ph={4}
    pressedStyle="none"
    accessible={false}
    accessibilityRole="none"
    onPress={() => Keyboard.dismiss()}
  >
    <NoTransactionsPictogram />
    <Text.HeadingSmall align="center" accessibilityRole="header" style={{ marginTop: 24 }}>
      No transactions found
    </Text.HeadingSmall>
    <Text.ParagraphLarge
      align="center"
      color="qz-color-text-subtle"
      style={{ marginTop: 8, maxWidth: 320 }}
    >
      {getMessage(props)}
    </Text.ParagraphLarge>
  </Pressable>
);
