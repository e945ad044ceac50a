import { useRedux } from '~/state/store/useRedux';

/** Returns the id of the signed-in user, for links to the websites of partner companies. */
export const usePartnerUserId = (): string | undefined =>
  useRedux(({ session }) => session.userId)?.toString();
