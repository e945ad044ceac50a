/*
 * Lists the user's bank connections in two cards, those that need relinking first. The list reads
 * its fragment, drops some sources and sorts the rest by metaStatus, and each row then starts its
 * own link flow. A successful flow calls the parent's refetch, and the new data decides in which
 * card the row appears next.
 */
import { Box, Card, CardSectionHeader, ContentRow, InstitutionLogo } from '~/component-library';
import { isInactive } from '~/components/accounts/isInactive';
import { useMasterAccountActions } from '~/components/accounts/useMasterAccountActions';
import { NoMasterAccounts } from '~/components/linking/NoMasterAccounts';
import { ScreenName } from '~/components/linking/ScreenName';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { useBusy } from '~/utilities/react/useBusy';
import { countAccounts, Linked } from '../layouts/parts';
import {
  LegacyCvMasterAccount_MasterAccountFragmentDoc as RowDocument,
  LegacyCvRelinkMasterAccountList_ViewerFragmentDoc as ViewerDocument,
} from './LegacyCvRelinkScreen.generated';

/**
 * Connections from these sources are dropped before the cards are built, so they appear in
 * neither, even if their metaStatus is requires_attention.
 */
const NEVER_RELINKED = ['corepro', 'manual', 'applecard_csv', 'applesavings_csv', 'deserve'];

interface Actions {
  onLoading: (isLoading: boolean) => void;
  refetch: () => void;
}

interface RowProps extends Actions {
  masterAccount: FragmentType<typeof RowDocument>;
  showBorder: boolean;
}

/**
 * A row reads its fields through RowDocument, while the list below reads id, source and metaStatus
 * through its own fragment. A field used here must therefore be selected in RowDocument. Note that
 * metaStatus decides about relinking, whereas status affects just the logo.
 */
function LegacyCvMasterAccount({ onLoading, refetch, showBorder, ...props }: RowProps) {
  const masterAccount = getFragment(RowDocument, props.masterAccount);
  const { institution, status, metaStatus, accounts } = masterAccount;
  const [disabled, run] = useBusy();
  const { startAccountLinkFlow } = useMasterAccountActions({
    masterAccount,
    numberOfAccounts: accounts.edges.length,
    onLoading,
    onSuccess: refetch,
  });
  return (
    <Box bt={showBorder ? 1 : 0} borderColor="qz-color-border-default">
      <ContentRow
        logo={
          <InstitutionLogo institution={institution} size={36} isInactive={isInactive(status)} />
        }
        label={institution.name}
        description={countAccounts(accounts.edges.length, 'Account')}
        {...(metaStatus === 'requires_attention'
          ? {
              value: { text: 'Relink', color: 'qz-color-text-semantic-metricWarning' },
              accessibilityLabel: 'Relink Account',
              accessibilityHint: 'Will start the account linking process',
              accessibilityState: { disabled },
              // Only a row that requires attention gets a press handler; any other shows the check
              // mark instead.
              onPress: () => void run(() => startAccountLinkFlow()),
            }
          : { indicator: <Linked /> })}
      />
    </Box>
  );
}

export function LegacyCvRelinkMasterAccountList({
  viewer,
  ...actions
}: Actions & { viewer: FragmentType<typeof ViewerDocument> }) {
  const connections = getFragment(ViewerDocument, viewer)
    .masterAccounts.edges.map(({ node }) => node)
    .filter(({ source }) => !NEVER_RELINKED.includes(source));
  // This runs after the filter, so a user whose connections are all from the sources above sees
  // the empty state too.
  if (connections.length === 0) {
    return <NoMasterAccounts screen={ScreenName.SettingsMasterAccount} refetch={actions.refetch} />;
  }
  const broken = connections.filter(({ metaStatus }) => metaStatus === 'requires_attention');
  // Comparing by reference works because broken holds the same objects as connections. The two
  // lists are therefore disjoint and complete: of three rows with one broken, one goes to the
  // first card and two to the second. An empty card is left out.
  const sections = [
    { label: 'Unlinked Accounts', rows: broken },
    { label: 'Linked Accounts', rows: connections.filter((row) => !broken.includes(row)) },
  ].filter(({ rows }) => rows.length > 0);
  return (
    <Box m={3} gap={3}>
      {sections.map(({ label, rows }) => (
        <Card key={label} variant="secondary" sectionHeader={<CardSectionHeader label={label} />}>
          {rows.map((row, index) => (
            <LegacyCvMasterAccount
              key={row.id}
              masterAccount={row}
              showBorder={index > 0}
              {...actions}
            />
          ))}
        </Card>
      ))}
    </Box>
  );
}
