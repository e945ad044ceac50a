/*
 * Turns the status fields of a bank connection into a coloured word on a row, whose info button
 * opens a modal with the explanation. `describeInstitutionStatus` supplies the wording and colour,
 * and the row and the modal share the same title.
 */
import { ContentRow } from '~/component-library';
import { UseConnectAccount_MasterAccountFragmentDoc } from '~/components/linking/UseConnectAccount.generated';
import { useAppName } from '~/config/useAppName';
import { getFragment } from '~/graphql/getFragment';
import { describeInstitutionStatus } from '~/models/accounts/describeInstitutionStatus';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ConnectionStatus_MasterAccountFragment } from './ConnectionStatus.generated';
import { UnsupportedInstitutionInfo } from './UnsupportedInstitutionInfo';

interface Props {
  masterAccount: ConnectionStatus_MasterAccountFragment;
  onLearnMore: (helpArticleId: string) => void;
}

const HELP_ARTICLE_ID = '1030';

/** Shows the status of a bank connection in a word, with a button that opens an explanation. */
export function InstitutionStatusAndInfoModal({ masterAccount, onLearnMore }: Props) {
  const appName = useAppName();
  // The name, status and meta status come from the linking fragment, but the update status is read
  // from `masterAccount` itself, so both views of the object are needed.
  const connection = getFragment(UseConnectAccount_MasterAccountFragmentDoc, masterAccount);
  const { title, color, description } = describeInstitutionStatus({
    appName,
    institutionName: connection.institution.name,
    status: connection.status,
    metaStatus: connection.metaStatus,
    updateStatus: masterAccount.institution.transaction_update_status,
  });

  // If the status has no description of its own, a component works out the explanation from the
  // connection. That component returns plain strings, so the modal has to render `description`
  // inside a text component.
  const explain = (): void =>
    void openModal(Route.AppModal_InstitutionStatusInfo, {
      title,
      description: description ?? <UnsupportedInstitutionInfo masterAccount={connection} />,
      // Binds the article id, so the modal can call this without knowing which article belongs to
      // the status.
      onLearnMore: () => onLearnMore(HELP_ARTICLE_ID),
    });
  return (
    <ContentRow
      label="Status"
      value={{ text: title, color }}
      indicator={{ name: 'info', onPress: explain, accessibilityLabel: 'About this status' }}
    />
  );
}
