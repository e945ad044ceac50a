/*
 * Reads the link data at once, without waiting for stored values.
 */
import { usePlaidLinkStore, type PlaidLinkMetadata } from './usePlaidLinkStore';

export const getPlaidLinkMetadata = (): PlaidLinkMetadata | null =>
  usePlaidLinkStore.getState().plaidLinkMetadata;
