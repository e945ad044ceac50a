/*
 * Shows a warning banner that opens the phone number modal, filled in with the known number if
 * there is one.
 */
import { BannerFixed } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ConfirmPhoneBanner_ViewerFragmentDoc as ViewerDocument } from './Around.generated';

export function ConfirmPhoneBanner(props: {
  viewer: FragmentType<typeof ViewerDocument> | null | undefined;
}) {
  const viewer = getFragment(ViewerDocument, props.viewer);
  // Both conditions must hold to hide the banner: a verified phone without an `aiAgent` still
  // shows it. Without a viewer, nothing appears, so the banner doesn't flash during loading.
  if (!viewer || (viewer.didVerifyMobilePhone && viewer.products.aiAgent?.termsAccepted)) {
    return null;
  }
  return (
    <BannerFixed
      variant="warning"
      indicator="chevronRight"
      mb={2}
      label="Confirm your phone number to activate your AI agent"
      onPress={() =>
        void openModal(Route.AppModal_AgentPhoneNumberOnboarding, {
          phoneNumber: viewer.mobile_phone_number ?? undefined,
          onContinue: () => {},
        })
      }
    />
  );
}
