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

/** An account's name, kind and place in the user's wealth, and the way to be rid of it. */
export function EditAccountScreen({ accountNodeId, goBack, setNavigationOptions }: Props) {
  const [{ data }] = useFormQuery({
    query: EditAccountScreenDocument,
    variables: { accountId: accountNodeId },
  });
  const current = narrowNodeType(data?.account, 'Account');
  // Another phone may have removed it: what was typed stays, and Save says why it isn't saved.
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
