import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { HeaderArrow, ScreenLoader } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { EditAccountForm } from './EditAccountForm';
import { EditAccountScreen_AccountFragmentDoc } from './EditAccountScreen.generated';
import { useAccountScreenQuery } from './useAccountScreenQuery';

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
  const { account: current } = useAccountScreenQuery({ accountNodeId });
  // Another phone may have removed it: what was typed stays, and Save says why it isn't saved.
  const account = useKeptWhile(!current, current);
  const showWayBack = useEffectEvent(() =>
    setNavigationOptions({ headerLeft: () => <HeaderArrow onPress={goBack} /> }),
  );
  useEffect(() => showWayBack(), []);

  if (!account) return <ScreenLoader loading />;
  return (
    <EditAccountForm
      account={getFragment(EditAccountScreen_AccountFragmentDoc, account)}
      goBack={goBack}
      setNavigationOptions={setNavigationOptions}
    />
  );
}
