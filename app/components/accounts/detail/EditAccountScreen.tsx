import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { HeaderArrow } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { AccountPending } from './AccountPending';
import { EditAccountForm } from './EditAccountForm';
import {
  EditAccountScreen_AccountFragmentDoc,
  EditAccountScreenDocument,
} from './EditAccountScreen.generated';

export interface HeaderControls {
  headerLeft?: () => ReactNode;
  headerRight?: () => ReactNode;
}

interface Props {
  accountNodeId: string;
  goBack: () => void;
  setNavigationOptions: (options: HeaderControls) => void;
}

/**
 * The form for an account's name, type and inclusion in net worth. It can also remove the account.
 */
export function EditAccountScreen({ accountNodeId, goBack, setNavigationOptions }: Props) {
  const [{ data }] = useFormQuery({
    query: EditAccountScreenDocument,
    variables: { accountId: accountNodeId },
  });
  const current = narrowNodeType(data?.account, 'Account');
  // Keeps the form and the user's input visible if the account is removed on another device.
  const account = useKeptWhile(!current, current);
  const showWayBack = useEffectEvent(() =>
    setNavigationOptions({ headerLeft: () => <HeaderArrow onPress={goBack} /> }),
  );
  useEffect(() => showWayBack(), []);

  if (!account) return <AccountPending isMissing={data !== undefined} />;
  return (
    <EditAccountForm
      account={getFragment(EditAccountScreen_AccountFragmentDoc, account)}
      goBack={goBack}
      setNavigationOptions={setNavigationOptions}
    />
  );
}
