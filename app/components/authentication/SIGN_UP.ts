import { ENABLE_SSO_SIGNUP } from '~/config/flags';
import { Route } from '~/navigation/helpers/Route';

/** Where a sign-up begins: with the name and a family account, or with one form for everything. */
export const SIGN_UP = ENABLE_SSO_SIGNUP
  ? Route.Authentication_TellUsAboutYourself
  : Route.Authentication_SignUp;
