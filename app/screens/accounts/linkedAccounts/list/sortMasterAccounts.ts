interface ListedMasterAccount {
  source: string;
  metaStatus: string;
  institution: { name: string };
}

/** The savings account of our own and what was entered by hand are no links to a bank. */
const UNLISTED = ['corepro', 'manual'];

const needsAttention = ({ metaStatus }: ListedMasterAccount): boolean =>
  metaStatus === 'requires_attention';

/** The user's links to banks: first those that need attention, each group by name. */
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
