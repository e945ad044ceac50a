/*
 * Shows the outstanding bill negotiation balance and explains that it must be paid before the
 * deletion. It takes no payment itself: its button opens the support chat. The balance comes in as
 * a prop and is not fetched here, so it is as recent as the caller's figure.
 */
import { Box, Button, Card, ContentRow, Text } from '~/component-library';
import { getAppName } from '~/config/getAppName';
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { ChecklistPage } from './ChecklistPage';

/**
 * Hands the chat a message that states the user's problem, with the app name filled in at the time
 * of the press.
 */
const askSupport = (): void =>
  showSupportChat(
    `Hello! I'm trying to delete my ${getAppName()} account, but I have an outstanding bill negotiation fee.`,
  );

export const SettleBalance = ({ balance }: { balance: number }) => (
  <ChecklistPage
    title="Settle Bill Negotiations"
    text="You must pay off your outstanding balance before deleting your account. You should have received an email from us to walk you through this process."
    button={
      <Button
        label="Contact Customer Support"
        size="xLarge"
        width="full-width"
        onPress={askSupport}
      />
    }
  >
    <Box mt={2} gap={3}>
      <Text.CaptionRegular color="qz-color-text-subtle">
        Contact our Customer Support team for additional help.
      </Text.CaptionRegular>
      <Card variant="secondary">
        <ContentRow
          label={{ text: 'Bill Negotiations Balance', numberOfLines: 2 }}
          value={formatCurrency({ amount: balance })}
        />
      </Card>
    </Box>
  </ChecklistPage>
);
