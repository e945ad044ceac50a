import { ENABLE_SSO_SIGNUP } from '~/config/flags';
import { Route } from '~/navigation/helpers/Route';

/**
 * The first screen of a sign-up. With single sign-on it asks only for the name, otherwise for
 * everything.
 */
export const SIGN_UP = ENABLE_SSO_SIGNUP
  ? Route.Authentication_TellUsAboutYourself
  : Route.Authentication_SignUp;
