import { waitForHydration } from '../waitForHydration';
import { usePlaidLinkStore, type PlaidLinkMetadata } from './usePlaidLinkStore';

/**
 * Returns the data of the current bank link. Waits for the stored values, because the app may have
 * restarted while the user was on the bank's own pages.
 */
export async function ensurePlaidMetadataHydrated(): Promise<PlaidLinkMetadata | null> {
  return (await waitForHydration(usePlaidLinkStore, 5000)).plaidLinkMetadata;
}
