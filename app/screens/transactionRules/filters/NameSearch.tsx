/*
 * Renders a search field with a list of matching transaction names under it. The search itself,
 * its text and its loading state come from `useTransactionNameSearchTermResults`, and this
 * component decides what to show for each state. Choosing a row or clearing the field both go
 * through `pick`.
 */
import { Box, ContentRow, Icon, Input, Link, ScrollBox, Spinner, Text } from '~/component-library';
import {
  type NameSearchOptions,
  useTransactionNameSearchTermResults,
} from './useTransactionNameSearchTermResults';

interface Props extends NameSearchOptions {
  /**
   * The validation message of the form that owns the name. All other props go on to the search
   * hook.
   */
  error: string | null | undefined;
}

/** A text field that suggests the names of the user's transactions. */
export function NameSearch({ error, ...search }: Props) {
  const { text, typed, isListed, isLoading, hasFailed, retry, pick, type, ...found } =
    useTransactionNameSearchTermResults(search);
  // Hides earlier results after a failure, so the list shows the error text and "Try again"
  // instead of names that may not fit the current text.
  const results = hasFailed ? [] : found.results;
  const clear = {
    element: <Icon name="close" />,
    accessibilityLabel: 'Clear Input',
    onPress: () => pick(null),
  };

  // During a first load there are no results, so only the spinner shows and the list stays closed.
  // If results exist, they remain visible while more load. The names serve as keys and must
  // therefore be distinct. `keyboardShouldPersistTaps` lets the first tap reach a row while the
  // keyboard is open, instead of only closing the keyboard.
  return (
    <Box gap={0.5}>
      <Input.Text
        formProps={{ value: text, onChange: type, error, required: true }}
        accessibilityLabel="transaction name"
        placeholder="Search your transactions"
        autoCorrect={false}
        indicator={text === '' ? null : isLoading ? <Spinner size="small" /> : clear}
      />
      {isListed && typed !== '' && (results.length > 0 || !isLoading) && (
        <Box
          maxHeight={200}
          b={1}
          borderColor="qz-color-border-default"
          borderRadius="qz-dimension-border-radius-medium"
          overflow="hidden"
          backgroundColor="qz-color-fill-default"
        >
          <ScrollBox keyboardShouldPersistTaps="handled">
            {results.map((result, index) => (
              <ContentRow
                key={result.name}
                label={{ text: result.name, numberOfLines: 2 }}
                description={`${result.numTransactions} Transaction${result.numTransactions > 1 ? 's' : ''}`}
                indicator="chevronRight"
                border={index < results.length - 1}
                onPress={() => pick(result)}
              />
            ))}
            {results.length === 0 && (
              <Text.CaptionRegular p={2} align="center" color="qz-color-text-subtle">
                {hasFailed
                  ? 'The search didn’t work just now.'
                  : `There are no matching names for “${typed}”. Please try another name.`}
              </Text.CaptionRegular>
            )}
            {hasFailed ? (
              <Box pb={2} alignItems="center">
                <Link label="Try again" onPress={retry} />
              </Box>
            ) : (
              found.resultsLoader
            )}
          </ScrollBox>
        </Box>
      )}
    </Box>
  );
}
