/*
 * Turns one credit bureau alert into a list row. The alert's subtype picks the label and emoji,
 * and whichever details are present are joined into the description, with the balance as the
 * value.
 */
import { ContentRow, EmojiIcon, type EmojiName } from '~/component-library';
import { readDollars } from '~/models/credit/readDollars';
import type { RecentAlertEvent } from '~/models/credit/RecentEvent';
import { PAYMENT_STATUS_LABEL_MAP } from '~/models/credit/severity';
import { toNormalCasing } from '~/models/credit/toNormalCasing';
import { formatDollars } from '~/utilities/money/formatDollars';

/**
 * The key type includes `undefined`, so an alert without a subtype can be looked up and simply
 * finds nothing.
 */
const KINDS = new Map<string | undefined, { label: string; emoji: EmojiName }>([
  ['NewAccount', { label: 'New Account', emoji: 'new' }],
  ['CreditBalanceIncrease', { label: 'Balance Increase', emoji: 'chart_with_upwards_trend' }],
  ['Negative', { label: 'Negative Payment', emoji: 'rotating_light' }],
  ['AddressChange', { label: 'Address Change', emoji: 'round_pushpin' }],
]);

export function CreditAlertEvent({
  event: { data },
  border,
}: {
  event: RecentAlertEvent;
  border: boolean;
}) {
  // An unlisted subtype shows the partner's own name for it, or "Credit Alert" if there is none.
  const { label, emoji } = KINDS.get(data.alert_sub_type) ?? {
    label: data.partner_alert_sub_type ?? 'Credit Alert',
    emoji: 'information_source',
  };
  const {
    subscriber,
    subscriber_info: info,
    current_address: address,
    payment_status: status,
    balance_amount: amount,
  } = data.alert_details ?? {};
  // Compared with `null` further down, so a balance of 0 is still shown.
  const balance = readDollars(amount);
  // Absent parts are filtered out before joining, so no stray commas appear. A status without a
  // label is shown as received.
  const parts = [
    toNormalCasing(subscriber?.name ?? info?.subscriber_name),
    status && (PAYMENT_STATUS_LABEL_MAP[status] ?? status),
    toNormalCasing(address?.address_line),
    toNormalCasing(address?.city),
    address?.state,
  ];
  return (
    <ContentRow
      testID="credit-alert"
      logo={<EmojiIcon emoji={emoji} />}
      label={label}
      description={{ text: parts.filter(Boolean).join(', '), numberOfLines: 2 }}
      value={balance !== null && formatDollars(balance)}
      border={border}
    />
  );
}
