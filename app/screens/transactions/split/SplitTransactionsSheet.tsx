import { Box, IconContained, Pressable, Row, Text } from '~/component-library';
import { updateUserUiSettings } from '~/mutations/transactions/updateUserUiSettings';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { runLater } from '~/utilities/timing/runLater';
import type { SplitStatus } from '../detail/TransactionDetail.generated';
import { SPLIT_METHODS } from './SPLIT_METHODS';

interface Props {
  /**
   * Opens the split editor once this sheet has closed. The editor reads the selected method from
   * the user's settings.
   */
  afterClose: () => void;
  onRequestClose: () => void;
}

const CLOSING_MS = 200;

export function closeSheetAndNavigate(close: () => void, navigate: () => void): void {
  close();
  runLater(navigate, CLOSING_MS);
}

export function SplitTransactionsSheet({ afterClose, onRequestClose }: Props) {
  const [, run] = useBusy();
  const choose = async (splitTransactions: SplitStatus): Promise<void> => {
    // Continues even if the method could not be saved, because the user can also change it in the
    // editor.
    await updateUserUiSettings({ splitTransactions }).catch((error: unknown) =>
      logger.error('Error updating split transactions', { error }),
    );
    closeSheetAndNavigate(onRequestClose, afterClose);
  };
  return (
    <Box p={3} gap={4}>
      <Text.HeadingRegular align="center" accessibilityRole="header">
        How would you like to split this transaction?
      </Text.HeadingRegular>
      <Row gap={1}>
        {SPLIT_METHODS.map(({ value, label, icon }) => (
          <Pressable
            key={value}
            flex={1}
            gap={1}
            alignItems="center"
            onPress={() => void run(() => choose(value))}
          >
            <IconContained name={icon} size={48} containerColor="qz-color-fill-accent" />
            <Text.LabelSmall align="center">{label}</Text.LabelSmall>
          </Pressable>
        ))}
      </Row>
    </Box>
  );
}
