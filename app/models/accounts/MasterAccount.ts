/** What the rules about a connection read of it. Each caller's own selection fits. */
export interface MasterAccount {
  status: string;
  error_dismissed_at?: string | null | undefined;
  institution: { name: string };
  newInstitution?: { name: string } | null | undefined;
}
