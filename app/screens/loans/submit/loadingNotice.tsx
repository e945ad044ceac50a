/*
 * Shows and closes a notice with a progress bar that the user cannot dismiss while a loan
 * application is being sent.
 */
import { Box, ProgressBar, Text } from '~/component-library';
import { getAlertModalParamsUniqueId, type AlertParams } from '~/navigation/helpers/alertParams';
import { closeAlertModal } from '~/navigation/helpers/closeAlertModal';
import { showAlert } from '~/navigation/helpers/showAlert';

/**
 * Sets both the bar's duration (60,000 / 1000 = 60 seconds) and the timeout in
 * `useLeadSubmission`. The label's "60 seconds" is fixed text and must be changed along with it.
 */
export const TIME_LIMIT_MS = 60_000;

const NOTICE: AlertParams = {
  title: '',
  canClose: false,
  customEventMessage: 'Submitting Velmor Loans Lead',
  message: (
    <Box gap={2} pb={2}>
      <Text.HeadingSmall align="center" accessibilityRole="header">
        Loading your offers!
      </Text.HeadingSmall>
      <ProgressBar
        isAnimated
        variant="primary"
        durationInSeconds={TIME_LIMIT_MS / 1000}
        durationLabel="Hang tight, this may take up to 60 seconds"
      />
    </Box>
  ),
};

export const showLoadingNotice = () => showAlert(NOTICE);

/**
 * The notice is found by an id derived from `NOTICE`, so opening and closing must use the same
 * params.
 */
export const closeLoadingNotice = () => closeAlertModal(getAlertModalParamsUniqueId(NOTICE));
