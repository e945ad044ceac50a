/**
 * Accepts exactly two variants; another slug or `undefined` gives false.
 */
export const isOfferedCashManagement = (slug: string | undefined): boolean =>
  slug === 'cash-management_safe-to-spend' || slug === 'cash-management_cash-after-bills';
