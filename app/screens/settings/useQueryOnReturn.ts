import { useIsFocused } from '@react-navigation/native';
import type { AnyVariables } from '@urql/core';
import { useState } from 'react';
import { useQuery, type UseQueryOptions } from '~/graphql/useQuery';

/** Runs a query when the screen opens, and again whenever the user returns to the screen. */
export function useQueryOnReturn<Data, Variables extends AnyVariables>(
  options: UseQueryOptions<Data, Variables>,
) {
  const isFocused = useIsFocused();
  const [hasData, setHasData] = useState(false);
  const [state] = useQuery({ ...options, pause: hasData && !isFocused });
  if (state.data && !hasData) setHasData(true);
  return state;
}
