/*
 * Renders the heading of a credit account in two forms: a full one with icon, type, name and
 * status date, and a compact one-line row for the navigation bar. Both take the title from the
 * same helper, so they agree on the name. The full form gets its account from the parent, while
 * the compact one looks it up by index.
 */
import type { LayoutChangeEvent } from 'react-native';
import { Box, EmojiIcon, getEmojiByName, Row, Text, useMediaQueries } from '~/component-library';
import { getAccountTypeIcon, isClosed } from '~/models/credit/accountCategories';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import { getMostRecentPaymentHistoryDate } from '~/models/credit/paymentHistory';
import { useCreditScoreState } from '~/state/credit/useCreditScoreState';
import { formatDate } from '~/utilities/dates/formatDate';

/**
 * Uses || so that an empty name falls back as well as a missing one. Number 1234 then gives
 * "Account 1234".
 */
const getTitle = (account: CreditAccount) =>
  getFormattedAccountName(account) || `Account ${account.number ?? ''}`;

/** The width of a button at one end of the header, in px. */
const BUTTON_WIDTH = 60;

interface Props {
  account: CreditAccount;
  onLayout: (event: LayoutChangeEvent) => void;
  /**
   * Reports the title's own layout, with a position relative to the header box and not to the
   * screen.
   */
  onTitleLayout: (event: LayoutChangeEvent) => void;
}

export function AccountDetailHeader({ account, onLayout, onTitleLayout }: Props) {
  // The payment history takes precedence, and the status date is used only if that gives null or
  // undefined. If the result is empty, the whole Closed or Reported line is left out.
  const statusDate =
    getMostRecentPaymentHistoryDate(account.payment_histories) ??
    formatDate(account.status_date ?? '', 'MMMM yyyy');
  return (
    <Box
      ph={3}
      pb={3}
      gap={0.5}
      alignItems="center"
      backgroundColor="qz-component-screenNavigation-fill-tertiary"
      onLayout={onLayout}
    >
      <Text.HeadingXLarge aria-hidden>
        {getEmojiByName(getAccountTypeIcon(account.type))}
      </Text.HeadingXLarge>
      <Box maxWidth="75%">
        <Text.CaptionRegular weight="medium" align="center" color="qz-color-text-subtle">
          {account.type?.toUpperCase() ?? ' '}
        </Text.CaptionRegular>
      </Box>
      <Text.HeadingXXSmall
        accessibilityRole="header"
        align="center"
        numberOfLines={2}
        onLayout={onTitleLayout}
      >
        {getTitle(account)}
      </Text.HeadingXXSmall>
      {!!statusDate && (
        <Text.CaptionRegular italic color="qz-color-text-subtle">
          {isClosed(account) ? 'Closed' : 'Reported'} on {statusDate}
        </Text.CaptionRegular>
      )}
    </Box>
  );
}

/**
 * Reads the account from the store, because the navigation does not render its header again after a
 * rename.
 */
export function ScrolledAccountDetailHeader({ accountIndex }: { accountIndex: number }) {
  // Leaves room for a button at both ends, so the title stays centered between them: a 390 px
  // screen leaves 270 px.
  const maxWidth = useMediaQueries().screenWidth - 2 * BUTTON_WIDTH;
  const account = useCreditScoreState().fullCreditReportData?.accounts[accountIndex];
  // Renders nothing while the report isn't in the store or when the index has no account.
  if (!account) return null;
  return (
    <Row alignItems="center" gap={1} maxWidth={maxWidth}>
      <EmojiIcon emoji={getAccountTypeIcon(account.type)} />
      <Box flexShrink={1}>
        <Text.LabelRegular numberOfLines={1}>{getTitle(account)}</Text.LabelRegular>
      </Box>
    </Row>
  );
}
