import { usePlaidLinkStore, type PlaidLinkMetadata } from './usePlaidLinkStore';

/** `masterAccountId` is the bank connection that the user repairs, if any. */
export const setPlaidLinkMetadata = (
  plaidLinkMetadata: PlaidLinkMetadata | null,
  masterAccountId: string | null = null,
): void => usePlaidLinkStore.setState({ plaidLinkMetadata, masterAccountId });
