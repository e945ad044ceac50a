/*
 * Sorts routes into modal groups by name prefix, plus one authentication route compared by its
 * full value.
 */
import { Route } from '~/navigation/helpers/Route';

export const isAppModalRoute = (route: string): boolean => route.startsWith('AppModal_');

export const isAuthenticationModalRoute = (route: string): boolean =>
  route.startsWith('AuthenticationModal_') || route === Route.Authentication_VerifyEmailThenLinkSSO;
