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
  /** Names the pending check of a code. */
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

/** By what the service says about the e-mail. */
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

/** Goes on to where this e-mail signs in; answers what went wrong, if anything did. */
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
