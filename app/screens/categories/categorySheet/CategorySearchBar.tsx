import { useCallback, useEffect, useRef } from 'react';
import { Box, HeaderSearchInput, type SearchFieldHandle } from '~/component-library';

interface Props {
  searchValue: string;
  setSearchValue: (value: string) => void;
}

export function CategorySearchBar({ searchValue, setSearchValue }: Props) {
  const field = useRef<SearchFieldHandle>(null);
  const handleQueryChange = useCallback(
    (query: string | null) => setSearchValue(query ?? ''),
    [setSearchValue],
  );
  // The field keeps its own text, which must go when the search is reset from outside.
  useEffect(() => {
    if (searchValue === '') field.current?.clear();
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
