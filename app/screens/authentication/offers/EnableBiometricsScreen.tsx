/*
 * Asks a yes-or-no question about one login method and hands the answer to `onContinue`. The
 * button and the link share one helper, which marks the screen as busy before it reports the
 * choice. Nothing is stored here, so the caller decides what either answer leads to.
 */
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Pictogram, Text } from '~/component-library';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { CentredLink } from '../parts/CentredLink';
import { getImageSource } from './getImageSource';

interface Props {
  /**
   * Goes into the texts as it is and also picks the picture: `Fingerprint` gives `enableTouchId`,
   * while `Face ID` has no entry and falls back to `enableFaceId`.
   */
  supportedAuthenticationType: string;
  onContinue: (isWanted: boolean) => void;
}

/** Offers to unlock the app in the same way as the device, for example with a fingerprint. */
export function EnableBiometricsScreen({ supportedAuthenticationType: type, onContinue }: Props) {
  const [isLoading, setIsLoading] = useState(false);
  useEffect(() => trackEvent('Biometrics Enable Screen viewed'), []);

  // Nothing here clears the busy state again, so the caller has to leave this screen once it has
  // the answer.
  const answer = (isWanted: boolean) => () => {
    setIsLoading(true);
    onContinue(isWanted);
  };

  return (
    <AuthenticationPage
      isCentred
      footer={
        <>
          <Button
            width="full-width"
            label={`Use ${type}`}
            isLoading={isLoading}
            onPress={answer(true)}
          />
          <CentredLink label="Maybe later" isDisabled={isLoading} onPress={answer(false)} />
        </>
      }
    >
      <Pictogram name={getImageSource(type)} size={160} />
      <Box mt={3}>
        <Text.HeadingXSmall align="center" accessibilityRole="header">
          {`Use ${type} for a quicker, more secure login.`}
        </Text.HeadingXSmall>
      </Box>
    </AuthenticationPage>
  );
}
