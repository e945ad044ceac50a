/*
 * Shows the progress of linking one bank directly. `usePlaidDirectConnect` does the linking and
 * reports a `phase`, and the page chooses the spinner and text from that alone.
 */
import { Box, Spinner, Text } from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import type { SelectBankOptions } from './selectBank/SelectBankOptions';
import { usePlaidDirectConnect } from './usePlaidDirectConnect';

/**
 * Lists only the phases that have a message. For any other phase the lookup gives undefined and no
 * text is drawn.
 */
const PROGRESS: Record<string, string> = {
  success: '✅ Account Connected! Setting up...',
  navigating: '🏦 Opening your accounts...',
};

/**
 * Links the bank that `params` names, without showing the list of banks. This page only shows the
 * progress.
 */
export function PlaidDirectConnect({ params }: { params: SelectBankOptions }) {
  const { phase } = usePlaidDirectConnect(params);
  // Nothing is under way in these two phases, so the spinner is hidden. With no message for them
  // either, the page body is then empty.
  const isIdle = phase === 'idle' || phase === 'error';
  return (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.ConnectAccount_SelectBank}
      statusBarColor="qz-component-screenNavigation-fill-primary"
      backgroundColor="qz-color-surface-default"
    >
      <Box flex={1} alignItems="center" justifyContent="center" gap={2} ph={3}>
        {!isIdle && <Spinner size="large" />}
        {PROGRESS[phase] && (
          <Text.ParagraphLarge align="center">{PROGRESS[phase]}</Text.ParagraphLarge>
        )}
      </Box>
    </ScreenWrapper_Deprecated>
  );
}
