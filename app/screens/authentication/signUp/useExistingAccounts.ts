import { useEffect, useState } from 'react';
import { getKnownAccountsForDevice } from '~/api/getKnownAccountsForDevice';
import { logger } from '~/utilities/logger/logger';

/**
 * Returns the emails of the users who have signed in on this device. Empty until the service has
 * responded.
 */
export function useExistingAccounts(): string[] {
  const [emails, setEmails] = useState<string[]>([]);
  useEffect(() => {
    let isShown = true;
    getKnownAccountsForDevice()
      .then((known) => {
        if (isShown) setEmails(known);
      })
      .catch((error: unknown) => {
        logger.error('Failed to get known accounts for device', { error });
      });
    return () => {
      isShown = false;
    };
  }, []);
  return emails;
}
