interface CombinedErrorLike extends Error {
  networkError?: unknown;
  graphQLErrors?: unknown[];
}

/** The API client wraps every failure in the same error; reports group better by what is inside. */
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
