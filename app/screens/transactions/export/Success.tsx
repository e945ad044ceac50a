/*
 * Confirms that an export was requested and tells the user where to look for it.
 * `TransactionsExportSheet` shows it in place of the form.
 */
import type { ReactNode } from 'react';
import { Box, Button, Pictogram, Text } from '~/component-library';

const TransactionExportSuccessPictogram = () => (
  <Pictogram name="transactionExportSuccess" size={120} hasContainer />
);

export const Success = ({
  address,
  onRequestClose,
}: {
  /**
   * A node rather than a string, so that the caller can style the address within the sentence.
   */
  address: ReactNode;
  onRequestClose: () => void;
}) => (
  <Box p={3} gap={2}>
    <Box alignItems="center">
      <TransactionExportSuccessPictogram />
    </Box>
    <Text.LabelLarge weight="demibold" align="center" accessibilityRole="header">
      Export sent!
    </Text.LabelLarge>
    <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
      You will receive an email to {address} with a link to your export. This may take a few
      minutes.
    </Text.ParagraphLarge>
    <Button mt={1} label="Got it, thanks" onPress={onRequestClose} />
  </Box>
);
