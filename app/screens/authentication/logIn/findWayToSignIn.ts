import { ApiError } from '~/api/ApiError';
import { getLoginError } from '~/api/getLoginError';
import { loginSSOEmail } from '~/api/loginSSOEmail';
import { sendOtp } from '~/api/sendOtp';
import { openAuthenticationModal } from '~/navigation/helpers/authenticationModal';
import { Route } from '~/navigation/helpers/Route';

interface WithEmail {
  email: string;
}

export interface VerifyEmailParams extends WithEmail {
  /**
   * The token that the service returned when it emailed the code. Both are needed to verify the
   * email.
   */
  token: string;
  isLegacyOnboarding: boolean;
}

export interface WaysToSignIn {
  navigateToAuthenticationPassword: (params: WithEmail) => void;
  navigateToPoweredByVelmor: (params: WithEmail) => void;
  navigateToWelcomeToVelmor: (params: WithEmail) => void;
  navigateToVerifyEmailSSO: (params: VerifyEmailParams) => void;
}

type Way = (email: string, ways: WaysToSignIn) => unknown;

/** The next step for each status that the service returns for an email. */
const WAYS: Record<string, Way> = {
  password: (email, ways) => ways.navigateToAuthenticationPassword({ email }),
  'velmor-account': (email) =>
    openAuthenticationModal(Route.AuthenticationModal_LoginSSO, {
      email,
      bypassKeepSession: false,
    }),
  'unlinked-velmor-account': (email, ways) => ways.navigateToPoweredByVelmor({ email }),
  'no-velmor-account': (email, ways) => ways.navigateToWelcomeToVelmor({ email }),
  'legacy-onboarding': async (email, ways) => {
    const token = await sendOtp({ email });
    ways.navigateToVerifyEmailSSO({ email, token, isLegacyOnboarding: true });
  },
};

/**
 * Opens the next screen for signing in with this email. Returns an error message if that fails,
 * otherwise null.
 */
export async function findWayToSignIn(email: string, ways: WaysToSignIn): Promise<string | null> {
  try {
    const { status = '' } = await loginSSOEmail(email);
    const way = Object.hasOwn(WAYS, status) ? WAYS[status] : undefined;
    if (!way) throw new Error(`Unknown way to sign in: ${status}`);
    await way(email, ways);
    return null;
  } catch (error) {
    if (error instanceof ApiError && error.statusCode === 422) return 'Email is invalid';
    return getLoginError(error);
  }
}
