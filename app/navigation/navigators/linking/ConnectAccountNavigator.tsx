/*
 * Runs the modal in which a user links a bank. It starts either at the bank picker or at a start
 * page for one bank, depending on the mode, and just that first screen gets initial params. Pages
 * for a degraded connection and for a duplicate institution can open on top, and closing them
 * returns to the page below. When a bank's own flow ends, the result is processed first, and the
 * modal may then be opened again.
 */
import {
  AppModalCloseButton_Deprecated,
  BackButton_Deprecated,
  OverlayHost,
} from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import type { AkoyaLinkProps } from '~/screens/linking/akoya/AkoyaLink';
import { AkoyaLinkStartScreen } from '~/screens/linking/akoya/AkoyaLinkStartScreen';
import { finishAkoyaLink } from '~/screens/linking/akoya/finishAkoyaLink';
import { ConnectAccountDegraded } from '~/screens/linking/ConnectAccountDegraded';
import type { ConnectAccountParams } from '~/screens/linking/ConnectAccountParams';
import { ConnectAccountScreenWrapper } from '~/screens/linking/ConnectAccountScreenWrapper';
import { DuplicateInstitutionConfirmation } from '~/screens/linking/DuplicateInstitutionConfirmation';
import { SelectBankScreen } from '~/screens/linking/SelectBankScreen';
import { createStackNavigator } from '../createStackNavigator';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

/**
 * Passes the whole screen props on, so the start page reads the callback and institution from its
 * route params.
 */
const AkoyaLinkStart = (screen: ScreenProps<Route.ConnectAccount_AkoyaLinkStart>) => (
  <ConnectAccountScreenWrapper route={Route.ConnectAccount_AkoyaLinkStart}>
    <AkoyaLinkStartScreen {...screen} />
  </ConnectAccountScreenWrapper>
);

/**
 * Closing this page goes back one page and leaves the modal open, so the user can carry on from
 * the page below it.
 */
const Degraded = ({ route, navigation }: ScreenProps<Route.ConnectAccount_Degraded>) => (
  <ConnectAccountScreenWrapper route={Route.ConnectAccount_Degraded}>
    <ConnectAccountDegraded {...route.params} onClose={navigation.goBack} />
  </ConnectAccountScreenWrapper>
);

/**
 * Works like Degraded: the params become props, and onClose returns to the previous page. onClose
 * follows the spread, so a param of that name can't replace it.
 */
const Duplicate = ({
  route,
  navigation,
}: ScreenProps<Route.ConnectAccount_DuplicateInstitutionConfirmation>) => (
  <ConnectAccountScreenWrapper route={Route.ConnectAccount_DuplicateInstitutionConfirmation}>
    <DuplicateInstitutionConfirmation {...route.params} onClose={navigation.goBack} />
  </ConnectAccountScreenWrapper>
);

/**
 * Returns the parameters of the first screen if the modal starts with a bank's own pages. Returns
 * undefined if the modal starts with the bank picker.
 */
function getAkoyaLinkParams(params: ConnectAccountParams): AkoyaLinkProps | undefined {
  // This check also narrows the type, so the institution fields can be read below.
  if (params.mode !== 'akoyaLinkStart') return undefined;
  return {
    institution: params.institution,
    institutionConnectPurpose: params.institutionConnectPurpose,
    // The callback travels in the route params and keeps hold of the modal's params, so it still
    // has what it needs after the modal has closed.
    onLinkFlowCompleted(result) {
      finishAkoyaLink(params, result);
      // After "Try again", opens this modal again, because it closed when the user left the bank's
      // pages.
      if (result.linkResult === 'failure' && result.action === 'try-again') {
        // Uses the same params, so the mode is again 'akoyaLinkStart' and the new modal starts at
        // the same bank, not at the picker. A failure with another action, or a success, ends
        // after finishAkoyaLink.
        void openModal(Route.AppModal_ConnectAccount, params);
      }
    },
  };
}

/**
 * Lets the user link a bank. Contains the bank picker, and the additional pages that some banks
 * need.
 */
export function ConnectAccountNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_ConnectAccount>) {
  // In selectBank mode the picker gets the params and the bank's start page gets undefined. In
  // akoyaLinkStart mode it is the other way round.
  const header = useBareHeader();
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={
          params.mode === 'akoyaLinkStart'
            ? Route.ConnectAccount_AkoyaLinkStart
            : Route.ConnectAccount_SelectBank
        }
        screenOptions={({ navigation }) => ({
          ...header,
          // The picker removes this button with its own options. If the bank's start page is
          // first, this stack has nothing to go back to, and React Navigation passes the action to
          // the parent navigator.
          headerLeft: () => <BackButton_Deprecated onPress={() => navigation.goBack()} />,
          // Closes the whole modal from any of its pages, unlike the back button, which goes back
          // one step.
          headerRight: () => (
            <AppModalCloseButton_Deprecated routeName={Route.AppModal_ConnectAccount} />
          ),
        })}
      >
        <Screen
          name={Route.ConnectAccount_SelectBank}
          component={SelectBankScreen}
          initialParams={params.mode === 'selectBank' ? params : undefined}
          options={{ headerLeft: () => null }}
        />
        <Screen
          name={Route.ConnectAccount_AkoyaLinkStart}
          component={AkoyaLinkStart}
          initialParams={getAkoyaLinkParams(params)}
        />
        <Screen name={Route.ConnectAccount_Degraded} component={Degraded} />
        <Screen
          name={Route.ConnectAccount_DuplicateInstitutionConfirmation}
          component={Duplicate}
        />
      </Navigator>
    </OverlayHost>
  );
}
