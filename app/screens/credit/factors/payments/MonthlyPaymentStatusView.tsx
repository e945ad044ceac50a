/*
 * Shows the accounts that were late in one month, in a modal that steps through the late months.
 * The state holds a position in the caller's month list, not a date, and the title and the rows
 * derive from it. Each row finds its account in the credit report through the stored account
 * index, so the month list and the report must belong together.
 */
import { useState } from 'react';
import { ContentRow, EmojiIcon, Text } from '~/component-library';
import { getAccountTypeIcon } from '~/models/credit/accountCategories';
import { isLateMonth } from '~/models/credit/aggregatePaymentStatusesByMonth';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import { formatPaymentMonth } from '~/models/credit/paymentHistory';
import { isLate, PAYMENT_STATUS_LABEL_MAP } from '~/models/credit/severity';
import { getWarningIndicator } from '../../grid/severityStyles';
import { CreditFactorModal } from '../../kit/CreditFactorModal';
import { useReportLists } from '../useReportLists';
import type { ChosenMonth } from './PaymentHistoryScreen';

export function MonthlyPaymentStatusView({
  aggregatePaymentStatuses: months,
  initialStatusIndex,
  onSelectAccount,
}: ChosenMonth & { onSelectAccount: (accountIndex: number) => void }) {
  const { accounts } = useReportLists();
  // The periods offered for stepping are positions of late months: with late months at 0 and 3 of
  // 5, they are [0, 3]. `flatMap` drops the empty arrays and keeps position 0.
  const [shown, setShown] = useState(initialStatusIndex);
  const month = months[shown];
  // A position outside the list, such as -1, leaves `month` undefined; the title is then empty,
  // and the empty list brings up the message instead of rows.
  const late = month?.accounts.filter(({ severity }) => isLate(severity)) ?? [];
  return (
    <CreditFactorModal
      title={month ? formatPaymentMonth(month) : ''}
      periods={months.flatMap((each, index) => (isLateMonth(each) ? index : []))}
      shown={shown}
      onStep={setShown}
    >
      {late.map(({ accountIndex, status, severity }, index) => {
        // An index without an account in the current report gives undefined, and the row is left
        // out.
        const account = accounts[accountIndex];
        return (
          account && (
            <ContentRow
              key={accountIndex}
              logo={<EmojiIcon emoji={getAccountTypeIcon(account.type)} />}
              label={{ text: getFormattedAccountName(account), numberOfLines: 3 }}
              value={PAYMENT_STATUS_LABEL_MAP[status] ?? status}
              indicator={getWarningIndicator(severity)}
              border={index < late.length - 1}
              onPress={() => onSelectAccount(accountIndex)}
            />
          )
        );
      })}
      {!late.length && (
        <Text.ParagraphLarge m={3} align="center" color="qz-color-text-subtle">
          You have no late or missed payments to display
        </Text.ParagraphLarge>
      )}
    </CreditFactorModal>
  );
}
