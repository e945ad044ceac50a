import { useCallback, useEffect, useRef } from 'react';
import { Box, HeaderSearchInput, type SearchFieldHandle } from '~/component-library';

interface Props {
  searchValue: string;
  setSearchValue: (value: string) => void;
}

export function CategorySearchBar({ searchValue, setSearchValue }: Props) {
  const field = useRef<SearchFieldHandle>(null);
  const reported = useRef(searchValue);
  const handleQueryChange = useCallback(
    (query: string | null) => {
      reported.current = query ?? '';
      setSearchValue(reported.current);
    },
    [setSearchValue],
  );
  // Empties the field when a button outside it resets the search. If the user empties the field,
  // does nothing, because they may already be typing the next search.
  useEffect(() => {
    if (searchValue === '' && reported.current !== '') field.current?.clear();
  }, [searchValue]);

  return (
    <Box ph={2} pt={2}>
      <HeaderSearchInput
        ref={field}
        variant="white"
        placeholder="Search"
        initialValue={searchValue}
        onQueryChange={handleQueryChange}
      />
    </Box>
  );
}
