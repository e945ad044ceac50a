/*
 * Loads the user's alerts through GraphQL and hands them out as `OfferRecord` objects, which the
 * offer screens display.
 */
import { useMemo } from 'react';
import type { AnyColor } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { UseMobileAlertsDocument } from './Offer.generated';

export interface OfferRecord {
  _id: string;
  name: string;
  title: string;
  message: string;
  type: string;
  backgroundImageUrl: string;
  subscriptionId?: number | null;
  screen?: {
    color?: AnyColor | null;
    title: string;
    /** May contain simple HTML. */
    description: string;
    actions?: { title: string; url: string; isSolid: boolean }[] | null;
  } | null;
}

/** Returns undefined until the alerts are loaded. */
export function useMobileAlerts(includeTrellisExperiment: boolean): OfferRecord[] | undefined {
  const [{ data }] = useQuery({
    query: UseMobileAlertsDocument,
    variables: { includeTrellisExperiment },
  });
  // Typed as unknown, so the array check below decides whether there is a list. The cast after it
  // checks no fields; `filter(Boolean)` only drops null entries.
  const alerts: unknown = data?.viewer?.alerts;
  // `filter` makes a new array each time, so the memo keeps the same reference until `alerts`
  // itself changes.
  return useMemo(
    () => (Array.isArray(alerts) ? (alerts.filter(Boolean) as OfferRecord[]) : undefined),
    [alerts],
  );
}
