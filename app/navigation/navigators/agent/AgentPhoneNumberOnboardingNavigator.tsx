/*
 * Runs the steps that collect a phone number and confirm it with a code, as a stack inside one
 * modal. The number lives in state above the stack, so that the first step can change it and the
 * code step reads the same value. A confirmed code leads to the success page and a refusal to the
 * ineligible page, and both replace the earlier steps. The buttons that leave the flow go through
 * `leave`, which closes the modal and then calls the opener's callback, if one applies.
 */
import { useState, type ReactNode } from 'react';
import { AppModalCloseButton_Deprecated, OverlayHost } from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { AgentPhoneNumberCollection } from '~/screens/agent/activation/AgentPhoneNumberCollection';
import { AgentPhoneNumberConfirm } from '~/screens/agent/activation/AgentPhoneNumberConfirm';
import { AgentPhoneNumberIneligible } from '~/screens/agent/activation/AgentPhoneNumberIneligible';
import { AgentPhoneNumberSuccess } from '~/screens/agent/activation/AgentPhoneNumberSuccess';
import { useOnce } from '~/utilities/react/useOnce';
import { createStackNavigator } from '../createStackNavigator';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const MODAL = Route.AppModal_AgentPhoneNumberOnboarding;

const Frame = ({ route, children }: { route: Route; children: ReactNode }) => (
  <ScreenWrapper_Deprecated
    type="full"
    route={route}
    statusBarColor="qz-color-surface-default"
    backgroundColor="qz-color-surface-default"
  >
    {children}
  </ScreenWrapper_Deprecated>
);

/**
 * Opens the last step and removes the earlier ones. Going back is useless, because the code from
 * the text message works only once.
 */
const endOn = (navigation: AppNavigation, name: Route, params?: object) =>
  navigation.reset({ index: 0, routes: [{ name, params }] });

export function AgentPhoneNumberOnboardingNavigator(props: ParamsOf<typeof MODAL>) {
  // `onActivateLater` falls back to `onContinue`, so an opener that treats both outcomes alike
  // passes only `onContinue`. If neither is passed, leaving just closes the modal.
  const { onContinue, onActivateLater = onContinue, isOnboardingContext = false } = props;
  // The prop is only the initial value. A later change of `props.phoneNumber` doesn't reach this
  // state, so it can't overwrite what the user has typed.
  const [phoneNumber, setPhoneNumber] = useState(props.phoneNumber);
  const header = useBareHeader();
  const once = useOnce();
  const closeModal = useCloseModal();

  // The exits share one `once`, so that a second press, even on a different button, doesn't close
  // or call back again. `closeModal` starts first but isn't awaited, so `next` can run before the
  // modal is gone and must not rely on its closing.
  const leave = (next: (() => void) | undefined) =>
    once(() => {
      void closeModal();
      next?.();
    });
  // Outside onboarding, giving up only closes the modal and tells the opener nothing. In
  // onboarding, `onActivateLater` runs as well, so that the opener can go on.
  const close = () => leave(isOnboardingContext ? onActivateLater : undefined);
  const finish = () => leave(isOnboardingContext ? onActivateLater : onContinue);
  const closable = {
    // `dismissModal={false}` leaves the closing to `close`, which already does it within `leave`.
    headerRight: () => (
      <AppModalCloseButton_Deprecated routeName={MODAL} dismissModal={false} onClose={close} />
    ),
  };

  return (
    <OverlayHost>
      <Navigator
        screenOptions={{
          ...header,
        }}
      >
        <Screen name={Route.AgentPhoneNumberOnboarding_PhoneNumberCollection} options={closable}>
          {({ navigation }) => (
            <Frame route={Route.AgentPhoneNumberOnboarding_PhoneNumberCollection}>
              <AgentPhoneNumberCollection
                phoneNumber={phoneNumber}
                setPhoneNumber={setPhoneNumber}
                onContinue={() => navigation.navigate(Route.AgentPhoneNumberOnboarding_ConfirmCode)}
                onActivateLater={close}
              />
            </Frame>
          )}
        </Screen>
        <Screen name={Route.AgentPhoneNumberOnboarding_ConfirmCode} options={closable}>
          {({ navigation }) => (
            <Frame route={Route.AgentPhoneNumberOnboarding_ConfirmCode}>
              <AgentPhoneNumberConfirm
                phoneNumber={phoneNumber}
                onSuccess={() => endOn(navigation, Route.AgentPhoneNumberOnboarding_Success)}
                onIneligible={(refusal) =>
                  endOn(navigation, Route.AgentPhoneNumberOnboarding_Ineligible, refusal)
                }
                onActivateLater={close}
              />
            </Frame>
          )}
        </Screen>
        <Screen name={Route.AgentPhoneNumberOnboarding_Success}>
          {() => (
            <Frame route={Route.AgentPhoneNumberOnboarding_Success}>
              <AgentPhoneNumberSuccess onContinue={finish} />
            </Frame>
          )}
        </Screen>
        <Screen name={Route.AgentPhoneNumberOnboarding_Ineligible}>
          {({ route }) => (
            <Frame route={Route.AgentPhoneNumberOnboarding_Ineligible}>
              <AgentPhoneNumberIneligible {...route.params} onContinue={close} />
            </Frame>
          )}
        </Screen>
      </Navigator>
    </OverlayHost>
  );
}
