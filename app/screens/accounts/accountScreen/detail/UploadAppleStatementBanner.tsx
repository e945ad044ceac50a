/*
 * Looks for a balance dated in the previous calendar month and, if there is none, offers the
 * import instructions for the product.
 */
import { DateTime } from 'luxon';
import { memo } from 'react';
import { BannerFixed } from '~/component-library';
import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { formatDate } from '~/utilities/dates/formatDate';
import { openImportInstructions } from '~/components/accounts/detail/openImportInstructions';

interface Props {
  mostRecentBalanceHistory: {
    edges: readonly { node: { date?: string | null | undefined } }[];
  };
  product: AppleProduct;
}

/** Asks for last month’s statement if it is missing. */
export const UploadAppleStatementBanner = memo(function UploadAppleStatementBanner({
  mostRecentBalanceHistory,
  product,
}: Props) {
  // Luxon clamps the day to the shorter month, so 31 March minus one month is still in February.
  const lastMonth = DateTime.now().minus({ months: 1 });
  const yearAndMonth = lastMonth.toFormat('yyyy-MM');
  // On 10 March 2026 the prefix is "2026-02", so a balance of "2026-02-28" matches. An edge
  // without a date gives undefined and doesn't count.
  const isUploaded = mostRecentBalanceHistory.edges.some(({ node }) =>
    node.date?.startsWith(yearAndMonth),
  );
  if (isUploaded) return null;
  return (
    <BannerFixed
      variant="informational"
      label={`Upload your ${formatDate(lastMonth, 'LLLL')} Statement`}
      indicator="chevronRight"
      onPress={() => openImportInstructions(product)}
    />
  );
});
