/*
 * Lets the user choose a kind of refinancing and then opens the mortgage web app through an
 * external link. Cash-out leaves at once, while a plain refinance first goes to the rate page,
 * which leads to the qualified or the unqualified page. All paths to the web app end in
 * `launchRefi`, which also closes the modal.
 */
import { CloseButton_Deprecated } from '~/component-library';
import { MORTGAGE_TRACKING_CODES } from '~/config/MORTGAGE_TRACKING_CODES';
import { URLS } from '~/config/URLS';
import { Route } from '~/navigation/helpers/Route';
import { buildUrlWithParams } from '~/utilities/links/buildUrlWithParams';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen, type InModal } from '../screenEntry';
import { withBackButton } from '../withBackButton';
import { usePartnerHeader } from './usePartnerHeader';

const { Navigator, Screen } = createStackNavigator();

type Close = InModal['closeModal'];

/**
 * `kind` has two uses: it is the `loanpurpose` in the link and the key of the tracking code.
 * Renaming a key in `MORTGAGE_TRACKING_CODES` would therefore also change the link.
 */
function launchRefi(kind: keyof typeof MORTGAGE_TRACKING_CODES, closeModal: Close): void {
  const query = { loanpurpose: kind, qls: MORTGAGE_TRACKING_CODES[kind] };
  // The modal starts to close without waiting for the link to open.
  void openExternalLink(buildUrlWithParams(URLS.VELMOR_MORTGAGE_WEB_APP, query));
  void closeModal();
}

const Type = fullScreen(Route.MortgageRefinance_RefiType, {
  props: ({ navigation, closeModal }) => ({
    onPressRefi: () => navigation.navigate(Route.MortgageRefinance_MortgageRate),
    onPressCashOut: () => launchRefi('cashOut', closeModal),
  }),
});

const Rate = fullScreen(Route.MortgageRefinance_MortgageRate, {
  props: ({ navigation }) => ({
    navigateQualified: () => navigation.navigate(Route.MortgageRefinance_RefiQualified),
    navigateUnqualified: () => navigation.navigate(Route.MortgageRefinance_RefiUnqualified),
  }),
});

/**
 * Both result pages share these props, so an unqualified user can also continue to the web app.
 * The `InModal` annotation is needed because the object is written outside `fullScreen`, where
 * TypeScript can't infer the parameter's type.
 */
const result = {
  props: ({ closeModal }: InModal) => ({
    onExit: closeModal,
    launchRefi: () => launchRefi('refinance', closeModal),
  }),
};
const Qualified = fullScreen(Route.MortgageRefinance_RefiQualified, result);
const Unqualified = fullScreen(Route.MortgageRefinance_RefiUnqualified, result);

export function MortgageRefinanceNavigator() {
  const closeModal = useCloseModal();
  const headerRight = () => <CloseButton_Deprecated onPress={() => void closeModal()} />;
  // The partner header leaves the left side empty. The first page keeps it so, and the later pages
  // add a back button through their own options.
  return (
    <Navigator screenOptions={{ ...usePartnerHeader(), headerRight }}>
      <Screen name={Route.MortgageRefinance_RefiType} component={Type} />
      <Screen
        name={Route.MortgageRefinance_MortgageRate}
        component={Rate}
        options={withBackButton}
      />
      <Screen
        name={Route.MortgageRefinance_RefiQualified}
        component={Qualified}
        options={withBackButton}
      />
      <Screen
        name={Route.MortgageRefinance_RefiUnqualified}
        component={Unqualified}
        options={withBackButton}
      />
    </Navigator>
  );
}
