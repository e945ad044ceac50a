/*
 * Renames the parts of a recent address for the address input, with an empty string for a missing
 * part and null for a missing address.
 */
import type { RecentAddress } from '~/graphql/schema.generated';

export function formatRecentAddressForInput(recentAddress: RecentAddress | null | undefined) {
  if (!recentAddress) return null;
  return {
    street: recentAddress.address_line1 ?? '',
    aptNo: recentAddress.address_line2 ?? '',
    city: recentAddress.address_city ?? '',
    state: recentAddress.address_state ?? '',
    zip: recentAddress.address_zip ?? '',
    country: recentAddress.address_country ?? '',
  };
}
