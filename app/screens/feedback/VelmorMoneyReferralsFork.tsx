/*
 * Invites the user to share the app with friends. The screen reports its own view on mount, draws
 * its own header with a close button, and starts the sharing from the button at the bottom.
 * Closing is left to the parent through `onRequestClose`.
 */
import { useEffect } from 'react';
import { trackScreen } from '~/analytics/trackScreen';
import {
  Box,
  Button,
  SafeAreaBox,
  ScreenHeaderButton_Deprecated,
  ScreenTitle,
} from '~/component-library';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { shareVelmorMoneyWithReferral } from '~/components/referral/shareVelmorMoneyWithReferral';
import { useBusy } from '~/utilities/react/useBusy';
import { ReferralsIllustration } from './pictures';

export function VelmorMoneyReferralsFork({ onRequestClose }: { onRequestClose: () => void }) {
  // Only the runner is needed. The busy flag is skipped because the button shows no loading state.
  const [, run] = useBusy();
  // The empty dependency list reports the view on mount and not on later renders. `void` keeps the
  // effect from returning a value, which React would take for a cleanup function.
  useEffect(() => void trackScreen('VelmorMoneyReferralsGenericScreen'), []);
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
      <HomeScreenPseudoHeader
        headerRight={
          <ScreenHeaderButton_Deprecated
            icon="close"
            accessibilityLabel="Close"
            onPress={onRequestClose}
          />
        }
      />
      <Box flex={1} justifyContent="center">
        <Box mb={2} alignItems="center">
          <ReferralsIllustration />
        </Box>
        <ScreenTitle
          mh={3}
          align="center"
          title="Invite friends to join Velmor Money"
          description="Help your friends save more, spend less, and take back control of their finances."
        />
      </Box>
      <Box p={3}>
        <Button label="Invite Friends" onPress={() => void run(shareVelmorMoneyWithReferral)} />
      </Box>
    </SafeAreaBox>
  );
}
