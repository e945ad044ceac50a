/*
 * Closes the Trellis modal from its header; an omitted or undefined returnHomeOnClose counts as
 * true.
 */
import { AppModalCloseButton_Deprecated } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';

export const TrellisHeaderCloseButton = ({
  returnHomeOnClose = true,
}: {
  returnHomeOnClose?: boolean | undefined;
}) => (
  <AppModalCloseButton_Deprecated
    routeName={Route.AppModal_Trellis}
    returnHomeOnClose={returnHomeOnClose}
  />
);
