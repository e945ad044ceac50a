export interface NamedCharge {
  custom_name?: string | null | undefined;
  // The company that charges the user. Some callers only know its id.
  service?: { id?: string; name?: string | null | undefined } | null | undefined;
}

export const getSubscriptionName = ({ custom_name, service }: NamedCharge): string =>
  custom_name || service?.name || '';
