/*
 * Lists the facts of one account as rows, followed by two expandable lists of the months with
 * payment problems. Plain rows share one builder, which also decides what a missing value looks
 * like, and some get an info button if an explanation exists. The late months are computed once
 * and then split by severity, so that each of them appears in exactly one of the two lists.
 */
import {
  Card,
  CardTitle,
  ContentRow,
  ContentRowExpandable,
  EmojiIcon,
  type EmojiName,
} from '~/component-library';
import {
  getAccountClassificationDescription,
  getAccountResponsibilityDescription,
} from '~/models/credit/accountDescriptions';
import {
  type AggregatePaymentStatus,
  getPaymentStatuses,
  getStatusSeverity,
  isLateMonth,
} from '~/models/credit/aggregatePaymentStatusesByMonth';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { formatPaymentMonth } from '~/models/credit/paymentHistory';
import { AccountStatusSeverity, PAYMENT_STATUS_LABEL_MAP } from '~/models/credit/severity';
import { toNormalCasing } from '~/models/credit/toNormalCasing';
import { showAlert } from '~/navigation/helpers/showAlert';
import { getWarningIndicator } from '../grid/severityStyles';

/**
 * Describes a month by the first entry of its `accounts`. A status that has no label in the map is
 * shown as it is, rather than hidden.
 */
const getReadableStatus = ({ accounts: [worst] }: AggregatePaymentStatus) =>
  PAYMENT_STATUS_LABEL_MAP[worst?.status ?? ''] ?? worst?.status ?? '';

interface ListProps {
  statuses: readonly AggregatePaymentStatus[];
  emoji: EmojiName;
  label: string;
  hasBorder?: boolean;
}

/**
 * The header shows the number of months, or a greyed “None” for 0. Rows use the formatted month as
 * their key, so a list must not contain the same month twice. The last row has no border: with 3
 * months, indexes 0 and 1 get one.
 */
const ExpandablePaymentStatusList = ({ statuses, emoji, label, hasBorder = false }: ListProps) => (
  <ContentRowExpandable
    logo={<EmojiIcon emoji={emoji} />}
    label={label}
    value={
      statuses.length
        ? { text: statuses.length, color: 'qz-color-text-default' }
        : { text: 'None', color: 'qz-color-text-disabled' }
    }
    border={hasBorder}
  >
    {statuses.map((month, index) => (
      <ContentRow
        key={formatPaymentMonth(month)}
        label={formatPaymentMonth(month)}
        value={{ text: getReadableStatus(month), color: 'qz-color-text-subtle' }}
        indicator={getWarningIndicator(getStatusSeverity(month))}
        border={index < statuses.length - 1}
      />
    ))}
  </ContentRowExpandable>
);

/**
 * Gives `false` instead of an indicator if the title or the message is missing or empty, so a row
 * never offers an explanation that has no text.
 */
const explain = (title: string | null | undefined, message: string | undefined) =>
  !!title &&
  !!message && {
    name: 'info',
    color: 'qz-color-icon-subtle' as const,
    accessibilityLabel: `What ${title} means`,
    onPress: () => void showAlert({ title, message }),
  };

export function AccountDetailsCard({ account }: { account: CreditAccount }) {
  const { responsibility, classification } = account;
  // The readable form is for display. The description below is looked up with the raw
  // `classification`, so keep the two apart.
  const type = toNormalCasing(classification);
  const lateMonths = getPaymentStatuses(account).filter(isLateMonth);
  // Used both directly and negated below, which keeps the two lists complementary: of 5 late
  // months with 2 bad ones, 3 go to the first list and 2 to the second.
  const isBad = (month: AggregatePaymentStatus) =>
    getStatusSeverity(month) === AccountStatusSeverity.Bad;
  // `||` rather than `??`, so that an empty string also becomes “Unknown”.
  const row = (emoji: EmojiName, label: string, value: string | null | undefined) => ({
    logo: <EmojiIcon emoji={emoji} />,
    label,
    value: { text: value || 'Unknown', color: 'qz-color-text-default' as const },
    border: true,
  });
  return (
    <Card title={<CardTitle title="Account Details" />}>
      <ContentRow {...row('door', 'Status', account.open_closed)} />
      <ContentRow
        {...row('briefcase', 'Owner', responsibility)}
        indicator={explain(responsibility, getAccountResponsibilityDescription(responsibility))}
      />
      <ContentRow
        {...row('pushpin', 'Type', type)}
        indicator={explain(type, getAccountClassificationDescription(classification))}
      />
      <ContentRow {...row(1234, 'Number', account.number)} />
      <ExpandablePaymentStatusList
        emoji="alarm_clock"
        label="Late/Missed Payments"
        statuses={lateMonths.filter((month) => !isBad(month))}
        hasBorder
      />
      <ExpandablePaymentStatusList
        emoji="thumbsdown"
        label="Negative Marks"
        statuses={lateMonths.filter(isBad)}
      />
    </Card>
  );
}
