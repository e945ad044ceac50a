/*
 * Connects a warning button to `useReconnect`, which supplies the press handler and the loading
 * state and is given the success callback.
 */
import { Button } from '~/component-library';
import { useReconnect } from '../useReconnect';

interface Props {
  /**
   * Derived from the hook's first parameter, so the two types stay in step.
   */
  masterAccount: Parameters<typeof useReconnect>[0];
  onRelinkSuccessful: () => void;
}

export function ReconnectButton({ masterAccount, onRelinkSuccessful }: Props) {
  const { reconnect, isLoading } = useReconnect(masterAccount, onRelinkSuccessful);
  return (
    <Button variant="warning" label="Fix Connection" isLoading={isLoading} onPress={reconnect} />
  );
}
