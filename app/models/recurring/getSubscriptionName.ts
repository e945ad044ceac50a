export interface NamedCharge {
  custom_name?: string | null | undefined;
  // Some callers only know the id of the service.
  service?: { id?: string; name?: string | null | undefined } | null | undefined;
}

export const getSubscriptionName = ({ custom_name, service }: NamedCharge): string =>
  custom_name || service?.name || '';
