import { AppModalCloseButton_Deprecated } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';

/** Leaves the flow, which then doesn't come back by itself. */
export const SkipButton = () => (
  <AppModalCloseButton_Deprecated
    label="Skip"
    routeName={Route.AppModal_EncourageToLinkAccount}
    onClose={() => dismiss('encourageToLinkAccount')}
  />
);
