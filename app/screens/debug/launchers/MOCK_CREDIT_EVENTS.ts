/*
 * Builds a fixed list of credit events, newest first, that mixes score changes with alerts of
 * several subtypes. Two small builders fill in the fields that events of one kind share, so an
 * entry in the list states only its id, its date and the data that sets it apart.
 */
import type { CreditAlert, RecentEvent } from '~/models/credit/RecentEvent';

/**
 * The change is a fixed 20 and is not worked out from neighbouring scores, so editing a value in
 * the list leaves it as it is.
 */
const score = (id: string, date: string, value: number, direction: 'up' | 'down'): RecentEvent => ({
  id,
  type: 'ScoreEvent',
  date,
  data: {
    score: value,
    scoreChange: { direction, change: 20, durationString: null, relativeDateString: null },
  },
});

/**
 * Derives nodeId from the id, so '3' gives 'node-3', and distinct ids keep the node ids distinct.
 */
const alert = (id: string, date: string, data: CreditAlert) =>
  ({
    id,
    type: 'CreditAlert',
    date,
    data,
    isRead: false,
    displayUrl: '',
    nodeId: `node-${id}`,
  }) as const;

/**
 * Shared by the alerts that need some subscriber but do not depend on which one.
 */
const SERVICER = { subscriber_name: 'Highland Mortgage' };

export const MOCK_CREDIT_EVENTS: RecentEvent[] = [
  score('1', '2024-01-02', 809, 'up'),
  score('2', '2023-12-21', 802, 'down'),
  alert('3', '2023-12-12', {
    alert_sub_type: 'NewAccount',
    alert_details: { subscriber_info: { subscriber_name: 'Northline Credit Union' } },
  }),
  alert('4', '2023-10-10', {
    alert_sub_type: 'CreditBalanceIncrease',
    alert_details: { subscriber_info: SERVICER, balance_amount: '5000' },
  }),
  alert('5', '2023-09-14', {
    alert_sub_type: 'Negative',
    partner_alert_sub_type: 'Potentially Negative - Card Over Limit',
    alert_details: { subscriber_info: SERVICER, payment_status: 'Card Over Limit' },
  }),
  alert('6', '2023-08-01', {
    alert_sub_type: 'AddressChange',
    alert_details: {
      current_address: {
        address_line: '12 Sample Street',
        city: 'Madison',
        state: 'WI',
        zipcode: '53703',
      },
    },
  }),
];
