/*
 * Renders the transaction's account as a captioned link that opens the account screen in a modal.
 * One text, built by `transactionFooterTopRowText`, serves as the visible label, the accessibility
 * label and part of the hint.
 */
import { Box, LinkInline, Text } from '~/component-library';
import { transactionFooterTopRowText } from '~/models/transactions/transactionFooterTopRowText';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';

interface Props {
  transaction: Pick<TransactionDetail_TransactionFragment, 'account' | 'account_last_4'>;
}

/**
 * As a React Native `hitSlop`, this number widens the touch area on every side without changing
 * the layout.
 */
const HIT_SLOP = 14;

export function AccountLink({ transaction }: Props) {
  const { account } = transaction;
  // Without an account there is no id to open, so the caption disappears too.
  if (!account) return null;
  const text = transactionFooterTopRowText(transaction);
  return (
    <Box alignItems="center" gap={0.5}>
      <Text.CaptionRegular weight="demibold">Account</Text.CaptionRegular>
      <LinkInline
        textType="CaptionRegular"
        color="qz-color-text-subtle"
        accessibilityLabel={text}
        accessibilityHint={`Navigate to account view for ${text}`}
        hitSlop={HIT_SLOP}
        onPress={() => void openModal(Route.AppModal_AccountScreen, { accountNodeId: account.id })}
      >
        <Text.WithLinkInline>{text}</Text.WithLinkInline>
      </LinkInline>
    </Box>
  );
}
