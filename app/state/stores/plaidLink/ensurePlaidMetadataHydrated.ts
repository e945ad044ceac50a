import { waitForHydration } from '../waitForHydration';
import { usePlaidLinkStore, type PlaidLinkMetadata } from './usePlaidLinkStore';

/** For the way back from a bank's own pages, which may have restarted the app. */
export async function ensurePlaidMetadataHydrated(): Promise<PlaidLinkMetadata | null> {
  return (await waitForHydration(usePlaidLinkStore, 5000)).plaidLinkMetadata;
}
