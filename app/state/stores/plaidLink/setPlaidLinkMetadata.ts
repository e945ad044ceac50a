import { usePlaidLinkStore, type PlaidLinkMetadata } from './usePlaidLinkStore';

/** The connection is the one that the session repairs. */
export const setPlaidLinkMetadata = (
  plaidLinkMetadata: PlaidLinkMetadata | null,
  masterAccountId: string | null = null,
): void => usePlaidLinkStore.setState({ plaidLinkMetadata, masterAccountId });
