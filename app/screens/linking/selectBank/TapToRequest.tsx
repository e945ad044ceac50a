/*
 * Offers the searched name as a chip that sends a support request when tapped. The status moves
 * from `none` to `loading` and then to `success`, and each status shows its own chip.
 */
import { useState } from 'react';
import { Box, Chip, Text, Toast } from '~/component-library';
import { requestBankSupport } from '~/mutations/linking/requestBankSupport';
import { logger } from '~/utilities/logger/logger';

type Status = 'none' | 'loading' | 'success';

/**
 * Requests support for one institution. Use a new `key` for another institution, because the
 * component keeps its status.
 */
export function TapToRequest({ searchTerm }: { searchTerm: string }) {
  const [status, setStatus] = useState<Status>('none');

  async function request(): Promise<void> {
    // Set before the request starts, because the chips for the other two statuses have no press
    // handler and so cannot send it twice.
    setStatus('loading');
    try {
      await requestBankSupport({ institutionName: searchTerm });
      setStatus('success');
    } catch (error) {
      logger.warn('Support for a bank could not be requested', { error });
      Toast.show({ variant: 'warning', description: 'Something went wrong. Please try again' });
      // Brings the tappable chip back, so that the user can try again after a failure.
      setStatus('none');
    }
  }

  return (
    <Box ph={3} pv={3} gap={1.5} alignItems="flex-start">
      <Text.CaptionRegular color="qz-color-text-subtle">
        Tap below to request support for:
      </Text.CaptionRegular>
      {status === 'none' && (
        <Chip label={searchTerm} iconRight="chevronRight" onPress={() => void request()} />
      )}
      {status === 'loading' && <Chip label="Requesting..." />}
      {status === 'success' && <Chip variant="success" iconLeft="check" label="Requested" />}
    </Box>
  );
}
