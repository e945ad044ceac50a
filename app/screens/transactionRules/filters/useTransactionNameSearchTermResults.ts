/*
 * Drives a search field for transaction names. Typing opens the result list and, once the text has
 * been stable for half a second, changes the search term of the query. Picking a result fills the
 * field, closes the list, which also pauses the query, and reports the choice to the caller.
 */
import { useState } from 'react';
import { useDebouncedValue } from '~/utilities/react/useDebouncedValue';
import { useTransactionNameIsSearchQuery } from './useTransactionNameIsSearchQuery';

export interface PickedName {
  name: string;
  service: { id: string } | null;
}

export interface NameSearchOptions {
  initialText: string;
  /**
   * Called with the selected name, or with null when the field is cleared. Typing only starts a
   * search.
   */
  onAutoComplete: (result: PickedName | null) => void;
}

const TYPING_MS = 500;

export function useTransactionNameSearchTermResults({
  initialText,
  onAutoComplete,
}: NameSearchOptions) {
  const [text, setText] = useState(initialText);
  const [isListed, setIsListed] = useState(false);
  const typed = text.trim();
  const searchTerm = useDebouncedValue(typed, TYPING_MS);
  const { results, fetching, ...search } = useTransactionNameIsSearchQuery({
    searchTerm,
    pause: !isListed,
  });
  // Includes the debounce delay: while "gym" is typed but "gy" is still the search term, the
  // results belong to the older text.
  const isLoading = isListed && (fetching || typed !== searchTerm);

  const pick = (result: PickedName | null): void => {
    setText(result?.name ?? '');
    setIsListed(false);
    onAutoComplete(result);
  };
  const type = (next: string): void => {
    setText(next);
    setIsListed(true);
    if (next === '') onAutoComplete(null);
  };
  return { text, typed, isListed, isLoading, results, ...search, pick, type };
}
