import { getState_UNSAFE } from '../store/getState_UNSAFE';

const getSessionId = () => getState_UNSAFE()?.session.sessionId;

/** Says later whether the same user is still signed in: a late answer must not reach the next. */
export function watchSession(): () => boolean {
  const sessionId = getSessionId();
  return () => getSessionId() === sessionId;
}
