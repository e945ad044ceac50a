import type { AnyVariables, CombinedError, Operation, OperationResult } from '@urql/core';

export interface QueryState<Data = unknown, Variables extends AnyVariables = AnyVariables> {
  /** The result for the current variables, never for others. */
  data?: Data;
  /**
   * The result for the previous variables while the current ones are loading. Use it for data that
   * doesn't depend on the changed variables, or to show a list until its next page or search has
   * loaded.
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
