import type { AnyVariables, CombinedError, Operation, OperationResult } from '@urql/core';

/** What a screen knows of its query. */
export interface QueryState<Data = unknown, Variables extends AnyVariables = AnyVariables> {
  data?: Data;
  /** What a refresh was to replace that has failed. */
  outdatedData?: Data;
  error?: CombinedError;
  /** A request that the screen waits for is on its way. */
  fetching: boolean;
  /** Newer data than `data` is expected. */
  stale: boolean;
  /** What produced `data`: while other variables load, it still names the old ones. */
  operation?: Operation<Data, Variables>;
  extensions?: OperationResult['extensions'];
}
