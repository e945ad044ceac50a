import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/** Whether the user has already chosen a way to sign in without a password. */
export function isFasterLoginEnabled(): boolean {
  const session = getState_UNSAFE()?.session;
  return Boolean(session?.touchIdEnabled || session?.rememberMeEnabled);
}
