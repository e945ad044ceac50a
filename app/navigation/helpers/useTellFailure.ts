import { useIsMounted } from '~/utilities/react/useIsMounted';
import { showAlert } from './showAlert';

/**
 * For a page that shows a failure itself. Whoever has left it meanwhile believes that all went well,
 * so an alert tells them.
 */
export function useTellFailure(
  alertTitle: string,
  showOnPage: (message: string) => void,
): (message: string) => void {
  const isMounted = useIsMounted();
  return (message) => {
    if (isMounted()) showOnPage(message);
    else void showAlert({ title: alertTitle, message });
  };
}
