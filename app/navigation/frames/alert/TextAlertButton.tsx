/*
 * Renders one button of an alert and decides when a press closes that alert. Without `onPress` it
 * closes at once, with `shouldWait` set to false it closes first and then runs the action, and
 * otherwise it closes only after the action has succeeded. During that wait, the parent turns
 * `setPressed` into the `status` of the alert's buttons.
 */
import { useRef, type ComponentProps } from 'react';
import { Button } from '~/component-library';
import type { AlertButton } from '~/navigation/helpers/alertParams';
import { logger } from '~/utilities/logger/logger';

export type ButtonStatus = 'idle' | 'pressed' | 'anotherButtonPressed';

interface Props {
  alertTitle: string;
  button: AlertButton;
  status: ButtonStatus;
  setPressed: (isPressed: boolean) => void;
  onRequestClose: () => void;
}

const TOO_LONG_MS = 5000;

type Looks = Pick<ComponentProps<typeof Button>, 'variant' | 'iconLeft' | 'iconRight' | 'haptic'>;

export function TextAlertButton(props: Props) {
  const { alertTitle, button, status, setPressed, onRequestClose } = props;
  const { text, variant, iconLeft, iconRight, haptic, onPress, shouldWait } = button;
  // Blocks a second press that arrives before React has rendered the disabled buttons.
  const isActing = useRef(false);

  const reportFailure = (error: unknown): void =>
    logger.error(`Alert modal button failed: ${alertTitle} - ${text}`, { error });

  const runAndWait = async (action: () => unknown): Promise<void> => {
    setPressed(true);
    const startedAt = Date.now();
    // Takes the stack before the `await`, so that a later log entry can still show where the press
    // came from.
    const { stack } = new Error(text);
    try {
      await action();
    } catch (error) {
      // Enables the buttons again, so that the user can retry or leave the alert.
      reportFailure(error);
      isActing.current = false;
      setPressed(false);
      return;
    }
    // Only logs: an action that took 6000 ms still closes the alert below.
    if (Date.now() - startedAt > TOO_LONG_MS) {
      logger.error(`Alert modal button took too long: ${alertTitle} - ${text}`, { stack });
    }
    // `isActing` stays true after a success, so another press while the alert is closing does
    // nothing.
    onRequestClose();
  };

  const press = (): void => {
    if (status !== 'idle' || isActing.current) return;
    isActing.current = Boolean(onPress);
    if (!onPress) onRequestClose();
    else if (shouldWait === false) {
      onRequestClose();
      Promise.resolve(onPress()).catch(reportFailure);
    } else void runAndWait(onPress);
  };

  const looks = { variant, iconLeft, iconRight, haptic } as Looks;
  return (
    <Button
      {...looks}
      label={text}
      isLoading={status === 'pressed'}
      isDisabled={status === 'anotherButtonPressed'}
      onPress={press}
    />
  );
}
