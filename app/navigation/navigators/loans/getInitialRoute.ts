import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';

export type LoansRoute = Extract<Route, `VelmorLoans_${string}`>;

export interface LoansModalParams {
  initialRouteName?: LoansRoute;
}

interface Start {
  mostRecentLead?: { status: string; expirationDate?: string | null } | null | undefined;
  modalParams?: LoansModalParams | undefined;
}

export function getInitialRoute({ mostRecentLead: lead, modalParams }: Start): LoansRoute {
  if (modalParams?.initialRouteName) return modalParams.initialRouteName;
  if (!lead) return Route.VelmorLoans_Introduction;
  const holds = DateTime.fromISO(lead.expirationDate ?? '').toMillis() > Date.now();
  return lead.status === 'prequalified' && holds
    ? Route.VelmorLoans_Offers
    : Route.VelmorLoans_Webview;
}
