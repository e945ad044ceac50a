/*
 * Runs the hook for the initial deep link in a component that renders nothing.
 */
import { useInitialDeeplinkListener } from './useInitialDeeplinkListener';

export function InitialDeeplinkListener() {
  useInitialDeeplinkListener();
  return null;
}
