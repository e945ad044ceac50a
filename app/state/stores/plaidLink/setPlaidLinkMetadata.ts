import { usePlaidLinkStore, type PlaidLinkMetadata } from './usePlaidLinkStore';

export const setPlaidLinkMetadata = (plaidLinkMetadata: PlaidLinkMetadata | null): void =>
  usePlaidLinkStore.setState({ plaidLinkMetadata });
