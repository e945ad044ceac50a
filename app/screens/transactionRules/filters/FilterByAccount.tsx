/*
 * Lets the user pick the account that a rule applies to. The query fills the options, and the
 * selected id is turned into a filter twice: on each render as the draft for the preview, and on
 * submit as the stored criterion.
 */
import { Input, InstitutionLogo, useForm } from '~/component-library';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { getInstitutionNameAndNumber } from '~/models/accounts/getInstitutionNameAndNumber';
import type { RuleFilter } from '~/models/transactionRules/RuleState';
import { useTransactionRulesState } from '../useTransactionRulesState';
import { type EditorProps, FilterEditor } from './FilterEditor';
import { AccountsFilterListUnifiedFlowDocument } from './FilterEditors.generated';

export function FilterByAccount({ onDone }: EditorProps) {
  const { filter, setAccountFilter } = useTransactionRulesState();
  const [{ data }] = useQuery({ query: AccountsFilterListUnifiedFlowDocument, isEssential: true });
  const accounts = useMemoizedNodesFromConnection(data?.viewer?.allAccounts);
  const options = accounts.map(({ id, name, number, institution }) => ({
    value: id,
    label: name,
    description: getInstitutionNameAndNumber(institution?.name, number),
    icon: <InstitutionLogo institution={institution} accessibilityLabel="" />,
  }));
  // Falls back to the stored filter if the id is null or not in the list. While the accounts are
  // still loading, the list has no match for a stored id, and without the fallback the preview
  // would briefly drop the criterion. The name is kept next to the id in `meta`.
  const toFilter = (accountId: string | null): RuleFilter['accounts'] => {
    const account = accounts.find(({ id }) => id === accountId);
    return account
      ? { val: [account.id], meta: [{ id: account.id, name: account.name }] }
      : filter.accounts;
  };
  const { formProps, values, handleSubmit } = useForm({
    inputs: {
      account: Input.Select.config({
        options,
        required: 'must select an account',
        initialValue: filter.accounts.val?.[0],
      }),
    },
    // Stores the filter before `onDone`, so whatever follows already sees the new criterion.
    onSubmit: ({ account }) => {
      setAccountFilter(toFilter(account));
      onDone();
    },
  });
  return (
    <FilterEditor
      draft={{ accounts: toFilter(values.account) }}
      delayMs={250}
      onDone={() => void handleSubmit()}
    >
      <Input.Select formProps={formProps.account} label="Account is" title="Account is" />
    </FilterEditor>
  );
}
