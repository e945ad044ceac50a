/** A connection to a bank, with the fields that decide which message the user sees about it. */
export interface MasterAccount {
  status: string;
  error_dismissed_at?: string | null | undefined;
  institution: { name: string };
  newInstitution?: { name: string } | null | undefined;
}
