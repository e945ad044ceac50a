import { Box, ScreenLoader } from '~/component-library';
import { SignOnSheetBody } from './SignOnSheetBody';
import { useSsoAttempt } from './useSsoAttempt';
import { VelmorLoginWebViewAuth0 } from './VelmorLoginWebViewAuth0';

interface Props {
  email: string;
  /** Called after the app has stored the sign-in tokens of the Velmor account. */
  onLogin: () => Promise<void> | void;
  /** Called if the page cannot be loaded. */
  onError?: () => void;
}

/** Shows the web page for signing in with a Velmor account, as the content of a sheet. */
export function VelmorLogin({ email, onLogin, onError }: Props) {
  const { attempt, startOver } = useSsoAttempt({ kind: 'login', email }, () => onError?.());
  return (
    <SignOnSheetBody>
      {attempt ? (
        <VelmorLoginWebViewAuth0
          key={attempt.codeVerifier}
          initialSsoData={attempt}
          onLogin={onLogin}
          onError={onError}
          onResetState={startOver}
        />
      ) : (
        <Box flex={1}>
          <ScreenLoader loading />
        </Box>
      )}
    </SignOnSheetBody>
  );
}
