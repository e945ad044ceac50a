import { ENABLE_SSO_SIGNUP } from '~/config/flags';
import { Route } from '~/navigation/helpers/Route';

/**
 * The first screen of a sign-up. With single sign-on, this screen asks only for the name. Without
 * single sign-on, it contains the whole sign-up form.
 */
export const SIGN_UP = ENABLE_SSO_SIGNUP
  ? Route.Authentication_TellUsAboutYourself
  : Route.Authentication_SignUp;
