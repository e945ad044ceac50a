/*
 * Renders one connection as a header row with its statement count, a row of actions and an
 * expandable list of months. The balance history of the first account feeds both the count and
 * `getHistoricalMonths`, which pairs months with statements. The import modal opens from two
 * places, the update button and the link of a missing month, through the same `importStatements`.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Button,
  Card,
  ContentRow,
  ContentRowExpandable,
  Link,
  Row,
} from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { describeStatements } from '~/models/accounts/describeStatements';
import { PLAID_APPLE_INSTITUTION_ID } from '~/models/accounts/PLAID_APPLE_INSTITUTION_ID';
import { SOURCE_TO_PRODUCT_MAP } from '~/models/accounts/SOURCE_TO_PRODUCT_MAP';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { AppleCardMasterAccount_AccountFragmentDoc } from './AppleCardMasterAccount.generated';
import { getHistoricalMonths } from './getHistoricalMonths';
import type { UpdateActionKind } from './getUpdateActionKind';
import { StatementMonth } from './StatementMonth';

interface Props {
  logo: ReactNode;
  /**
   * Its balance history stands for the whole connection. Undefined if the connection has no
   * accounts, which gives a count of 0 and no months.
   */
  firstAccount: FragmentType<typeof AppleCardMasterAccount_AccountFragmentDoc> | undefined;
  institutionName: string;
  source: keyof typeof SOURCE_TO_PRODUCT_MAP;
  updateActionKind: UpdateActionKind;
  onUnlinkMasterAccount: () => void;
  isNewLinkedAccountsUiMarch2026: boolean;
}

/**
 * Shows a connection whose data comes from uploaded statements, with the months that are uploaded
 * or missing.
 */
export function AppleCardMasterAccount(props: Props) {
  const { logo, institutionName, source, updateActionKind, onUnlinkMasterAccount } = props;
  const { connectNewMasterAccount } = useConnectAccount();
  const firstAccount = getFragment(AppleCardMasterAccount_AccountFragmentDoc, props.firstAccount);
  // The order matters, because `getHistoricalMonths` takes the last entry as the oldest. In March,
  // statements ordered February, January, December give three months, but the reverse order would
  // give February alone.
  const balances = firstAccount?.balanceHistory.edges.map(({ node }) => node) ?? [];
  const months = getHistoricalMonths(balances);

  const importStatements = (): void =>
    void openModal(Route.AppModal_AppleCard, {
      mode: 'import-instructions',
      fromConnectAccount: false,
      product: SOURCE_TO_PRODUCT_MAP[source],
    });
  const updateConnection = (): void =>
    void connectNewMasterAccount({
      plaidInstitutionId: PLAID_APPLE_INSTITUTION_ID,
      isAppleCardAccount: true,
      institutionConnectPurpose: 'transactions',
      shouldPromptForAnotherLink: false,
      shouldPromptForLinkedAccountUpdateFirst: false,
    });
  // `none` maps to null rather than undefined, so that the lookup can tell a known kind without a
  // button from a kind that has no entry.
  const updates = {
    'update-connection': { label: 'Update Connection', onPress: updateConnection },
    'import-statements': { label: 'Import Statements', onPress: importStatements },
    none: null,
  };
  const update = updates[updateActionKind];
  // The types rule this out, so it catches values that differ at run time. Rendering goes on
  // without an update button, as for `none`.
  if (update === undefined) {
    logger.warn('Unknown AppleCardMasterAccount actionKind', { actionKind: updateActionKind });
  }

  // Both designs share this content and differ in the wrapper alone. The count and the months can
  // disagree: a sole statement from the current month counts as 1, but the months end with the
  // previous one, so the list is empty and the “Statements” section is left out.
  const content = (
    <>
      <ContentRow
        logo={logo}
        label={{ text: institutionName, weight: 'demibold' }}
        description={describeStatements(balances.length)}
      />
      <Row alignItems="center" justifyContent={update ? 'space-between' : 'center'} ph={2} pb={2}>
        {update && <Button variant="warning" size="medium" {...update} />}
        <Link label="Remove" onPress={onUnlinkMasterAccount} />
      </Row>
      {months.length > 0 && (
        <Box bt={1} borderColor="qz-color-border-default">
          <ContentRowExpandable label="Statements">
            <Box ph={3} pb={2} gap={2}>
              {months.map(({ key, label, balance }) => (
                <StatementMonth
                  key={key}
                  label={label}
                  balance={balance}
                  onImport={importStatements}
                />
              ))}
            </Box>
          </ContentRowExpandable>
        </Box>
      )}
    </>
  );
  return props.isNewLinkedAccountsUiMarch2026 ? (
    <Card>{content}</Card>
  ) : (
    <Box backgroundColor="qz-color-fill-default">{content}</Box>
  );
}
