interface ListedMasterAccount {
  source: string;
  metaStatus: string;
  institution: { name: string };
}

/** The app’s own savings account (`corepro`) and manual accounts are not connections to a bank. */
const UNLISTED = ['corepro', 'manual'];

const needsAttention = ({ metaStatus }: ListedMasterAccount): boolean =>
  metaStatus === 'requires_attention';

/** Returns the connections to banks, sorted by name. Those that require attention come first. */
export const sortMasterAccounts = <MasterAccount extends ListedMasterAccount>(
  masterAccounts: readonly MasterAccount[],
): MasterAccount[] =>
  masterAccounts
    .filter(({ source }) => !UNLISTED.includes(source))
    .sort((a, b) => {
      if (needsAttention(a) !== needsAttention(b)) return needsAttention(a) ? -1 : 1;
      if (a.institution.name === b.institution.name) return 0;
      return a.institution.name < b.institution.name ? -1 : 1;
    });
