import { useEffect, useState } from 'react';
import { getKnownAccountsForDevice } from '~/api/getKnownAccountsForDevice';
import { logger } from '~/utilities/logger/logger';

/** The e-mails of the accounts made on this device; none until the service has told them. */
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
