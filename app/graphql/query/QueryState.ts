import type { AnyVariables, CombinedError, Operation, OperationResult } from '@urql/core';

/** What a screen knows of its query. */
export interface QueryState<Data = unknown, Variables extends AnyVariables = AnyVariables> {
  /** The answer to these variables, never to others. */
  data?: Data;
  /**
   * The answer to the last variables, while the one to these is on its way. It is for what doesn't
   * depend on what has changed, and for a list that stays until a further page or search is there.
   */
  previousData?: Data;
  /** What a refresh was to replace that has failed. */
  outdatedData?: Data;
  error?: CombinedError;
  /** A request that the screen waits for is on its way. */
  fetching: boolean;
  /** Newer data than `data` is expected. */
  stale: boolean;
  /** What produced `data`, or `previousData` while there is that. */
  operation?: Operation<Data, Variables>;
  extensions?: OperationResult['extensions'];
}
