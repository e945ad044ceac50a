import { fetchCreditReportAlert } from '~/api/credit/bureauFiles';
import type { RecentAlertEvent } from '~/models/credit/RecentEvent';
import { logger } from '~/utilities/logger/logger';

export interface ListedAlert {
  id: string;
  nodeId: string;
  date: string;
  displayUrl: string;
  isRead: boolean;
}

async function load({
  id,
  nodeId,
  date,
  isRead,
  displayUrl,
}: ListedAlert): Promise<RecentAlertEvent[]> {
  try {
    const data = await fetchCreditReportAlert(displayUrl);
    return data ? [{ id, nodeId, date, isRead, type: 'CreditAlert', data }] : [];
  } catch (error) {
    logger.error('Failed to load data for Velmor Credit Alert', { error });
    return [];
  }
}

/**
 * Loads the details of the alerts from the credit bureau. Skips alerts whose details cannot be
 * loaded.
 */
export const loadDataForCreditAlerts = async (alerts: readonly ListedAlert[]) =>
  (await Promise.all(alerts.map(load))).flat();
