/*
 * Tells the user that the account is unavailable and passes the button press to onClose.
 */
import { Unavailable } from '~/components/goals/layout/Unavailable';

export const AccountUnavailable = ({ onClose }: { onClose: () => void }) => (
  <Unavailable
    title="We couldn’t find this account"
    description="It may have been closed or unlinked. No money was moved."
    onPress={onClose}
  />
);
