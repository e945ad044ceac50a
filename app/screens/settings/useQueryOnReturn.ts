import { useIsFocused } from '@react-navigation/native';
import type { AnyVariables } from '@urql/core';
import { useState } from 'react';
import { useQuery, type UseQueryOptions } from '~/graphql/useQuery';

/** Asks again on each return. A screen that opens behind a question is there all the same. */
export function useQueryOnReturn<Data, Variables extends AnyVariables>(
  options: UseQueryOptions<Data, Variables>,
) {
  const isFocused = useIsFocused();
  const [hasData, setHasData] = useState(false);
  const [state] = useQuery({ ...options, pause: hasData && !isFocused });
  if (state.data && !hasData) setHasData(true);
  return state;
}
