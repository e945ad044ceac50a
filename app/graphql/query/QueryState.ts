import type { AnyVariables, CombinedError, Operation, OperationResult } from '@urql/core';

export interface QueryState<Data = unknown, Variables extends AnyVariables = AnyVariables> {
  /** The result for the current variables, never for others. */
  data?: Data;
  /**
   * The result for the previous variables, until the response for the new variables arrives. For
   * example, a list can show it during a new search.
   */
  previousData?: Data;
  /** The data that a failed refresh was meant to replace. */
  outdatedData?: Data;
  error?: CombinedError;
  /** Whether the screen is waiting for a response. */
  fetching: boolean;
  /** Whether newer data is on its way. */
  stale: boolean;
  /** The operation that returned `data` or `previousData`, whichever is set. */
  operation?: Operation<Data, Variables>;
  extensions?: OperationResult['extensions'];
}
