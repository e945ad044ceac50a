export interface NamedCharge {
  custom_name?: string | null | undefined;
  // Callers may know no more of the service than its id.
  service?: { id?: string; name?: string | null | undefined } | null | undefined;
}

export const getSubscriptionName = ({ custom_name, service }: NamedCharge): string =>
  custom_name || service?.name || '';
