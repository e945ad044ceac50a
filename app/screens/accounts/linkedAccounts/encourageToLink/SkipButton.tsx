import { AppModalCloseButton_Deprecated } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';

/** Closes the screen that asks the user to link an account. The app does not ask again. */
export const SkipButton = () => (
  <AppModalCloseButton_Deprecated
    label="Skip"
    routeName={Route.AppModal_EncourageToLinkAccount}
    onClose={() => dismiss('encourageToLinkAccount')}
  />
);
