interface SpokenAccount {
  bankName?: string | null | undefined;
  last4?: string | null | undefined;
  accountType?: string | null | undefined;
  accountName?: string | null | undefined;
  /** The formatted balance. */
  value?: string | null | undefined;
}

export function getAccountAccessibilityLabel({
  bankName,
  last4,
  accountType,
  accountName,
  value,
}: SpokenAccount): string {
  return [
    bankName,
    // Spaces between the digits make the screen reader speak them one by one.
    last4 == null ? null : `account ending on ${last4.split('').join(' ')}`,
    accountType == null ? null : `account type ${accountType}`,
    accountName == null ? null : `account name ${accountName}`,
    value == null ? null : `with total of ${value}`,
  ]
    .filter((piece) => piece != null)
    .join(' ');
}
