/*
 * Lets the user tick the accounts that receive their paycheck and passes the ids on to the
 * transaction step. The accounts come from a query and the ticks from `useSelection`. Two side
 * paths exist: linking another account, which reloads the list afterwards, and leaving for the
 * screen that asks why linking is impossible.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Button,
  ContentRowSelectable,
  InstitutionLogo,
  Link,
  Row,
  ScreenLoader,
  SectionHeader,
} from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { formatBalance } from '~/models/accounts/formatBalance';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import {
  SelectAccountsScreen_IncomeAccountsFragmentDoc as AccountsDocument,
  SelectAccountsScreenDocument,
} from './manualIncomeQueries.generated';
import { ManualIncomeStep } from './ManualIncomeStep';
import { useSelection } from './useSelection';

interface Props {
  navigateToSelectTransactions: (params: { selectedAccountsIds: string[] }) => void;
}

/**
 * A row's description joins the account number and the institution name and drops whichever is
 * missing: "••1234 | First Bank", or just "First Bank". "Continue" needs at least one ticked
 * account, so the next step never gets an empty list from here.
 */
export function SelectAccountsScreen({ navigateToSelectTransactions }: Props) {
  const closeModal = useCloseModal();
  // The policy may deliver cached accounts first and fresh ones from the network later.
  const [{ data, fetching }, refetch] = useQuery({
    query: SelectAccountsScreenDocument,
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  const { connectNewMasterAccount } = useConnectAccount();
  const { selectedIds, getFormProps } = useSelection();

  useEffect(() => trackEvent('manual_income_flow flow_entered'), []);

  const viewer = getFragment(AccountsDocument, data?.viewer);
  // The loader also covers the time when cached accounts are present but `fetching` is still true,
  // so the list does not change under the user's finger. The ticks are held by a hook above this
  // return and survive the loader.
  if (!viewer || fetching) return <ScreenLoader loading />;

  // Sorts a copy, because `sort` works in place and would reorder the query's own result. The
  // comparison yields -1, 0 or 1: for "A Bank" and "B Bank" it is 0 - 1 = -1, so "A Bank" comes
  // first. Accounts without an institution compare as an empty name and lead the list, and
  // accounts of one institution keep their order.
  const accounts = [...viewer.incomeAccounts].sort((a, b) => {
    const [first, second] = [a.institution?.name ?? '', b.institution?.name ?? ''];
    return Number(first > second) - Number(first < second);
  });

  // The current modal is closed completely before the next one opens, hence the two awaits in this
  // order.
  const tellWhyNot = async (): Promise<void> => {
    trackEvent('manual_income_flow cant_link_account');
    await closeModal();
    await openModal(Route.AppModal_ManualIncomeCantLinkIncomeAccountScreen);
  };
  const link = (): void => {
    trackEvent('manual_income_flow link_new_account_started');
    void connectNewMasterAccount({
      shouldPromptForAnotherLink: false,
      institutionConnectPurpose: 'transactions',
      // Refetching makes the new account appear in the list. It is not ticked automatically; the
      // user still has to select it.
      onSuccess: () => {
        trackEvent('manual_income_flow link_new_account_success');
        refetch();
      },
    });
  };

  return (
    <ManualIncomeStep
      heading="Select all the accounts where your paycheck gets deposited."
      paragraph="It's possible that your income has been incorrectly categorized."
      footer={
        <>
          <Button
            variant="secondary"
            width="full-width"
            label="+ Link a new account"
            onPress={link}
          />
          <Button
            width="full-width"
            label="Continue"
            isDisabled={selectedIds.length === 0}
            onPress={() => navigateToSelectTransactions({ selectedAccountsIds: selectedIds })}
          />
          <Row justifyContent="center">
            <Link label="Can't link your income? Click here" onPress={() => void tellWhyNot()} />
          </Row>
        </>
      }
    >
      <SectionHeader label="Linked Accounts" description={String(accounts.length)} />
      {accounts.map(({ id, name, number, institution, displayedBalance }, index) => (
        <ContentRowSelectable
          key={id}
          input="checkbox"
          label={name}
          logo={<InstitutionLogo institution={institution} size={36} />}
          description={[number && `••${number}`, institution?.name].filter(Boolean).join(' | ')}
          value={formatBalance(displayedBalance)}
          formProps={getFormProps(id)}
          border={index < accounts.length - 1}
        />
      ))}
    </ManualIncomeStep>
  );
}
