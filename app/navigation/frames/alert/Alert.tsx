import { trackEvent } from '~/analytics/trackEvent';
import { CVStatusBar } from '~/component-library';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { closeAuthAlertModal } from '~/navigation/helpers/authenticationModal';
import { closeAlertModal } from '~/navigation/helpers/closeAlertModal';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { useOnce } from '~/utilities/react/useOnce';
import { useAndroidBackButtonNavigation } from '../tracking/useAndroidBackButtonNavigation';
import { AlertModalScreen } from './AlertModalScreen';
import { TextAlertModalContent } from './TextAlertModalContent';

interface Props {
  route: { name: string; key: string; params: AlertParams & { uniqueId: string } };
  navigation: Pick<AppNavigation, 'getState'>;
}

const CLOSERS: Record<string, (uniqueId: string) => Promise<void>> = {
  [Route.AppModal_Alert]: closeAlertModal,
  [Route.AuthenticationModal_Alert]: closeAuthAlertModal,
};

/** The alert that `showAlert` and `showAuthenticationAlert` open. */
export function Alert({ route: { name, key, params }, navigation }: Props) {
  const { title, message, customEventMessage, canClose = true, onDismiss, uniqueId } = params;
  // The back button must not close an alert that needs an answer. Otherwise its caller would wait
  // forever.
  useAndroidBackButtonNavigation(!canClose);

  const once = useOnce();
  const dismiss = (): void => once(() => onDismiss?.());

  useEffectOnce(() => {
    trackEvent('Modal Alert Viewed', {
      title: title ?? '',
      message: customEventMessage ?? (typeof message === 'string' ? message : null),
    });
    // Calls `dismiss` when the alert disappears, because the back button and links close it without
    // calling `close`.
    return dismiss;
  });

  const close = (): void => {
    const closer = CLOSERS[name];
    // Closes nothing if the user has already left this alert. Otherwise, an identical alert that
    // was opened later would close, because it has the same `uniqueId`.
    const isShown = navigation.getState().routes.some((route) => route.key === key);
    if (closer) void (isShown && closer(uniqueId));
    else logger.error(`Unable to close alert for route ${name}.`);
    dismiss();
  };

  return (
    <>
      <CVStatusBar config="qz-utility-statusBar-default" />
      <AlertModalScreen
        p={0}
        closeButton={canClose}
        canTapOutsideToClose={canClose}
        onClosed={close}
      >
        {({ onRequestClose }) => (
          <TextAlertModalContent
            {...params}
            closeButton={canClose}
            onRequestClose={onRequestClose}
          />
        )}
      </AlertModalScreen>
    </>
  );
}
