export interface NamedCharge {
  custom_name?: string | null | undefined;
  // The company that charges the user. Some callers load only its id, so the name may be missing.
  service?: { id?: string; name?: string | null | undefined } | null | undefined;
}

export const getSubscriptionName = ({ custom_name, service }: NamedCharge): string =>
  custom_name || service?.name || '';
