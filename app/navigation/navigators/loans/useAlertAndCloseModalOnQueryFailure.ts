import { useEffect, useEffectEvent, useRef } from 'react';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import type { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useModalEntry } from '~/navigation/helpers/useCloseModal';
import { logger } from '~/utilities/logger/logger';

interface Options {
  queryName: string;
  modal: Route;
  error: unknown;
  fetching: boolean;
  refetch: () => void;
}

const MOST_RETRIES = 3;

/**
 * Retries a query without which the modal has nothing to show. If it keeps failing, shows an alert
 * and closes the modal.
 */
export function useAlertAndCloseModalOnQueryFailure(options: Options): void {
  const { queryName, modal, error, fetching, refetch } = options;
  const key = useModalEntry()?.key;
  const retries = useRef(0);
  const handleFailure = useEffectEvent(() => {
    logger.error(`Failed to load ${queryName}`, { error });
    if (retries.current < MOST_RETRIES) {
      retries.current += 1;
      refetch();
      return;
    }
    void showAlert({
      title: 'Error',
      message: 'Something went wrong',
      onDismiss: () => void closeAppModal(modal, key),
    });
  });
  useEffect(() => {
    if (error && !fetching) handleFailure();
  }, [error, fetching]);
}
