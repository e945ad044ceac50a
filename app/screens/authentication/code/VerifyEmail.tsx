/*
 * Collects a six-digit code, passes it to the caller's onSubmit together with a token, and turns a
 * rejection into a message for the user. OtpInput reports its digits through onChange, and the
 * page empties it through a ref after an attempt. The caller decides how the code is checked and
 * where the user goes next, so it must reject the promise to keep the user here with an error.
 */
import { useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ApiError } from '~/api/ApiError';
import { TOO_MANY_ATTEMPTS_TEXT } from '~/api/sessionConstants';
import { Box, Button } from '~/component-library';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { PageHeading } from '../parts/PageHeading';
import { OtpInput, type OtpInputHandle } from './OtpInput';

interface Props {
  email: string;
  token: string;
  heading: string;
  buttonText: string;
  /** Resolves after the service has accepted the code and the next screen is opening. */
  onSubmit: (proof: { code: string; token: string }) => Promise<void>;
}

/**
 * The page text and the pattern in useClipboardCode also assume six digits, so they must change
 * together with this number.
 */
const CODE_LENGTH = 6;

function describeFailure(error: unknown): string {
  // An error without an HTTP status, such as a failed network request, becomes null and gets the
  // general message. Only 412 counts as a wrong code and is tracked.
  const status = error instanceof ApiError ? error.statusCode : null;
  if (status === 429) return TOO_MANY_ATTEMPTS_TEXT;
  if (status !== 412) return 'Something went wrong';
  trackEvent('Authentication Invalid email verification attempt');
  return 'The code you entered is not valid';
}

/** Asks for the code that was sent to the user’s email. */
export function VerifyEmail({ email, token, heading, buttonText, onSubmit }: Props) {
  const [firstToken] = useState(token);
  const input = useRef<OtpInputHandle>(null);
  const [code, setCode] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [errorMessage, setErrorMessage] = useState<string | null>(null);

  const submit = async () => {
    if (code.length !== CODE_LENGTH) return;
    setIsLoading(true);
    setErrorMessage(null);
    try {
      await onSubmit({ code, token: firstToken });
      input.current?.reset();
    } catch (error) {
      setErrorMessage(describeFailure(error));
      // Empties the field, so that the rejected code has to be replaced, and asks for focus so
      // that the user can type at once.
      input.current?.reset({ focus: true });
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <AuthenticationPage>
      <PageHeading title={heading}>
        {`Please check ${email} for a 6-digit code, and enter it below.`}
      </PageHeading>
      <Box mt={3} gap={3}>
        <OtpInput ref={input} onChange={setCode} errorMessage={errorMessage} />
        <Button
          width="full-width"
          label={buttonText}
          isLoading={isLoading}
          onPress={() => void submit()}
        />
      </Box>
    </AuthenticationPage>
  );
}
