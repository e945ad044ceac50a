/*
 * Looks up the checking accounts of broken connections and offers one button whose effect depends
 * on how many there are. A single account is shown by name, and the button reconnects its bank.
 * With none or several, a generic row appears and the button links a bank as a new connection.
 * Both paths call `navigateToSuccess` after success.
 */
import {
  Card,
  CardSectionHeader,
  ContentRow,
  InstitutionLogo,
  ScreenLoader,
} from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { useQuery } from '~/graphql/useQuery';
import { getInstitutionNameAndNumber } from '~/models/accounts/getInstitutionNameAndNumber';
import { getUnlinkedCheckingAccounts } from './getUnlinkedCheckingAccounts';
import { PictureScreen } from './PictureScreen';
import { EncourageToLinkUnlinkedCheckingAccountsDocument } from './UnlinkedCheckingAccounts.generated';

const LOGO_SIZE = 36;
/**
 * How many dots stand before the account number, as in `••••4821`.
 */
const DOTS = 4;

/** Shows which checking account was disconnected, and lets the user link it again. */
export function UnlinkedCheckingAccounts({ navigateToSuccess }: { navigateToSuccess: () => void }) {
  const [{ data }] = useQuery({
    query: EncourageToLinkUnlinkedCheckingAccountsDocument,
    variables: {},
    isEssential: true,
  });
  const { connectNewMasterAccount, updateMasterAccount } = useConnectAccount();
  if (!data?.viewer) return <ScreenLoader loading />;

  // A viewer without `masterAccounts` counts as having no connections, which leads to the generic
  // row.
  const unlinked = getUnlinkedCheckingAccounts(
    data.viewer.masterAccounts?.edges.map(({ node }) => node) ?? [],
  );
  // Counts accounts, not connections. One broken bank with two checking accounts gives 2, so
  // `only` is undefined and the button starts a new link.
  const only = unlinked.length === 1 ? unlinked[0] : undefined;
  const onSuccess = (): void => navigateToSuccess();
  // Depends on `only` just as the card below does, so the button repairs the connection of the
  // account that the user sees.
  const relink = (): void =>
    void (only
      ? updateMasterAccount(only.masterAccount, {
          institutionConnectPurpose: 'reconnect',
          onSuccess,
        })
      : connectNewMasterAccount({
          institutionConnectPurpose: 'transactions',
          shouldPromptForAnotherLink: false,
          onSuccess,
        }));

  return (
    <PictureScreen
      picture="research"
      title="Oh no! Your checking account is unlinked"
      description="Without a linked checking account, your data might look incorrect or out of date."
      button={{ label: 'Relink Checking', onPress: relink }}
    >
      <Card
        alignSelf="stretch"
        sectionHeader={<CardSectionHeader label="Unlinked Account" />}
        slot={
          only ? (
            <ContentRow
              logo={
                <InstitutionLogo institution={only.masterAccount.institution} size={LOGO_SIZE} />
              }
              label={only.account.name}
              description={getInstitutionNameAndNumber(
                only.masterAccount.institution.name,
                only.account.number,
                DOTS,
              )}
            />
          ) : (
            <ContentRow icon="bankBuilding" label="Primary Checking Account" />
          )
        }
      />
    </PictureScreen>
  );
}
