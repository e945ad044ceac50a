/*
 * Shows the Velmor login for an email and then starts the app's own session with loginSSO, while a
 * loader is shown. If the login page reports an error, the user sees a general message and the
 * parent is asked to close the modal.
 */
import { useState } from 'react';
import { Box, ScreenLoader } from '~/component-library';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { Route } from '~/navigation/helpers/Route';
import { loginSSO } from '~/state/slices/session/loginSSO';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import { VelmorLogin } from '../hostedPages/VelmorLogin';

interface Props {
  email: string;
  bypassKeepSession: boolean;
  onRequestClose: () => void;
}

const screen = Route.AuthenticationModal_LoginSSO;

export function LoginSSO({ email, bypassKeepSession, onRequestClose }: Props) {
  const { showGenericSSOError } = useAuthUtils();
  const [isStarting, setIsStarting] = useState(false);
  const isMounted = useIsMounted();

  const start = () => {
    try {
      void loginSSO({
        inputtedEmail: email,
        sessionKeepingOptions: 'both',
        userCreated: false,
        returnToWelcomeOnError: false,
        bypassKeepSession,
        // Is a function, so that loginSSO gets the current state whenever it asks. The answer
        // turns true once this component has unmounted.
        isCancelled: () => !isMounted(),
      });
      setIsStarting(true);
    } catch (error) {
      showGenericSSOError({ screen });
      throw error;
    }
  };

  return (
    <Box>
      <VelmorLogin
        email={email}
        onLogin={start}
        onError={() => {
          showGenericSSOError({ screen });
          onRequestClose();
        }}
      />
      <ScreenLoader loading={isStarting} />
    </Box>
  );
}
