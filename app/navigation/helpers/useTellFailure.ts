import { useIsMounted } from '~/utilities/react/useIsMounted';
import { showAlert } from './showAlert';

/**
 * Returns a function that shows a failure on the page, or in an alert if the user has left the
 * page. Without the alert, the user would assume success.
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
