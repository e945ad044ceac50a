import { openModal } from '../openModal';
import { Route } from '../Route';

interface BillToLower {
  id: string;
  service?: { id: string; name: string } | null;
}

interface IntroParams {
  subscription: BillToLower | null;
  /** The screen from which the user opened the bill negotiation. */
  conversionScreen?: string;
  fromFendWell?: boolean;
}

export const openBillNegotiationIntro = (params: IntroParams): Promise<void> =>
  openModal(Route.AppModal_BillNegotiation, { mode: 'intro', ...params });
