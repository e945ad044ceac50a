/*
 * Shows a warning banner while the status hook reports a master account that requires attention,
 * and opens the financial accounts settings when the user presses it. The status is worked out
 * from the viewer fragment on each render, so the banner goes away as soon as the flag does.
 */
import { BannerFixed } from '~/component-library';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { MasterAccountRequiresAttentionAlert_ViewerFragmentDoc as ViewerDocument } from './Around.generated';

export function MasterAccountRequiresAttentionAlert(props: {
  viewer: FragmentType<typeof ViewerDocument> | null | undefined;
}) {
  const status = useMasterAccountStatus(getFragment(ViewerDocument, props.viewer));
  if (!status.isAnyMasterAccountRequiringAttention) return null;
  return (
    <BannerFixed
      variant="warning"
      indicator="chevronRight"
      label="An account requires attention"
      onPress={() => void navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts)}
    />
  );
}
