/*
 * Tells a locked-out user why the score is unavailable and offers to call the bureau. On mounting,
 * it also triggers a new status check. It does not handle the result itself: the enrollment fork
 * picks the screen from the shared credit score state.
 */
import { useEffect } from 'react';
import { Pictogram, ScreenTitle, Text } from '~/component-library';
import { BUREAU_SUPPORT_NUMBER } from '~/config/creditPhoneNumbers';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { syncCreditScoreApi } from '~/state/credit/syncCreditScoreApi';
import { LockedIcon } from '../pictures';
import { StepPage } from './StepPage';

/**
 * Dials the `dial` form of the number, while the button label shows the `display` form. Both come
 * from one constant, so they change together.
 */
const call = () => void openExternalLink(`tel:${BUREAU_SUPPORT_NUMBER.dial}`);

export function CreditScoreEnrollIntroLockoutScreen() {
  // Checks the status again, because the lockout may have ended.
  useEffect(() => syncCreditScoreApi(), []);
  return (
    <StepPage
      button={{
        label: `Call Experian ${BUREAU_SUPPORT_NUMBER.display}`,
        variant: 'secondary',
        onPress: call,
      }}
    >
      <Pictogram size={160} isCustomPicto={<LockedIcon />} />
      <ScreenTitle title="We can’t access your credit score at the moment." />
      <Text.ParagraphLarge color="qz-color-text-subtle">
        You may be getting this error because multiple unsuccessful authentication attempts have
        been made or your information in Velmor Money doesn’t match Experian’s records.
      </Text.ParagraphLarge>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        Give Experian a call to sort things out, or try logging in again after 72 hours. Thanks for
        your patience!
      </Text.ParagraphLarge>
    </StepPage>
  );
}
