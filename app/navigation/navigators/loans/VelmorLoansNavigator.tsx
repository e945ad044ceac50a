import { useState } from 'react';
import { AppModalCloseButton_Deprecated, Box, HeaderArrow } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { VelmorLoansLogo } from '~/screens/loans/VelmorLoansLogo';
import { createStackNavigator } from '../createStackNavigator';
import { ModalLoader } from '../ModalLoader';
import { useHeaderStyles } from '../useHeaderStyles';
import { getInitialRoute, type LoansModalParams } from './getInitialRoute';
import * as screens from './screens';
import { useAlertAndCloseModalOnQueryFailure } from './useAlertAndCloseModalOnQueryFailure';
import { LoansFlow, useLoansFlowState, type Applicant } from './useLoansFlow';
import { VelmorLoansInitialDataDocument } from './VelmorLoansInitialData.generated';

const { Navigator, Screen } = createStackNavigator();

const CloseButton = () => (
  <AppModalCloseButton_Deprecated
    routeName={Route.AppModal_VelmorLoans}
    color="qz-color-icon-default"
  />
);

const HEADER = {
  headerTitle: () => <VelmorLoansLogo />,
  headerTitleAlign: 'center',
  headerBackVisible: false,
  headerLeft: () => null,
  headerRight: () => <CloseButton />,
} as const;

const INTRO_HEADER = {
  headerTitle: '',
  headerTransparent: true,
  // The button needs a background, because the page's text scrolls behind the button.
  headerRight: () => (
    <Box backgroundColor="qz-color-fill-accent" borderRadius="qz-dimension-border-radius-round">
      <CloseButton />
    </Box>
  ),
};

interface StackProps {
  viewer: Applicant;
  modalParams: LoansModalParams | undefined;
}

function Stack({ viewer, modalParams }: StackProps) {
  const { headerPrimary, headerTransparent } = useHeaderStyles();
  const [first] = useState(() =>
    getInitialRoute({ mostRecentLead: viewer.velmorLoans?.mostRecentLead, modalParams }),
  );
  return (
    <LoansFlow value={useLoansFlowState(viewer)}>
      <Navigator initialRouteName={first} screenOptions={{ ...HEADER, headerStyle: headerPrimary }}>
        <Screen
          name={Route.VelmorLoans_Introduction}
          component={screens.Introduction}
          options={{ ...INTRO_HEADER, headerStyle: headerTransparent }}
        />
        <Screen name={Route.VelmorLoans_Contact} component={screens.Contact} />
        <Screen name={Route.VelmorLoans_Residence} component={screens.Residence} />
        <Screen name={Route.VelmorLoans_Address} component={screens.Address} />
        <Screen name={Route.VelmorLoans_Income} component={screens.Income} />
        <Screen name={Route.VelmorLoans_Purpose} component={screens.Purpose} />
        <Screen name={Route.VelmorLoans_Submit} component={screens.Submit} />
        <Screen
          name={Route.VelmorLoans_CommunicationConsent}
          component={screens.VelmorLoansCommunicationConsentScreen}
        />
        <Screen name={Route.VelmorLoans_Offers} component={screens.Offers} />
        <Screen name={Route.VelmorLoans_NoOffers} component={screens.NoOffers} />
        <Screen name={Route.VelmorLoans_Error} component={screens.Failure} />
        <Screen name={Route.VelmorLoans_Webview} component={screens.Webview} />
        <Screen
          name={Route.VelmorLoans_ViewPDF}
          component={screens.ViewPDF}
          // An export button replaces the close button on this page. Without the back arrow, the
          // header would have no button to leave the page.
          options={({ navigation }) => ({
            headerLeft: () => <HeaderArrow onPress={() => navigation.goBack()} />,
          })}
        />
      </Navigator>
    </LoansFlow>
  );
}

/**
 * Lets the user apply for a personal loan. Where the flow starts depends on their last application.
 */
export function VelmorLoansNavigator({ route }: ScreenProps<Route.AppModal_VelmorLoans>) {
  const [viewer, setViewer] = useState<Applicant | null>(null);
  const [{ data, error, fetching, stale }, refetch] = useQuery({
    query: VelmorLoansInitialDataDocument,
    // Does not read the cache, because it may lack a loan application that the user has just sent.
    requestPolicy: 'network-only',
    pause: viewer !== null,
  });
  useAlertAndCloseModalOnQueryFailure({
    queryName: 'VelmorLoansInitialData',
    modal: Route.AppModal_VelmorLoans,
    error,
    fetching,
    refetch,
  });
  if (!viewer && data?.viewer && !fetching && !stale && !error) setViewer(data.viewer);
  return viewer ? <Stack viewer={viewer} modalParams={route.params} /> : <ModalLoader />;
}
