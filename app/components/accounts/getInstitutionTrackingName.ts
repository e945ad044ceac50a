interface TrackedInstitution {
  name: string;
  plaid_institution_id?: string | null | undefined;
}

/** Names alone are not unique in analytics. */
export const getInstitutionTrackingName = ({
  name,
  plaid_institution_id: id,
}: TrackedInstitution): string => (id ? `${name} ${id}` : name);
