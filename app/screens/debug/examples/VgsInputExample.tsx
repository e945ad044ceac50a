/*
 * Tries out the SSN input from typing to token. One collector links the parts: the input receives
 * it, and `tokenize` later submits through it, while this screen keeps just the state that the
 * input reports. Submit stays disabled until that state is valid, and the outcome appears as a
 * toast.
 */
import { useState } from 'react';
import { BackButton_Deprecated, Box, Button, SafeAreaBox, Text, Toast } from '~/component-library';
import { useVgsCollect } from '~/components/identity/useVgsCollect';
import { isValidVgsTokenUuid } from '~/components/identity/vaultToken';
import { VgsSsnInput } from '~/components/identity/VgsSsnInput';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import type { VaultCollector, VaultInputState } from '~/platform/identityVault/types';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { forDebugUsers } from '../blocks/forDebugUsers';

const say = (variant: 'success' | 'warning', description: string) =>
  Toast.show({ variant, description, offsetBottom: 100 });

/**
 * Each path ends in a toast. An error from the collector is caught here, so a failed request does
 * not reject the promise given to `run`.
 */
async function tokenize(collector: VaultCollector): Promise<void> {
  try {
    const { status, data } = await collector.tokenize();
    // A 200 answer without an `ssn` entry counts as a failure too. The log gets the status alone,
    // not the returned data.
    if (status !== 200 || !data['ssn']) {
      logger.error('VGS tokenization failed', { status });
      say('warning', 'Tokenization failed');
    } else if (isValidVgsTokenUuid(data['ssn'])) {
      say('success', 'SSN tokenized successfully');
    } else {
      // The value did not pass the token check, so it could be something other than a token. The
      // log entry leaves it out.
      logger.error('VGS token format invalid');
      say('warning', 'Invalid token format received');
    }
  } catch {
    say('warning', 'Tokenization failed');
  }
}

export const VgsInputExample = forDebugUsers(function VgsInputExample({
  onBack,
}: {
  onBack: () => void;
}) {
  const collector = useVgsCollect();
  // Undefined until the input first reports its state, which the button treats as not valid.
  const [field, setField] = useState<VaultInputState>();
  const [isLoading, run] = useBusy();

  return (
    <>
      <HomeScreenPseudoHeader
        title={
          <Text.LabelLarge color="qz-color-text-default" accessibilityRole="header">
            VGS SSN Example
          </Text.LabelLarge>
        }
        headerLeft={<BackButton_Deprecated onPress={onBack} />}
      />
      <SafeAreaBox flex={1} edges={['bottom']}>
        <Box flex={1} p={3} justifyContent="space-between">
          <Box gap={2}>
            <Text.CaptionRegular color="qz-color-text-subtle">
              This is a debug screen for VGS input testing.
            </Text.CaptionRegular>
            <VgsSsnInput collector={collector} onStateChange={setField} />
          </Box>
          <Button
            label="Submit"
            isDisabled={!field?.isValid}
            isLoading={isLoading}
            onPress={() => void run(() => tokenize(collector))}
          />
        </Box>
      </SafeAreaBox>
    </>
  );
});
