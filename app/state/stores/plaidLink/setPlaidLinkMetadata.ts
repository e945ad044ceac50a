import { usePlaidLinkStore, type PlaidLinkMetadata } from './usePlaidLinkStore';

/** `masterAccountId` is the connection that the session repairs, if any. */
export const setPlaidLinkMetadata = (
  plaidLinkMetadata: PlaidLinkMetadata | null,
  masterAccountId: string | null = null,
): void => usePlaidLinkStore.setState({ plaidLinkMetadata, masterAccountId });
