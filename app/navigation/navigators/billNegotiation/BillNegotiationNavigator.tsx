import { useState } from 'react';
import {
  AppModalCloseButton_Deprecated,
  HeaderArrow,
  OverlayHost,
  ScreenLoader,
} from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { routeToAnalyticsConfig } from '~/navigation/frames/tracking/routeToAnalyticsConfig';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { createStackNavigator } from '../createStackNavigator';
import type { InModal } from '../screenEntry';
import { useHeaderStyles } from '../useHeaderStyles';
import { BillNegotiationNavigatorDocument } from './BillNegotiationNavigator.generated';
import { getInitialRoute, type BillNegotiationParams } from './getInitialRoute';
import { createCancelBillNegotiationAlert, createExitOnClose } from './leaveFlow';
import { STEPS, WAITING_ROUTES } from './steps';
import { FlowContext, useFlowState, type Flow } from './useFlowState';

const { Navigator, Screen } = createStackNavigator();

/**
 * Steps after the user has filled in the form. Closing the flow there is not tracked as giving up.
 */
const PAST_BAILING = [
  Route.BillNegotiation_PayWhatsFair,
  Route.BillNegotiation_PayWhatsFairConfirmFee,
  Route.BillNegotiation_Success,
  Route.BillNegotiation_NeedsInfo,
];

function getHeader(
  name: Route,
  { route, navigation, closeModal }: ScreenProps & InModal,
  flow: Flow,
) {
  const exit = {
    screenName: routeToAnalyticsConfig(name).name,
    serviceName: flow.billNegotiationData.serviceName,
    success: PAST_BAILING.includes(name),
  };
  const close = WAITING_ROUTES.includes(name)
    ? { dismissModal: false, onClose: createCancelBillNegotiationAlert(exit, closeModal) }
    : { returnHomeOnClose: flow.params.returnHomeOnClose, onClose: createExitOnClose(exit) };
  return {
    headerLeft: () =>
      navigation.getState().routes[0]?.key === route.key ? null : (
        <HeaderArrow onPress={() => navigation.goBack()} />
      ),
    headerRight: () => (
      <AppModalCloseButton_Deprecated routeName={Route.AppModal_BillNegotiation} {...close} />
    ),
  };
}

interface StackProps {
  params: BillNegotiationParams;
  skipIntro: boolean;
  isFrictionReduced: boolean;
}

function Stack({ params, skipIntro, isFrictionReduced }: StackProps) {
  const flow = useFlowState(params, isFrictionReduced);
  const { headerPrimary } = useHeaderStyles();
  const closeModal = useCloseModal();
  return (
    <FlowContext value={flow}>
      <OverlayHost>
        <Navigator
          initialRouteName={getInitialRoute(params, skipIntro)}
          screenOptions={{ headerTitle: '', headerStyle: headerPrimary, headerBackVisible: false }}
        >
          {STEPS.map(({ route, component }) => (
            <Screen
              key={route}
              name={route}
              component={component}
              options={(screen) => getHeader(route, { ...screen, closeModal }, flow)}
              // Discards the photos when the user goes back from this step, so that they are not
              // sent if the user continues without a photo.
              {...(route === Route.BillNegotiation_TakePhoto && {
                listeners: { beforeRemove: flow.clearBillImages },
              })}
            />
          ))}
        </Navigator>
      </OverlayHost>
    </FlowContext>
  );
}

/**
 * Marks the feature as opened in the list of features that new users should try. The intro page
 * can't do this, because some users skip that page.
 */
function MarkJourneyEntry() {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.billNegotiation);
  return null;
}

/** Lets the user hand a bill to negotiators, who receive a share of the savings. */
export function BillNegotiationNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_BillNegotiation>) {
  const [{ data }] = useQuery({
    query: BillNegotiationNavigatorDocument,
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  // Keeps the last result while the query reloads. Otherwise, the loader would replace the flow,
  // and the user's input would be lost.
  const [viewer, setViewer] = useState(data?.viewer);
  if (data?.viewer && data.viewer !== viewer) setViewer(data.viewer);
  if (!viewer) return <ScreenLoader loading />;
  return (
    <>
      {params.mode === 'intro' && <MarkJourneyEntry />}
      <Stack
        params={params}
        skipIntro={viewer.hasBillNegotiation}
        isFrictionReduced={
          viewer.bnDeFrictioningCohort?.slug === 'bill-negotiation-reduce-friction_on'
        }
      />
    </>
  );
}
