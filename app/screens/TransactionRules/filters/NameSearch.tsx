/*
 * Lets the user search transaction names and pick one. The typed text is trimmed and delayed
 * before it becomes the query's search term, and the results open in a list under the field.
 * Picking a row fills in the field, closes the list and reports the result to the parent; emptying
 * the field reports null.
 */
import { useState } from 'react';
import { Box, ContentRow, Icon, Input, ScrollBox, Spinner, Text } from '~/component-library';
import { useMoreResultsLoader } from '~/components/transactionRules/useMoreResultsLoader';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { useDebouncedValue } from '~/utilities/react/useDebouncedValue';
import { TransactionNameIsSearchUnifiedFlowDocument } from './FilterEditors.generated';

export interface PickedName {
  name: string;
  service: { id: string } | null;
}

interface Props {
  /**
   * Read on the first render only; a later change of this prop does not reach the field.
   */
  initialText: string;
  error: string | null | undefined;
  /** With null when the field is cleared. Typing only searches. */
  onAutoComplete: (result: PickedName | null) => void;
}

const TYPING_MS = 500;

/** Finds a name among the user's own transactions. */
export function NameSearch({ initialText, error, onAutoComplete }: Props) {
  const [text, setText] = useState(initialText);
  // Starts closed, so a name filled in beforehand is not searched until the user types. A pick
  // closes the list again, which also pauses the query.
  const [isListed, setIsListed] = useState(false);
  // The number of results to ask for. The loader at the end of the list raises it through
  // setFirst, which changes the query's variables.
  const [first, setFirst] = useState(20);
  const typed = text.trim();
  // Typing "cof" and then "coffee" with pauses under 500 ms searches only for "coffee". Since
  // trimming comes first, a trailing space starts no new search.
  const searchTerm = useDebouncedValue(typed, TYPING_MS);
  const [{ data, fetching }] = useQuery({
    query: TransactionNameIsSearchUnifiedFlowDocument,
    variables: { searchTerm, first },
    pause: !isListed || !searchTerm,
  });
  const search = data?.viewer?.transactionRulesNameIsSearchResults;
  const results = useMemoizedNodesFromConnection(search?.transactionNameIsSearchResults);
  const { resultsLoader } = useMoreResultsLoader({
    numResultsLoaded: results.length,
    numMatchingResults: search?.numResults,
    fetching,
    setFirst,
    analyticsName: 'Transactions by Name',
  });
  // Includes the wait before the query, when the results still belong to the older term. Without
  // that part, the message about no matching names could show before the new term was searched.
  const isLoading = isListed && (fetching || typed !== searchTerm);

  // Handles a chosen row and the clear button alike: null empties the field and tells the parent
  // that no name is picked.
  const pick = (result: PickedName | null): void => {
    setText(result?.name ?? '');
    setIsListed(false);
    onAutoComplete(result);
  };
  const type = (next: string): void => {
    setText(next);
    setIsListed(true);
    // Deleting the last character counts as clearing. A field with only spaces does not, though
    // its list stays hidden because the trimmed text is empty.
    if (next === '') onAutoComplete(null);
  };
  const clear = {
    element: <Icon name="close" />,
    accessibilityLabel: 'Clear Input',
    onPress: () => pick(null),
  };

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
              <Text.CaptionRegular
                p={2}
                align="center"
                color="qz-color-text-subtle"
              >{`There are no matching names for “${typed}”. Please try another name.`}</Text.CaptionRegular>
            )}
            {resultsLoader}
          </ScrollBox>
        </Box>
      )}
    </Box>
  );
}
