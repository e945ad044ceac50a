import { Box, Button, Icon, Row, Spinner, Text } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { CARD_HEIGHT } from './chartCardSizes';

export function CurrentSpendGraphEmpty({ isNoMasterAccount }: { isNoMasterAccount: boolean }) {
  const { connectNewMasterAccount } = useConnectAccount();
  const connect = () =>
    void connectNewMasterAccount({
      shouldPromptForAnotherLink: true,
      institutionConnectPurpose: 'transactions',
    });
  return (
    <Box height={CARD_HEIGHT} p={2}>
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        gap={2}
        ph={3}
        b={1}
        borderStyle="dashed"
        borderColor="qz-color-border-default"
        borderRadius="qz-dimension-border-radius-large"
      >
        <Icon name="timeline" color="qz-color-icon-default" />
        <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
          See your spending trends over time and compare them to the previous month.
        </Text.ParagraphRegular>
        {isNoMasterAccount ? (
          <Button label="Connect my accounts" size="medium" alignSelf="center" onPress={connect} />
        ) : (
          <Row alignItems="center" gap={3}>
            <Spinner size="small" accessibilityRole="none" />
            <Text.ParagraphRegular weight="medium">Analyzing data...</Text.ParagraphRegular>
          </Row>
        )}
      </Box>
    </Box>
  );
}
