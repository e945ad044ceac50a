/*
 * Renders an expandable row whose value is the number of payments, with one child row for each
 * payment in the order received. Pressing a child row opens the account that the payment belongs
 * to. The caller picks the payments and the texts; nothing is filtered or sorted here.
 */
import { ContentRow, ContentRowExpandable, EmojiIcon, type EmojiName } from '~/component-library';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import type { Payment } from '~/models/credit/paymentHistory';
import { PAYMENT_STATUS_LABEL_MAP } from '~/models/credit/severity';
import { formatDate } from '~/utilities/dates/formatDate';
import type { WithAccounts } from '../../CreditScreenProps';
import { getWarningIndicator } from '../../grid/severityStyles';

interface Props extends WithAccounts {
  /**
   * The same account can occur in several entries with different dates, so the rows use their
   * position as key and not the account.
   */
  payments: readonly Payment<CreditAccount>[];
  label: string;
  description: string;
  emoji: EmojiName;
  hasBorder?: boolean;
}

/**
 * A status without an entry in the label map is shown as its raw value.
 */
export const ExpandablePaymentStatusAccountList = ({
  payments,
  label,
  description,
  emoji,
  hasBorder = false,
  navigateToCreditScoreAccountDetail,
}: Props) => (
  <ContentRowExpandable
    logo={<EmojiIcon emoji={emoji} />}
    label={label}
    description={description}
    value={String(payments.length)}
    border={hasBorder}
  >
    {payments.length > 0 &&
      payments.map(({ account, date, status, severity }, index) => (
        <ContentRow
          key={index}
          label={formatDate(date, 'MMMM yyyy')}
          description={getFormattedAccountName(account)}
          value={PAYMENT_STATUS_LABEL_MAP[status] ?? status}
          indicator={getWarningIndicator(severity)}
          border={index < payments.length - 1}
          onPress={() =>
            navigateToCreditScoreAccountDetail({ accountIndex: account.originalIndex })
          }
        />
      ))}
  </ContentRowExpandable>
);
