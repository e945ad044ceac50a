interface CombinedErrorLike extends Error {
  networkError?: unknown;
  graphQLErrors?: unknown[];
}

/**
 * Returns the error inside the API client's `CombinedError`, so that crash reports are grouped by
 * the actual error.
 */
export function unwrapErrorForSentry(error: unknown): unknown {
  try {
    if (!(error instanceof Error) || error.name !== 'CombinedError') return error;
    const { networkError, graphQLErrors = [] } = error as CombinedErrorLike;
    if (graphQLErrors.length === 0 && networkError instanceof Error) return networkError;
    const [only] = graphQLErrors;
    return !networkError && graphQLErrors.length === 1 && only instanceof Error ? only : error;
  } catch {
    return error;
  }
}
