/*
 * Describes the entries of a list of credit events, each of them either a score or an alert from
 * the bureau. Both kinds carry an `id`, a `date` and a `type`, and the literal in `type` decides
 * which shape `data` has.
 */
import type { ScoreChange } from './getScoreChange';

export interface AlertAddress {
  address_line?: string;
  city?: string;
  state?: string;
  zipcode?: string;
}

/** An alert as the credit bureau sends it. Any field may be missing. */
export interface CreditAlert {
  alert_id?: string;
  alert_type?: string;
  alert_sub_type?: string;
  provider?: string;
  alert_date?: string;
  view_date?: string | null;
  partner_alert_sub_type?: string;
  alert_number?: number;
  alert_details?: {
    subscriber?: { name?: string; phone?: string; business_type?: string; address?: AlertAddress };
    subscriber_info?: { subscriber_name?: string };
    balance_amount?: string;
    open_date?: string;
    payment_status?: string;
    current_address?: AlertAddress;
  };
}

export interface RecentScoreEvent {
  id: string;
  type: 'ScoreEvent';
  date: string;
  data: { score: number; scoreChange: ScoreChange | null };
}

export interface RecentAlertEvent {
  id: string;
  type: 'CreditAlert';
  date: string;
  data: CreditAlert;
  nodeId: string;
  isRead: boolean;
}

/**
 * Compare `type` before reading `nodeId` or `isRead`, because only alerts have them.
 */
export type RecentEvent = RecentScoreEvent | RecentAlertEvent;
