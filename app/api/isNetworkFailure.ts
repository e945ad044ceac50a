// Each platform has its own message: React Native, Expo, Chromium, Firefox and Safari.
const NETWORK_FAILURE =
  /^(Network request failed|fetch failed|Failed to fetch|NetworkError when attempting|Load failed)/;

/** Whether an error means that a request received no response. */
export function isNetworkFailure(error: unknown): boolean {
  return error instanceof Error && NETWORK_FAILURE.test(error.message);
}
