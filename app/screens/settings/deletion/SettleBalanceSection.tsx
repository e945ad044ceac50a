/*
 * Shows the unpaid bill negotiation balance as a card within the deletion checklist, with a button
 * for the support chat and a link to more details. The card keeps no state and disappears when the
 * checklist no longer finds an amount owed.
 */
import { Box, Button, Card, Link, Row, Text } from '~/component-library';
import { supportChat } from '~/platform/supportChat/supportChat';
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Props {
  /**
   * Above zero here, since the checklist leaves the card out otherwise. The link passes on the
   * same figure, so both places show one amount.
   */
  balance: number;
  navigateToSettleBalance: (params: { balance: number }) => void;
}

/**
 * The explanation is a string in braces because JSX text would collapse its line breaks, and the
 * blank line between the paragraphs would be lost.
 */
export const SettleBalanceSection = ({ balance, navigateToSettleBalance }: Props) => (
  <Card variant="secondary" mt={4}>
    <Box p={2} gap={2}>
      <Box gap={0.5}>
        <Text.LabelRegular weight="demibold">Bill Negotiation</Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          {
            'Before you can delete your account, you must pay off your outstanding balance.\n\nYou should have received an email from us to walk you through this process.'
          }
        </Text.ParagraphRegular>
      </Box>
      <Row justifyContent="space-between" gap={2}>
        <Text.ParagraphRegular style={{ flexShrink: 1 }}>
          Bill Negotiations Balance
        </Text.ParagraphRegular>
        <Text.ParagraphRegular weight="demibold">
          {formatCurrency({ amount: balance })}
        </Text.ParagraphRegular>
      </Row>
      <Button
        mt={2}
        variant="secondary"
        label="Contact Support"
        onPress={() => supportChat.present()}
      />
      <Link
        alignSelf="center"
        label="Learn More"
        onPress={() => navigateToSettleBalance({ balance })}
      />
    </Box>
  </Card>
);
