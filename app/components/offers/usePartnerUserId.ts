import { useRedux } from '~/state/store/useRedux';

/** The signed-in user, as partners' addresses name them. */
export const usePartnerUserId = (): string | undefined =>
  useRedux(({ session }) => session.userId)?.toString();
