import { Box, ScreenLoader } from '~/component-library';
import { SignOnSheetBody } from './SignOnSheetBody';
import { useSsoAttempt } from './useSsoAttempt';
import { VelmorLoginWebViewAuth0 } from './VelmorLoginWebViewAuth0';

interface Props {
  email: string;
  /** The tokens are stored. */
  onLogin: () => Promise<void> | void;
  /** The page can't be loaded. */
  onError?: () => void;
}

/** The hosted sign-in page as the content of a sheet. */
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
