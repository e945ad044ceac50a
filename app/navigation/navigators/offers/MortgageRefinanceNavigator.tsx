import { CloseButton_Deprecated } from '~/component-library';
import { MORTGAGE_TRACKING_CODES } from '~/config/MORTGAGE_TRACKING_CODES';
import { URLS } from '~/config/URLS';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { buildUrlWithParams } from '~/utilities/links/buildUrlWithParams';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader, withBackButton } from './partnerStack';

const { Navigator, Screen } = createStackNavigator();

const exitFlow = () => void closeAppModal(Route.AppModal_KTVRefiType).catch(() => {});

function launchRefi(kind: keyof typeof MORTGAGE_TRACKING_CODES): void {
  const query = { loanpurpose: kind, qls: MORTGAGE_TRACKING_CODES[kind] };
  void openExternalLink(buildUrlWithParams(URLS.VELMOR_MORTGAGE_WEB_APP, query));
  exitFlow();
}

const Type = fullScreen(Route.MortgageRefinance_RefiType, {
  props: ({ navigation }) => ({
    onPressRefi: () => navigation.navigate(Route.MortgageRefinance_MortgageRate),
    onPressCashOut: () => launchRefi('cashOut'),
  }),
});

const Rate = fullScreen(Route.MortgageRefinance_MortgageRate, {
  props: ({ navigation }) => ({
    navigateQualified: () => navigation.navigate(Route.MortgageRefinance_RefiQualified),
    navigateUnqualified: () => navigation.navigate(Route.MortgageRefinance_RefiUnqualified),
  }),
});

const result = { props: () => ({ onExit: exitFlow, launchRefi: () => launchRefi('refinance') }) };
const Qualified = fullScreen(Route.MortgageRefinance_RefiQualified, result);
const Unqualified = fullScreen(Route.MortgageRefinance_RefiUnqualified, result);

const headerRight = () => <CloseButton_Deprecated onPress={exitFlow} />;

export function MortgageRefinanceNavigator() {
  return (
    <Navigator screenOptions={{ ...useBareHeader(), headerRight }}>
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
