/*
 * Groups inquiries by month for both the chart and the monthly view, so their period keys always
 * agree.
 */
import type { Inquiry } from '~/models/credit/CreditReport';
import { rememberByIdentity } from '~/utilities/values/rememberByIdentity';
import { groupByPeriod } from '../../kit/timelinePeriods';

export const groupInquiriesByMonth = rememberByIdentity((inquiries: readonly Inquiry[]) =>
  groupByPeriod(inquiries, (inquiry) => inquiry.date_of_inquiry, 'month'),
);
