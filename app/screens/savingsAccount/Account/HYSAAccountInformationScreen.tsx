/*
 * Shows masked routing and account numbers and copies the real one when its row is pressed. Each
 * row requests its own number by `contentPath`, puts it on the clipboard and confirms with a
 * toast. The number lives only in a local variable of the press handler, never in component state
 * or on screen.
 */
import { Box, Card, ContentRow, ScrollBox, SectionHeader, Text, Toast } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { revealHYSANumber } from '~/mutations/savingsAccount/revealHYSANumber';
import { clipboard } from '~/platform/clipboard/clipboard';
import { useBusy } from '~/utilities/react/useBusy';

interface RowProps {
  label: string;
  contentPath: 'routingNumber' | 'accountNumber';
  /**
   * The dots shown in place of the number; they are fixed text, not derived from it.
   */
  placeholder: string;
  border?: boolean;
}

/**
 * Lets the user copy an account or routing number. Each press loads the number, so that the app
 * never has to store it.
 */
function ACHNumberRow({ label, contentPath, placeholder, border = false }: RowProps) {
  const [, runAlone] = useBusy();
  const copy = async () => {
    const number = (await revealHYSANumber({ kind: contentPath })).data?.revealHYSANumber?.number;
    // An answer without a number ends the press here, leaving the clipboard as it was and showing
    // no toast.
    if (!number) return;
    // Awaited before the toast, so "copied" appears only after the write has succeeded. If it
    // throws, the error goes to `handleMutationError` instead. `isSensitive` tells the clipboard
    // wrapper what kind of content this is.
    await clipboard.setString(number, { isSensitive: true });
    Toast.show({ variant: 'success', description: `${label} copied` });
  };
  return (
    <ContentRow
      {...{ label, border }}
      description={placeholder}
      indicator="contentCopy"
      accessibilityLabel={`${label}, Copy to clipboard`}
      onPress={() => void runAlone(copy).catch(handleMutationError)}
    />
  );
}

export const HYSAAccountInformationScreen = () => (
  <Box
    flex={1}
    bt={1}
    borderColor="qz-color-border-default"
    backgroundColor="qz-color-surface-default"
  >
    <ScrollBox safeBottom p={3} gap={1}>
      <Text.HeadingSmall accessibilityRole="header">Account and routing numbers</Text.HeadingSmall>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        Use your account details to setup direct deposit or transfer funds between banks.
      </Text.ParagraphLarge>
      <Card mt={2} variant="secondary">
        <SectionHeader variant="primary" label="Bank name: Larchmere Bank" />
        <ACHNumberRow
          border
          label="Routing number"
          contentPath="routingNumber"
          placeholder="•••••••••"
        />
        <ACHNumberRow
          label="Account number"
          contentPath="accountNumber"
          placeholder="••••••••••••"
        />
      </Card>
    </ScrollBox>
  </Box>
);
